/*
 * Draws the main account as a card: its currency balances, a currency exchange footer, buttons for
 * account information and adding money, and a payroll banner. arrangeBalances splits the balances
 * into rows that stay visible and rows folded behind OtherFcyItem. Pressing that row toggles the
 * folded ones below it. The information button opens a drawer that lives inside the card, and the
 * other actions navigate away.
 */
import '#/domain/payments/receiving/texts';
import { DividedRows } from '#/components/listingCard/DividedRows';
import { PayrollSwitchEntryBanner } from '../../payroll/PayrollSwitchEntryBanner';
import '../texts';
import '../../rules/texts';
import { StyleSheet, View } from 'react-native';
import { CardFooterRow } from '#/components/listingCard/CardFooterRow';
import { COMPACT_ROW } from '#/components/listingCard/COMPACT_ROW';
import { ListingCard } from '#/components/listingCard/ListingCard';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Divider } from '#/designKit/divider/Divider';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { Spacings } from '#/designKit/theme/Spacings';
import type { CurrencyBalanceFragment, MainAccountSummaryFragment } from '#/domain/accounts/accounts.generated';
import { navigateToNewFxFlowDefault } from '#/domain/fx/exchange/newFxFlow';
import { AccountInformationDrawer } from '#/domain/payments/receiving/AccountInformationDrawer';
import { CurrencyItem } from '../modules/CurrencyItem';
import { arrangeBalances } from './arrangeBalances';
import { OtherFcyItem } from './OtherFcyItem';

/**
 * Shared by the card's header button and the Hong Kong dollar row, so both open the same screen.
 */
const openMainAccount = () => NavigationService.navigateWithParams(Routes.MainAccountDetail);

export function MainAccountCard({ mainAccount }: { mainAccount: MainAccountSummaryFragment }) {
  const t = useTranslation();
  // Each call holds its own visibility, so unfolding the currencies does not touch the information
  // drawer.
  const otherCurrencies = useIsVisible();
  const information = useIsVisible();
  // With HKD 10 and others worth 900, 70, 50 and an unknown amount, HKD, 900 and 70 are shown, and
  // 50 and the unknown one are folded, as null sorts as 0. With four balances nothing is folded,
  // because the extra row would save no space.
  const { shown, folded } = arrangeBalances(mainAccount.currencyBalances);

  // Used for both shown and folded entries, so an unfolded row looks and acts like the rest. The
  // key is the balance's id, as the component is called from a map.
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
        onPress={navigateToNewFxFlowDefault}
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

/**
 * Hong Kong dollars have no page of their own here: their row opens the main account, while a
 * foreign currency opens its detail screen with the account id, the code and the balance as last
 * rendered.
 */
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
