/*
 * Builds the actions menu's list of money actions, each with a translated label, an icon and a
 * press handler. Two flags read while rendering settle which exchange hub opens and whether the
 * exchange action carries a reason for being unavailable. The handlers lead to a replace of the
 * current route; only the bill payment goes through a request for data on the way.
 */
import { TimeDepositEntryPoints } from '#/screens/accounts/timeDeposits/timeDepositTaggings';
import { trackTimeDepositEntry } from '#/screens/accounts/timeDeposits/trackTimeDepositEntry';
import '../texts';
import { askAndOpen } from '#/core/graphql/prefetch';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { useIsFxHubRevampEnabled, useIsFxMaintenanceEnabled } from '#/domain/fx/exchange/flags';
import { prefetchBillsHub } from '#/screens/payments/bills/hub/prefetchBillsHub';

export type SubAction = { label: string; icon: KivIconName; onPress: () => void; unavailableReason?: string };

/** Each action takes the menu's place, so that going back from it does not open the menu again. */
export function useSubActions(): SubAction[] {
  const t = useTranslation();
  const exchangeHub = useIsFxHubRevampEnabled() ? Routes.ForeignExchangeHubV2 : Routes.ForeignExchangeHub;
  const isExchangeClosed = useIsFxMaintenanceEnabled();
  const { replace } = NavigationService;

  // askAndOpen is given both the request and the opening step, so this handler does not navigate
  // by itself.
  const openBills = () => askAndOpen(prefetchBillsHub, () => replace(Routes.BillPaymentActionScreen));

  return [
    { label: t('actionsMenu.transfer'), icon: 'bankTransfer', onPress: () => replace(Routes.TransferActionScreen) },
    { label: t('actionsMenu.request'), icon: 'borrow', onPress: () => replace(Routes.RequestPaymentFlow) },
    { label: t('actionsMenu.payBill'), icon: 'billSwitch', onPress: openBills },
    { label: t('actionsMenu.addMoney'), icon: 'topUp', onPress: () => replace(Routes.PullFundsFlow) },
    {
      label: t('actionsMenu.exchange'),
      icon: 'currencies',
      // The handler does not look at the maintenance flag. The reason below is the only sign of
      // it, and acting on it is up to whatever renders the action.
      onPress: () => replace(exchangeHub),
      unavailableReason: isExchangeClosed ? t('actionsMenu.underMaintenance') : undefined,
    },
    {
      label: t('actionsMenu.timeDeposit'),
      icon: 'timeDeposit',
      onPress: () => {
        // Tracked before the replace, with an entry point of its own, so that entries from here
        // can be told from those of the More menu.
        trackTimeDepositEntry(TimeDepositEntryPoints.TIME_DEPOSIT_HUB_ENTRY_ACTIONS_MENU);
        replace(Routes.TimeDepositOpening, { screen: 'TimeDepositOpeningInputV2' });
      },
    },
  ];
}
