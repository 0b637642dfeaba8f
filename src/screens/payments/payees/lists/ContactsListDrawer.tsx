import './texts';
import { useRef, useState } from 'react';
import { useTranslation } from '#/core/texts/useTranslation';
import { ResultsListDrawer } from '#/designKit/drawer/ResultsListDrawer';
import type { Visibility } from '#/designKit/popupAlert/useIsVisible';
import type { NamedBank } from '#/domain/payments/payees/banks/paymentBanks';
import { ContactListItem } from '#/domain/payments/payees/lists/ContactListItem';
import { getContactKey, searchContacts, sortByTitle } from '#/domain/payments/payees/lists/contactSearch';
import type { Contact } from '#/domain/payments/payees/model/contacts';

type Props<Entry> = {
  drawer: Pick<Visibility, 'isVisible' | 'hide'>;
  title: string;
  contacts: readonly Entry[];
  banks?: readonly NamedBank[];
  /** Runs once the drawer has closed. */
  onSelect: (contact: Entry) => void;
};

export function ContactsListDrawer<Entry extends Contact>({ drawer, title, contacts, banks, onSelect }: Props<Entry>) {
  const t = useTranslation();
  const [searchText, setSearchText] = useState('');
  const chosen = useRef<Entry>(undefined);

  function choose(contact: Entry) {
    chosen.current = contact;
    drawer.hide();
  }

  function afterDismiss() {
    setSearchText('');
    if (chosen.current) onSelect(chosen.current);
    chosen.current = undefined;
  }

  return (
    <ResultsListDrawer
      isVisible={drawer.isVisible}
      title={title}
      onDismiss={drawer.hide}
      afterDismiss={afterDismiss}
      results={searchContacts(sortByTitle(contacts), searchText)}
      keyExtractor={getContactKey}
      renderItem={({ item }) => (
        <ContactListItem
          contact={item}
          banks={banks}
          matchedSubstring={searchText.trim()}
          onPress={() => choose(item)}
        />
      )}
      searchText={searchText}
      onChangeSearchText={setSearchText}
      searchPlaceholder={t('payment.payee.list.search')}
      shouldAutoFocus={false}
    />
  );
}
