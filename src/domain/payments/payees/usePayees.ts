import type { PayeeType } from '#/core/graphql/schema.generated';
import { getFrequentUsersInput } from './model/contacts';
import { useGetFrequentContactsWithFilterQuery, useGetPayeesQuery } from './payees.generated';

function ofType<Entry extends { payeeType: PayeeType }>(entries: readonly Entry[] | undefined, payeeType?: PayeeType) {
  return payeeType ? (entries ?? []).filter((entry) => entry.payeeType === payeeType) : entries;
}

export function useGetSavedPayees(payeeType?: PayeeType, skip = false) {
  const { data, loading, error, refetch } = useGetPayeesQuery({ notifyOnNetworkStatusChange: true, skip });
  return { data: ofType(data?.payees, payeeType), loading, error, refetch };
}

export function useGetFrequentPayees(payeeType?: PayeeType, skip = false) {
  const { data, loading, error, refetch } = useGetFrequentContactsWithFilterQuery({
    variables: { input: getFrequentUsersInput({ isRequestMoneyFlow: false }) },
    notifyOnNetworkStatusChange: true,
    fetchPolicy: 'network-only',
    skip,
  });
  return { data: ofType(data?.frequentUsers, payeeType), loading, error, refetch };
}
