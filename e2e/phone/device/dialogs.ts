import { type Platform } from '../Phone'
import { type View } from '../views'

/** How long one takes to open on iOS, and to go. */
const fading = 400

export const isDialog = ({ kind }: View) => kind === 'RCTModalHostView'

/**
 * What the system makes of the dialogs that the app wants. iOS has one at a time: it never shows another
 * that is to open before that has gone, and cannot close one that has not opened yet. It says neither.
 * Android takes a dialog away with its screen and does not bring it back.
 */
export class Dialogs {
  /** The dialogs that the app wants, by their tags. */
  private wanted = new Map<number, 'opening' | 'open' | 'lost'>()
  /** Those that still fade, and for good those that were closed too soon. */
  private going = 0

  constructor(
    private platform: Platform,
    private tell: (tag: number, event: string) => void,
  ) {}

  isOpen = ({ tag }: View) => this.wanted.get(tag) === 'open'

  /** Follows what has just been drawn: all views, and those that lie under no other screen. */
  follow(views: View[], inFront: View[]) {
    const visible = views.filter((view) => isDialog(view) && view.props.visible !== false)
    const isLost = ({ tag }: View) => this.platform === 'android' && !inFront.some(has(tag))
    for (const [tag, state] of this.wanted) {
      if (!visible.some(has(tag))) this.close(tag, state)
    }
    for (const view of visible) {
      if (this.wanted.has(view.tag)) {
        if (isLost(view)) this.wanted.set(view.tag, 'lost')
      } else if (inFront.includes(view)) this.open(view.tag)
    }
  }

  private open(tag: number) {
    if (this.platform === 'android') return this.show(tag)
    const isFree = this.going === 0 && [...this.wanted.values()].every((state) => state === 'lost')
    this.wanted.set(tag, isFree ? 'opening' : 'lost')
    if (isFree) setTimeout(() => this.wanted.has(tag) && this.show(tag), fading)
  }

  private show(tag: number) {
    this.wanted.set(tag, 'open')
    this.tell(tag, 'topShow')
  }

  private close(tag: number, state: 'opening' | 'open' | 'lost') {
    this.wanted.delete(tag)
    if (this.platform === 'android' || state === 'lost') return
    this.going++
    if (state === 'opening') return
    setTimeout(() => {
      this.going--
      this.tell(tag, 'topDismiss')
    }, fading)
  }
}

const has = (tag: number) => (view: View) => view.tag === tag
