import { DividedRows } from '#/screens/accounts/home/modules/DividedRows';
import { PayrollSwitchEntryBanner } from '#/screens/accounts/payroll/PayrollSwitchEntryBanner';
import '../texts';
import '#/screens/accounts/detail/texts';
import '#/screens/accounts/rules/texts';
import { StyleSheet, View } from 'react-native';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Divider } from '#/designKit/divider/Divider';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { Spacings } from '#/designKit/theme/Spacings';
import { AccountInformationDrawer } from '#/screens/accounts/detail/AccountInformationDrawer';
import { CardFooterRow } from '#/screens/accounts/home/modules/CardFooterRow';
import { CurrencyItem } from '#/screens/accounts/home/modules/CurrencyItem';
import { ListingCard } from '#/screens/accounts/home/modules/ListingCard';
import { useNavigateToFxFlow } from '#/screens/accounts/home/useNavigateToFxFlow';
import { COMPACT_ROW } from '#/screens/accounts/pickers/COMPACT_ROW';
import type { CurrencyBalanceFragment, MainAccountSummaryFragment } from '#/store/deposits/accounts.generated';
import { arrangeBalances } from './arrangeBalances';
import { OtherFcyItem } from './OtherFcyItem';

const openMainAccount = () => NavigationService.navigateWithParams(Routes.MainAccountDetail);

export function MainAccountCard({ mainAccount }: { mainAccount: MainAccountSummaryFragment }) {
  const t = useTranslation();
  const otherCurrencies = useIsVisible();
  const { navigateToFxFlow } = useNavigateToFxFlow();
  const information = useIsVisible();
  const { shown, folded } = arrangeBalances(mainAccount.currencyBalances);

  const renderBalance = (balance: CurrencyBalanceFragment) => (
    <BalanceItem key={balance.id} accountId={mainAccount.id} entry={balance} />
  );

  return (
    <ListingCard title={t('accounts.general.mainAccountCard.label')} onHeaderButtonPress={openMainAccount}>
      <DividedRows>
        {shown.map(renderBalance)}
        {folded.length > 0 && (
          <OtherFcyItem balances={folded} isExpanded={otherCurrencies.isVisible} onPress={otherCurrencies.toggle} />
        )}
        {otherCurrencies.isVisible && folded.map(renderBalance)}
      </DividedRows>
      <CardFooterRow
        description={t('accounts.mainAccountCard.exchange.title')}
        label={t('accounts.mainAccountCard.exchange.button')}
        onPress={navigateToFxFlow}
      />
      <Divider />
      <View style={styles.buttons}>
        <Button type="tertiary" size="SM" label={t('accounts.information.title')} onPress={information.show} />
        <Button
          type="secondary"
          size="SM"
          label={t('accounts.actions.moneyIn')}
          onPress={() => NavigationService.navigateWithParams(Routes.AddMoneyModal)}
        />
      </View>
      <PayrollSwitchEntryBanner isInCard />
      <AccountInformationDrawer isVisible={information.isVisible} hide={information.hide} />
    </ListingCard>
  );
}

function BalanceItem({ accountId, entry }: { accountId: string; entry: CurrencyBalanceFragment }) {
  const { currencyCode, balance, balanceHkdEquivalent } = entry;
  const openCurrency = () =>
    NavigationService.navigateWithParams(Routes.FxMainAccountDetail, { id: accountId, currencyCode, balance });
  return (
    <CurrencyItem
      currency={currencyCode}
      balance={balance}
      hkdEquivalent={balanceHkdEquivalent}
      onPress={currencyCode === CurrencyCode.HKD ? openMainAccount : openCurrency}
    />
  );
}

const styles = StyleSheet.create({
  buttons: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingVertical: Spacings.SM,
    // The plain button brings its own inset.
    paddingRight: COMPACT_ROW.sidePadding,
  },
});
