/** All that the app calls of it. */
declare module 'react-dom' {
  export function createPortal(children: React.ReactNode, container: Element): React.ReactPortal
}
