interface Timer {
  /** In the phone's time. */
  due: number
  /** How often it repeats. */
  interval?: number
  act: () => void
  wait?: NodeJS.Timeout
}

/** The phone's time, and the app's timers. */
export class Clock {
  private ahead = 0
  private timers = new Map<number, Timer>()
  private lastTimer = 0
  private isPaused = false

  now = () => Date.now() + this.ahead

  startTimer(act: () => void, delay = 0, repeats = false) {
    const id = ++this.lastTimer
    const timer = { act, due: this.now() + delay, interval: repeats ? delay : undefined }
    this.timers.set(id, timer)
    this.await(id, timer)
    return id
  }

  stopTimer(id: number) {
    clearTimeout(this.timers.get(id)?.wait)
    this.timers.delete(id)
  }

  stopTimers() {
    for (const id of this.timers.keys()) this.stopTimer(id)
  }

  pauseTimers() {
    this.isPaused = true
    for (const { wait } of this.timers.values()) clearTimeout(wait)
  }

  /** What has become due meanwhile follows at once, in its order. */
  resumeTimers() {
    this.isPaused = false
    const timers = [...this.timers].sort(([, one], [, other]) => one.due - other.due)
    for (const [id, timer] of timers) this.await(id, timer)
  }

  /** So much time passes at once while the timers are paused. They may count less of it. */
  skip(time: number, counted = time) {
    this.ahead += time
    for (const timer of this.timers.values()) timer.due += time - counted
  }

  private await(id: number, timer: Timer) {
    clearTimeout(timer.wait)
    if (this.isPaused) return
    timer.wait = setTimeout(() => {
      if (timer.interval === undefined) this.timers.delete(id)
      else {
        timer.due = this.now() + timer.interval
        this.await(id, timer)
      }
      timer.act()
    }, timer.due - this.now())
  }
}
