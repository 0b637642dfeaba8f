/*
 * Checks the conversions and decisions behind the update flow: percent to fraction and back, what
 * is prefilled and sent, and when a new net worth brings a warning. The last test renders a hook
 * with its own store; the others call plain functions.
 */
import { InvestmentAccountProfileQuestion as Q } from '#/core/graphql/schema.generated';
import { setCustomerFeatureFlags } from '#/core/state/appSlice';
import { createTestStore } from '#testing/createTestStore';
import { renderHookWithApp } from '#testing/renderWithApp';
import { labelNetAssets } from '../inputs/totalNetAssets';
import { prefillAnswers, toAnswerInput } from './answerChanges';
import { deserializeMaxLossPercentage, serializeMaxLossPercentage } from './maxLossPercentage';
import { useConfirmationFooterInsight } from './useConfirmationFooterInsight';

// Number makes 0 of empty text and null, while undefined gives NaN. toBe can match NaN because it
// compares with Object.is.
test.each([
  [7, 0.07],
  ['15', 0.15],
  ['', 0],
  [null, 0],
  ['abc', Number.NaN],
  [undefined, Number.NaN],
])('a loss of %p percent is kept as %p', (percentage, fraction) => {
  expect(serializeMaxLossPercentage(percentage)).toBe(fraction);
});

// Plain multiplication would give 7.000000000000001 and 28.999999999999996 here.
test('a kept loss comes back without a rounding error', () => {
  expect(deserializeMaxLossPercentage(0.07)).toBe(7);
  expect(deserializeMaxLossPercentage(0.29)).toBe(29);
});

test('net assets beyond the ends of the scale are named so', () => {
  expect([50_000, 400_000, 500_000].map(labelNetAssets)).toEqual(['<50,000', '400,000', '500,000+']);
});

test('a reworded question is asked anew, but for amounts, and each answer goes to today’s wording', () => {
  // The horizon is behind its latest version and dropped. The loss is behind too but among the
  // exceptions, so 0.07 returns as 7 and is sent as '0.07' under version 2.
  const stored = {
    [Q.InvestmentHorizon]: { answer: 'MEDIUM', version: 1, latestVersion: 2 },
    [Q.MaximumLossPerYear]: { answer: 0.07, version: 1, latestVersion: 2 },
    [Q.Liquidity]: { answer: 'YES', version: 1, latestVersion: 1 },
  };
  const questions = [Q.InvestmentHorizon, Q.MaximumLossPerYear, Q.Liquidity];
  const answers = prefillAnswers(questions, stored);
  expect(answers).toEqual({ [Q.MaximumLossPerYear]: 7, [Q.Liquidity]: 'YES' });

  const flags = { invest_crypto: { enabled: true } };
  expect(toAnswerInput(questions, answers, flags)).toEqual([
    { question: Q.MaximumLossPerYear, answer: '0.07', version: 2 },
    { question: Q.Liquidity, answer: 'YES', version: 1 },
  ]);
});

// 0 is a real amount here, while undefined means no earlier answer. The 0 to 0 row holds only
// while the question's latest version is 1, since another version counts as a change.
test.each([
  [500_000, 0, true],
  [0, 500_000, true],
  [0, 0, false],
  [undefined, 500_000, false],
])('whoever had a net worth of %p and now has %p is warned: %p', async (before, now, isWarned) => {
  const store = createTestStore();
  // The flag must be on, because without it the hook warns nobody.
  store.dispatch(setCustomerFeatureFlags({ invest_crypto: { enabled: true } }));
  const { result } = await renderHookWithApp(useConfirmationFooterInsight, { store });
  const stored = before === undefined ? {} : { [Q.TotalNetWorth]: { answer: before, version: 1, latestVersion: 1 } };
  const insight = result.current.getConfirmationFooterInsightProps({ [Q.TotalNetWorth]: now }, stored);
  expect(insight !== undefined).toBe(isWarned);
});
