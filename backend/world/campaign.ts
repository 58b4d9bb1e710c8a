/** What the campaign takes off the recommended prices, and what its pictures promise. */
export const campaignDiscountPercent = 20
