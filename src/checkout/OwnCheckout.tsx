import { useIsFocused } from '@react-navigation/native'
import { type ReactNode, useEffect, useState } from 'react'
import { usePersonalInfoGetQuery } from '#/account/PersonalInfoGetQuery'
import { QueryView } from '#/api/QueryView'
import { useNavigate } from '#/navigation/useNavigate'
import { useCheckoutFormValue } from '#/rooms/form/checkout'
import { useUser } from '#/session/userSession'

/**
 * Stands around each step. Somebody may log in on a page that a link has opened above it: what another
 * account has entered is neither shown to them nor booked for them.
 */
export function OwnCheckout({ children }: { children: ReactNode }) {
  const [user] = useUser()
  const token = user.kind === 'LoggedIn' ? user.token : undefined
  const [firstToken] = useState(token)
  return token === firstToken ? children : <OfSameAccount>{children}</OfSameAccount>
}

function OfSameAccount({ children }: { children: ReactNode }) {
  const account = useCheckoutFormValue((fields) => fields.account)
  return (
    <QueryView result={usePersonalInfoGetQuery()}>
      {({ user }) =>
        account === '' || account === user.auth.current.email ? children : <WayBackToHotel />
      }
    </QueryView>
  )
}

/** Closes all steps of the checkout as soon as one of them comes into view. */
function WayBackToHotel() {
  const isFocused = useIsFocused()
  const { returnTo } = useNavigate()
  useEffect(() => {
    if (isFocused) returnTo('HotelDetails')
  }, [isFocused, returnTo])
  return null
}
