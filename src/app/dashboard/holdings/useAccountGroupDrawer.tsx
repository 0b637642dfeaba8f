/*
 * Decides what a press on a group of accounts does. Four kinds navigate at once; the others set
 * the kind and then show a single drawer that they share.
 */
import { useState } from 'react';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { navigateToCreditAccountDetails } from '#/domain/credit/navigation/accountNavigation';
import type { DashboardCustomer } from '#/domain/customer/overview/useDashboard';
import { AccountGroupDrawer, type DrawerKind } from './AccountGroupDrawer';
import { goToAccounts, goToGoals, goToInvestments } from './accountActions';
import type { AccountGroupKind } from './accountGroups';

/** Where a kind of account leads: to its screen, or to a drawer that lists its accounts. Render `groupDrawer`. */
export function useAccountGroupDrawer(customer: DashboardCustomer) {
  const drawer = useIsVisible();
  // The first value is never seen as a choice: openGroup sets the kind before it shows the drawer.
  const [kind, setKind] = useState<DrawerKind>('timeDeposits');

  function openGroup(chosen: AccountGroupKind) {
    if (chosen === 'main') return goToAccounts();
    if (chosen === 'goals') return goToGoals();
    if (chosen === 'investments') return goToInvestments();
    if (chosen === 'credit') return navigateToCreditAccountDetails();
    // The returns above leave only the kinds that the drawer can list. A new kind that is not
    // handled there must also be a DrawerKind, or this line no longer compiles.
    setKind(chosen);
    drawer.show();
  }

  const groupDrawer = (
    <AccountGroupDrawer kind={kind} customer={customer} isVisible={drawer.isVisible} hide={drawer.hide} />
  );
  return { openGroup, groupDrawer };
}
