import { useEffect, useEffectEvent, useRef } from 'react'
import { useLocalize } from '#/i18n/localization'
import { useNavigate } from '#/navigation/useNavigate'
import { openAddress } from '#/platform/otherApps/openAddress'
import { NavBarTextButton } from '#/ui/NavBarTextButton'
import { WebPage } from '#/ui/WebPage'
import { judgeAddress } from './judgeAddress'
import { messages } from './messages'

interface Props {
  address: string
  /** The provider has sent the person back to us: the payment is now with the backend. */
  onReturn: () => void
}

/** The payment provider's pages, with the way out in the header for as long as they show. */
export function ProviderPage({ address, onReturn }: Props) {
  const localize = useLocalize()
  const { goBack, setParams } = useNavigate()

  // A page tells an address more than once, and nothing may take back an ending.
  const hasEnded = useRef(false)
  const endWith = (ending: () => void) => {
    if (hasEnded.current) return
    hasEnded.current = true
    ending()
  }

  const cancel = useEffectEvent(() => endWith(goBack))
  useEffect(() => {
    setParams({
      headerRight: () => <NavBarTextButton intlText={messages.cancel} onPress={() => cancel()} />,
    })
  }, [setParams])

  function handleNavigation(next: string) {
    const meaning = judgeAddress(next, address)
    if (meaning === 'loads') return undefined
    if (meaning === 'cancelled') endWith(goBack)
    else if (meaning === 'returned') endWith(hideCancelAndReturn)
    else void openAddress(next)
    return 'stop'
  }

  function hideCancelAndReturn() {
    setParams({ headerRight: undefined })
    onReturn()
  }

  return (
    <WebPage
      address={address}
      title={localize(messages.pageTitle)}
      isPrivate
      opensApps
      script={fitToScreen}
      onNavigate={handleNavigation}
    />
  )
}

/** Keeps a phone from zooming in on each field of the page. */
const fitToScreen = `
document.head.appendChild(Object.assign(document.createElement('meta'), {
  name: 'viewport',
  content: 'initial-scale=1.0, maximum-scale=1.0',
}));
true;
`
