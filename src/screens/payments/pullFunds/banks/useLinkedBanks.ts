import { BankFilter } from '#/core/graphql/schema.generated';
import type { FundsPullBankFragment, SavedBankFragment } from '#/domain/payments/pulls/pullFunds.generated';
import { useGetFundsPullBanksQuery } from '#/domain/payments/pulls/pullFunds.generated';
import { useGetFundsPullSavedBank } from './useGetFundsPullSavedBank';

export type LinkedBanks = { savedBanks: readonly SavedBankFragment[]; banks: readonly FundsPullBankFragment[] };

/** The accounts that are linked and the banks that can be. A retry asks only for what is missing. */
export function useLinkedBanks() {
  const saved = useGetFundsPullSavedBank();
  const all = useGetFundsPullBanksQuery({
    variables: { filter: BankFilter.DirectDebit },
    notifyOnNetworkStatusChange: true,
  });
  const failed = [saved, all].filter(({ error, data }) => error || !data);
  const data: LinkedBanks | undefined =
    failed.length === 0 && saved.data && all.data ? { savedBanks: saved.data, banks: all.data.getBanks } : undefined;

  return {
    data,
    isLoading: saved.loading || all.loading,
    refetch: () => Promise.allSettled(failed.map((query) => query.refetch())),
  };
}
