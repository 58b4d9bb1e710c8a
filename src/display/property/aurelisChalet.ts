/** The one property of the club that is a chalet, not a villa. */
export const aurelisChaletId = 'QZ:462689'
