import { apolloClient } from '#/core/graphql/apolloClient';
import { Event, type SplitPurchaseApplicationInput } from '#/core/graphql/schema.generated';
import { Journey } from '#/core/log/Logger';
import type { LoanApplication } from '../common/application/useApplyOnLine';
import { SubmitApplicationForSplitPurchaseLoanDocument } from './splitPurchase.generated';

export const splitPurchaseApplication: LoanApplication<SplitPurchaseApplicationInput> = {
  name: 'SubmitApplicationForSplitPurchaseLoan',
  identify: ({ transactionIds }) => [...transactionIds].sort(),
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
