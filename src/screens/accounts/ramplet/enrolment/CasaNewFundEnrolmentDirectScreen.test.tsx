/*
 * Checks that a pending enrolment gets a page of its own and that hiding balances also hides the
 * miles. The enrolments query is mocked, while the store and the screen run for real.
 */
import { act, screen } from '@testing-library/react-native';
import { setHasHiddenAccountBalance } from '#/domain/accounts/depositsSlice';
import { renderWithApp } from '#testing/renderWithApp';
import { CasaNewFundEnrolmentDirectScreen } from './CasaNewFundEnrolmentDirectScreen';

/**
 * A balance of 50000 at 0.0006 miles per unit gives the 30 miles a day expected below.
 */
const mockEnrolment = {
  id: 'undecided',
  status: 'PENDING',
  denomination: 'HKD',
  balance: 50_000,
  rewardType: 'ZEPHYR',
  rewardAmount: 300,
  earnedAmount: 0,
  enrolledAt: '2026-12-17T08:00:00Z',
  expiresAt: '2026-12-26T08:00:00Z',
  phases: [
    {
      startDay: 1,
      dayDuration: 10,
      cumulativeDayDuration: 10,
      cashBonusInterestRate: 0.02,
      zephyrPerUnitDenomination: 0.0006,
    },
  ],
};
// Answers by the requested statuses, so the test fails if the screen's queries stop asking for
// PENDING.
jest.mock('#/domain/deposits/newFunds/enrolments.generated', () => ({
  useCasaNewFundCampaignEnrolmentsV6Query: ({ variables }: { variables: { filter: { statuses: string[] } } }) => ({
    data: {
      casaNewFundCampaignEnrolmentsV6: variables.filter.statuses.includes(mockEnrolment.status) ? [mockEnrolment] : [],
    },
    loading: false,
    refetch: jest.fn(),
    observable: { options: {} },
  }),
}));

test('an enrolment that the bank still decides on has its page, on which hidden balances hide the miles too', async () => {
  const { store } = await renderWithApp(<CasaNewFundEnrolmentDirectScreen targetId="undecided" />);
  expect(screen.getByText('Being set up')).toBeOnTheScreen();
  expect(screen.getByText('Miles a day: 30')).toBeOnTheScreen();

  // `act` waits for the render that the dispatch causes; without it the old figure could still be
  // on screen.
  await act(async () => void store.dispatch(setHasHiddenAccountBalance(true)));
  expect(screen.getByText('Miles a day: ***')).toBeOnTheScreen();
});
