import { CasaNewFundCampaignRewardType } from '#/core/graphql/schema.generated';
import { getEnrolmentDays } from './enrolment/getEnrolmentDays';
import { getDayLabels, resolveRewardType } from './offer/offerRules';
import { findAmountProblem } from './registration/registrationRules';

const { Cash, Zephyr } = CasaNewFundCampaignRewardType;

afterEach(() => jest.useRealTimers());

test.each([
  ['2027-03-11T12:00+08:00', { daysFullDuration: 30, daysSpent: 10, daysLeft: 19, progress: 0.35 }],
  ['2027-02-20T00:00+08:00', { daysSpent: 0, daysLeft: 30, progress: -0.3 }],
  ['2027-04-15T12:00+08:00', { daysSpent: 30, daysLeft: 0 }],
])('counts the days of an enrolment on %s', (now, days) => {
  jest.useFakeTimers({ now: new Date(now) });
  expect(getEnrolmentDays({ enrolledAt: '2027-03-01T10:00+08:00', expiresAt: '2027-03-30T09:00+08:00' })).toMatchObject(
    days,
  );
});

test.each([
  ['ZEPHYR', Cash, Zephyr],
  ['CASH', Zephyr, Cash],
  ['CASH_OR_ZEPHYR', Zephyr, Zephyr],
  ['CASH_OR_ZEPHYR', undefined, Cash],
] as const)('a %s campaign asked for %s pays %s', (bonusDenomination, asked, paid) => {
  expect(resolveRewardType({ bonusDenomination }, asked)).toBe(paid);
});

test.each([
  [1, ['days']],
  [4, ['first', 'next', 'next', 'last']],
])('names %d phases by their place', (count, places) => {
  expect(places.map((_, index) => getDayLabels(index, count).dayLabel.split('.').pop())).toEqual(places);
});

test.each([
  [undefined, 9000, 'belowMinimum'],
  [999.99, 9000, 'belowMinimum'],
  [5000, 9000, undefined],
  [5000.01, 9000, 'aboveNewFunds'],
  [2000.01, 2000, 'aboveBalance'],
])('checks an amount of %s against a balance of %d', (amount, balance, problem) => {
  expect(findAmountProblem(amount, { minAmount: 1000, newFundAmount: 5000, balance })).toBe(problem);
});
