import { parseLatestCreditApplication } from '#/domain/credit/creditApplications';
import { isWithinPendingPeriod } from './loanOnboarding';

const hoursAgo = (hours: number) => new Date(Date.now() - hours * 3_600_000).toISOString();

test.each([
  [null, true],
  [hoursAgo(4 * 24 + 23), true],
  [hoursAgo(5 * 24), false],
])('a credit application decided at %s is pending: %s', (decisionTimestamp, isPending) => {
  expect(isWithinPendingPeriod(decisionTimestamp)).toBe(isPending);
});

test('the latest application is found by its instant, not by its text', () => {
  const earlier = { applicationTimestamp: '2026-03-02T07:00:00+08:00' };
  const later = { applicationTimestamp: '2026-03-01T23:30:00Z' };
  expect(parseLatestCreditApplication([earlier, later])).toBe(later);
  expect(parseLatestCreditApplication([])).toBeNull();
});
