import { graphql, type ResultOf } from '#/api/graphql'

export const GetPaymentStatusQuery = graphql(`
  query GetPaymentStatusQuery($qzPaymentId: Long!) {
    user {
      auth {
        payment {
          paymentStatus(qzPaymentId: $qzPaymentId) {
            paymentStatus
            bookingStatus
            bookingNumber
          }
        }
      }
    }
  }
`)

export type PaymentStatusResponse = NonNullable<
  ResultOf<typeof GetPaymentStatusQuery>['user']['auth']['payment']['paymentStatus']
>

export type BookingStatus = PaymentStatusResponse['bookingStatus']
