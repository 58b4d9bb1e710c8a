import { useEffect, useEffectEvent } from 'react'
import { type MessageDescriptor } from '#/i18n/localization'
import { useNavigate } from '#/navigation/useNavigate'
import { NavBarTextButton } from '#/ui/NavBarTextButton'

/** Puts a button into the route's header, which acts on what is chosen when it is pressed. */
export function useSaveButton(text: MessageDescriptor, isBusy: boolean, onPress: () => void) {
  const { setParams } = useNavigate()
  const press = useEffectEvent(onPress)
  useEffect(() => {
    setParams({
      headerRight: () => (
        <NavBarTextButton intlText={text} showLoadingIndicator={isBusy} onPress={() => press()} />
      ),
    })
  }, [setParams, text, isBusy])
}
