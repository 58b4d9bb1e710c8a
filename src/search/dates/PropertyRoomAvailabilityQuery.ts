/*
 * Defines the query for the days of one room between two dates, and the hook that sends it. With
 * `no-cache`, answers are not kept in the query cache, so the caller has to hold on to them.
 */
import { graphql, type VariablesOf } from '#/api/graphql'
import { useAppQuery } from '#/api/useAppQuery'

export const PropertyRoomAvailabilityQuery = graphql(`
  query PropertyRoomAvailability($roomId: Long!, $fromDate: String!, $toDate: String!) {
    voyaroPropertyRoomAvailability(input: { roomId: $roomId, from: $fromDate, to: $toDate }) {
      date
      isAvailable
      isFirstBookingDay
      isLastBookingDay
    }
  }
`)

/** Asks nothing without variables. */
export const usePropertyRoomAvailabilityQuery = (
  variables?: VariablesOf<typeof PropertyRoomAvailabilityQuery>,
) =>
  useAppQuery(PropertyRoomAvailabilityQuery, {
    variables,
    skip: !variables,
    fetchPolicy: 'no-cache',
  })
