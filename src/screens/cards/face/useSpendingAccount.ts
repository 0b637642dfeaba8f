import { useQueryState } from '#/core/graphql/useQueryState';
import { useMainAccountQuery } from '#/domain/accounts/accounts.generated';
import { parseLinkedAccount } from '#/domain/cards/data/parseLinkedAccount';
import { useCurrentLinkedAccount } from '#/domain/cards/data/useCurrentLinkedAccount';
import { useCreditAccount } from '#/domain/credit/account/useCreditAccount';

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
