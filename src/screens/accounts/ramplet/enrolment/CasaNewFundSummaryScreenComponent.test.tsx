/*
 * Checks that the summary's text follows the reward amount: a bonus of 80 must read as paid, and a
 * bonus of 0 as no bonus. Both data hooks are replaced through their modules, so the screen
 * renders from the enrolment built here.
 */
import { screen } from '@testing-library/react-native';
import {
  CasaNewFundCampaignRewardType,
  CasaNewFundEnrolmentStatus,
  CurrencyCode,
} from '#/core/graphql/schema.generated';
import * as enrolments from '#/domain/deposits/newFunds/useCasaNewFundCampaignEnrolments';
import { renderWithApp } from '#testing/renderWithApp';
import { CasaNewFundSummaryScreenComponent } from './CasaNewFundSummaryScreen';
import * as offer from './useHasAvailableNewFundsCampaign';

test.each([
  [80, 80, /the bonus is paid/],
  [0, 0, /there’s no bonus/],
])('a Ramplet that ended with %d and a bonus of %d says so', async (balance, rewardAmount, expected) => {
  const enrolment = {
    __typename: 'CasaNewFundEnrolment' as const,
    id: 'one',
    status: CasaNewFundEnrolmentStatus.Completed,
    rewardType: CasaNewFundCampaignRewardType.Cash,
    denomination: CurrencyCode.HKD,
    enrolledAt: '2027-01-01T02:00:00.000Z',
    expiresAt: '2027-01-30T15:59:59.999Z',
    balance,
    rewardAmount,
    earnedAmount: rewardAmount,
    phases: [],
  };
  const status = { isLoading: false, hasError: false, refetch: jest.fn() };
  jest
    .spyOn(enrolments, 'useCasaNewFundCampaignEnrolments')
    .mockReturnValue({ ...status, enrolments: [enrolment] } as never);
  // With no campaign on offer, the button for joining again is left out.
  jest
    .spyOn(offer, 'useHasAvailableNewFundsCampaign')
    .mockReturnValue({ isLoading: false, hasAvailableCampaign: false });
  // The id has to equal that of the mocked enrolment, or the screen would show its error view
  // instead.
  await renderWithApp(<CasaNewFundSummaryScreenComponent id="one" />);
  expect(screen.getByText(expected)).toBeVisible();
});
