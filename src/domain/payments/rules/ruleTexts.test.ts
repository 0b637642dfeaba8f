/*
 * Checks the wording built for payment and funds-pull rules, and the Hong Kong month-end test,
 * against exact English strings. Each table row changes a few fields of a small rule, so the
 * expected text shows which field picks which wording. The real text table is used through `t`, so
 * a changed English text in texts.ts can fail these cases too.
 */
import { getTranslation } from '#/core/texts/getTranslation';
import { SupportedLanguages } from '#/core/texts/languages';
import type { TranslationFunction } from '#/core/texts/useTranslation';
import { isLastDayOfMonth } from './isLastDayOfMonth';
import type { FundsPullRule, PaymentRule } from './Rule';
import {
  getFundsPullDescription,
  getFundsPullHeadline,
  getPaymentDescription,
  getPaymentHeadline,
  getPaymentTitleTS,
} from './ruleTexts';

/**
 * No-break spaces become ordinary ones, so the expected strings can be typed plainly.
 */
const t: TranslationFunction = (key, params) =>
  getTranslation(key, SupportedLanguages.En, {}, params).replaceAll('\u00a0', ' ');
const account = { __typename: 'SubAccount', name: 'Trip' } as const;

// 16:00 UTC on 30 January is midnight on the 31st in Hong Kong, hence "31 Jan" in the third row.
test.each<[Partial<PaymentRule>, string, string]>([
  [
    { frequency: 'MONTHLY', startDate: '2030-01-31' },
    'Recurring transfer',
    'Ben 80.00 HKD: Monthly from 31 Jan 2030 · Trip',
  ],
  [{ frequency: 'MONTHLY' }, 'Recurring transfer', 'Ben 80.00 HKD: Monthly · Trip'],
  [{ startDate: '2030-01-30T16:00:00Z' }, 'Scheduled transfer', 'Ben 80.00 HKD: On 31 Jan 2030 · Trip'],
  [{ ruleType: 'EDDA', frequency: 'ADHOC' }, 'Direct debit', 'Ben Up to 80.00 HKD: When billed · Trip'],
  [{ ruleType: 'EDDA', isAmountFixed: true }, 'Scheduled direct debit', 'Ben 80.00 HKD: From Trip'],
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
  const { name, amount } = getPaymentHeadline(rule, t);
  expect(t(getPaymentTitleTS(rule))).toBe(title);
  // The headline's amount is formatted outside `t`, so it needs its own replacement of no-break
  // spaces.
  expect(`${name} ${amount.replaceAll('\u00a0', ' ')}: ${getPaymentDescription(rule, t)}`).toBe(description);
  expect(getPaymentHeadline(rule, t, true).amount).not.toContain('80');
});

// Only `startDate` differs between the rows: 2999 is ahead of the clock and 2020 is behind it.
test.each([
  ['2999-01-01', ' from 1 Jan 2999'],
  ['2020-01-01', ', next on 8 Jan 2999'],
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
  expect(getFundsPullDescription(rule, t, SupportedLanguages.En)).toBe(`Weekly${ending} · Trip`);
  expect(getFundsPullHeadline(rule, SupportedLanguages.En).name).toBe('N/A');
});

// 2028 is a leap year, so the 28th is not the last day.
test.each([
  ['2028-02-28', false],
  ['2028-02-29', true],
  ['2028-02-28T16:00:00Z', true],
])('%s as the last day of a Hong Kong month: %s', (date, expected) => {
  expect(isLastDayOfMonth(date)).toBe(expected);
});
