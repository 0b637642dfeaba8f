/*
 * Asks where the money from `from` is to go. It offers accounts other than `from`, in the same
 * currency, that can receive money, and passes the choice on to the amount page together with the
 * params that it was given itself.
 */
import './texts';
import { use } from 'react';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes, type ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { filterOwnAccountTransferAccount, filterSections } from './accountRules';
import { canReceive } from './accountSections';
import { FromToAccountSectionList } from './FromToAccountSectionList';
import { NoGoalAccounts } from './NoGoalAccounts';
import { OwnAccountsContext } from './OwnAccountsContext';

export function OwnAccountTransferToAccountScreen({ route }: ScreenProps<'OwnAccountTransferToAccount'>) {
  const { from } = route.params;
  const t = useTranslation();
  const sections = filterSections(
    use(OwnAccountsContext),
    ({ account }) => canReceive(account) && filterOwnAccountTransferAccount(from, account, false),
  );

  // A source from the page before can still end up here: its only partner in the currency may be a
  // bonusInterest account, which canReceive leaves out.
  if (sections.length === 0)
    return (
      <NoGoalAccounts currency={from.currency} exchange={{ initSellSelection: { ...from, isStaticAccount: true } }} />
    );
  return (
    <FromToAccountSectionList
      title={t('payment.transferMoney.to.title')}
      sections={sections}
      onSelect={(to) => NavigationService.navigateWithParams(Routes.OwnAccountTransferInput, { ...route.params, to })}
    />
  );
}
