/*
 * Describes to the shared application hook how a split purchase loan is submitted: the mutation,
 * the events that concern it, and what distinguishes one application from another.
 */
import { apolloClient } from '#/core/graphql/apolloClient';
import { Event, type SplitPurchaseApplicationInput } from '#/core/graphql/schema.generated';
import { Journey } from '#/core/log/Logger';
import type { LoanApplication } from '../common/application/useApplyOnLine';
import { SubmitApplicationForSplitPurchaseLoanDocument } from './splitPurchase.generated';

export const splitPurchaseApplication: LoanApplication<SplitPurchaseApplicationInput> = {
  name: 'SubmitApplicationForSplitPurchaseLoan',
  tellsApart: {
    // Sorted so that picking b then a equals picking a then b. The copy matters because sort would
    // reorder the input's own array.
    transactionIds: (ids) => [...ids].sort(),
    tenor: false,
    pricing: false,
    loanName: false,
    keyFactStatementConsent: false,
    termsAndConditionsConsent: false,
  },
  // The request id travels in the Apollo context, apart from the input.
  mutate: (input, requestId) =>
    apolloClient.mutate({
      mutation: SubmitApplicationForSplitPurchaseLoanDocument,
      variables: { input },
      context: { requestId },
    }),
  events: [
    Event.SplitPurchaseLoanSetupEvent,
    Event.SplitPurchaseLoanRejectedEvent,
    Event.SplitPurchaseLoanPendingTransactionSettledEvent,
  ],
  journey: Journey.SPLIT_PURCHASE,
  failure: 'Creating split purchase failed.',
};
