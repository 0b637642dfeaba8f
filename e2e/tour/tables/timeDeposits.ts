/*
 * Takes time deposits from the opening form to rates, review and confirmation, with the failure
 * page opened directly.
 */
import type { Tour } from '../Tour.ts';

/**
 * Fills in the amount before asking for the review; the confirmation stop adds one more press to
 * these steps.
 */
const toReview = [
  { fill: 'accounts.timeDeposit.opening.amount', with: '12000' },
  { press: 'accounts.timeDeposit.opening.review' },
] as const;

export const tour: Tour = [
  { route: 'TimeDepositOpeningInputV2', within: 'TimeDepositOpening', isFlagged: true },
  { route: 'TimeDepositOpeningFail', within: 'TimeDepositOpening', params: {} },
  { route: 'TimeDepositOpening', steps: [{ press: /Compare all rates|比較/ }], reaches: 'TimeDepositRate' },
  { route: 'TimeDepositOpening', steps: [...toReview], reaches: 'TimeDepositOpeningReview', isFlagged: true },
  {
    route: 'TimeDepositOpening',
    steps: [...toReview, { press: 'accounts.timeDeposit.review.confirm' }],
    reaches: 'TimeDepositOpeningConfirmation',
  },
];
