/*
 * Shows the heading that tells how many assets a basket holds, or a placeholder block while the
 * basket is loading.
 */
import '#/domain/investments/baskets/texts';
import { useTranslation } from '#/core/texts/useTranslation';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Text } from '#/designKit/text/Text';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { FontHierarchy } from '#/designKit/typography/FontType';
import { getLineHeight } from '#/designKit/typography/getFonts';

export function AssetsTitle({ isLoading, assetsNumber }: { isLoading: boolean; assetsNumber: number }) {
  const t = useTranslation();
  const { getResponsiveFontValue } = useDimensions();
  // Checked after the hooks, which must run in the same order on each render. The number is not
  // read while loading, so the caller can pass 0 until the holdings are there.
  if (isLoading)
    return (
      <RectangleLoadingSkeleton
        width={212}
        height={getLineHeight(FontHierarchy.H2, getResponsiveFontValue)}
        borderRadius="l"
      />
    );

  return (
    <Text type="H3MediumBlack" role="heading" mb="XS">
      {t('investments.assetBasket.basketDetails.assets.title', { assetsNumber: String(assetsNumber) })}
    </Text>
  );
}
