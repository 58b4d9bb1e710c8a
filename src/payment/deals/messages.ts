import type { MessageDescriptor } from '#/i18n/localization'

export const messages = {
  bookPriceDealTitle: {
    id: 'PriceDealChoiceBlock.bookPriceDealTitle',
    defaultMessage: 'Book Price Deal',
  },
  bookPriceDealPoint1: {
    id: 'PriceDealChoiceBlock.bookPriceDealPoint1',
    defaultMessage: 'Spend your nivolets',
  },
  bookPriceDealPoint2: {
    id: 'PriceDealChoiceBlock.bookPriceDealPoint2',
    defaultMessage: 'Receive {percentage}% Discount',
  },
  bookFixedPriceDealPoint1: {
    id: 'PriceDealChoiceBlock.bookFixedPriceDealPoint1',
    defaultMessage: 'Spend your Nivolets',
  },
  bookFixedPriceDealPoint2: {
    id: 'PriceDealChoiceBlock.bookFixedPriceDealPoint2',
    defaultMessage: 'Get 2 nights for free',
  },
  bookPriceDealChoice: {
    id: 'PriceDealChoiceBlock.bookPriceDealChoice',
    defaultMessage: 'I want the Price Deal',
  },
  bookPriceDealChoiceNotEnoughPJ: {
    id: 'PriceDealChoiceBlock.bookPriceDealChoiceNotEnoughPJ',
    defaultMessage: "Sorry, you don't have enough points",
  },
  pjSaldo: { id: 'PriceDealChoiceBlock.pjSaldo', defaultMessage: 'PJ Saldo' },
  titleAurelisDeal: {
    id: 'CheckoutDirectPageForm.titleAurelisDeal',
    defaultMessage: 'Book Aurelis Deal',
  },
  inputLabelAurelisDeal: {
    id: 'CheckoutDirectPageForm.inputLabelAurelisDeal',
    defaultMessage: 'I want the Aurelis Deal',
  },
  bookTessarinTitle: {
    id: 'TessarinChoiceBlock.bookTessarinTitle',
    defaultMessage: 'Book with Tessarin',
  },
  bookTessarinPoint1: {
    id: 'TessarinChoiceBlock.bookTessarinPoint1',
    defaultMessage: 'Spend your Direvodiz',
  },
  bookTessarinPoint2: {
    id: 'TessarinChoiceBlock.bookTessarinPoint2',
    defaultMessage: 'Save up to {percentage}% with your Tessarin',
  },
  bookTessarinChoice: {
    id: 'TessarinChoiceBlock.bookTessarinChoice',
    defaultMessage: 'I want the VJ Deal',
  },
  bookTessarinChoiceNotEnoughVJ: {
    id: 'TessarinChoiceBlock.bookTessarinChoiceNotEnoughVJ',
    defaultMessage: "Sorry, you don't have enough points",
  },
  vjSaldo: { id: 'TessarinChoiceBlock.vjSaldo', defaultMessage: 'VJ Saldo' },
  bookNormalPriceTitle: {
    id: 'PriceDealChoiceBlock.bookNormalPriceTitle',
    defaultMessage: 'Book normal price',
  },
  bookNormalPricePoint1: {
    id: 'PriceDealChoiceBlock.bookNormalPricePoint1',
    defaultMessage: 'Receive Cashback and Nivolets',
  },
  bookNormalPricePoint2: {
    id: 'PriceDealChoiceBlock.bookNormalPricePoint2',
    defaultMessage: 'No Nivolets spent',
  },
  bookNormalPricePoint2Aurelis: {
    id: 'PriceDealChoiceBlock.bookNormalPricePoint2Aurelis',
    defaultMessage: ' ',
  },
  bookNormalPriceChoice: {
    id: 'PriceDealChoiceBlock.bookNormalPriceChoice',
    defaultMessage: 'I want the normal price',
  },
  cbReceivePrefix: { id: 'CheckoutDirectPageForm.cbReceivePrefix', defaultMessage: 'Receive' },
  dealsNotAvailable1: {
    id: 'CheckoutDirectPageFormPriceDeals.dealsNotAvailable1',
    defaultMessage: 'VJ/PJ deals are not available during the Black Friday sale.',
  },
  dealsNotAvailable2: {
    id: 'CheckoutDirectPageFormPriceDeals.dealsNotAvailable2',
    defaultMessage: 'The original price is already 15% off!',
  },
  dealDisabled: {
    id: 'CheckoutDirectPageFormPriceDeals.dealDisabled',
    defaultMessage: 'Deal disabled',
  },
} satisfies Record<string, MessageDescriptor>
