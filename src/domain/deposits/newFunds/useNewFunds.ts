import type { WatchQueryFetchPolicy } from '@apollo/client';
import type { CurrencyCode } from '#/core/graphql/schema.generated';
import { useQueryState } from '#/core/graphql/useQueryState';
import { useNewFundsByDenominationsQuery } from '../products/products.generated';
import type { NewFunds } from '../products/types';

type Options = { denominations: CurrencyCode[]; skip?: boolean; fetchPolicy?: WatchQueryFetchPolicy };

export function useNewFunds({ denominations, skip = false, fetchPolicy }: Options) {
  const { data, ...status } = useQueryState(
    useNewFundsByDenominationsQuery({
      variables: { input: { denominations } },
      skip,
      fetchPolicy,
    }),
    ({ customer }) => customer.newFundsByDenominations,
  );
  const entries = data?.map(
    ({ denomination, newFundsAmount, referenceBalanceAmount }) =>
      [denomination, { newFundsAmount, referenceBalanceAmount }] as const,
  );
  const newFunds: NewFunds | undefined = entries && Object.fromEntries(entries);

  return { newFunds, ...status };
}
