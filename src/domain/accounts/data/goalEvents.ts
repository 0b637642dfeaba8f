/*
 * Applies the opening and closing of a goal directly to the cached accounts, without a request to
 * the bank. Both handlers do nothing when the event has no id or the accounts are not in the
 * cache. Opening writes the query back with one status changed; closing drops the goal from the
 * customer's list and then removes its photos from the phone.
 */
import type { Reference } from '@apollo/client';
import type { ServerEvent } from '#/core/events/ServerEvent';
import { apolloClient } from '#/core/graphql/apolloClient';
import { AccountStatus, type Event } from '#/core/graphql/schema.generated';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import { AccountsDocument } from '../accounts.generated';
import { deleteAvatarLocally } from '../avatar/avatarStore';
import { ACCOUNTS_VARIABLES } from './useDepositAccounts';

declare module '#/core/events/ServerEvent' {
  interface EventPayloads {
    SubAccountCreatedEvent: { id: string };
    SubAccountClosedEvent: { id: string };
  }
}

const accountsQuery = { query: AccountsDocument, variables: ACCOUNTS_VARIABLES };

export function goalCreatedHandler({ payload }: ServerEvent<typeof Event.SubAccountCreatedEvent>): void {
  const cached = payload?.id ? apolloClient.readQuery(accountsQuery) : null;
  if (!cached) return;

  // An id that matches no goal leaves the rows as they were; no new row is made for it.
  const subAccounts = cached.customer.subAccounts.map((goal) =>
    goal.id === payload?.id ? { ...goal, status: AccountStatus.AccountStatusOpen } : goal,
  );
  apolloClient.writeQuery({ ...accountsQuery, data: { ...cached, customer: { ...cached.customer, subAccounts } } });
}

export function goalClosedHandler({ payload }: ServerEvent<typeof Event.SubAccountClosedEvent>): void {
  if (!payload?.id) return;
  const cached = apolloClient.readQuery(accountsQuery);
  const customerId = cached && apolloClient.cache.identify(cached.customer);
  if (!customerId) return;

  apolloClient.cache.modify<{ subAccounts: readonly Reference[] }>({
    id: customerId,
    fields: {
      // The cache holds references here and not whole goals, so the id has to be read through
      // readField.
      subAccounts: (goals, { readField }) =>
        Array.isArray(goals) ? goals.filter((goal) => readField('id', goal) !== payload.id) : goals,
    },
  });
  // Not awaited: the row is gone at once, and a failed removal ends in the log.
  deleteAvatarLocally(payload.id).catch((error: unknown) =>
    Logger.warn(error, {}, { squad: Squad.FX_AND_DEPOSITS, journey: Journey.SAVING_GOALS }),
  );
}
