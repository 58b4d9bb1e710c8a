import { makeVar } from '@apollo/client'
import { type DealParameters } from '#/display/property/deals'

/** The deal that the open results are limited to. A search that is changed above them keeps it. */
export const dealOfResults = makeVar<DealParameters | undefined>(undefined)
