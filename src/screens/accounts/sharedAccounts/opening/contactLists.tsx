/*
 * Draws the two views of a choice of phone contacts: the whole phone book in sections by first
 * letter, and the chosen people as removable chips. Neither component keeps the selection itself.
 * A tap hands the entry to the caller's callback, and the change shows once the caller passes new
 * props.
 */
import { formatPhoneNumber } from '#/components/phoneNumberInput/formatPhoneNumber';
import '../texts';
import { Pressable, SectionList, StyleSheet, View } from 'react-native';
import { IconInitials } from '#/components/initials/IconInitials';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import type { PhoneBookEntry } from '../model/invitees';

/**
 * Fixes the height of a contact row, whatever its texts measure; both the name and the number have
 * to fit inside it.
 */
const RENDER_ITEM_HEIGHT = 65;

/**
 * The caller works out the flag for each entry before passing it in; here it only sets the
 * checkbox state and the tick.
 */
type Listed = PhoneBookEntry & { selected: boolean };

/**
 * Groups entries under the capital of their first letter, or under '#' when the name is empty or
 * starts with anything outside A to Z. Ada, bob, Álex, Amy gives A with Ada and Amy, B with bob,
 * and # with Álex. Nothing is sorted: sections stand in the order in which their titles first
 * occur, and entries keep their incoming order, so an alphabetical list needs sorted input.
 */
function toSections(entries: readonly Listed[]) {
  const sections = new Map<string, Listed[]>();
  for (const entry of entries) {
    const title = /^[a-z]/i.exec(entry.name)?.[0].toUpperCase() ?? '#';
    const section = sections.get(title) ?? [];
    section.push(entry);
    sections.set(title, section);
  }
  return [...sections].map(([title, data]) => ({ title, data }));
}

export function PhoneBookContactList({
  entries,
  onToggle,
}: {
  entries: readonly Listed[];
  onToggle: (entry: Listed) => void;
}) {
  // With taps set to "handled", a row reacts to the first tap while the keyboard is open, instead
  // of that tap merely closing it.
  return (
    <SectionList
      sections={toSections(entries)}
      initialNumToRender={30}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      renderSectionHeader={({ section }) => (
        <View style={styles.sectionHeader}>
          <Text type="Label2MediumBlack">{section.title}</Text>
        </View>
      )}
      renderItem={({ item }) => (
        <Pressable role="checkbox" aria-checked={item.selected} onPress={() => onToggle(item)} style={styles.row}>
          <IconInitials name={item.name} />
          <View style={styles.texts}>
            <Text type="Label1MediumBlack" numberOfLines={1}>
              {item.name}
            </Text>
            <Text type="Label2LightGrey700">
              {formatPhoneNumber(item.phoneNumber.countryCode, item.phoneNumber.number)}
            </Text>
          </View>
          {item.selected && <Icon name="tickCircle" size={Spacings.L} color={Colors.Primary.brand} />}
        </Pressable>
      )}
    />
  );
}

type SelectedProps = { invitees: readonly PhoneBookEntry[]; onRemove: (entry: PhoneBookEntry) => void };

export function SelectedContactList({ invitees, onRemove }: SelectedProps) {
  const t = useTranslation();
  // Returning null, rather than an empty container, keeps the margins of the chip area from taking
  // up room while nobody is chosen.
  if (invitees.length === 0) return null;
  return (
    <View style={styles.chips}>
      {invitees.map((invitee) => (
        <PressableOpacity
          key={invitee.key}
          aria-label={t('accounts.sharedAccount.opening.invitees.remove', { name: invitee.name })}
          onPress={() => onRemove(invitee)}
          viewStyle={styles.chip}
        >
          <View style={styles.chipName}>
            <Text type="Label2MediumBlack" numberOfLines={1}>
              {invitee.name}
            </Text>
          </View>
          <Icon name="close" size={Spacings.M} />
        </PressableOpacity>
      ))}
    </View>
  );
}

/**
 * Chips wrap onto further lines as people are added. The cap of 100 on the name's width, with its
 * single line of text, cuts long names short and leaves the close icon visible.
 */
const styles = StyleSheet.create({
  sectionHeader: {
    paddingHorizontal: Spacings.L,
    paddingVertical: Spacings.XS,
    backgroundColor: Colors.Supporting.grey100,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.SM,
    height: RENDER_ITEM_HEIGHT,
    paddingHorizontal: Spacings.L,
  },
  texts: { flex: 1 },
  chips: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: Spacings.S,
    marginHorizontal: Spacings.L,
    marginTop: Spacings.S,
  },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.XS,
    paddingHorizontal: Spacings.SM,
    paddingVertical: Spacings.S,
    borderRadius: Theme.borderRadius.xl,
    backgroundColor: Colors.Supporting.grey100,
  },
  chipName: { maxWidth: 100 },
});
