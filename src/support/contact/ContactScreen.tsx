/*
 * Frames the contact form and decides what it starts with: nothing for an anonymous user, the
 * loaded profile for anyone else. The booking number from the route changes the title, adds an
 * introduction and goes on to the form. The form reports invalid input back, and the page then
 * scrolls up to the errors. Everything below the title depends on the connection through
 * WhileConnected.
 */
import { type ComponentProps, type ReactNode, useEffect, useRef, useState } from 'react'
import { Keyboard, StyleSheet, View } from 'react-native'
import { usePersonalInfoGetQuery } from '#/account/PersonalInfoGetQuery'
import { useIsConnected } from '#/api/connectivity'
import { QueryView } from '#/api/QueryView'
import { useLocalize } from '#/i18n/localization'
import { useRouteParams } from '#/navigation/useRouteParams'
import { useUser } from '#/session/userSession'
import { CustomText } from '#/ui/CustomText'
import { type FormScroller } from '#/ui/forms/FormScrollView'
import { FormPage } from '#/ui/frames/FormPage'
import { OfflineModeText } from '#/ui/notices/OfflineModeText'
import { Sizes } from '#/ui/theme'
import { ContactForm } from './ContactForm'
import { messages } from './messages'

export default function ContactScreen() {
  const localize = useLocalize()
  const [{ kind }] = useUser()
  const { bookingNumber = '' } = useRouteParams<'Contact'>()
  const scroller = useRef<FormScroller>(null)

  const formProps = {
    relatedBookingNumber: bookingNumber,
    onInvalid: () => scroller.current?.scrollToTop(),
  }

  return (
    <FormPage
      title={localize(bookingNumber ? messages.contactFormBooking : messages.header)}
      testID="ContactScreen.container"
      scrollViewTestID="ContactScreen.scrollView"
      scrollerRef={scroller}
    >
      <WhileConnected>
        {bookingNumber !== '' && (
          <CustomText text={localize(messages.contactFormBookingText)} size="small" />
        )}
        {kind === 'Anonymous' ? (
          <ContactForm {...formProps} currentUser={{}} />
        ) : (
          <FormFromProfile {...formProps} />
        )}
      </WhileConnected>
    </FormPage>
  )
}

/**
 * A component of its own, so that the profile is queried only when this branch is rendered, and
 * never for an anonymous user. The form reads its starting values just once, which is why it is
 * created inside QueryView, where the profile is at hand. A profile without a primary address
 * gives an empty one, and the e-mail is still filled in.
 */
function FormFromProfile(props: Omit<ComponentProps<typeof ContactForm>, 'currentUser'>) {
  return (
    <QueryView result={usePersonalInfoGetQuery()}>
      {({ user }) => (
        <ContactForm
          {...props}
          currentUser={user.auth.current.primaryAddress ?? {}}
          currentUserEmail={user.auth.current.email}
        />
      )}
    </QueryView>
  )
}

/** What has once been shown is only hidden without a connection, and so keeps what was typed. */
function WhileConnected({ children }: { children: ReactNode }) {
  const isConnected = useIsConnected()
  const [hasShown, setHasShown] = useState(isConnected)
  // Goes from false to true once and never back. Opened offline, the page shows just the notice
  // and the children are not mounted; they appear with the first connection and stay mounted from
  // then on. The condition also ends the repeated render that setting state here causes.
  if (isConnected && !hasShown) setHasShown(true)

  // Hiding the fields does not take the focus from them, so the keyboard is closed separately.
  useEffect(() => {
    if (!isConnected) Keyboard.dismiss()
  }, [isConnected])

  return (
    <>
      {!isConnected && <OfflineModeText />}
      {hasShown && <View style={isConnected ? styles.shown : styles.hidden}>{children}</View>}
    </>
  )
}

/**
 * display 'none' takes the form out of the layout but not out of the tree, so its state survives.
 */
const styles = StyleSheet.create({
  shown: { flexGrow: 1, gap: Sizes.gutter },
  hidden: { display: 'none' },
})
