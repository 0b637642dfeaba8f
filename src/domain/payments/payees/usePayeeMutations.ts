import { type ApolloCache, type ApolloClient, isReference } from '@apollo/client';
import { useState } from 'react';
import { performTmxProfiling } from '#/core/deviceRisk/performTmxProfiling';
import { apolloClient } from '#/core/graphql/apolloClient';
import { toAppError } from '#/core/graphql/apolloErrorHandler';
import { addToList, leaveOut } from '#/core/graphql/changeList';
import type { CreatePayeeInput, UpdatePayeeInput } from '#/core/graphql/schema.generated';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import { useTypedDispatch } from '#/core/state/hooks';
import { isRefusal } from '#/core/submission/isRefusal';
import { getFrequentUsersInput, type SavedPayee } from './model/contacts';
import { areIdentifiersEqual } from './model/identifiers';
import type { PayeeIdentifier } from './model/Payee';
import {
  type FrequentContactFragment,
  GetFrequentContactsWithFilterDocument,
  GetPayeesDocument,
  type SavedPayeeFragment,
  useCreatePayeeMutation,
  useDeleteFrequentPayeeMutation,
  useDeletePayeeMutation,
  useUpdatePayeeMutation,
} from './payees.generated';

const FREQUENTS = {
  query: GetFrequentContactsWithFilterDocument,
  variables: { input: getFrequentUsersInput({ isRequestMoneyFlow: false }) },
};

export const REFETCH_FREQUENTS_AND_PAYEES_QUERIES: readonly Pick<ApolloClient.QueryOptions, 'query' | 'variables'>[] = [
  { query: GetPayeesDocument },
  FREQUENTS,
];

const knownPayees = () => apolloClient.readQuery({ query: GetPayeesDocument })?.payees;
const knownFrequents = () => apolloClient.readQuery(FREQUENTS)?.frequentUsers;

/** A list that cannot be read again does not undo what the bank has done. */
export async function refetchPayees(): Promise<void> {
  // Whom the customer can ask for money is read when they do so next.
  const args = { input: getFrequentUsersInput({ isRequestMoneyFlow: true }) };
  apolloClient.cache.evict({ id: 'ROOT_QUERY', fieldName: 'frequentUsers', args });
  const readings = REFETCH_FREQUENTS_AND_PAYEES_QUERIES.map((query) =>
    apolloClient.query({ ...query, fetchPolicy: 'network-only' }),
  );
  await Promise.all(readings).catch((error: unknown) =>
    Logger.warn(error, {}, { squad: Squad.PAYMENTS, journey: Journey.PAYMENT }),
  );
}

type Change = {
  send: () => Promise<{ data?: unknown }>;
  /** Whether the lists show it. */
  isMade: (isRefused: boolean) => boolean | undefined;
};

/** Reads both lists again. After a lost answer, they tell whether the change was made. */
async function makeChange({ send, isMade }: Change): Promise<boolean> {
  const [answer] = await Promise.allSettled([send()]);
  const reading = refetchPayees();
  if (answer.status === 'fulfilled') return Boolean(answer.value.data);
  await reading;

  if (isMade(isRefusal(toAppError(answer.reason)))) return true;
  throw answer.reason;
}

function usePayeeChange() {
  const dispatch = useTypedDispatch();
  const [isLoading, setIsLoading] = useState(false);

  function run(change: Change): Promise<boolean> {
    setIsLoading(true);
    return dispatch(performTmxProfiling())
      .then(() => makeChange(change))
      .finally(() => setIsLoading(false));
  }

  return { run, isLoading };
}

const holds =
  ({ payeeId, name, identifier, currency, register }: Omit<UpdatePayeeInput, 'payeeId'> & { payeeId?: string }) =>
  (isRefused: boolean) =>
    !isRefused &&
    knownPayees()?.some(
      (payee) =>
        payee.id === (payeeId ?? payee.id) &&
        payee.name === (name ?? payee.name) &&
        payee.currency === (currency ?? payee.currency) &&
        areIdentifiersEqual(payee, identifier ?? payee) &&
        (payee.isRegisteredPayee || !register),
    );

/**
 * Who is paid often is paid as they are saved, also after their address has changed. Only an account is saved once for
 * each currency.
 */
function renewFrequents(cache: ApolloCache, saved: SavedPayeeFragment | undefined) {
  if (!saved) return;
  const { __typename, id: payeeId, createdTimestamp, ...details } = saved;
  const isMeant = (entry: FrequentContactFragment) =>
    entry.payeeId
      ? entry.payeeId === payeeId
      : (!saved.account || entry.currency === saved.currency) && areIdentifiersEqual(entry, saved);
  cache.modify<{ frequentUsers: readonly FrequentContactFragment[] }>({
    fields: {
      frequentUsers: (known) =>
        known.map((entry) => (!isReference(entry) && isMeant(entry) ? { ...entry, ...details, payeeId } : entry)),
    },
  });
}

export function useCreateContact() {
  const { run, isLoading } = usePayeeChange();
  const [createPayee] = useCreatePayeeMutation({
    update(cache, { data }) {
      addToList(cache, 'payees', data?.createPayee);
      renewFrequents(cache, data?.createPayee);
    },
  });
  const createContact = (input: CreatePayeeInput) =>
    run({ send: () => createPayee({ variables: { input } }), isMade: holds(input) });
  return { createContact, isLoading };
}

type ContactUpdate = { name: string; identifier: PayeeIdentifier; register?: boolean };

const isSameAddress = (one: PayeeIdentifier, other: PayeeIdentifier) =>
  areIdentifiersEqual(one, other) &&
  (one.account?.accountHolderName || '') === (other.account?.accountHolderName || '');

export function useUpdateContact() {
  const { run, isLoading } = usePayeeChange();
  const [updatePayee] = useUpdatePayeeMutation({
    update: (cache, { data }) => renewFrequents(cache, data?.updatePayee),
  });

  /** Sends only what the customer has changed: the rest may have been corrected on another phone since. */
  function updateContact(edited: SavedPayee, { name, identifier, register }: ContactUpdate) {
    const input: UpdatePayeeInput = {
      payeeId: edited.id,
      name: name === edited.name ? undefined : name,
      identifier: isSameAddress(edited, identifier) ? undefined : identifier,
      register,
    };
    return run({ send: () => updatePayee({ variables: { input } }), isMade: holds(input) });
  }

  return { updateContact, isLoading };
}

export function useDeleteContact() {
  const { run, isLoading } = usePayeeChange();
  const [deletePayee] = useDeletePayeeMutation({
    update(cache, { data }) {
      leaveOut(cache, 'payees', data?.deletePayee);
      leaveOut(cache, 'frequentUsers', data?.deletePayee, 'payeeId');
    },
  });
  const deleteContact = (payeeId: string) =>
    run({
      send: () => deletePayee({ variables: { payeeId } }),
      // Whoever is gone already cannot be deleted again, and the bank says so.
      isMade: () => knownPayees()?.every(({ id }) => id !== payeeId),
    });
  return { deleteContact, isLoading };
}

export function useDeleteFrequentPayee(onError: (error: unknown) => void) {
  const { run } = usePayeeChange();
  const [deleteEntry, { loading }] = useDeleteFrequentPayeeMutation({
    update: (cache, { data }) => leaveOut(cache, 'frequentUsers', data?.deleteFrequentPayee, 'frequentPayeeId'),
  });

  const deleteFrequentPayee = (frequentPayeeId: string) =>
    run({
      send: () => deleteEntry({ variables: { frequentPayeeId } }),
      isMade: () => knownFrequents()?.every((entry) => entry.frequentPayeeId !== frequentPayeeId),
    }).catch((error: unknown) => {
      onError(error);
      Logger.error(error, {}, { squad: Squad.PAYMENTS, journey: Journey.DELETE_FREQUENT_PAYEE });
      return undefined;
    });

  return { deleteFrequentPayee, loading };
}
