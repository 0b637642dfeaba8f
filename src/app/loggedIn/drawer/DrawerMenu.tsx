/*
 * Lists the drawer's rows for accounts, card, hidden balances, settings and sharing. The rows that
 * navigate go through openFromDrawer, which closes the drawer first, whereas the balance toggle
 * changes a setting in place and leaves the drawer as it is.
 */
import '../texts';
import { NavigationAnimation } from '#/core/navigation/navigationAnimation';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Divider } from '#/designKit/divider/Divider';
import { useHideBalance } from '#/domain/accounts/data/useHideBalance';
import { MGMEntrySource } from '#/domain/rewards/referral/MGMEntrySource';
import { useMgmConfig } from '#/domain/rewards/referral/useMgmConfig';
import { MainDrawerItem } from './MainDrawerItem';
import { MainDrawerToggleItem } from './MainDrawerToggleItem';
import { openFromDrawer } from './openFromDrawer';

/** The rows that lead into the app, for a customer without an open task. */
export function DrawerMenu() {
  const t = useTranslation();
  // The toggle passes its new value to hideBalance, so despite its name the function is also
  // called when the customer switches hiding off.
  const { hasHiddenBalance, hideBalance } = useHideBalance();
  const { isMgmOn } = useMgmConfig();

  function onPressShareKiv() {
    // The return matters: without it both screens would be opened, one after the other. With
    // isMgmOn set, the detail screen is told that the customer came from the drawer.
    if (!isMgmOn) return openFromDrawer(Routes.ShareKiv);
    openFromDrawer(Routes.DiscoverMGMDetailScreen, {
      source: MGMEntrySource.DASHBOARD_DRAWER,
      navAnimation: NavigationAnimation.FromSide,
    });
  }

  return (
    <>
      <MainDrawerItem title={t('drawer.accounts')} icon="wallet" onPress={() => openFromDrawer(Routes.AccountHome)} />
      <MainDrawerItem title={t('drawer.card')} icon="creditCard" onPress={() => openFromDrawer(Routes.CardHub)} />
      <MainDrawerToggleItem
        title={t('drawer.hideBalances')}
        value={hasHiddenBalance}
        onToggle={hideBalance}
        color={Colors.Primary.brand}
      />
      <Divider mx="M" my="S" />
      <MainDrawerItem
        title={t('drawer.settings')}
        icon="settings"
        onPress={() => openFromDrawer(Routes.SettingsScreen)}
      />
      <MainDrawerItem title={t('drawer.share')} icon="gift" onPress={onPressShareKiv} />
    </>
  );
}
