/*
 * Defines the orders for locking and releasing money as submissions that share everything but
 * their name, title and mutation. The outcome can come from the answer to the mutation, from a
 * lookup with findOwnTransfer or from an activity event, and the request id ties the event to the
 * order.
 */
import '#/domain/orders/texts';
import { amountWithCurrency } from '#/components/numbers/money';
import { apolloClient } from '#/core/graphql/apolloClient';
import { refetchActivitiesAndBalances } from '#/core/graphql/refetchActivitiesAndBalances';
import type { ZuzuvOvuvTransferInput } from '#/core/graphql/schema.generated';
import { ActivityStatus, type CurrencyCode, Event } from '#/core/graphql/schema.generated';
import type { Submission } from '#/core/submission/Submission';
import { done, refused } from '#/core/submission/Submission';
import type { TextKey } from '#/core/texts/defineTexts';
import type { OwnTransferFragment } from '#/domain/payments/controls/paymentControls.generated';
import {
  OpenZuzuvOvuvAccountDocument,
  ReleaseFromZuzuvOvuvDocument,
  TransferToZuzuvOvuvDocument,
} from '#/domain/payments/controls/paymentControls.generated';
import { findOwnTransfer, verdictOfTransfer } from '#/domain/payments/ownAccounts/transferBetweenOwnAccounts';
import { getActivityUpdatedEventHandler } from './getActivityUpdatedEventHandler';

type ZuzuvOvuvOrder = { accountId: string; currency: CurrencyCode; amount: number };

/**
 * Both directions must deliver their result under the name transfer, so that one send can judge
 * either of them.
 */
type Send = (
  variables: { accountId: string; input: ZuzuvOvuvTransferInput },
  context: { requestId: string },
) => Promise<{ data?: { transfer: OwnTransferFragment } | null }>;

const describe = (name: string, title: TextKey, send: Send): Submission<ZuzuvOvuvOrder, unknown> => ({
  name,
  title,
  amountOf: ({ amount, currency }) => amountWithCurrency(amount, currency),
  // The account that a first, unanswered go has opened does not make the second another order.
  tellsApart: { accountId: false, currency: true, amount: true },

  // The request id goes into the input as well as the request context. It is the same id that
  // readEvent later looks for among the activities.
  async send({ accountId, ...money }, requestId) {
    const { data } = await send({ accountId, input: { ...money, requestId } }, { requestId });
    return verdictOfTransfer(data?.transfer);
  },

  find: findOwnTransfer,
  events: [Event.ActivityUpdatedEvent],

  // Only the result matters here, so each event gets a throwaway wait object. Undefined means that
  // the event does not settle this order. A failure is refused with its first error code, which
  // may be missing.
  async readEvent(event, { requestId }) {
    const { result } = await getActivityUpdatedEventHandler({ isPending: true }, requestId)(event);
    if (!result) return undefined;
    return result.status === ActivityStatus.Completed ? done(result) : refused(result.errorCodes?.[0]);
  },

  patience: 8000,
  refresh: refetchActivitiesAndBalances,
});

/** Opens the account when there is none. */
export const lockFunds = describe('LockFunds', 'order.lockMoney', ({ accountId, input }, context) =>
  accountId
    ? apolloClient.mutate({ mutation: TransferToZuzuvOvuvDocument, variables: { accountId, input }, context })
    : apolloClient.mutate({ mutation: OpenZuzuvOvuvAccountDocument, variables: { input }, context }),
);

/**
 * Unlike lockFunds this has no branch for opening an account, so it needs the id of an existing
 * one.
 */
export const releaseFunds = describe('ReleaseFromZuzuvOvuv', 'order.releaseMoney', (variables, context) =>
  apolloClient.mutate({ mutation: ReleaseFromZuzuvOvuvDocument, variables, context }),
);
