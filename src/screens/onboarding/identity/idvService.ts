/*
 * Wraps the mutations of an identity verification, so that callers get the payload itself and not
 * Apollo's answer. A mainland scan uses initIdv and then initIdvTransaction with the id it
 * returned, while a Jumio scan needs one call to start. Both end in confirmIdv, which gives the
 * verdict.
 */
import { apolloClient } from '#/core/graphql/apolloClient';
import type { InitIdvTransactionInput } from '#/core/graphql/schema.generated';
import { repeatIfUnanswered } from '#/core/submission/repeatIfUnanswered';
import { requireData } from '#/domain/onboarding/OnboardingErrors';
import {
  ConfirmIdvV2Document,
  InitIdvDocument,
  InitIdvTransactionDocument,
  InitJumiokyxTransactionDocument,
} from './identity.generated';

export async function initIdv(customerId: string) {
  const answer = await apolloClient.mutate({ mutation: InitIdvDocument, variables: { input: { customerId } } });
  return requireData(answer, 'Failed to init identityVerification from "InitIdvMutation"').initIdv;
}

/**
 * The input must carry the identityVerificationId from initIdv, so the two calls cannot be swapped
 * or run side by side.
 */
export async function initIdvTransaction(input: InitIdvTransactionInput) {
  const answer = await apolloClient.mutate({ mutation: InitIdvTransactionDocument, variables: { input } });
  return requireData(answer, 'Failed to init idv transaction from "InitIdvTransactionMutation"').initIdvTransaction;
}

export async function confirmIdv(identityVerificationId: string) {
  // Built once outside the callback, so a repeated attempt confirms the same verification.
  const variables = { input: { identityVerificationId } };
  // Another scan would be the price of a lost answer.
  const answer = await repeatIfUnanswered(() => apolloClient.mutate({ mutation: ConfirmIdvV2Document, variables }));
  return requireData(answer, 'Failed to confirm idv from "ConfirmIdvMutation"').confirmIdvV2;
}

/**
 * The ordinary start leaves out mockContext; startIdv passes one only when a cancelled scan may be
 * skipped.
 */
export async function initJumiokyxTransaction(customerId: string, mockContext?: string) {
  const variables = { input: { customerId, mockContext } };
  const answer = await apolloClient.mutate({ mutation: InitJumiokyxTransactionDocument, variables });
  return requireData(answer, 'Failed to init Jumio KYX transaction from "InitJumiokyxTransactionMutation"')
    .initJumiokyxTransaction;
}
