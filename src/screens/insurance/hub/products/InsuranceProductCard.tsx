/*
 * Draws a product offer in its smallest form, a badge above the short name, and opens the product
 * when pressed.
 */
import { StyleSheet } from 'react-native';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Shadows } from '#/designKit/moduleShadows/Shadows';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { PRODUCT_CARD_HEIGHT } from '../frame/hubSizes';
import { ProductBadge } from '../rows/ProductBadge';
import type { ProductOffer } from './useInsuranceProductCardMappingV2';

/**
 * Takes a whole ProductOffer, so the same object can feed this card and the larger plan cards.
 */
export function InsuranceProductCard({ icon, shortName, onPress }: ProductOffer) {
  return (
    <PressableOpacity inValue={0.85} onPress={onPress} rootStyle={styles.cell} viewStyle={styles.card}>
      <ProductBadge icon={icon} size={48} />
      <Text type="Label2MediumBlack" textAlign="center">
        {shortName}
      </Text>
    </PressableOpacity>
  );
}

/**
 * The outer cell shares the row's width equally with its neighbours, while the inner card has a
 * fixed height that a long name cannot stretch.
 */
const styles = StyleSheet.create({
  cell: { flex: 1 },
  card: {
    height: PRODUCT_CARD_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacings.SM,
    borderRadius: Theme.borderRadius.xl,
    backgroundColor: Colors.Primary.white,
    ...Shadows.moduleShadow,
  },
});
