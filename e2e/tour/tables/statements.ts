/*
 * Visits the deposit statement list, one statement opened from it, and the credit statement in two
 * versions.
 */
import type { Tour } from '../Tour.ts';

const within = 'StatementStack';
/**
 * Spreading does not merge nested objects, so the closing stop has to repeat `accountType` in its
 * params.
 */
const deposits = {
  route: 'StatementList',
  within,
  params: { accountType: 'CASA', showOffboardingInsightBox: false },
} as const;

export const tour: Tour = [
  deposits,
  { ...deposits, name: 'closing', params: { accountType: 'CASA', showOffboardingInsightBox: true } },
  { ...deposits, steps: [{ press: /^June \d|年6月$/ }], reaches: 'StatementDetail' },
  { route: 'CreditStatement', within, isFlagged: true },
  {
    route: 'CreditStatement',
    within,
    name: 'first version',
    prepare: ({ practice }) => practice.scenario('ada', 'flag:kiv_credit_statement_ui_v2'),
  },
];
