import { createContext, runInContext, type Script } from 'node:vm'
import { type Clock } from './clock'

/** V8 has these, the phones' engine has not, or not on each phone. */
const notOnPhones = {
  globalThis: 'Atomics Iterator SharedArrayBuffer WebAssembly',
  'Object.getPrototypeOf(Object.getPrototypeOf([].values()))':
    'drop every filter find flatMap forEach map reduce some take toArray',
  Array: 'fromAsync',
  'Array.prototype': 'toReversed toSorted toSpliced with',
  Intl: 'DisplayNames DurationFormat ListFormat Locale PluralRules RelativeTimeFormat Segmenter supportedValuesOf',
  'Intl.DateTimeFormat.prototype': 'formatToParts',
  'Intl.NumberFormat.prototype': 'formatToParts',
  Map: 'groupBy',
  Object: 'groupBy',
  Promise: 'try withResolvers',
  'Set.prototype':
    'difference intersection isDisjointFrom isSubsetOf isSupersetOf symmetricDifference union',
  'String.prototype': 'isWellFormed toWellFormed',
}

/** Gives the app the phone's time. */
const clockSetting = `(now) => {
  Date = class extends Date {
    static now = now
    constructor(...parts) {
      super(...(parts.length ? parts : [now()]))
    }
  }
}`

type Call = (...values: never[]) => unknown
type Module = Record<string, Call>

/**
 * Runs the app's code with as little as a phone's engine offers: neither a browser nor Node is there,
 * and a part of the newer JavaScript is missing.
 */
export class Engine {
  private context = createContext({})
  private modules = new Map<string, () => Module>()
  private isRunning = true

  readonly global: Record<string, unknown> = runInContext('globalThis', this.context)

  constructor(
    private clock: Clock,
    private onException: (error: unknown) => void,
  ) {
    runInContext(clockSetting, this.context)(clock.now)
    for (const [owner, names] of Object.entries(notOnPhones)) {
      for (const name of names.split(' ')) delete runInContext(owner, this.context)[name]
    }
    Object.assign(this.global, {
      setTimeout: (callback: Call, delay?: number, ...values: never[]) =>
        clock.startTimer(() => this.call(callback, ...values), delay),
      setInterval: (callback: Call, delay?: number, ...values: never[]) =>
        clock.startTimer(() => this.call(callback, ...values), delay, true),
      requestAnimationFrame: (callback: Call) =>
        clock.startTimer(() => this.call(callback, performance.now() as never), 16),
      clearTimeout: (id: number) => clock.stopTimer(id),
      clearInterval: (id: number) => clock.stopTimer(id),
      cancelAnimationFrame: (id: number) => clock.stopTimer(id),
      TextEncoder,
      btoa,
      atob,
    })
  }

  run(code: Script) {
    code.runInContext(this.context)
  }

  /** A copy that the app takes for its own: objects from outside have another `Object` behind them. */
  adopt<Value>(value: Value): Value {
    return (this.global.JSON as JSON).parse(JSON.stringify(value))
  }

  /** Calls a function of the app, as the phone does for a touch, a timer or an answer. */
  call<Values extends unknown[]>(callback: (...values: Values) => unknown, ...values: Values) {
    // What was under way when the app ended may still come to its end.
    if (!this.isRunning) return
    try {
      return callback(...values)
    } catch (error) {
      this.onException(error)
    }
  }

  registerModule = (name: string, load: () => Module) => {
    this.modules.set(name, load)
  }

  /** Calls what the app offers to the native side. */
  callModule(name: string, method: string, ...values: unknown[]) {
    const load = this.modules.get(name)
    this.call(() => load?.()[method]?.(...(values as never[])))
  }

  /** Calls it a little later. */
  callSoon<Values extends unknown[]>(callback: (...values: Values) => unknown, ...values: Values) {
    setTimeout(() => this.call(callback, ...values), 5)
  }

  /** Calls it once the phone draws again, which Android does only while the app is in front. */
  callInFrame<Values extends unknown[]>(
    callback: (...values: Values) => unknown,
    ...values: Values
  ) {
    this.clock.startTimer(() => this.call(callback, ...values), 5)
  }

  stop() {
    this.isRunning = false
    this.clock.stopTimers()
  }
}
