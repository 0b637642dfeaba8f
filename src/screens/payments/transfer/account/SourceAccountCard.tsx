/*
 * Shows the paying account on a compact card and lets the customer change it in a drawer. The card
 * takes the same props as the list and passes them on, replacing only `onSelect` so that a choice
 * also closes the drawer. The selection itself belongs to the parent, and the card keeps nothing
 * but the drawer's visibility.
 */
import './texts';
import { amountWithCurrency } from '#/components/numbers/money';
import { useTranslation } from '#/core/texts/useTranslation';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { getAccountName } from '#/domain/accounts/data/getAccountName';
import { PayingAccountCard } from '#/domain/accounts/pickers/PayingAccountCard';
import { getUnionAccountBalance } from '#/domain/payments/transfers/account/sourceAccounts';
import type { SourceAccount } from '#/domain/payments/transfers/PaymentData';
import { SourceAccountList, type SourceAccountListProps } from './SourceAccountList';

/**
 * The keys are the accounts' `__typename` values. `MainAccount` also serves when there is no
 * account to show.
 */
const ICONS = { MainAccount: 'wallet', SubAccount: 'goals', CreditAccount: 'creditCard' } as const;

/** Shows the account that pays, and opens the list of all. */
export function SourceAccountCard({ onSelect, ...list }: SourceAccountListProps) {
  const t = useTranslation();
  const drawer = useIsVisible();
  const { selected, currency, options } = list;
  // With all of them empty there is none to choose, and it is the main account that is short.
  const shown = selected ?? options.find(({ account }) => account.__typename === 'MainAccount')?.account;

  // Both steps are needed: the drawer doesn't close by itself, and the parent learns of the choice
  // through `onSelect` alone.
  function select(account: SourceAccount) {
    drawer.hide();
    onSelect(account);
  }

  // With a single option `onChange` is undefined, as the drawer would offer nothing else. If there
  // is neither a selection nor a main account, the name is undefined and the amount is zero in the
  // payment's currency.
  return (
    <>
      <PayingAccountCard
        icon={ICONS[shown?.__typename ?? 'MainAccount']}
        name={shown && getAccountName(t, shown, currency)}
        available={amountWithCurrency(shown ? getUnionAccountBalance(shown, currency) : 0, currency)}
        onChange={options.length > 1 ? drawer.show : undefined}
      />
      <ScrollViewDrawer title={t('payment.account.payFrom')} isVisible={drawer.isVisible} onDismiss={drawer.hide}>
        <SourceAccountList {...list} onSelect={select} />
      </ScrollViewDrawer>
    </>
  );
}
