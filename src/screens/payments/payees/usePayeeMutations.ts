import type { ApolloClient } from '@apollo/client';
import { useState } from 'react';
import { performTmxProfiling } from '#/core/deviceRisk/performTmxProfiling';
import { apolloClient } from '#/core/graphql/apolloClient';
import type { CreatePayeeInput, PaymentCurrency } from '#/core/graphql/schema.generated';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import { useTypedDispatch } from '#/core/state/hooks';
import type { PayeeIdentifier } from '#/store/payments/Payee';
import { getFrequentUsersInput } from './model/contacts';
import {
  GetFrequentContactsWithFilterDocument,
  GetPayeesDocument,
  useCreatePayeeMutation,
  useDeleteFrequentPayeeMutation,
  useDeletePayeeMutation,
  useUpdatePayeeMutation,
} from './payees.generated';
export const REFETCH_FREQUENTS_AND_PAYEES_QUERIES: readonly Pick<ApolloClient.QueryOptions, 'query' | 'variables'>[] = [
  { query: GetPayeesDocument },
  {
    query: GetFrequentContactsWithFilterDocument,
    variables: { input: getFrequentUsersInput({ isRequestMoneyFlow: false }) },
  },
];

/** A list that cannot be read again does not undo what the bank has done. */
async function refetchPayees(): Promise<void> {
  const readings = REFETCH_FREQUENTS_AND_PAYEES_QUERIES.map((query) =>
    apolloClient.query({ ...query, fetchPolicy: 'network-only' }),
  );
  await Promise.all(readings).catch((error: unknown) =>
    Logger.warn(error, {}, { squad: Squad.PAYMENTS, journey: Journey.PAYMENT }),
  );
}

/** Profiles the device, sends, and ends with both lists read again: a change whose answer was lost shows in them too. */
function usePayeeChange() {
  const dispatch = useTypedDispatch();
  const [isLoading, setIsLoading] = useState(false);

  function run(send: () => Promise<{ data?: unknown }>): Promise<boolean> {
    setIsLoading(true);
    return dispatch(performTmxProfiling())
      .then(() => send().finally(refetchPayees))
      .then(({ data }) => Boolean(data))
      .finally(() => setIsLoading(false));
  }

  return { run, isLoading };
}

export function useCreateContact() {
  const { run, isLoading } = usePayeeChange();
  const [createPayee] = useCreatePayeeMutation();
  return { createContact: (input: CreatePayeeInput) => run(() => createPayee({ variables: { input } })), isLoading };
}

type ContactUpdate = {
  contactId: string;
  newName: string;
  newIdentifier: PayeeIdentifier;
  currency: PaymentCurrency;
  register?: boolean;
};

export function useUpdateContact() {
  const { run, isLoading } = usePayeeChange();
  const [updatePayee] = useUpdatePayeeMutation();
  const updateContact = ({ contactId, newName, newIdentifier, ...rest }: ContactUpdate) =>
    run(() =>
      updatePayee({ variables: { input: { payeeId: contactId, name: newName, identifier: newIdentifier, ...rest } } }),
    );
  return { updateContact, isLoading };
}

export function useDeleteContact() {
  const { run, isLoading } = usePayeeChange();
  const [deletePayee] = useDeletePayeeMutation();

  function deleteContact(payeeId: string): Promise<boolean> {
    return run(() => deletePayee({ variables: { payeeId } })).catch((error: unknown) => {
      const payees = apolloClient.readQuery({ query: GetPayeesDocument })?.payees;
      if (!payees || payees.some(({ id }) => id === payeeId)) throw error;
      return true;
    });
  }

  return { deleteContact, isLoading };
}

export function useDeleteFrequentPayee(onError: (error: unknown) => void) {
  const { run } = usePayeeChange();
  const [deleteEntry, { loading }] = useDeleteFrequentPayeeMutation();

  const deleteFrequentPayee = (frequentPayeeId: string) =>
    run(() => deleteEntry({ variables: { frequentPayeeId } })).catch((error: unknown) => {
      onError(error);
      Logger.error(error, {}, { squad: Squad.PAYMENTS, journey: Journey.DELETE_FREQUENT_PAYEE });
      return undefined;
    });

  return { deleteFrequentPayee, loading };
}
