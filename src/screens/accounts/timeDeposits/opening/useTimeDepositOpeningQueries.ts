/*
 * Gathers what the opening flow needs from four network-only queries, which all start at once, and
 * returns it as one object. Loading and error are shared: one pending query holds back the whole,
 * and one failed query marks it.
 */
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { type DepositCustomer, useDepositAccounts } from '#/domain/accounts/data/useDepositAccounts';
import { useNewFunds } from '#/domain/deposits/newFunds/useNewFunds';
import type { NewFunds, TimeDepositProductV5 } from '#/domain/deposits/products/types';
import { useTimeDepositProductsV2 } from '#/domain/deposits/products/useTimeDepositProductsV2';
import { useTimeDepositAccounts } from '#/domain/deposits/useTimeDepositAccounts';

/** The customer decides on these figures, so none of them comes from the cache. */
const FRESH = { fetchPolicy: 'network-only' } as const;

/** Asking about all of them spares the wait for the products, which say which ones matter. */
const ALL_CURRENCIES = Object.values(CurrencyCode);

export type OpeningData = {
  customer: DepositCustomer;
  denominations: readonly CurrencyCode[];
  products: readonly TimeDepositProductV5[];
  newFunds: NewFunds;
  /**
   * Reads 0 both when there are no deposits and while the accounts are not there yet, so isLoading
   * and hasError must be checked first.
   */
  depositCount: number;
};

export function useTimeDepositOpeningQueries() {
  const accounts = useDepositAccounts(FRESH);
  const catalogue = useTimeDepositProductsV2(FRESH);
  const funds = useNewFunds({ denominations: ALL_CURRENCIES, ...FRESH });
  const deposits = useTimeDepositAccounts(FRESH);
  const queries = [accounts, catalogue, funds, deposits];

  const { products } = catalogue;

  return {
    customer: accounts.customer,
    products,
    denominations: [...new Set(products.map(({ denomination }) => denomination))],
    newFunds: funds.newFunds ?? {},
    depositCount: deposits.accounts?.length ?? 0,
    isLoading: queries.some(({ isLoading }) => isLoading),
    hasError: queries.some(({ hasError }) => hasError),
    // allSettled lets the other refetches finish when one fails, and the returned promise does not
    // reject for it.
    refetch: () => Promise.allSettled(queries.map(({ refetch }) => refetch())),
  };
}
