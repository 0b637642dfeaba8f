/*
 * Renders the accounts as a radio group, used both directly on the account step and inside the
 * card's drawer. Selection is controlled from outside: a row reports its account through
 * `onSelect` and is marked when its id equals the selected one. Deposit accounts and credit get
 * different rows, and credit may bring a note or an insight with it.
 */
import './texts';
import { View } from 'react-native';
import type { PaymentCurrency } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Divider } from '#/designKit/divider/Divider';
import { NonScrollableList } from '#/designKit/moduleContainer/NonScrollableList';
import { DepositAccountItem } from '#/domain/accounts/pickers/DepositAccountItem';
import { RowNote } from '#/domain/accounts/pickers/RowNote';
import { getUnionAccountBalance, isCreditAccount } from '#/domain/payments/transfers/account/sourceAccounts';
import type { SourceAccount } from '#/domain/payments/transfers/PaymentData';
import { CreditAccountItem } from './CreditAccountItem';
import { CreditSplitInsight } from './CreditSplitInsight';
import type { AccountOption } from './useAccountOptions';

export type SourceAccountListProps = {
  options: readonly AccountOption[];
  selected: SourceAccount | undefined;
  currency: PaymentCurrency;
  onSelect: (account: SourceAccount) => void;
  sidePadding?: number;
};

export function SourceAccountList({ options, selected, currency, onSelect, sidePadding }: SourceAccountListProps) {
  const t = useTranslation();

  function renderOption({ account, isDisabled }: AccountOption) {
    const isSelected = account.id === selected?.id;
    const row = { currency, isDisabled, isSelected, sidePadding, onPress: () => onSelect(account) };
    // Returns early for deposit accounts, so what follows deals with credit alone.
    if (!isCreditAccount(account)) return <DepositAccountItem {...row} account={account} />;
    const balance = getUnionAccountBalance(account, currency);
    // Tells two causes of a disabled row apart. With credit of 5,000 left the note says that the
    // account is unavailable; with 0 the reason stays undefined and `CreditAccountItem` puts its
    // insufficient-balance note there. On an enabled row the reason is passed but not shown.
    const reason = balance > 0 ? <RowNote>{t('payment.account.unavailable')}</RowNote> : undefined;
    return (
      <>
        <CreditAccountItem {...row} balance={balance} amountDescription={reason} />
        {!isDisabled && <CreditSplitInsight />}
      </>
    );
  }

  // Account ids are the keys here and also decide the marked row, so they must be unique across
  // deposit and credit accounts.
  return (
    <View role="radiogroup" aria-label={t('payment.account.payFrom')}>
      <NonScrollableList
        data={options}
        keyExtractor={({ item }) => item.account.id}
        rowSeparator={<Divider mx="M" />}
        renderItem={({ item }) => renderOption(item)}
      />
    </View>
  );
}
