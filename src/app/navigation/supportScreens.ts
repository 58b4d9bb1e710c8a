import { prepareScreens } from './screen'

export const loadAboutCashback = () => import('#/support/cashback/AboutCashbackScreen')
export const loadFaqCategory = () => import('#/support/faq/FaqCategoryScreen')
export const loadFaqContent = () => import('#/support/faq/FaqContentScreen')
export const loadContact = () => import('#/support/contact/ContactScreen')
export const loadContactConfirmation = () => import('#/support/contact/ContactConfirmationScreen')

/** The page of the cashback programme can be read without a connection. */
export async function loadMore() {
  const more = await import('#/support/more/MoreScreen')
  prepareScreens([loadAboutCashback])
  return more
}

/** The answers come with the categories. */
export async function loadFaq() {
  const faq = await import('#/support/faq/FaqScreen')
  prepareScreens([loadFaqCategory, loadFaqContent])
  return faq
}

/** What has been sent is confirmed even if the connection ends right afterwards. */
export async function loadContactOptions() {
  const options = await import('#/support/contact/ContactOptionsScreen')
  prepareScreens([loadContact, loadContactConfirmation])
  return options
}
