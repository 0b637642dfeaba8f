/*
 * Reads the credit account through the generated query and offers two checks on it. Both checks
 * take a missing account and answer false.
 */
import type * as Options from '#/core/graphql/hookOptions';
import { AccountStatus } from '#/core/graphql/schema.generated';
import { useQueryState } from '#/core/graphql/useQueryState';
import {
  type CreditAccountQuery,
  type CreditAccountQueryVariables,
  type CreditAccountSummaryFragment,
  useCreditAccountQuery,
} from '../credit.generated';

export type CreditAccount = CreditAccountSummaryFragment;

export const isCreditAccountOpen = (account: CreditAccount | null | undefined): boolean =>
  account?.status === AccountStatus.AccountStatusOpen;

/**
 * Strictly above zero: a balance of 0 or a missing account gives false.
 */
export const isCreditAccountBalanceValid = (account: CreditAccount | null | undefined): boolean =>
  (account?.balances.availableBalance.amount ?? 0) > 0;

export function useCreditAccount(options?: Options.Query<CreditAccountQuery, CreditAccountQueryVariables>) {
  const { data, ...status } = useQueryState(
    useCreditAccountQuery({ ...options }),
    ({ creditAccount }) => creditAccount,
  );
  // While nothing has loaded this is null too, so use the status fields to tell the cases apart.
  return { creditAccount: data ?? null, ...status };
}
