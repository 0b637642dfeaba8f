/*
 * Presents a credit account as a row of the account picker, with its own title and note.
 */
import { useTranslation } from '#/core/texts/useTranslation';
import { AccountItem, type AccountItemProps } from './AccountItem';
import { InsufficientBalance } from './InsufficientBalance';
import { RowNote } from './RowNote';
import './texts';

/** `balance` is the credit that is left to spend. */
export function CreditAccountItem({ amountDescription, ...row }: Omit<AccountItemProps, 'title' | 'titleDescription'>) {
  const t = useTranslation();

  // The title follows the spread, so `row` cannot replace it. An enabled row drops even a given
  // amountDescription; a disabled one shows it, or the insufficient balance note.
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
