/*
 * Shows the account that pays for the deposit and lets the customer pick another from a drawer.
 * The card and the list both work with balances in the deposit's currency. The selection belongs
 * to the parent: a pick closes the drawer and is passed up through onSelect, and the card changes
 * when the new account comes back as a prop.
 */
import '#/domain/deposits/opening/texts';
import { View } from 'react-native';
import { amountWithCurrency } from '#/components/numbers/money';
import type { CurrencyCode } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { getAccountName } from '#/domain/accounts/data/getAccountName';
import type { DepositAccount } from '#/domain/accounts/data/useDepositAccounts';
import { PayingAccountCard } from '#/domain/accounts/pickers/PayingAccountCard';
import { SelectAccountList } from '#/domain/accounts/pickers/SelectAccountList';
import { getBalance } from '#/domain/deposits/opening/depositOrder';

type Props = {
  accounts: readonly DepositAccount[];
  selected: DepositAccount;
  currency: CurrencyCode;
  /**
   * Accounts holding less than this are disabled in the list. A balance equal to it is enough.
   */
  minAmount: number;
  onSelect: (account: DepositAccount) => void;
  drawerTitle?: string;
  /** Puts a button under the accounts that leads to moving money between them. */
  transferLabel?: string;
};

export function FundingAccountCard({
  accounts,
  selected,
  currency,
  minAmount,
  onSelect,
  drawerTitle,
  transferLabel,
}: Props) {
  const t = useTranslation();
  const drawer = useIsVisible();
  // With a single account the card gets no onChange, so it offers no way to open the drawer.
  const hasChoice = accounts.length > 1;
  const available = amountWithCurrency(getBalance(selected, currency), currency);

  function select(account: DepositAccount) {
    drawer.hide();
    onSelect(account);
  }

  // The drawer is closed as well, so that it is not still open when the customer comes back from
  // the transfer.
  function openTransfer() {
    NavigationService.navigateWithParams(Routes.OwnAccountTransferStack);
    drawer.hide();
  }

  // Used both as the visible heading of the drawer and as the spoken label of the list. A
  // transferLabel made up only of spaces counts as missing and gives no button.
  const title = drawerTitle ?? t('accounts.timeDeposit.opening.from');
  return (
    <View>
      <PayingAccountCard
        icon={selected.__typename === 'MainAccount' ? 'wallet' : 'goals'}
        name={getAccountName(t, selected)}
        available={available}
        onChange={hasChoice ? drawer.show : undefined}
      />
      <ScrollViewDrawer
        title={title}
        secondaryBtn={transferLabel?.trim() ? { label: transferLabel, onPress: openTransfer } : undefined}
        isVisible={drawer.isVisible}
        onDismiss={drawer.hide}
      >
        <SelectAccountList
          aria-label={title}
          accounts={accounts}
          currency={currency}
          selectedAccountId={selected.id}
          isAccountDisabled={(account) => getBalance(account, currency) < minAmount}
          onSelect={select}
        />
      </ScrollViewDrawer>
    </View>
  );
}
