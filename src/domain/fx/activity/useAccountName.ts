import '#/domain/activities/detail/texts';
import '#/domain/activities/records/texts';
import { useTranslation } from '#/core/texts/useTranslation';
import { getAccountName } from '#/domain/accounts/data/getAccountName';
import { useDepositAccounts } from '#/domain/accounts/data/useDepositAccounts';
import { type ActivityAccount, useDepositAccountName } from '#/domain/activities/records/accountNames';
import { useInvestmentBalances } from '#/domain/investments/useInvestmentBalances';

/** Names the account on one side of an exchange. A goal or a Ramplet is known from its record only. */
export function useAccountName(
  accountId: string | undefined,
  currency: string,
  recorded?: ActivityAccount,
): { name: string; isLoading: boolean } {
  const t = useTranslation();
  const deposits = useDepositAccounts();
  const recordedName = useDepositAccountName(currency, recorded);
  const investments = useInvestmentBalances();

  if (accountId && accountId === deposits.customer?.mainAccount.id) {
    return { name: getAccountName(t, { __typename: 'MainAccount' }, currency), isLoading: false };
  }
  if (accountId && accountId === investments.data?.investmentBalance?.tmAccountId) {
    return { name: t('investments.accountCard.item.title', { currency }), isLoading: false };
  }
  if (recordedName) return { name: recordedName, isLoading: false };
  const isLoading = deposits.isLoading || investments.loading;
  const isUnread = isLoading || deposits.hasError || investments.hasError;
  return { name: isUnread ? '–' : t('common.notApplicable'), isLoading };
}
