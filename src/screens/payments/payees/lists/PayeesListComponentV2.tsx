import './texts';
import '../texts';
import { useTranslation } from '#/core/texts/useTranslation';
import { DividedRows } from '#/screens/accounts/home/modules/DividedRows';
import { EmptyCardBody } from '#/screens/accounts/home/modules/EmptyCardBody';
import type { NamedBank } from '../banks/paymentBanks';
import type { SavedPayee } from '../model/contacts';
import { ContactListItem } from './ContactListItem';
import { getContactKey, sortByTitle } from './contactSearch';

type Props = {
  payees: readonly SavedPayee[];
  banks?: readonly NamedBank[];
  maxCount?: number;
  /** The key of the payee whom the bank is being asked about. */
  busyWith?: string;
  onPressPayee: (payee: SavedPayee) => void;
  onPressAdd?: () => void;
};

export function PayeesListComponentV2({ payees, banks, maxCount, busyWith, onPressPayee, onPressAdd }: Props) {
  const t = useTranslation();

  if (payees.length === 0) {
    return (
      <EmptyCardBody
        animationType="NoPayee"
        description={t('payment.payee.list.empty')}
        buttonProps={onPressAdd && { label: t('payment.payee.add'), onPress: onPressAdd }}
      />
    );
  }
  return (
    <DividedRows>
      {sortByTitle(payees)
        .slice(0, maxCount)
        .map((payee) => (
          <ContactListItem
            key={payee.id}
            contact={payee}
            banks={banks}
            noBackground
            isLoading={getContactKey(payee) === busyWith}
            onPress={() => onPressPayee(payee)}
          />
        ))}
    </DividedRows>
  );
}
