/** All that the app and its benches call of it. */
declare module 'react-dom' {
  export function createPortal(children: React.ReactNode, container: Element): React.ReactPortal
  export function flushSync(change: () => void): void
}
