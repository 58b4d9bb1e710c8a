import { graphql } from '#/api/graphql'

/** Where the voucher of a transport booking is: as a web page, and as a document to print. */
export const GetTransportVoucherUrlQuery = graphql(`
  query GetTransportVoucherUrlQuery($bookingNumber: String!) {
    user {
      auth {
        bookingVoucher(bookingNumber: $bookingNumber) {
          success
          flightLiveVoucher
          flightPdfVoucher
        }
      }
    }
  }
`)
