import { type Script } from 'node:vm'
import { setTimeout as wait } from 'node:timers/promises'
import app, { readBuildSettings } from '../../app.config'
import { Clock } from './clock'
import { CardKit } from './device/cardKit'
import { globals } from './device/globals'
import { findTrap } from './device/traps'
import { Engine } from './engine'
import { canBePressed, fits, isNamed, nameOf } from './names'
import { type View, Views, within } from './views'

export type Platform = 'android' | 'ios'

type Name = string | RegExp

/** Other checks may run beside the walks and take the machine's time. */
const patience = 45_000

/** How long iOS lets an app run on in the background. */
const timeToSuspend = 5000

/** An Android phone that nobody uses sleeps after a while, and its timers do not count that time. */
const timeToSleep = 60_000

/**
 * A phone with the app on it. The app's code is what a phone would run; the system, the native halves of
 * the libraries and the card provider's kit are played. It is used by what a person sees on it.
 */
export class Phone {
  /** What the device keeps for the app. */
  readonly kept = new Map<string, string>()
  /** What nobody should bring about: exceptions, logged errors, and what would close the app. */
  readonly faults: string[] = []
  readonly cardKit = new CardKit(this)
  hasConnection = true
  hasScreenReader = false
  /** The back key has led out of the app. */
  isLeft = false
  /** Builds for developers may lack it. */
  mapsKey: string | undefined = 'a key'
  /** How each request that is open fails. */
  readonly openRequests = new Set<(reason: string) => void>()
  /** The requests whose answers have come. */
  readonly answered: string[] = []

  private clock = new Clock()
  private held?: { text: string; released: Promise<void> }
  private engine!: Engine
  private views!: Views
  private typed = 0

  constructor(
    readonly platform: Platform,
    private bundle: Script,
    /** The address of the embedded backend. */
    readonly backend: string,
  ) {}

  start() {
    const engine = (this.engine = new Engine(this.clock, this.noteFault))
    const views = (this.views = new Views(engine, this.platform, (view) => {
      const trap = findTrap(view, this)
      if (trap) this.crash(trap)
    }))
    this.cardKit.hasKey = false
    this.isLeft = false
    this.clock.resumeTimers()

    const settings = readBuildSettings({
      API_URL: `${this.backend}/graphql`,
      WEB_URL: this.backend,
    })
    const extra = { ...settings, ENV: 'prod', GOOGLE_MAPS_API_KEY_ANDROID: this.mapsKey }
    Object.assign(engine.global, globals(this, engine, views, { scheme: app.scheme, extra }))
    engine.run(this.bundle)
    engine.callModule('AppRegistry', 'runApplication', 'main', { rootTag: 1, initialProps: {} })
  }

  stop() {
    this.engine.stop()
  }

  /** Only what the device keeps survives. */
  restart() {
    this.stop()
    this.start()
  }

  /** The person goes to another app, or puts the phone away. */
  async leave() {
    if (this.platform === 'android') this.clock.pauseTimers()
    else {
      this.tellState('inactive')
      await wait(300)
    }
    this.tellState('background')
  }

  /**
   * So many milliseconds later. All but the first seconds pass at once: iOS has suspended the app by
   * then, while on Android what the network answers still reaches it.
   */
  async comeBack(time: number) {
    await wait(Math.min(time, timeToSuspend))
    const rest = Math.max(0, time - timeToSuspend)
    if (this.platform === 'android') this.clock.skip(rest, Math.min(rest, timeToSleep))
    else if (rest) await this.suspend(rest)
    this.tellState('active')
    this.clock.resumeTimers()
  }

  private async suspend(time: number) {
    this.clock.pauseTimers()
    this.clock.skip(time)
    for (const fail of this.openRequests) fail('The network connection was lost.')
    this.openRequests.clear()
    // What was due comes before the app is told that it is in front.
    this.clock.resumeTimers()
    await wait(100)
  }

  private tellState(state: 'active' | 'background' | 'inactive') {
    this.engine.callModule('RCTDeviceEventEmitter', 'emit', 'appStateDidChange', {
      app_state: state,
    })
  }

  crash(reason: string) {
    this.noteFault(`This would close the app: ${reason}`)
    this.stop()
  }

  noteFault = (error: unknown) => {
    const fault = (error as Error | undefined)?.stack ?? String(error)
    if (!this.faults.includes(fault)) this.faults.push(fault)
  }

  /** All that can be read, and what is told in place of pictures. */
  get texts(): string[] {
    return this.views.shown
      .filter(
        ({ kind, props }) => props.accessibilityLabel || /(RCT|Virtual)Text$|Input/.test(kind),
      )
      .map(nameOf)
  }

  /** What the app has led the screen reader to. */
  get readPlace() {
    return this.views.readPlace && nameOf(this.views.readPlace)
  }

  get buttons(): View[] {
    return this.views.withinReach.filter(canBePressed)
  }

  async sees(text: Name) {
    await this.find(text, () => this.texts.some((shown) => fits(shown, text)))
  }

  /** Presses the first thing with this name or text, once it is there. */
  async press(name: Name) {
    const button = await this.find(name, () => {
      const holds = (view: View) => [...within(view)].some((part) => isNamed(part, name))
      const hits = this.buttons.filter(holds)
      // A card that can be pressed may hold buttons of its own.
      return hits.find(
        (hit) => ![...within(hit)].some((part) => part !== hit && hits.includes(part)),
      )
    })
    await this.touch(button)
  }

  /** As Android's screen reader and keys do it: a finger may not get there. */
  async activate(name: Name) {
    const button = await this.find(name, () =>
      this.views.shown.find((view) => canBePressed(view) && isNamed(view, name)),
    )
    this.views.tell(button, 'topClick')
  }

  async touch(view: View) {
    if (view.kind === 'RNMapsMarker') return this.views.tell(view, 'topPress')
    const touch = { identifier: 0, target: view.tag, pageX: 10, pageY: 10 }
    const tell = (event: string, touches: object[]) => {
      const timestamp = performance.now()
      const changedTouches = [{ ...touch, timestamp }]
      this.views.tell(view, event, { ...touch, timestamp, touches, changedTouches })
    }
    tell('topTouchStart', [touch])
    await wait(50)
    tell('topTouchEnd', [])
  }

  /** Types into the field of this name, in place of what stood there. */
  async type(name: Name, text: string) {
    const field = await this.findField(name)
    this.views.tell(field, 'topFocus')
    this.views.tell(field, 'topChange', { text, eventCount: ++this.typed })
  }

  async textIn(name: Name) {
    return (await this.findField(name)).props.text
  }

  /** What the app asks the system to fill into the field of this name. */
  async autofillOf(name: Name) {
    const { autoComplete, textContentType } = (await this.findField(name)).props
    return this.platform === 'android' ? autoComplete : textContentType
  }

  /** The card provider's field tells the app no more than that the card is complete. */
  async enterCard() {
    const field = await this.find('the card field', () =>
      this.views.shown.find(({ kind }) => kind === 'CardField'),
    )
    this.views.tell(field, 'topCardChange', { card: { complete: true } })
  }

  /** Android's back key, or the swipe that leads back on iOS. */
  goBack() {
    const { dialog } = this.views
    if (this.platform === 'android') {
      if (dialog) return this.views.tell(dialog, 'topRequestClose')
      return this.engine.callModule('RCTDeviceEventEmitter', 'emit', 'hardwareBackPress')
    }
    const screens = this.views.shown
      .filter(({ kind }) => kind === 'RNSScreenStack')
      .findLast(({ children }) => children.length > 1)?.children
    const screen = screens?.at(-1)
    if (dialog || !screen) return
    if (screen.props.preventNativeDismiss) this.views.tell(screen, 'topNativeDismissCancelled')
    else this.views.tell(screen, 'topDismissed', { dismissCount: 1 })
  }

  /** Opens a link to our site from outside of the app. */
  openLink(path: string) {
    const url = `https://${readBuildSettings({}).LINK_HOST}${path}`
    this.engine.callModule('RCTDeviceEventEmitter', 'emit', 'url', { url })
  }

  /** The answer to the next request that holds this text waits until the result is called. */
  holdAnswer(text: string) {
    let release = () => {}
    this.held = { text, released: new Promise((resolve) => (release = resolve)) }
    return release
  }

  async awaitRelease(request: string) {
    const { held } = this
    if (!held || !request.includes(held.text)) return
    this.held = undefined
    await held.released
  }

  /** Waits until the app has got the answer to a request that holds this text. */
  async hears(text: string) {
    await this.find(text, () => this.answered.some((request) => request.includes(text)))
  }

  /** Waits until nothing new has been drawn for a moment. */
  async rest() {
    const end = Date.now() + 3000
    do await wait(50)
    while (Date.now() < Math.min(end, this.views.lastDrawing + 300))
  }

  private findField(name: Name) {
    return this.find(name, () =>
      this.views.withinReach.find((view) => view.kind.includes('TextInput') && isNamed(view, name)),
    )
  }

  private async find<Found>(name: Name, look: () => Found): Promise<NonNullable<Found>> {
    const end = Date.now() + patience
    while (Date.now() < end && !this.faults.length) {
      const found = look()
      if (found) return found
      await wait(50)
    }
    const screen = ['On the screen:', ...this.texts].join('\n  ')
    throw new Error([`"${name}" is not there.`, ...this.faults, screen].join('\n'))
  }
}
