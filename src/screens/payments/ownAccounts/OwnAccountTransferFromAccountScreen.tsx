/*
 * Asks which account the money is to leave. The sections come from OwnAccountsContext and are
 * narrowed twice: to accounts that can pair with `to`, if the route gives one, then to those with
 * a partner in their currency. A choice leads on to the amount when `to` is known, and to the
 * choice of a target otherwise. With nothing to choose from, NoGoalAccounts takes the place of the
 * list.
 */
import './texts';
import { use } from 'react';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes, type ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import {
  filterOwnAccountTransferAccount,
  filterSections,
  type TransferAccount,
  useSectionsWithoutUniqueCurrencyCode,
} from './accountRules';
import { FromToAccountSectionList } from './FromToAccountSectionList';
import { NoGoalAccounts } from './NoGoalAccounts';
import { OwnAccountsContext } from './OwnAccountsContext';

export function OwnAccountTransferFromAccountScreen({ route }: ScreenProps<'OwnAccountTransferFromAccount'>) {
  const { to, amount, onConfirmationComplete } = route.params ?? {};
  const t = useTranslation();
  const candidates = filterSections(
    use(OwnAccountsContext),
    ({ account }) => !to || filterOwnAccountTransferAccount(to, account, false),
  );
  // The currency of `to` counts as one more entry. With `to` in HKD, a single HKD candidate
  // therefore stays; without the extra entry it would have no partner and drop out.
  const sections = useSectionsWithoutUniqueCurrencyCode(candidates, to?.currency);

  function goOn(from: TransferAccount) {
    if (to)
      NavigationService.navigateWithParams(Routes.OwnAccountTransferInput, {
        from,
        to,
        amount,
        onConfirmationComplete,
      });
    else NavigationService.navigateWithParams(Routes.OwnAccountTransferToAccount, { from, onConfirmationComplete });
  }

  const hasMoney = sections.some(({ data }) => data.some(({ account }) => account.balance > 0));
  // Foreign money that no account has left can still be bought.
  const canOnlyExchange = to !== undefined && to.currency !== CurrencyCode.HKD && !hasMoney;
  if (sections.length === 0 || canOnlyExchange) {
    // Without `to` there is nothing to buy into, so `exchange` stays undefined.
    const exchange = to && { initBuySelection: { ...to, isStaticAccount: true, defaultAmount: amount } };
    return <NoGoalAccounts currency={to?.currency} exchange={exchange} />;
  }
  return (
    <FromToAccountSectionList
      title={t('payment.transferMoney.from.title')}
      sections={sections}
      needsBalance
      onSelect={goOn}
    />
  );
}
