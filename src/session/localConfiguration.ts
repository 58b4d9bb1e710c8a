import { makeVar } from '@apollo/client'
import { useReactiveVar } from '@apollo/client/react'
import { config } from '#/config'

/** What the server says at each start about searching and booking. */
interface LocalConfiguration {
  /** Longest stay, in nights. */
  maxBookableDays: number
  emailCustomerCare: string
  maxChildrenAge: number
  campaignIsActive: boolean
  /** Codes of the meal plans that can be searched. */
  availableMealTypes: string[]
}

export const initialConfiguration: LocalConfiguration = {
  maxBookableDays: 30,
  emailCustomerCare: config.EMAIL_CUSTOMER_CARE,
  maxChildrenAge: 17,
  campaignIsActive: false,
  availableMealTypes: [],
}

export const localConfiguration = makeVar(initialConfiguration)

export const setConfiguration = (configuration: LocalConfiguration) =>
  localConfiguration(configuration)

export const useLocalConfiguration = () => useReactiveVar(localConfiguration)
