import { offersOf } from '../../../bank/loans/card/offers.ts';
import type { Tour } from '../Tour.ts';

const start = { press: 'loanOnCard.cashLoc.intro.start' } as const;
const next = { press: 'common.cta.next' } as const;

export const tour: Tour = [
  { route: 'LoanOnCardLegalScreen', params: { legalScreenType: 'KEY_FACT_STATEMENT', loanType: 'CASH' } },
  { route: 'CashLoc' },
  { route: 'CashLoc', name: 'calculator', steps: [start] },
  { route: 'CashLoc', name: 'debts', customer: 'emily', steps: [start], isFlagged: true },
  {
    route: 'CashLoc',
    name: 'confirmation',
    isFlagged: true,
    steps: [
      start,
      next,
      { press: 'loanOnCard.purpose.STUDIES' },
      next,
      { fill: 'loanOnCard.addName.title', with: 'Evening course' },
      next,
      { press: 'loanOnCard.legal.agreeKeyFacts' },
      { press: 'loanOnCard.legal.agreeTerms' },
      next,
    ],
  },
  { route: 'LoanOnCardErrorScreen', params: { reason: 'CASH_LOAN_EXISTING_APPLICATION' } },
  { route: 'LoanOnCardCounterOfferScreen', params: { loanOfferId: 'offer' } },
  {
    route: 'LoanOnCardLoanOfferScreen',
    prepare: ({ practice, customer }) => practice.scenario(customer, 'loan-offered'),
    params: ({ bank, customerId }) => ({
      paramsType: 'loan_offer_id',
      loanOfferId: offersOf(bank, customerId)[0]?.id ?? '',
    }),
  },
];
