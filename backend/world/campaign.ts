/** What the campaign takes off the prices of hotels, and what its pictures promise. */
export const campaignDiscountPercent = 20
