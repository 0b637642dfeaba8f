import { getTranslation } from '#/core/texts/getTranslation';
import { SupportedLanguages } from '#/core/texts/languages';
import type { TranslationFunction } from '#/core/texts/useTranslation';
import { isLastDayOfMonth } from './isLastDayOfMonth';
import type { FundsPullRule, PaymentRule } from './Rule';
import { getFundsPullDescription, getPaymentDescription, getPaymentTitleTS } from './ruleTexts';

const t: TranslationFunction = (key, params) =>
  getTranslation(key, SupportedLanguages.En, {}, params).replaceAll('\u00a0', ' ');
const account = { __typename: 'SubAccount', name: 'Trip' } as const;

test.each<[Partial<PaymentRule>, string, string]>([
  [
    { frequency: 'MONTHLY', startDate: '2030-01-31' },
    'Recurring transfer',
    '80.00 HKD from Trip to Ben. Monthly, starting 31 Jan 2030.',
  ],
  [{ frequency: 'MONTHLY' }, 'Recurring transfer', '80.00 HKD from Trip to Ben. Monthly.'],
  [{ startDate: '2030-01-30T16:00:00Z' }, 'Scheduled transfer', '80.00 HKD from Trip to Ben on 31 Jan 2030.'],
  [{ ruleType: 'EDDA', frequency: 'ADHOC' }, 'Direct debit', 'Up to 80.00 HKD from Trip to Ben. When billed'],
  [{ ruleType: 'EDDA', isAmountFixed: true }, 'Scheduled direct debit', '80.00 HKD from Trip to Ben.'],
])('a payment rule with %j', (fields, title, description) => {
  const rule: PaymentRule = {
    __typename: 'PaymentRuleResponse',
    ruleType: 'NORMAL_PAYMENT',
    amount: 80,
    currency: 'HKD',
    fromAccount: account,
    toCustomerName: 'Ben',
    ...fields,
  };
  expect([t(getPaymentTitleTS(rule)), getPaymentDescription(rule, t)]).toEqual([title, description]);
});

test.each([
  ['2999-01-01', 'starting 1 Jan 2999.'],
  ['2020-01-01', 'next on 8 Jan 2999.'],
])('a weekly pull from %s is "%s"', (startDate, ending) => {
  const rule: FundsPullRule = {
    __typename: 'FundsPullResponse',
    amount: 80,
    currency: 'HKD',
    frequency: 'WEEKLY',
    toAccount: account,
    startDate,
    nextTransactionDate: '2999-01-08',
  };
  expect(getFundsPullDescription(rule, t, SupportedLanguages.En)).toBe(`80.00 HKD from N/A to Trip. Weekly, ${ending}`);
});

test.each([
  ['2028-02-28', false],
  ['2028-02-29', true],
  ['2028-02-28T16:00:00Z', true],
])('%s as the last day of a Hong Kong month: %s', (date, expected) => {
  expect(isLastDayOfMonth(date)).toBe(expected);
});
