import './texts';
import '../texts';
import { DividedRows } from '#/components/listingCard/DividedRows';
import { EmptyCardBody } from '#/components/listingCard/EmptyCardBody';
import { useTranslation } from '#/core/texts/useTranslation';
import type { NamedBank } from '#/domain/payments/payees/banks/paymentBanks';
import { ContactListItem } from '#/domain/payments/payees/lists/ContactListItem';
import { getContactKey, sortByTitle } from '#/domain/payments/payees/lists/contactSearch';
import type { SavedPayee } from '#/domain/payments/payees/model/contacts';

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
