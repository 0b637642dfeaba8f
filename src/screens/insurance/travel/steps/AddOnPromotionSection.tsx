import { StyleSheet, View } from 'react-native';
import { inHkd } from '#/components/numbers/inHkd';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useComponentLayout } from '#/designKit/theme/useComponentLayout';
import type { AddOnPromotionProps } from '../addOns/AddOnPromotionBanner';
import '../texts';

export function AddOnPromotionSection({ totalPromotionValue, loading }: AddOnPromotionProps) {
  const t = useTranslation();
  const { width, height, onLayout } = useComponentLayout();
  if (!loading && totalPromotionValue === 0) return null;

  return (
    <View style={styles.band}>
      <View style={styles.row} onLayout={onLayout}>
        {loading ? (
          <RectangleLoadingSkeleton width={width} height={height || Spacings.L} borderRadius="l" />
        ) : (
          <>
            <Icon name="newYearsEve" size={Spacings.L} />
            <Text type="Label2LightBlack">
              {t('insurance.travel.quote.addOnPromotion', { amount: inHkd(totalPromotionValue) })}
            </Text>
          </>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // The footer's panel lies over its lower end.
  band: {
    marginBottom: -Spacings.L,
    paddingTop: Spacings.S,
    paddingBottom: Spacings.S + Spacings.L,
    paddingHorizontal: Spacings.L,
    borderTopLeftRadius: Spacings.L,
    borderTopRightRadius: Spacings.L,
    backgroundColor: Colors.Supporting.highlight,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.S },
});
