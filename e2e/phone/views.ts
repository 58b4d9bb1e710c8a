import { Dialogs, isDialog } from './device/dialogs'
import { regionAfter } from './device/mapRegion'
import { obedient } from './device/obedient'
import { type Engine } from './engine'
import { type Platform } from './Phone'

export interface View {
  /** Stays the same while the view changes. */
  tag: number
  /** The name of its native class, such as "RCTText". */
  kind: string
  props: Record<string, unknown>
  children: View[]
  /** By this React knows whom an event concerns. */
  instance: unknown
}

type Listener = (instance: unknown, event: string, details: object) => void
type Measured = (...numbers: number[]) => void

export const screenSize = { width: 360, height: 800 }

/**
 * The native half of the renderer: it keeps the tree that React draws, and sends back what happens to
 * it. Nothing is laid out: what can scroll has the size of the screen, and all else one height.
 */
export class Views {
  lastDrawing = 0
  private roots: View[] = []
  private listener: Listener = () => {}
  private told = new Set<string>()
  private dialogs: Dialogs

  constructor(
    private engine: Engine,
    platform: Platform,
    private onView: (view: View) => void,
  ) {
    this.dialogs = new Dialogs(platform, (tag, event) => {
      const dialog = this.all.find((view) => view.tag === tag)
      if (dialog) this.tell(dialog, event)
    })
  }

  /** What a person can get to: nothing under another screen or a dialog. The outermost come first. */
  get shown(): View[] {
    const roots = this.dialog?.children ?? this.roots
    return roots.flatMap((root) => [...within(root, (view) => isShown(view) && !isDialog(view))])
  }

  /** Android's back key and a swipe go there first. */
  get dialog(): View | undefined {
    return this.all.findLast(this.dialogs.isOpen)
  }

  private get all(): View[] {
    return this.roots.flatMap((root) => [...within(root)])
  }

  /** What a finger gets to. */
  get withinReach(): View[] {
    const outOfReach = this.shown.filter(({ props }) => props.pointerEvents === 'none')
    const unreached = new Set(outOfReach.flatMap((view) => [...within(view)]))
    return this.shown.filter((view) => !unreached.has(view))
  }

  tell(view: View, event: string, details: object = {}) {
    this.engine.call(this.listener, view.instance, event, this.engine.adopt(details))
  }

  /** What the app's references to its views ask. */
  readonly elements = obedient({
    ...measures,
    linkRootNode: (tag: number) => ({ tag }),
    getChildNodes: ({ children }: View) => children.map(({ instance }) => instance),
    isConnected: () => true,
    getTagName: ({ kind }: View) => (kind === 'RCTText' ? 'RN:Paragraph' : `RN:${kind}`),
  })

  /** Where the app has sent the screen reader. */
  readPlace?: View

  /** What React's renderer asks. A view is never changed: it gives way to a copy. */
  readonly manager = obedient({
    ...measures,
    registerEventHandler: (listener: Listener) => (this.listener = listener),
    createNode: (
      tag: number,
      kind: string,
      _root: number,
      props: View['props'] | null,
      instance: unknown,
    ): View => ({ tag, kind, props: props ?? {}, children: [], instance, ...nativeMark }),
    cloneNode: (view: View) => copy(view),
    cloneNodeWithNewProps: (view: View, props: View['props']) => copy(view, props),
    cloneNodeWithNewChildren: (view: View) => copy(view, {}, []),
    cloneNodeWithNewChildrenAndProps: (view: View, props: View['props']) => copy(view, props, []),
    appendChild(parent: View, child: View) {
      parent.children.push(child)
      return parent
    },
    createChildSet: () => [],
    appendChildToSet: (set: View[], child: View) => void set.push(child),
    completeRoot: (_root: number, roots: View[]) => {
      this.roots = roots
      this.lastDrawing = Date.now()
      this.engine.callInFrame(() => this.settle())
    },
    dispatchCommand: (view: View, command: string, values: unknown[]) => {
      const region = regionAfter(command, values)
      if (region) this.tell(view, 'topRegionChangeComplete', { region })
    },
    sendAccessibilityEvent: (view: View) => (this.readPlace = view),
    unstable_DefaultEventPriority: 32,
    unstable_DiscreteEventPriority: 2,
    unstable_ContinuousEventPriority: 8,
    unstable_IdleEventPriority: 268435456,
    unstable_getCurrentEventPriority: () => 32,
  })

  /** Each view tells how large it is, and what its kind has to tell, once. */
  private settle() {
    const views = this.all
    this.dialogs.follow(
      views,
      this.roots.flatMap((root) => [...within(root, isShown)]),
    )
    for (const view of views) {
      this.onView(view)
      for (const [event, details] of newsOf(view)) {
        const key = `${view.tag} ${event}`
        if (this.told.has(key)) continue
        this.told.add(key)
        this.tell(view, event, details)
      }
    }
  }
}

/** A view and all that it holds. What does not `count` is left out with its contents. */
export function* within(view: View, counts = (_: View) => true): Generator<View> {
  if (!counts(view)) return
  yield view
  for (const child of view.children) yield* within(child, counts)
}

const copy = (view: View, props: View['props'] = {}, children = view.children): View => ({
  ...view,
  props: { ...view.props, ...props },
  children,
})

/** By this the animation library tells a native object from a plain one, which it would copy. */
const nativeMark = { REANIMATED_MAGIC_KEY: true }

function isShown({ kind, props }: View) {
  return !(
    props['aria-hidden'] ||
    props.accessibilityElementsHidden ||
    props.display === 'none' ||
    props.visible === false ||
    props.importantForAccessibility === 'no-hide-descendants' ||
    (kind === 'RNSScreen' && props.activityState === 0)
  )
}

function frameOf({ kind }: View) {
  const height = /Scroll|Screen|SafeArea/.test(kind) ? screenSize.height : 100
  return [0, 0, screenSize.width, height] as const
}

/** A phone answers before the question has returned: lists that recycle their rows rely on it. */
const measures = {
  measure: (view: View, tell: Measured) => tell(...frameOf(view), 0, 0),
  measureInWindow: (view: View, tell: Measured) => tell(...frameOf(view)),
  measureLayout: (view: View, _other: View, _fail: unknown, tell: Measured) =>
    tell(...frameOf(view)),
  getBoundingClientRect: frameOf,
}

function* newsOf(view: View): Generator<[event: string, details?: object]> {
  const { kind, props } = view
  const [x, y, width, height] = frameOf(view)
  if (props.onLayout) yield ['topLayout', { layout: { x, y, width, height } }]
  if (kind === 'ViewManagerAdapter_ExpoImage') {
    yield ['topLoad', { source: { width: 300, height: 200 } }]
  }
  if (kind === 'RNMapsMapView') {
    yield ['topMapReady']
    yield ['topRegionChangeComplete', { region: props.initialRegion }]
  }
  if (kind === 'LottieAnimationView' && !props.loop) {
    yield ['topAnimationFinish', { isCancelled: false }]
  }
}
