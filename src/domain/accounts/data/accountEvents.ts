import type { ServerEventHandlers } from '#/core/events/ServerEvent';
import { refetchActivitiesAndBalances } from '#/core/graphql/refetchActivitiesAndBalances';
import { Event } from '#/core/graphql/schema.generated';
import { goalClosedHandler, goalCreatedHandler } from './goalEvents';
import { refetchAccountInfo } from './refetchAccountInfo';

/** A goal's row changes at once; the money that moved with it has to be read. */
export const accountEvents: ServerEventHandlers = {
  [Event.SubAccountCreatedEvent]: [goalCreatedHandler, refetchActivitiesAndBalances],
  [Event.SubAccountClosedEvent]: [goalClosedHandler, refetchActivitiesAndBalances],
  [Event.ActivityUpdatedEvent]: [refetchActivitiesAndBalances],
  [Event.TransactionCompletedEvent]: [refetchActivitiesAndBalances],
  [Event.TransactionRejectedEvent]: [refetchActivitiesAndBalances],
  [Event.TimeDepositAccountUpdatedEvent]: [refetchActivitiesAndBalances],
  [Event.DepositMainAccountCreatedEvent]: [refetchActivitiesAndBalances],
  [Event.FxTransactionEvent]: [refetchAccountInfo],
};
