/*
 * Lists the customer's foreign currency accounts under their total, in the order and with the
 * omissions chosen on the customization screen. The balances come from useAccountList and the
 * arrangement from the deposits state; shownBalances joins the two. Until there are balances a
 * placeholder shows loading or a retry, and pulling down runs the same refetch. Customers without
 * such accounts get an invitation to exchange instead of rows.
 */
import '../texts';
import { StyleSheet } from 'react-native';
import { GroundPage } from '#/components/groundPage/GroundPage';
import { DividedRows } from '#/components/listingCard/DividedRows';
import { EmptyCardBody } from '#/components/listingCard/EmptyCardBody';
import { usePullToRefresh } from '#/core/graphql/usePullToRefresh';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Module } from '#/designKit/moduleContainer/Module';
import { Spacings } from '#/designKit/theme/Spacings';
import { useGetCurrencyLabel } from '#/domain/accounts/data/currencyTexts';
import { navigateToNewFxFlowDefault } from '#/domain/fx/exchange/newFxFlow';
import { CardColumn } from '../CardColumn';
import { FXHubAccountOverViewAccountRow, keyOfBalance } from '../FXHubAccountOverViewAccountRow';
import { getForeignExchange } from '../getForeignExchange';
import { TotalFxValue } from '../TotalFxValue';
import { BalancesPlaceholder } from './BalancesPlaceholder';
import { shownBalances } from './sections';
import { useAccountList } from './useAccountList';
export function ForeignExchangeAccountsScreen() {
  const t = useTranslation();
  // The remaining fields go to the placeholder together, and refetch among them also serves the
  // pull to refresh.
  const { currencyBalances, mainAccountId, ...status } = useAccountList();
  const labelOf = useGetCurrencyLabel();
  const customization = useTypedSelector((state) => state.deposits.fcyCustomization);
  const refresh = usePullToRefresh([status.refetch]);
  // The empty default lets the rows be computed even if no account list comes back.
  const { accountList = [], isUserOwned } = getForeignExchange(currencyBalances);

  // The edit button needs accounts to arrange, so it depends on isUserOwned. The total receives
  // all balances, not just the rows shown: hiding a currency removes its row but not its value
  // from the total. Rows are keyed by balance and not by currency, as one currency can have
  // several.
  return (
    <GroundPage
      title={t('accounts.fx.hub.accountList.title')}
      rightComponent={
        isUserOwned && {
          icon: 'edit',
          label: t('common.cta.edit'),
          onPress: () => NavigationService.navigateWithParams(Routes.FcyCustomization),
        }
      }
    >
      <CardColumn refresh={refresh}>
        {currencyBalances ? (
          <Module moduleBodyStyle={styles.card}>
            <DividedRows>
              <TotalFxValue currencyBalances={currencyBalances} />
              {shownBalances(accountList, customization, labelOf).map((item) => (
                <FXHubAccountOverViewAccountRow key={keyOfBalance(item)} item={item} accountId={mainAccountId} />
              ))}
              {!isUserOwned && (
                <EmptyCardBody
                  animationType="NoRule"
                  description={t('accounts.fx.hub.accountList.empty')}
                  buttonProps={{ label: t('accounts.fx.hub.action.exchange'), onPress: navigateToNewFxFlowDefault }}
                />
              )}
            </DividedRows>
          </Module>
        ) : (
          <BalancesPlaceholder {...status} />
        )}
      </CardColumn>
    </GroundPage>
  );
}

const styles = StyleSheet.create({ card: { padding: 0, borderRadius: Spacings.L, overflow: 'hidden' } });
