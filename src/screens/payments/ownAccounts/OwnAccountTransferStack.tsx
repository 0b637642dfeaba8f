import { useQueryState } from '#/core/graphql/useQueryState';
import { FeatureStack } from '#/core/navigation/FeatureStack';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { useOwnTransferAccountsQuery } from '#/domain/payments/ownAccounts/ownAccounts.generated';
import { getAccountSections } from './accountSections';
import { OwnAccountsContext } from './OwnAccountsContext';

/** The balances are read afresh for each visit, once for all its screens. */
export function OwnAccountTransferStack() {
  const t = useTranslation();
  const query = useOwnTransferAccountsQuery({ fetchPolicy: 'network-only', nextFetchPolicy: 'cache-first' });
  // A refresh that fails after the money has moved must not take the result off the screen.
  const accounts = query.data ?? query.previousData;
  const { isLoading, refetch } = useQueryState(query, (data) => data);

  if (!accounts)
    return isLoading ? (
      <FullscreenLoadingWheel withNavbar useCloseButton />
    ) : (
      <FullscreenError withNavbar leftButtonType="close" refetch={refetch} />
    );
  return (
    <OwnAccountsContext value={getAccountSections(accounts, t)}>
      <FeatureStack name={Routes.OwnAccountTransferStack} initialRouteName={Routes.OwnAccountTransferFromAccount} />
    </OwnAccountsContext>
  );
}
