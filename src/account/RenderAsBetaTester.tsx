import { type ReactNode } from 'react'
import { QueryView } from '#/api/QueryView'
import { useUser } from '#/session/userSession'
import { useCurrentUserInfoQuery } from './CurrentUserInfoQuery'

interface Props {
  children: ReactNode
  /** What everybody else sees. */
  substitute?: ReactNode
}

/** Shows a feature that is still in test to the beta testers alone. */
export function RenderAsBetaTester({ children, substitute = null }: Props) {
  const [{ kind }] = useUser()
  return kind === 'Anonymous' ? substitute : <Gate substitute={substitute}>{children}</Gate>
}

function Gate({ children, substitute }: Props) {
  return (
    <QueryView
      result={useCurrentUserInfoQuery({ fetchPolicy: 'cache-first' })}
      loading={substitute}
    >
      {({ user }) => (user.auth.current.isBetaTester ? children : substitute)}
    </QueryView>
  )
}
