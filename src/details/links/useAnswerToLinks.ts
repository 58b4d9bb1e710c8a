import { useEffect, useEffectEvent } from 'react'
import { useNavigate } from '#/navigation/useNavigate'
import { useRouteParams } from '#/navigation/useRouteParams'
import { isSameStay, type Stay } from '#/search/stay'
import { type useGenericPropertyQuery } from '../GenericPropertyQuery'
import { type AnswerToLink } from '../routes'
import { applyLinkedStay, type StayControls } from '../useStay'

/** A link to the hotel on view leaves the page, and what is chosen there, unless it asks for another stay. */
export function useAnswerToLinks(
  propertyResult: ReturnType<typeof useGenericPropertyQuery>,
  { stay, chosenStay, isChangeWaiting }: StayControls,
) {
  const { setParams } = useNavigate()
  const { id, propertyId } = useRouteParams<'HotelDetails'>()
  const property = propertyResult.state === 'data' ? propertyResult.data.genericProperty : undefined

  const answer = useEffectEvent<AnswerToLink>((link) => {
    const linkedId = link.id ?? link.propertyId
    if (linkedId !== (id ?? propertyId) && linkedId !== property?.id) return 'notShown'
    if (propertyResult.state !== 'loading' && !property) return 'failed'
    const isAskedFor = (shown: Stay) => isSameStay(applyLinkedStay(shown, link), shown)
    // What waits in the search block is on view as well.
    return isAskedFor(stay) && (!isChangeWaiting || isAskedFor(chosenStay)) ? 'shown' : 'notShown'
  })
  useEffect(() => setParams({ answerLink: (link) => answer(link) }), [setParams])
}
