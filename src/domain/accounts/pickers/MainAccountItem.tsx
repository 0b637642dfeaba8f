import { AccountItem, type AccountItemProps } from './AccountItem';
import { InsufficientBalance } from './InsufficientBalance';

/** `amountDescription` says why the caller has disabled the row. */
export function MainAccountItem({ amountDescription, ...row }: AccountItemProps) {
  return (
    <AccountItem
      backgroundPattern="KivAccount"
      icon="wallet"
      {...row}
      amountDescription={row.isDisabled && (amountDescription ?? <InsufficientBalance />)}
    />
  );
}
