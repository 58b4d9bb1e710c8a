import { graphql, type ResultOf } from '#/api/graphql'

/** How a checkout has ended, whichever way it is paid. */
export const BookingProcessFields = graphql(`
  fragment BookingProcessFields on BookingProcessResponse {
    status
    message
  }
`)

export type BookingProcessResponse = ResultOf<typeof BookingProcessFields>
export type BookingProcessStatus = BookingProcessResponse['status']
