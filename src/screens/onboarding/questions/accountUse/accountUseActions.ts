/*
 * Sends the three answers on account use to the server. Each action ties a mutation to its
 * onboarding state and leaves the running of it to submitAnswer.
 */
import { apolloClient } from '#/core/graphql/apolloClient';
import type {
  AccountPurposeInput,
  AnticipatedLevelOfTransactionInput,
  SourceOfFundInput,
} from '#/core/graphql/schema.generated';
import {
  SetOnboardingAccountPurposeDocument,
  SetOnboardingAnticipatedLevelOfTransactionDocument,
  SetOnboardingSourceOfFundDocument,
} from '#/domain/onboarding/answers.generated';
import { OnboardingStates } from '#/domain/onboarding/OnboardingStates';
import { returnToFlow, submitAnswer } from '../frame/submitAnswer';

/**
 * The mutation is wrapped in a function, so the request starts when submitAnswer calls it and not
 * when the action is created.
 */
export const submitAccountPurpose = (input: AccountPurposeInput) =>
  submitAnswer(OnboardingStates.ACCOUNT_PURPOSE, () =>
    apolloClient.mutate({ mutation: SetOnboardingAccountPurposeDocument, variables: { input } }),
  );

export const submitAnticipatedLevelOfTransaction = (input: AnticipatedLevelOfTransactionInput) =>
  submitAnswer(OnboardingStates.ANTICIPATED_LEVEL_OF_TRANSACTION, () =>
    apolloClient.mutate({ mutation: SetOnboardingAnticipatedLevelOfTransactionDocument, variables: { input } }),
  );

/**
 * Unlike the two above, this one also passes returnToFlow.
 */
export const submitSourceOfFund = (input: SourceOfFundInput) =>
  submitAnswer(
    OnboardingStates.SOURCE_OF_FUND,
    () => apolloClient.mutate({ mutation: SetOnboardingSourceOfFundDocument, variables: { input } }),
    returnToFlow,
  );
