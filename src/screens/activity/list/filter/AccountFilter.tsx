/*
 * Offers the customer's accounts as choices for the activity filter. One query brings the accounts
 * of every kind, the hook flattens them into a single list of options, and the component hands
 * that list to the general choices filter together with the query's loading and error state.
 */
import '#/domain/accounts/texts';
import '#/domain/activities/records/texts';
import './texts';
import { isDefined } from '#/components/strings/isDefined';
import { useQueryState } from '#/core/graphql/useQueryState';
import { useTranslation } from '#/core/texts/useTranslation';
import { getAccountName } from '#/domain/accounts/data/getAccountName';
import { isClosedSubAccount } from '#/domain/activities/records/accountNames';
import { ChoicesFilter } from './ChoicesFilter';
import { useActivityAccountsQuery } from './filter.generated';

export function useAccountOptions() {
  const t = useTranslation();
  const { data, isLoading, hasError, refetch } = useQueryState(useActivityAccountsQuery(), (all) => all);
  // Until the data is there, the empty defaults let the code below run and give an empty list of
  // options.
  const { mainAccount, subAccounts = [], zuzuvOvuvAccounts = [] } = data?.customer ?? {};
  const investmentId = data?.investmentBalanceV2?.tmAccountId;
  // The id serves as both key and value, so what the customer picks goes into the filter as plain
  // account ids.
  const option = (id: string, label: string) => ({ key: id, value: id, label });

  // The order here is the order of the options. An account that the customer lacks leaves an
  // undefined entry, which the last step removes. Closed sub-accounts stay on offer with a note
  // after their name, so their past records can still be picked out.
  const options = [
    mainAccount && option(mainAccount.id, getAccountName(t, mainAccount)),
    ...subAccounts.map((goal) =>
      option(
        goal.id,
        isClosedSubAccount(goal)
          ? t('common.withDetail', { name: goal.name, detail: t('transactions.activityList.accountClosed') })
          : goal.name,
      ),
    ),
    ...zuzuvOvuvAccounts.map(({ id }) => option(id, t('transactions.accountName.locked'))),
    data?.creditAccount ? option(data.creditAccount.id, t('transactions.accountName.credit')) : undefined,
    investmentId ? option(investmentId, t('investments.accountCard.title')) : undefined,
  ].filter(isDefined);
  return { options, isLoading, hasError, onRetry: refetch };
}

type Props = { accountIds: readonly string[] | null | undefined; onChange: (accountIds: string[]) => void };

export function AccountFilter({ accountIds, onChange }: Props) {
  const t = useTranslation();
  return (
    <ChoicesFilter
      {...useAccountOptions()}
      title={t('transactions.filter.accounts.label')}
      chosen={accountIds}
      onChange={onChange}
    />
  );
}
