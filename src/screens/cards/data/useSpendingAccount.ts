import { useQueryState } from '#/core/graphql/useQueryState';
import { useCreditAccount } from '#/screens/credit/account/useCreditAccount';
import { useMainAccountQuery } from '#/store/deposits/accounts.generated';
import { parseLinkedAccount } from './parseLinkedAccount';
import { useCurrentLinkedAccount } from './useCurrentLinkedAccount';

/** The two accounts that a card can spend from, and the one that it does. */
export function useSpendingAccount() {
  const { isLinkedToCredit } = useCurrentLinkedAccount();
  const main = useQueryState(useMainAccountQuery(), ({ customer }) => customer.mainAccount);
  const credit = useCreditAccount();
  const mainSummary = main.data && parseLinkedAccount(main.data);
  const creditSummary = credit.creditAccount ? parseLinkedAccount(credit.creditAccount) : undefined;

  return {
    isLinkedToCredit,
    isLoading: main.isLoading || credit.isLoading,
    hasCreditAccount: credit.creditAccount !== null,
    summary: isLinkedToCredit ? creditSummary : mainSummary,
  };
}
