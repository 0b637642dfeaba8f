/**
 * Names the sales categories and their topics. Each value equals its key, so Object.keys yields
 * usable topics, and text keys are built from the same names.
 */
export const ContactCategory = { loanSales: 'loanSales', offersAndPromotions: 'offersAndPromotions' } as const;
export type ContactCategory = keyof typeof ContactCategory;

export const LoanSalesTopic = {
  salesInstantLoan: 'salesInstantLoan',
  salesSplitPurchase: 'salesSplitPurchase',
  salesInstantClear: 'salesInstantClear',
  salesOtherLoan: 'salesOtherLoan',
} as const;

export const OffersAndPromotionsTopic = {
  productPromotions: 'productPromotions',
  rewardsProgress: 'rewardsProgress',
} as const;
