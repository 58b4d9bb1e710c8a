import { useEffect, useEffectEvent } from 'react'
import { type MessageDescriptor } from '#/i18n/localization'
import { useNavigate } from '#/navigation/useNavigate'

/** Puts a button into the route's header, which acts on what is chosen when it is pressed. */
export function useSaveButton(text: MessageDescriptor, onPress: () => void) {
  const { setParams } = useNavigate()
  const press = useEffectEvent(onPress)
  useEffect(() => {
    setParams({ headerRightIntlText: text, onHeaderRightPress: () => press() })
  }, [setParams, text])
}
