/*
 * Shows the time of a basket's last update, a placeholder while it loads, or the unknown text when
 * there is no time to show.
 */
import '../../product/texts';
import { useTranslation } from '#/core/texts/useTranslation';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Text } from '#/designKit/text/Text';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { FontHierarchy } from '#/designKit/typography/FontType';
import { getLineHeight } from '#/designKit/typography/getFonts';

export function LastUpdate({ lastUpdate, isLoading }: { lastUpdate: string; isLoading: boolean }) {
  const t = useTranslation();
  const { getResponsiveFontValue } = useDimensions();
  // Loading is tested before the text, because the caller passes an empty string until the
  // template is there. In the other order that would read as unknown while the answer is still on
  // its way.
  if (isLoading)
    return (
      <RectangleLoadingSkeleton
        width={63}
        height={getLineHeight(FontHierarchy.Label2, getResponsiveFontValue)}
        borderRadius="circular"
      />
    );

  return <Text type="Label2LightGrey700">{lastUpdate || t('investments.stockDetails.unknown')}</Text>;
}
