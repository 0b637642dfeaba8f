/*
 * Sends the choices made during signup to the backend, one Apollo mutation for each function.
 * Every answer goes through requireData with a message that names the step. Only createNewCustomer
 * reads a value out of the answer; the others resolve with nothing.
 */
import { config } from '#/core/config/config';
import { apolloClient } from '#/core/graphql/apolloClient';
import type { IdDocumentType, OnboardingJourneyType } from '#/core/graphql/schema.generated';
import { OnboardingAppErrorCodes, requireData } from '#/domain/onboarding/OnboardingErrors';
import { SetOnboardingAccountTypeDocument } from '#/domain/onboarding/onboarding.generated';
import { SetOnboardingLoanDocument } from '../loan/loan.generated';
import { rememberLoanAskedFor } from '../loan/loanAskedFor';
import {
  CreateNewCustomerWithJourneyTypeDocument,
  SetOnboardingAcceptedTermsAndPrivacyVersionDocument,
} from './start.generated';

export async function createNewCustomer(
  onboardingJourneyType: OnboardingJourneyType,
  idDocumentType: IdDocumentType,
  withoutAuth: boolean,
): Promise<string> {
  // Either condition is enough to let the request go without auth: with enableKeycloak on, it may
  // do so even when the caller passes false.
  const answer = await apolloClient.mutate({
    mutation: CreateNewCustomerWithJourneyTypeDocument,
    variables: { input: { onboardingJourneyType, idDocumentType } },
    context: { allowRequestWithoutAuth: withoutAuth || config.enableKeycloak },
  });
  return requireData(answer, 'Create new customer in onboarding service failed.', OnboardingAppErrorCodes.generic)
    .createNewCustomerWithJourneyType.customerId;
}

/**
 * Both versions travel in one mutation, so neither can be sent as accepted without the other.
 */
export async function setAcceptedTermsAndPrivacyVersion(tncVersion: string, privacyVersion: string): Promise<void> {
  const answer = await apolloClient.mutate({
    mutation: SetOnboardingAcceptedTermsAndPrivacyVersionDocument,
    variables: { input: { tncVersion, privacyVersion } },
  });
  requireData(answer, 'Failed to get onboarding customer from "SetAcceptedTermsAndPrivacyVersionMutation"');
}

export async function setAccountType(accountWithCredit: boolean): Promise<void> {
  const answer = await apolloClient.mutate({
    mutation: SetOnboardingAccountTypeDocument,
    variables: { input: { accountWithCredit } },
  });
  requireData(answer, 'Failed to get onboarding customer from "SetOnboardingAccountTypeMutation"');
}

/**
 * The same input serves twice, as the mutation's variable and as what the cache remembers.
 */
export async function setLoan(input: { amount: number; tenor: number }): Promise<void> {
  const answer = await apolloClient.mutate({
    mutation: SetOnboardingLoanDocument,
    variables: { input },
    // Apollo calls this with the server's result, before the awaited promise resolves. As no
    // optimistic response is given, nothing is remembered before the server has answered.
    update: (cache) => rememberLoanAskedFor(cache, input),
  });
  requireData(answer, 'Failed to get onboarding customer from "SetOnboardingLoanMutation"');
}
