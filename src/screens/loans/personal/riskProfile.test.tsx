/*
 * Checks that three personal loan submissions run the device check before they send their
 * mutation. Each table row is a small hook that returns a function starting the submission, so one
 * test body can drive hooks of different shapes. The check and the mutation are mocked to write to
 * one shared array, and the order of its entries is what the test compares.
 */
import { act, waitFor } from '@testing-library/react-native';
import { GQLError } from '#/core/errors/GQLError';
import { apolloClient } from '#/core/graphql/apolloClient';
import { ThreatMetrixService } from '#/platform/deviceRisk/ThreatMetrixService';
import { renderHookWithApp } from '#testing/renderWithApp';
import { usePersonalLoanEarlyRepaymentSubmissionUseCase } from './account/earlyRepayment/earlyRepaymentUseCases';
import { useSubmitBalconApplicationUseCase } from './consolidation/confirmation/useSubmitBalconApplicationUseCase';
import { useAcceptPersonalLoanOfferUseCase } from './offer/useAcceptPersonalLoanOfferUseCase';

const nothing = () => undefined;
/**
 * The amounts agree with one another: 900 + 1 + 9 = 910, which the balance of 1000 covers.
 */
const QUOTE = {
  __typename: 'PersonalLoanEarlyRepaymentDetails' as const,
  isEligible: true,
  principal: 900,
  interest: 1,
  fee: 9,
  total: 910,
  interestSaved: 0,
  isCheaperToKeep: false,
  isInCoolingOff: false,
  availableBalance: 1000,
};

test.each([
  [
    'an offer is accepted',
    function useAccept() {
      const { submit } = useAcceptPersonalLoanOfferUseCase({ onDone: nothing, onRefused: nothing });
      return () => submit({ offerId: 'offer' });
    },
  ],
  [
    'a loan is repaid early',
    function useRepay() {
      const { submitPersonalLoanEarlyRepayment: repay } = usePersonalLoanEarlyRepaymentSubmissionUseCase({
        loanId: 'loan',
        onResult: nothing,
      });
      return () => repay(QUOTE);
    },
  ],
  [
    'a consolidation is applied for',
    () =>
      useSubmitBalconApplicationUseCase({ applicationId: 'draft', reviewedVersion: 'shown', onSucceed: nothing })
        .submitBalconApplication,
  ],
])('the phone is checked before %s', async (_, useSubject) => {
  const steps: string[] = [];
  jest.spyOn(ThreatMetrixService, 'checkAppSafety').mockImplementation(async () => {
    steps.push('check');
    return 'session';
  });
  // Sending always fails here, which spares the test a made-up response for each mutation; the
  // step is logged before the throw.
  jest.spyOn(apolloClient, 'mutate').mockImplementation(async () => {
    steps.push('send');
    throw new GQLError('ERR_LOC_103_004');
  });
  const { result } = await renderHookWithApp(useSubject);
  await act(() => result.current());
  // Only the first two steps are compared, so anything logged after them doesn't matter.
  await waitFor(() => expect(steps.slice(0, 2)).toEqual(['check', 'send']));
});
