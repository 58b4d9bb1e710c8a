/** What the campaign takes off the prices of hotels, as its pictures and the texts of the payment say. */
export const campaignDiscountPercent = 15
