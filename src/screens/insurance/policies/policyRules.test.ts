/*
 * Pins down the rules behind the insurance pages with small worked cases: names and periods in the
 * policy list, start dates, premiums, cancellation answers, claims and the life calculator. Most
 * cases call a plain function with fixed dates, so the results don't depend on the day of the run.
 * The claims case replaces the query method of the Apollo client instead.
 */
import { apolloClient } from '#/core/graphql/apolloClient';
import { getTranslation } from '#/core/texts/getTranslation';
import type { TranslationFunction } from '#/core/texts/useTranslation';
import { findComingStart } from '#/domain/insurance/insuranceConstants';
import { fetchClaims } from '../claims/hub/fetchClaims';
import { getMilestones, getShareOfNeed } from '../hub/lifeCalculator/lifeCalculation';
import { getPolicyListPlanName } from '../hub/rows/getPolicyListPlanName';
import { policiesResponseToPolicyListItemProps } from '../hub/rows/policiesResponseToPolicyListItemProps';
import { formatAndValidateResponse, WITH_TEXT } from './cancellation/questionnaire/formatAndValidateResponse';
import { getPolicyAttributes } from './getPolicyAttributes';
import { getUpcomingPremium } from './getUpcomingPremium';

/**
 * Translates in English with no extra app strings, so the expected wording comes from the
 * registered texts.
 */
const t: TranslationFunction = (key, params) => getTranslation(key, 'en-US', {}, params);

// A plan id has meaning only within its product: TRAVEL has no name for B1, and an id without a
// name gives an empty string.
test.each([
  ['PERSONAL_ACCIDENT', 'B3', 'Max plan'],
  ['TRAVEL', 'T5', 'Value plan'],
  ['TRAVEL', 'B1', ''],
  ['HOME', 'BS', 'Basic plan'],
  ['HOME', 'H1', ''],
  ['LIFE', 'B1', ''],
])('the plan of %s %s is named "%s"', (product, planId, name) => {
  expect(getPolicyListPlanName(product, planId, t)).toBe(name);
});

// The rows are read as of 2026-12-31. Cover from 1 January is still ahead, so its start is shown;
// cover from 31 December has begun, so its end is shown, worded by whether it renews.
test.each([
  ['2027-01-01', true, 'From 1 Jan 2027'],
  ['2026-12-31', true, 'Renews after 31 Dec 2027'],
  ['2026-12-31', false, 'Until 31 Dec 2027'],
])('a row of cover from %s that renews (%s) says "%s"', (coverageStartDate, isAutoRenew, period) => {
  const policy = {
    __typename: 'InsurancePolicy',
    policyId: 'A1',
    productId: 'PERSONAL_ACCIDENT',
    planId: 'B1',
    policyStatus: 'IN_FORCE',
    creationDate: '2026-12-31',
    coverageStartDate,
    coverageEndDate: '2027-12-31',
    premium: 20,
    paymentFrequency: 'MONTHLY',
    paymentMethod: 'CASH',
    isAutoRenew,
  } as const;
  expect(policiesResponseToPolicyListItemProps(policy, t, '2026-12-31').period).toBe(period);
});

// Object.values makes the order of the attributes part of the check. A travel plan has a third one
// for annual or single cover, and a home plan has two.
test.each([
  ['TRAVEL', 'T4', ['Travel Pick and Go', 'Basic', 'Annual']],
  ['TRAVEL', 'T3', ['Travel Pick and Go', 'Max', 'Single']],
  ['HOME', 'PM', ['Home', 'Value']],
])('events describe %s %s', (product, planId, values) => {
  expect(Object.values(getPolicyAttributes(product, planId))).toEqual(values);
});

// The later policy stands first in the list, so the earliest date has to be searched for. On 1
// February that policy counts as begun, and the one for March is no longer announced.
test('cover is announced for the day on which the first policy begins, until one has begun', () => {
  const policy = (coverageStartDate: string) => ({ policyStatus: 'IN_FORCE', coverageStartDate }) as const;
  const policies = [policy('2027-03-01'), policy('2027-02-01')];
  expect(findComingStart(policies, '2027-01-31')).toBe('2027-02-01');
  expect(findComingStart(policies, '2027-02-01')).toBeUndefined();
});

// The list is out of order and has two premiums on 5 January. The first of them, 12.5, is taken
// without adding the 99, and it is written with two decimals. An empty list gives 0.00.
test('the upcoming premium is the first of those on the next day', () => {
  const payments = [
    { date: '2027-09-20', premium: 1681.68 },
    { date: '2027-01-05', premium: 12.5 },
    { date: '2027-01-05', premium: 99 },
  ];
  expect([getUpcomingPremium(payments), getUpcomingPremium([])]).toEqual(['12.50', '0.00']);
});

// Spaces alone don't count as a reason. The answer keeps the text as it was typed, with the spaces
// around it.
test.each([
  ['  ', false],
  [' cheaper ', true],
])('a reason with the free text "%s" is valid: %s', (freeText, isValid) => {
  const question = { value: 'OTHER', description: 'Other', isSelected: true, freeTextPlaceholder: '' } as const;
  const result = formatAndValidateResponse([
    { ...question, discriminator: WITH_TEXT, freeText, onPress() {}, onFreeTextChange() {} },
  ]);
  expect(result).toMatchObject({ isValid, answer: { questionnaireAnswerFreeText: freeText } });
});

// The queued answers serve the first three queries in order; each later query falls back to the
// standing rejection. So policy 2 fails between 1 and 3 in the first call, and everything fails
// after that.
test('a policy whose claims fail hides only its own, and it is an error when all do', async () => {
  const answer = (...claimStatuses: unknown[]) => ({ data: { claimStatusListByPolicyId: { claimStatuses } } });
  jest
    .spyOn(apolloClient, 'query')
    .mockRejectedValue(new Error('Offline'))
    .mockResolvedValueOnce(answer('a', null, 'b'))
    .mockRejectedValueOnce(new Error('Offline'))
    .mockResolvedValueOnce(answer('c'));

  const failure = new Error('Offline');
  // The null among the claims of policy 1 is dropped, and the failure of policy 2 marks the result
  // as incomplete but not as an error.
  expect(await fetchClaims(['1', '2', '3'])).toEqual({
    data: ['a', 'b', 'c'],
    error: false,
    isIncomplete: true,
    failure,
  });
  expect(await fetchClaims(['1', '2'])).toMatchObject({ data: [], error: true });

  // An earlier answer for policy 1, even an empty one, stands in for the failed read. The result
  // is then complete and no error, but the failure is still passed on.
  const known = new Map([['1', []]]);
  expect(await fetchClaims(['1'], known)).toEqual({ data: [], error: false, isIncomplete: false, failure });
});

// A need of 128,000 is fully met, while 129,000 is just missed and must read 99. The amounts paid
// are 12, 60 and 120 times the quote of 89.6: 1075.20, 5376.00 and 10752.00.
test('the life calculator never rounds a shortfall away', () => {
  const offer = { planId: 'L2', sumInsured: 1_000_000, quote: 89.6, termYears: 10 };
  expect([128_000, 129_000].map((need) => getShareOfNeed(offer, need))).toEqual([100, 99]);
  expect(getMilestones(offer).map(({ paid }) => paid.toFixed(2))).toEqual(['1075.20', '5376.00', '10752.00']);
});
