import type { AppError } from '#/core/errors/AppError';
import { GQLError } from '#/core/errors/GQLError';
import { isRecord } from '#/core/errors/isRecord';
import type { ServerEvent } from '#/core/events/ServerEvent';
import { apolloClient } from '#/core/graphql/apolloClient';
import { Event, GqlErrorCodes, PostingState } from '#/core/graphql/schema.generated';
import { done, over, processing, type Verdict } from '#/core/submission/Submission';
import {
  type PostingFragment,
  VerifyFpsPaymentRequestDocument,
  VerifyPaymentRequestDocument,
} from './submission.generated';

/** An instruction for a later day has no transaction yet. */
export type PaymentResult = {
  transactionId?: string;
  /** More payments follow by themselves. */
  isContinued?: boolean;
  feeAmount?: number;
  fromAccountId?: string;
  description?: string;
  laiseeCover?: string;
};

export const PAYMENT_EVENTS = [Event.TransactionCompletedEvent, Event.TransactionRejectedEvent];

const rejected = (errorCode: unknown): Verdict<never> => ({
  kind: 'refused',
  error: new GQLError(typeof errorCode === 'string' ? errorCode : GqlErrorCodes.UnknownError, {
    additionalData: { wasBookedBack: true },
  }),
});

/** The payment was taken on and came back, unlike one that was refused outright. */
export const wasBookedBack = (error: AppError): boolean => error.additionalData?.wasBookedBack === true;

export function readPosting(posting: PostingFragment | null | undefined): Verdict<PaymentResult> | undefined {
  if (!posting) return undefined;
  const result = {
    transactionId: posting.debitTransactionTmId ?? undefined,
    isContinued: Boolean(posting.debitTransactionTmId && posting.paymentInstructionDbId),
    feeAmount: posting.feeAmount ?? undefined,
    fromAccountId: posting.fromAccountId ?? undefined,
    description: posting.description ?? undefined,
    laiseeCover: posting.laiseeCover ?? undefined,
  };
  if (posting.state === PostingState.Cancelled) return over();
  if (posting.state === PostingState.Rejected) return rejected(posting.errorCode);
  if (posting.state !== PostingState.Accepted) return processing(result);
  // Accepted with nothing to show for it is not yet a success.
  return result.transactionId || posting.paymentInstructionDbId ? done(result) : processing();
}

/** What the bank has under this request id, if anything. */
export async function verifyTransactionState(requestId: string, shouldValidateFpsPayment = false) {
  const options = { variables: { requestId }, context: { requestId }, fetchPolicy: 'network-only' } as const;
  return readPosting(
    shouldValidateFpsPayment
      ? (await apolloClient.query({ ...options, query: VerifyFpsPaymentRequestDocument })).data?.fpsCustomerPosting
      : (await apolloClient.query({ ...options, query: VerifyPaymentRequestDocument })).data?.customerPosting,
  );
}

/** Nothing for an event about another transaction. A rejection is one with or without a code. */
export function paymentTransactionEventHandler(
  { payloadType, payload }: ServerEvent,
  { accepted }: { accepted?: PaymentResult },
): Verdict<PaymentResult> | undefined {
  const transactionId = accepted?.transactionId;
  if (!transactionId || !isRecord(payload) || payload.transactionId !== transactionId) return undefined;
  const hasFailed = payloadType === Event.TransactionRejectedEvent || Boolean(payload.errorCode);
  return hasFailed ? rejected(payload.errorCode) : done(accepted);
}
