/*
 * Checks that a reward counts as due only if the customer has the rebate promotion, the price
 * names the same one and the amount is above zero. Each row changes one of these conditions.
 */
import { mapEligiblePromotions } from './mapEligiblePromotions';

const rebate = { __typename: 'EligiblePromotion', promotionId: 'CASH_REBATE', promotionDetails: null } as const;
const ADJUST = 'loanOnCard.cashLoc.calculator.cashLoanPromotionBanner.adjustAmount.title';

// The null entry in the first row also checks that gaps in the list are skipped.
test.each([
  ['the price carries the rebate', [null, rebate], 'CASH_REBATE', 1200, [true, true, 'banner 1,200']],
  ['the price names another promotion', [rebate], 'OTHER', 1200, [true, false, ADJUST]],
  ['the rebate is nothing', [rebate], 'CASH_REBATE', 0, [true, false, ADJUST]],
  ['the customer has no promotion', undefined, 'CASH_REBATE', 1200, [false, false, ADJUST]],
])('a reward is promised only when it is due: %s', (_, eligiblePromotions, promotionId, maxRebateAmount, expected) => {
  const details = { maxRebateAmount, maxInterestRateDiscount: 0, bannerTitle: 'banner', bannerText: '' };
  const { hasPromotion, isEligible, bannerTitle } = mapEligiblePromotions({
    eligiblePromotions,
    pricing: { promotionId, promotionDetails: { __typename: 'LoanPromotionDetails', ...details } },
    // Returns the key, plus the amount if there is one, so 1200 gives "banner 1,200".
    t: (key, params) => (params ? `${key} ${params.amount}` : key),
  });
  expect([hasPromotion, isEligible, bannerTitle]).toEqual(expected);
});
