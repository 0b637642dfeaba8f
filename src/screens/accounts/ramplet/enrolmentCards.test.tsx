/*
 * Checks the note on an enrolment's row: an active one shows its end date, a pending one says that
 * it is being set up.
 */
import { screen } from '@testing-library/react-native';
import { CasaNewFundEnrolmentStatus } from '#/core/graphql/schema.generated';
import type { CasaNewFundEnrolmentFragment } from '#/domain/deposits/newFunds/enrolments.generated';
import { renderWithApp } from '#testing/renderWithApp';
import { CasaNewFundEnrolmentCard } from './enrolmentCards';

// No accounts come back, so the row finds no HKD value for the enrolment; the note doesn't depend
// on it.
jest.mock('#/domain/accounts/data/useBonusInterestAccounts', () => ({ useBonusInterestAccounts: () => ({}) }));

test.each([
  [CasaNewFundEnrolmentStatus.Active, 'Until 30 Mar'],
  [CasaNewFundEnrolmentStatus.Pending, 'Being set up'],
])('the row of an enrolment that is %s says "%s"', async (status, note) => {
  const enrolment: CasaNewFundEnrolmentFragment = {
    ...{ __typename: 'CasaNewFundEnrolment', id: '1', status, rewardType: 'CASH', denomination: 'HKD', phases: [] },
    ...{ balance: 5000, enrolledAt: '2027-03-01T10:00+08:00', expiresAt: '2027-03-30T23:59+08:00' },
    ...{ rewardAmount: 12, earnedAmount: 0 },
  };
  await renderWithApp(<CasaNewFundEnrolmentCard enrolmentInfo={enrolment} />);
  expect(screen.getByText(note)).toBeOnTheScreen();
});
