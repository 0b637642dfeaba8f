/*
 * Adapts the general account row to credit, with a fixed title and the note on available credit.
 * The note beside the amount appears on a disabled row alone, and a caller's reason for an enabled
 * row is dropped. A disabled row without a reason falls back to the note on insufficient balance.
 * Title and notes stand after the spread, so the row's props cannot replace them.
 */
import { useTranslation } from '#/core/texts/useTranslation';
import { AccountItem, type AccountItemProps } from '#/domain/accounts/pickers/AccountItem';
import { InsufficientBalance } from '#/domain/accounts/pickers/InsufficientBalance';
import { RowNote } from '#/domain/accounts/pickers/RowNote';
import '#/domain/accounts/pickers/texts';

/** `balance` is the credit that is left to spend. */
export function CreditAccountItem({ amountDescription, ...row }: Omit<AccountItemProps, 'title' | 'titleDescription'>) {
  const t = useTranslation();

  return (
    <AccountItem
      backgroundPattern="KivCredit"
      icon="creditCard"
      {...row}
      title={t('accounts.accountItem.credit')}
      titleDescription={<RowNote>{t('accounts.accountItem.availableCredit')}</RowNote>}
      amountDescription={row.isDisabled && (amountDescription ?? <InsufficientBalance />)}
    />
  );
}
