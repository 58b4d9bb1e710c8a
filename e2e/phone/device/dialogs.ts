import { type Platform } from '../Phone'
import { type View } from '../views'

/** How long one takes to go. */
const fading = 400

export const isDialog = ({ kind, props }: View) =>
  kind === 'RCTModalHostView' && props.visible !== false

/** iOS never shows a dialog that is opened while another one closes. */
export class Dialogs {
  private open = new Map<number, View>()
  private closing = 0
  private refused = new Set<number>()

  constructor(
    private platform: Platform,
    private tell: (view: View, event: string) => void,
  ) {}

  isRefused = ({ tag }: View) => this.refused.has(tag)

  /** Follows what has just been drawn. */
  follow(views: View[]) {
    const dialogs = new Map(views.filter(isDialog).map((view) => [view.tag, view]))
    for (const [tag, view] of this.open) if (!dialogs.has(tag)) this.close(view)
    for (const [tag, view] of dialogs) {
      if (this.open.has(tag)) continue
      if (this.closing && this.platform === 'ios') this.refused.add(tag)
      else this.tell(view, 'topShow')
    }
    this.open = dialogs
  }

  private close(view: View) {
    this.closing++
    setTimeout(() => {
      this.closing--
      this.tell(view, 'topDismiss')
    }, fading)
  }
}
