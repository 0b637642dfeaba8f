import type { ServerEventHandlers } from '#/core/events/ServerEvent';
import { refetchAfterEvents } from '#/core/graphql/refetchActivitiesAndBalances';
import { Event } from '#/core/graphql/schema.generated';
import { goalClosedHandler, goalCreatedHandler } from './goalEvents';
import { refetchAccountInfo } from './refetchAccountInfo';

/** A goal's row changes at once; the money that moved with it has to be read. */
export const accountEvents: ServerEventHandlers = {
  [Event.SubAccountCreatedEvent]: [goalCreatedHandler, refetchAfterEvents],
  [Event.SubAccountClosedEvent]: [goalClosedHandler, refetchAfterEvents],
  [Event.ActivityUpdatedEvent]: [refetchAfterEvents],
  [Event.TransactionCompletedEvent]: [refetchAfterEvents],
  [Event.TransactionRejectedEvent]: [refetchAfterEvents],
  [Event.TimeDepositAccountUpdatedEvent]: [refetchAfterEvents],
  [Event.DepositMainAccountCreatedEvent]: [refetchAfterEvents],
  [Event.FxTransactionEvent]: [refetchAccountInfo],
};
