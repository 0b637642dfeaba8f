/*
 * Describes to the submission layer how a quoted remittance is sent, found again and told apart
 * from another one. `send` and `find` both turn a posting into a verdict through
 * `readRemitPosting`, so the two routes report an outcome in the same form. The request id links
 * them: what `send` submits under it, `find` looks up by it.
 */
import '#/domain/orders/texts';
import { amountWithCurrency } from '#/components/numbers/money';
import { apolloClient } from '#/core/graphql/apolloClient';
import { refetchActivitiesAndBalances } from '#/core/graphql/refetchActivitiesAndBalances';
import type { CurrencyCode, RemittanceInput } from '#/core/graphql/schema.generated';
import { done, type Submission, type Verdict } from '#/core/submission/Submission';
import type { TellsApart } from '#/core/submission/tellApart';
import {
  PAYMENT_EVENTS,
  type PaymentResult,
  paymentTransactionEventHandler,
  readPosting,
} from '#/domain/payments/transfers/submission/paymentVerdicts';
import type { RemitQuote, RemitRecipient } from '#/domain/remit/remitSlice';
import type { RemitSide } from './RecurringRemittanceInputType';
import { CreateRemittanceDocument, type PostingFragment, RemitPostingDocument } from './transfer.generated';

/** An instruction for a later day has no transaction yet. */
export type RemitResult = PaymentResult & { instructionId?: string };

/**
 * Adds the instruction id to a finished verdict, with null turned into undefined. Other verdicts,
 * and undefined where there is none yet, pass through unchanged.
 */
export function readRemitPosting(posting: PostingFragment | null | undefined): Verdict<RemitResult> | undefined {
  const verdict = readPosting(posting);
  return verdict?.kind === 'done'
    ? done({ ...verdict.result, instructionId: posting?.paymentInstructionDbId ?? undefined })
    : verdict;
}

/** How every order that leaves Hong Kong is followed to its outcome. */
export const FOLLOW_REMIT_ORDER = {
  // `network-only` makes Apollo ask the server on each call. A cached answer would repeat an old
  // state of the posting.
  async find({ requestId }: { requestId: string }) {
    const { data } = await apolloClient.query({
      query: RemitPostingDocument,
      variables: { requestId },
      fetchPolicy: 'network-only',
    });
    return readRemitPosting(data?.remitPosting);
  },
  events: PAYMENT_EVENTS,
  readEvent: paymentTransactionEventHandler,
  patience: 15_000,
};

export type QuotedOrder<Input> = {
  /**
   * `requestId` is left out because `send` adds it.
   */
  input: Omit<Input, 'requestId' | 'isAnother'>;
  /** The amount that the customer typed, and on which side. */
  terms: { sourceCurrency: CurrencyCode; side: RemitSide; amount?: number };
  quote: RemitQuote;
  recipient: RemitRecipient;
};

/** A second go at the same order has another quote, and may be worded anew. */
export const QUOTED_ORDER = {
  terms: true,
  quote: false,
  recipient: {
    // It stays when the account is corrected.
    id: false,
    payeeKey: true,
    nickname: false,
    accountHolderName: false,
    accountSummary: false,
    currency: false,
    details: false,
  },
} as const satisfies Omit<TellsApart<QuotedOrder<unknown>>, 'input'>;

/**
 * Takes the source amount from the quote, not from `terms`, so it also holds when the customer
 * typed what should arrive.
 */
export const amountOfQuoted = ({ quote }: Pick<QuotedOrder<unknown>, 'quote'>) =>
  amountWithCurrency(quote.sourceAmount, quote.sourceCurrency);

/**
 * The input fields are marked false because a retry may change them. The typed terms and the
 * recipient's `payeeKey` carry the difference: the same 5,000 to the same payee under a fresh
 * quote is no new order, while 5,001 is.
 */
export const remitSubmission: Submission<QuotedOrder<RemittanceInput>, RemitResult> = {
  ...FOLLOW_REMIT_ORDER,
  name: 'CreateRemittance',
  title: 'order.transfer',
  amountOf: amountOfQuoted,
  tellsApart: {
    ...QUOTED_ORDER,
    input: { fromAccountId: false, quoteId: false, recipientId: false, payeeKey: false, transferOptions: false },
  },
  // The id goes into the input for the server and into the context for the Apollo links.
  async send({ input }, requestId) {
    const { data } = await apolloClient.mutate({
      mutation: CreateRemittanceDocument,
      variables: { input: { ...input, requestId } },
      context: { requestId },
    });
    return readRemitPosting(data?.createRemittance);
  },
  refresh: refetchActivitiesAndBalances,
};
