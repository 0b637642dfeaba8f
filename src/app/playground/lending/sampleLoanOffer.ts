/*
 * A fixed counter offer for a cash loan, typed like the real GraphQL fragment, so a change to the
 * schema shows up here as a type error.
 */
import { LoanOfferOrigin, LoanOfferStatus, LocProductType } from '#/core/graphql/schema.generated';
import type { LoanOfferFragment } from '#/screens/loans/offer/offers.generated';

/**
 * Exported separately so that other code can refer to the offer without reading the object.
 */
export const MOCK_LOAN_OFFER_ID = '1abe7e8b-36c8-47b1-bfdc-960773dfc927';

/**
 * Both fees are zero, which is why the rate with fees equals the one without. The banner fields
 * hold text keys, not finished sentences.
 */
export const MOCK_LOAN_OFFER_RESPONSE_COUNTER_OFFER: LoanOfferFragment = {
  __typename: 'LoanOfferResponse',
  id: MOCK_LOAN_OFFER_ID,
  creditAccountId: 'b06378ca-6248-ef1c-d455-50b372a00471',
  productType: LocProductType.Cash,
  principal: 14_500,
  status: LoanOfferStatus.Active,
  origin: LoanOfferOrigin.CounterOffer,
  originationLoanId: null,
  createdAt: '2025-03-14T07:06:37.428546391Z',
  expiresAt: '2025-04-13T15:59:59Z',
  pricing: {
    __typename: 'CashLocPricingResponse',
    apr: 0.19811641,
    aprWithoutFees: 0.19811641,
    initialFee: 0,
    interestRate: 0.011,
    monthlyFee: 0,
    monthlyRepaymentAmount: 4130,
    tenor: 6,
    totalRepaymentAmount: 12_500,
    promotionId: 'cash-rebate',
    promotionDetails: {
      __typename: 'LoanPromotionDetails',
      maxRebateAmount: 200,
      maxInterestRateDiscount: 0.04,
      bannerTitle: 'loanOnCard.cashLoc.calculator.cashLoanPromotionBanner.rewardEligible.title',
      bannerText: 'loanOnCard.cashLoc.calculator.cashLoanPromotionBanner.rewardEligible.subtitle',
    },
  },
};
