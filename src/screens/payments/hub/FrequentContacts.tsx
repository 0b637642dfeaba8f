/*
 * Draws the frequent contacts as a row that scrolls sideways. Each contact has two neighbouring
 * targets: the picture with the name, which calls `onPress`, and a small cross in the corner,
 * which calls `onRemove`. The component keeps no state, so the parent marks the contact being
 * worked on through `busyId`.
 */
import './texts';
import { Pressable, StyleSheet, View } from 'react-native';
import { IconInitials } from '#/components/initials/IconInitials';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { iconContainerSizes } from '#/designKit/iconSizes/iconSizes';
import { LoadingWheel } from '#/designKit/loadingWheel/LoadingWheel';
import { SidewaysScrollView } from '#/designKit/sidewaysScroll/SidewaysScrollView';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { getContactTitle } from '#/domain/payments/payees/lists/contactSearch';
import { type FrequentPayee, isAtKiv } from '#/domain/payments/payees/model/contacts';

type Props = {
  /**
   * At most one contact shows as busy, since this is a single id.
   */
  contacts: readonly FrequentPayee[];
  /** The contact whose payment is being opened, or who is being removed. */
  busyId?: string;
  onPress: (contact: FrequentPayee) => void;
  onRemove: (contact: FrequentPayee) => void;
};

/**
 * The presses aren't blocked here while a contact is busy: its wheel only replaces the initials.
 * Whoever passes `onPress` and `onRemove` has to turn away presses that come too early.
 */
export function FrequentContacts({ contacts, busyId, onPress, onRemove }: Props) {
  const t = useTranslation();

  // The cross is a sibling of the larger button and not its child, so removing a contact doesn't
  // also press the contact. It comes later in the tree and so lies on top where the two overlap.
  // Its label includes the name, as a screen reader would otherwise read the same words for each
  // contact.
  return (
    <SidewaysScrollView contentContainerStyle={styles.row}>
      {contacts.map((contact) => {
        const name = getContactTitle(contact);
        return (
          <View key={contact.frequentPayeeId}>
            <PressableOpacity onPress={() => onPress(contact)} viewStyle={styles.contact}>
              <View style={styles.picture}>
                {busyId === contact.frequentPayeeId ? (
                  <LoadingWheel size={Spacings.L} />
                ) : (
                  <IconInitials name={name} size="MD" isKiv={isAtKiv(contact)} />
                )}
              </View>
              <Text type="Label2MediumBlack" textAlign="center" numberOfLines={2}>
                {name}
              </Text>
            </PressableOpacity>
            <Pressable
              role="button"
              aria-label={t('payment.actionHub.frequent.remove', { name })}
              onPress={() => onRemove(contact)}
              hitSlop={{ top: Spacings.S, right: Spacings.SM }}
              style={styles.remove}
            >
              <View style={styles.cross}>
                <Icon name="close" size={10} color={Colors.Supporting.grey700} />
              </View>
            </Pressable>
          </View>
        );
      })}
    </SidewaysScrollView>
  );
}

/**
 * The picture has a fixed height, so the name doesn't move when the wheel takes the place of the
 * initials. The cross is drawn at the bottom of its 32 by 36 area, and `hitSlop` extends that area
 * only up and to the right, away from the picture.
 */
const styles = StyleSheet.create({
  row: { paddingHorizontal: Spacings.S, paddingBottom: Spacings.SM },
  contact: {
    width: 88,
    alignItems: 'center',
    gap: Spacings.S,
    paddingTop: Spacings.ML,
    paddingHorizontal: Spacings.XS,
  },
  picture: { height: iconContainerSizes.MD, justifyContent: 'center' },
  // Large enough to hit, and clear of the middle of the picture, which pays.
  remove: { position: 'absolute', top: 0, right: 0, width: 32, height: 36, justifyContent: 'flex-end' },
  cross: {
    width: Spacings.ML,
    height: Spacings.ML,
    borderRadius: Spacings.ML / 2,
    borderWidth: 2,
    borderColor: Colors.Primary.white,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.Supporting.grey200,
  },
});
