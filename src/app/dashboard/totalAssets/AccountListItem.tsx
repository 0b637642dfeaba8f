/*
 * Draws one pressable row of the account list: an icon with an optional count badge, a label cut
 * to one line, and the amount at the right. It holds no state; the parent supplies the data and
 * the press handler. The row height is exported so that the loading skeleton can line up with the
 * real rows.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { CircleView } from '#/components/gradientShapes/CircleView';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { CardAmount } from './CardAmount';
import { CARD_PADDING_HORIZONTAL } from './CardsCarousel';

/** Six kinds of account fit a card. */
export const ROW_HEIGHT = 38;

const CIRCLE_ICON_SIZE = 32;
const ICON_SIZE = 18;
const COUNT_ICON_SIZE = 16;

type Props = { icon: KivIconName; label: string; count: number; hkdAmount: number; onPress: () => void };

/**
 * The badge appears from a count of 2 upwards, so a single account shows the bare icon. Icon and
 * badge are hidden from screen readers together, which leaves the count unannounced.
 */
export function AccountListItem({ icon, label, count, hkdAmount, onPress }: Props) {
  return (
    <Pressable
      role="button"
      testID="AccountListItem"
      onPress={onPress}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <View aria-hidden>
        <CircleView size={CIRCLE_ICON_SIZE} backgroundColor={Colors.Supporting.selection}>
          <Icon name={icon} size={ICON_SIZE} color={Colors.Primary.brand} />
        </CircleView>
        {count > 1 && (
          <CircleView size={COUNT_ICON_SIZE} backgroundColor={Colors.Primary.brand} style={styles.count}>
            <Text type="Label3MediumWhite">{count}</Text>
          </CircleView>
        )}
      </View>
      <View style={styles.label}>
        <Text type="Label1LightBlack" numberOfLines={1}>
          {label}
        </Text>
      </View>
      <CardAmount hkdAmount={hkdAmount} />
    </Pressable>
  );
}

/**
 * The label takes all the spare width, which keeps the amounts flush right and shortens a long
 * label before it can push them out.
 */
const styles = StyleSheet.create({
  row: {
    height: ROW_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.S,
    paddingHorizontal: CARD_PADDING_HORIZONTAL,
  },
  pressed: { backgroundColor: Colors.Supporting.grey100 },
  count: { position: 'absolute', right: -3, bottom: -1 },
  label: { flex: 1 },
});
