/*
 * Draws the rows in which contacts are listed. `ContactRow` lays out icon, title, description and
 * a trailing element inside one pressable, and the two exported items fill that frame:
 * `ContactListItem` derives its texts from a contact, `ContactItemWithCheckbox` takes them
 * ready-made and adds a tick. Neither keeps state, so selection, loading and search matches come
 * from the caller.
 */
import type { ComponentProps, ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { IconInitials } from '#/components/initials/IconInitials';
import { NameAndNumber } from '#/components/nameAndNumber/NameAndNumber';
import { PaymentCurrency } from '#/core/graphql/schema.generated';
import { PressableOverlay } from '#/designKit/button/PressableOverlay';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { iconContainerSizes } from '#/designKit/iconSizes/iconSizes';
import { LoadingWheel } from '#/designKit/loadingWheel/LoadingWheel';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import type { NamedBank } from '../banks/paymentBanks';
import { useAddressText } from '../identifier/useAddressText';
import { type Contact, isAtKiv } from '../model/contacts';
import { getContactTitle } from './contactSearch';

const ICON_SIZE = iconContainerSizes.SM;
/**
 * Icon plus the space above and below it. The row style takes this as a fixed height, so the
 * number of text lines does not change it.
 */
export const CONTACT_LIST_ITEM_HEIGHT = ICON_SIZE + 2 * Spacings.SM;
export const LIST_ITEM_DIVIDER_THICKNESS = 1;

/**
 * The three props picked from `Pressable` are passed straight through, which lets a row present
 * itself as a button or a checkbox to assistive technology.
 */
type FrameProps = Pick<ComponentProps<typeof Pressable>, 'role' | 'aria-checked' | 'aria-busy'> & {
  icon: ReactNode;
  title: string;
  /** The part of the title that the search found. */
  matchedSubstring?: string;
  description?: string;
  trailing?: ReactNode;
  isDisabled?: boolean;
  noBackground?: boolean;
  onPress: () => void;
};

/**
 * Marks the first occurrence, whatever the letter case, and keeps the title's own spelling. For
 * "Tai Man Chan" and "man", start is 4 and end is 7, giving "Tai ", "Man" and " Chan".
 */
function MarkedTitle({ title, matchedSubstring = '' }: Pick<FrameProps, 'title' | 'matchedSubstring'>) {
  // An empty search text would be found at 0, so it is turned into -1 to show the plain title. A
  // match in another field, such as the email, ends there too.
  const start = matchedSubstring ? title.toLowerCase().indexOf(matchedSubstring.toLowerCase()) : -1;
  const end = start + matchedSubstring.length;
  return (
    <Text type="Label1MediumBlack" numberOfLines={1}>
      {start < 0 ? (
        title
      ) : (
        <>
          {title.slice(0, start)}
          <Text type="Label1BoldBrand">{title.slice(start, end)}</Text>
          {title.slice(end)}
        </>
      )}
    </Text>
  );
}

/** The row of every list of people and merchants. */
export function ContactRow({
  icon,
  title,
  matchedSubstring,
  description,
  trailing,
  isDisabled,
  noBackground,
  ...pressable
}: FrameProps) {
  // The spread follows `role`, so a caller's role replaces "button", and it precedes `disabled`
  // and `style`, which the row decides itself. The overlay comes last to lie over the whole
  // content.
  return (
    <Pressable
      role="button"
      {...pressable}
      disabled={isDisabled}
      style={({ pressed }) => [styles.row, !noBackground && styles.white, pressed && styles.pressed]}
    >
      {icon}
      <View style={styles.texts}>
        <MarkedTitle title={title} matchedSubstring={matchedSubstring} />
        {description ? <NameAndNumber type="Label2LightGrey700">{description}</NameAndNumber> : null}
      </View>
      {trailing}
      {isDisabled && <PressableOverlay color={Colors.Primary.white} opacity={0.5} />}
    </Pressable>
  );
}

type Props = Pick<FrameProps, 'matchedSubstring' | 'isDisabled' | 'noBackground'> & {
  contact: Contact;
  /**
   * Handed on to the address text; the row does not search it.
   */
  banks?: readonly NamedBank[];
  /** The bank is being asked about this contact. */
  isLoading?: boolean;
  /**
   * Receives the contact, so a list can share one handler among its rows.
   */
  onPress: (contact: Contact) => void;
};

/**
 * While loading, the wheel takes the place of the currency, which is otherwise shown only when it
 * is not HKD. Loading does not disable the row; that takes `isDisabled`.
 */
export function ContactListItem({ contact, banks, isLoading, onPress, ...row }: Props) {
  const getAddressText = useAddressText();
  // Used for both the initials and the title, so the two agree even when a contact without a name
  // is shown by its address.
  const title = getContactTitle(contact);

  return (
    <ContactRow
      {...row}
      aria-busy={isLoading}
      icon={<IconInitials name={title} isKiv={isAtKiv(contact)} />}
      title={title}
      description={getAddressText(contact, banks)}
      trailing={
        isLoading ? (
          <LoadingWheel size={20} />
        ) : (
          contact.currency !== PaymentCurrency.Hkd && <Text type="Label2MediumGrey700">{contact.currency}</Text>
        )
      }
      onPress={() => onPress(contact)}
    />
  );
}

type CheckboxProps = Pick<FrameProps, 'title' | 'description' | 'matchedSubstring' | 'noBackground' | 'isDisabled'> & {
  iconComponent: ReactNode;
  isSelected: boolean;
  onPressItem: () => void;
};

/**
 * The caller owns `isSelected` and changes it in `onPressItem`; the whole row is the target, not
 * just the box.
 */
export function ContactItemWithCheckbox({ iconComponent, isSelected, onPressItem, ...row }: CheckboxProps) {
  // The box keeps its size and border width when ticked, so selecting a row does not move its
  // texts.
  const mark = (
    <View style={[styles.box, isSelected && styles.ticked]}>
      {isSelected && <Icon name="tickBold" size={14} color={Colors.Primary.white} />}
    </View>
  );
  return (
    <ContactRow
      {...row}
      role="checkbox"
      aria-checked={isSelected}
      icon={iconComponent}
      trailing={mark}
      onPress={onPressItem}
    />
  );
}

/**
 * `texts` takes the remaining width, which pushes the trailing element to the end of the row.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.M,
    height: CONTACT_LIST_ITEM_HEIGHT,
    paddingHorizontal: Spacings.L,
  },
  white: { backgroundColor: Colors.Primary.white },
  pressed: { backgroundColor: Colors.Supporting.grey100 },
  texts: { flex: 1 },
  box: {
    width: Spacings.L,
    height: Spacings.L,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Spacings.S,
    borderWidth: 2,
    borderColor: Colors.Supporting.grey500,
  },
  ticked: { borderColor: Colors.Primary.brand, backgroundColor: Colors.Primary.brand },
});
