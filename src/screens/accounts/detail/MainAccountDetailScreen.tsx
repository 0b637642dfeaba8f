import { useEffect } from 'react';
import { apolloClient } from '#/core/graphql/apolloClient';
import { Routes } from '#/core/navigation/routes';
import { preloadScreens } from '#/core/navigation/routeTable';
import { getMainAccountWithBalances } from '#/screens/accounts/data/accountBalances';
import { AccountRulesDocument } from '#/screens/accounts/rules/accountRules.generated';
import { MainAccountDetailScreenComponent } from './MainAccountDetailScreenComponent';
import { useMainAccountDetailQuery } from './mainAccountDetail.generated';

export function MainAccountDetailScreen() {
  const { data, loading, error, refetch } = useMainAccountDetailQuery();
  const account = data?.customer.mainAccount;

  useEffect(() => void preloadScreens(Routes.AccountRules, Routes.CasaBaseRateDetail), []);

  // Spares the rules screen a request for the account.
  useEffect(() => {
    if (!account) return;
    apolloClient.writeQuery({
      query: AccountRulesDocument,
      variables: { filter: { id: account.id } },
      data: { depositAccount: account },
    });
  }, [account]);

  const mainAccount = error || loading ? undefined : getMainAccountWithBalances(account);

  return (
    <MainAccountDetailScreenComponent
      mainAccount={mainAccount}
      isLoading={loading}
      hasError={Boolean(error) || (!loading && !mainAccount)}
      refetch={() => refetch()}
    />
  );
}
