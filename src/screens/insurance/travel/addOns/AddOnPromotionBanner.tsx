/*
 * A banner above the add-ons that tells the customer how much the promotion saves them, or in
 * general terms that some add-ons cost less. While the quote loads, a skeleton stands in its
 * place.
 */
import { StyleSheet, View } from 'react-native';
import { inHkd } from '#/components/numbers/inHkd';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { useComponentLayout } from '#/designKit/theme/useComponentLayout';
import './texts';

export type AddOnPromotionProps = { totalPromotionValue: number; loading: boolean };

export function AddOnPromotionBanner({ totalPromotionValue, loading }: AddOnPromotionProps) {
  const t = useTranslation();
  // The skeleton takes its size from this hook, and the band reports its layout to it. A reload
  // after the band has been shown can therefore keep the same space. The hook has to stay above
  // the early return, since React needs the same hooks in every render.
  const { width, height, onLayout } = useComponentLayout();
  if (loading) return <RectangleLoadingSkeleton width={width} height={height} borderRadius="l" />;

  // A value of 30 gives the wording with the amount; 0, which is also what the screen passes
  // without a quote, gives the general one.
  return (
    <View style={styles.band} onLayout={onLayout}>
      <Icon name="newYearsEve" size={Spacings.L} />
      <View style={styles.text}>
        <Text type="Label1MediumBlack">
          {totalPromotionValue > 0
            ? t('insurance.travel.addOn.promotionBanner.select.hasPromotion', { amount: inHkd(totalPromotionValue) })
            : t('insurance.travel.addOn.promotionBanner.select')}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.SM,
    // Both texts take the same room, so that the list does not jump under a finger.
    minHeight: 64,
    paddingHorizontal: Spacings.M,
    paddingVertical: Spacings.SM,
    borderRadius: Theme.borderRadius.l,
    backgroundColor: Colors.Supporting.highlight,
  },
  text: { flex: 1 },
});
