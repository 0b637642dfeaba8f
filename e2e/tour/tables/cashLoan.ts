import type { Tour } from '../Tour.ts';

export const tour: Tour = [
  { route: 'LoanOnCardLegalScreen', params: { legalScreenType: 'KEY_FACT_STATEMENT', loanType: 'CASH' } },
];
