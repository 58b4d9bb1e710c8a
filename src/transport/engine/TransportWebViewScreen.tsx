import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { useIntl } from 'react-intl'
import { useLocalize } from '#/i18n/localization'
import { useBackPress } from '#/navigation/useBackPress'
import { useNavigate } from '#/navigation/useNavigate'
import { useRouteParams } from '#/navigation/useRouteParams'
import { NavBarTextButton } from '#/ui/NavBarTextButton'
import { showDefaultErrorToastMessage } from '#/ui/notices/errorToast'
import { Toast } from '#/ui/notices/Toast'
import { type TransportSearchFilters } from '../transportSearch'
import { EnginePage, type EnginePageProps } from './EnginePage'
import { useGetMultiTransportWebViewUrlQuery } from './GetMultiTransportWebViewUrl'
import { useGetTransportWebViewUrlQuery } from './GetTransportWebViewUrl'
import { type Ending, judgeEngineAddress } from './judgeEngineAddress'
import { LeaveCheckoutModal } from './LeaveCheckoutModal'
import { messages } from './messages'
import { useCover } from './useCover'
import { useFlightImport } from './useFlightImport'

/** The person books on the engine's pages. Their addresses tell how far that has come. */
export default function TransportWebViewScreen() {
  const intl = useIntl()
  const localize = useLocalize()
  const { goBack } = useNavigate()
  const { searchFilters } = useRouteParams<'TransportWebView'>()
  const importFlight = useFlightImport()
  const { cover, canLeave, setIsSending, putUp, liftSoon, liftNow } = useCover('placeholder')
  const [askBeforeLeave, setAskBeforeLeave] = useState(false)
  const [phase, setPhase] = useState<'browsing' | 'asking' | 'leaving' | 'importing'>('browsing')
  const shownCover = phase === 'importing' ? 'spinner' : cover

  // A page tells an address more than once, and nothing may take back an ending.
  const hasEnded = useRef(false)
  function end(ending: Ending | { kind: 'left' }) {
    if (hasEnded.current) return
    hasEnded.current = true
    if (ending.kind === 'booked') {
      setPhase('importing')
      return importFlight(ending.reference)
    }
    if (ending.kind === 'noOffers') {
      Toast.showSuccess(localize(messages.noResultsTitle), localize(messages.noResultsText))
    }
    if (ending.kind === 'failed') showDefaultErrorToastMessage(intl)
    goBack()
  }

  function handleNavigation(address: string) {
    const meaning = judgeEngineAddress(address)
    if (meaning.ending) end(meaning.ending)
    if (hasEnded.current) return 'stop'
    setAskBeforeLeave(meaning.askBeforeLeave)
    if (meaning.cover) putUp(meaning.cover)
  }

  // What the engine works on may be the booking: an answer to the open question comes too late.
  if (!canLeave && (phase === 'asking' || phase === 'leaving')) setPhase('browsing')

  useBackPress()
  useCancelButton(canLeave && phase !== 'importing', () =>
    askBeforeLeave ? setPhase('asking') : end({ kind: 'left' }),
  )

  const Page = searchFilters.tripType === 'MULTI_DESTINATION' ? MultiTripPage : TripPage
  return (
    <>
      <Page
        search={searchFilters}
        title={localize(messages.pageTitle)}
        cover={shownCover}
        // A card's check can lead to the bank's own app.
        opensApps
        onNavigate={handleNavigation}
        onLoadEnd={(address) => {
          if (!judgeEngineAddress(address).cover) liftSoon()
        }}
        onLoadFailure={liftNow}
        onSending={(page) => setIsSending(!!page && judgeEngineAddress(page).askBeforeLeave)}
        onRefusal={() => end({ kind: 'failed' })}
      />
      <LeaveCheckoutModal
        isVisible={phase === 'asking'}
        onStay={() => setPhase('browsing')}
        onLeave={() => setPhase('leaving')}
        // A booking that is confirmed in this last moment is still imported.
        onModalHide={() => phase === 'leaving' && end({ kind: 'left' })}
      />
    </>
  )
}

type PageProps = EnginePageProps & { search: TransportSearchFilters }

function TripPage({ search, ...page }: PageProps) {
  const query = useGetTransportWebViewUrlQuery(search)
  return (
    <EnginePage {...page} query={query} readAddress={({ fendral }) => fendral.flightRedirectUrl} />
  )
}

function MultiTripPage({ search, ...page }: PageProps) {
  const query = useGetMultiTransportWebViewUrlQuery(search)
  return (
    <EnginePage
      {...page}
      query={query}
      readAddress={({ fendral }) => fendral.multiFlightRedirectUrl}
    />
  )
}

function useCancelButton(isShown: boolean, onPress: () => void) {
  const { setParams } = useNavigate()
  const press = useEffectEvent(onPress)
  useEffect(() => {
    const button = () => <NavBarTextButton intlText={messages.cancel} onPress={() => press()} />
    setParams({ headerRight: isShown ? button : undefined })
  }, [setParams, isShown])
}
