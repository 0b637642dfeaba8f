/*
 * Loads the main account and hands it, with its loading and error states, to the component that
 * draws the screen. On the side it preloads two further screens and puts the account into the
 * cache for one of them.
 */
import { useEffect } from 'react';
import { apolloClient } from '#/core/graphql/apolloClient';
import { useQueryState } from '#/core/graphql/useQueryState';
import { Routes } from '#/core/navigation/routes';
import { preloadScreens } from '#/core/navigation/routeTable';
import { getMainAccountWithBalances } from '#/domain/accounts/data/accountBalances';
import { useMainAccountDetailQuery } from '#/domain/payments/receiving/mainAccountDetail.generated';
import { AccountRulesDocument } from '#/domain/payments/rules/accountRules.generated';
import { afterPaint } from '#/platform/frame/afterPaint';
import { MainAccountDetailScreenComponent } from './MainAccountDetailScreenComponent';

export function MainAccountDetailScreen() {
  const {
    data: account,
    isLoading,
    hasError,
    refetch,
  } = useQueryState(useMainAccountDetailQuery(), ({ customer }) => customer.mainAccount);

  // Waits for a paint, so that preloading does not hold up this screen.
  useEffect(() => void afterPaint().then(() => preloadScreens(Routes.AccountRules, Routes.InterestEarning)), []);

  // Spares the rules screen a request for the account.
  useEffect(() => {
    if (!account) return;
    // The variables must equal those the rules screen queries with, or Apollo stores the answer
    // under another key and the request goes out after all.
    apolloClient.writeQuery({
      query: AccountRulesDocument,
      variables: { filter: { id: account.id } },
      data: { depositAccount: account },
    });
  }, [account]);

  const mainAccount = hasError || isLoading ? undefined : getMainAccountWithBalances(account);

  // An answer without an account is reported as an error too.
  return (
    <MainAccountDetailScreenComponent
      mainAccount={mainAccount}
      isLoading={isLoading}
      hasError={hasError || (!isLoading && !mainAccount)}
      refetch={refetch}
    />
  );
}
