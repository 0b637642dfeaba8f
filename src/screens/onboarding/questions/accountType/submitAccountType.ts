/*
 * Saves whether the account comes with credit, either as an ordinary answer in the flow or as a
 * change made from the contact details.
 */
import { apolloClient } from '#/core/graphql/apolloClient';
import type { AppThunk } from '#/core/state/types';
import { OnboardingStates } from '#/domain/onboarding/OnboardingStates';
import { SetOnboardingAccountTypeDocument } from '#/domain/onboarding/onboarding.generated';
import { runStep } from '../../flow/runStep';
import { returnToFlow, submitAnswer } from '../frame/submitAnswer';

/** A choice made from the contact details returns there, whatever the bank says, and the flow stays where it is. */
export const submitAccountType =
  (accountWithCredit: boolean, fromContactDetails: boolean): AppThunk<Promise<unknown>> =>
  (dispatch, getState) => {
    const send = () =>
      apolloClient.mutate({ mutation: SetOnboardingAccountTypeDocument, variables: { input: { accountWithCredit } } });
    if (!fromContactDetails) return dispatch(submitAnswer(OnboardingStates.ACCOUNT_TYPE, send));

    const { currentState, isInConfirmation } = getState().onboarding;
    // During confirmation the request runs under the step the flow is at, otherwise under the
    // contact details.
    const step = isInConfirmation ? currentState : OnboardingStates.NICKNAME_EMAIL_PHONE;
    // finally returns on success and failure alike, yet still passes a rejection on to runStep.
    return dispatch(runStep([step], () => send().finally(returnToFlow)));
  };
