import { type ReactElement, type ReactNode, useDeferredValue } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { CONTACT_LIST_ITEM_HEIGHT, LIST_ITEM_DIVIDER_THICKNESS } from '#/domain/payments/payees/lists/ContactListItem';
import { getContactKey, searchContacts } from '#/domain/payments/payees/lists/contactSearch';
import type { Contact } from '#/domain/payments/payees/model/contacts';

export const SECTION_HEADER_HEIGHT = 32;
const ROW_HEIGHT = CONTACT_LIST_ITEM_HEIGHT + LIST_ITEM_DIVIDER_THICKNESS;

type ContactSection = { title: string; contacts: readonly Contact[] };
type Row = { key: string; offset: number; length: number } & ({ title: string } | { contact: Contact });

/** Every row knows where it lies, so that a list of thousands draws only what is in view. */
function layOut(sections: readonly ContactSection[], searchText: string): Row[] {
  const rows: Row[] = [];
  let offset = 0;
  for (const { title, contacts } of sections) {
    const found = searchContacts(contacts, searchText);
    if (found.length === 0) continue;
    rows.push({ key: title, title, offset, length: SECTION_HEADER_HEIGHT });
    offset += SECTION_HEADER_HEIGHT;
    for (const contact of found) {
      rows.push({ key: getContactKey(contact), contact, offset, length: ROW_HEIGHT });
      offset += ROW_HEIGHT;
    }
  }
  return rows;
}

type Props = {
  sections: readonly ContactSection[];
  searchText: string;
  renderContact: (contact: Contact, matchedSubstring: string) => ReactNode;
  headerComponent?: ReactElement;
  emptyComponent?: ReactElement;
  footerComponent?: ReactElement;
};

export function PhoneBookContactListComponent({
  sections,
  searchText,
  renderContact,
  headerComponent,
  emptyComponent,
  footerComponent,
}: Props) {
  const query = useDeferredValue(searchText.trim());
  const rows = layOut(sections, query);

  return (
    <FlatList
      data={rows}
      getItemLayout={(_, index) => ({ index, offset: rows[index]?.offset ?? 0, length: rows[index]?.length ?? 0 })}
      renderItem={({ item }) =>
        'title' in item ? (
          <View style={styles.header}>
            <Text type="Label2MediumGrey700" role="heading">
              {item.title}
            </Text>
          </View>
        ) : (
          <View style={styles.row}>{renderContact(item.contact, query)}</View>
        )
      }
      ListHeaderComponent={headerComponent}
      ListEmptyComponent={emptyComponent}
      ListFooterComponent={footerComponent}
      initialNumToRender={12}
      windowSize={3}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
    />
  );
}

const styles = StyleSheet.create({
  header: {
    height: SECTION_HEADER_HEIGHT,
    justifyContent: 'center',
    paddingHorizontal: Spacings.L,
    backgroundColor: Colors.Supporting.grey100,
  },
  row: {
    height: ROW_HEIGHT,
    borderBottomWidth: LIST_ITEM_DIVIDER_THICKNESS,
    borderBottomColor: Colors.Supporting.grey100,
  },
});
