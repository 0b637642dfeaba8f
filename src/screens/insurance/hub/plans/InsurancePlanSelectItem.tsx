/*
 * Draws one product offer as a pressable card with a large faint icon in its top right corner and
 * an optional pill over its upper edge. The card takes a wide or a tall shape, depending on
 * whether it has its row to itself.
 */
import { StyleSheet, View } from 'react-native';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { Pill } from '#/designKit/pill/Pill';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import type { ProductOffer } from '../products/useInsuranceProductCardMappingV2';

/**
 * The icon's size is also the padding that keeps the words clear of it: on the right of a wide
 * card, on top of a tall one.
 */
export const BACKGROUND_ICON_SIZE = 115;

type Props = ProductOffer & { isAloneInRow: boolean };

/**
 * The pill is a sibling of the card, not a child, because the card hides its overflow and would
 * cut off the part that rises above it. An empty highlight gives null, so no bare string lands
 * among the views.
 */
export function InsurancePlanSelectItem({ icon, title, description, highlight, onPress, isAloneInRow }: Props) {
  return (
    <PressableOpacity inValue={0.7} onPress={onPress} rootStyle={styles.cell} viewStyle={styles.cell}>
      <View style={[styles.card, isAloneInRow ? styles.wide : styles.tall]}>
        <View style={styles.backgroundIcon}>
          <Icon name={icon} size={BACKGROUND_ICON_SIZE} color={Colors.Insurance.Background} />
        </View>
        <Text type="H4MediumBlack">{title}</Text>
        <Text type="Label2LightGrey700">{description}</Text>
      </View>
      {highlight ? (
        <View style={[styles.pill, isAloneInRow && styles.pillAtRight]}>
          <Pill type="FREQUENCY" text={highlight} />
        </View>
      ) : null}
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  cell: { flex: 1 },
  card: {
    flexGrow: 1,
    gap: Spacings.XS,
    padding: Spacings.M,
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: Theme.borderRadius.xl,
    borderColor: Colors.Supporting.grey200,
    backgroundColor: Colors.Primary.white,
  },
  wide: { minHeight: 114, justifyContent: 'center', paddingLeft: Spacings.L, paddingRight: BACKGROUND_ICON_SIZE },
  tall: { minHeight: 220, paddingTop: BACKGROUND_ICON_SIZE },
  backgroundIcon: { position: 'absolute', top: 0, right: 0, opacity: 0.8 },
  pill: { position: 'absolute', top: -Spacings.SM, left: 0, right: 0, flexDirection: 'row', justifyContent: 'center' },
  pillAtRight: { right: Spacings.M, justifyContent: 'flex-end' },
});
