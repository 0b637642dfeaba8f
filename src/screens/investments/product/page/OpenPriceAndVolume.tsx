/*
 * Shows the opening price and the volume in a row whose animated style follows the chart type.
 */
import '../texts';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { formatDecimal } from '#/components/numbers/decimalText';
import { useTranslation } from '#/core/texts/useTranslation';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import type { ChartType } from '../chart/ChartType';
import { useOpenPriceAndVolume } from '../stats/useOpenPriceAndVolume';

/**
 * Both figures may be missing, each on its own. They are tested by type and not by truth, so a
 * volume of 0 is shown while null and undefined leave their text out.
 */
type Props = {
  chartType: ChartType;
  openPrice: number | null | undefined;
  volume: number | null | undefined;
  formatPrice: (price: number) => string;
};

/** Under a chart of one day. */
export function OpenPriceAndVolume({ chartType, openPrice, volume, formatPrice }: Props) {
  const t = useTranslation();
  const style = useOpenPriceAndVolume(chartType);
  return (
    <Animated.View style={[styles.row, style]}>
      {typeof openPrice === 'number' && (
        <Text type="Label2LightGrey700" hasTabularFigures numberOfLines={1}>
          {t('investments.stockDetails.openPrice', { price: formatPrice(openPrice) })}
        </Text>
      )}
      {typeof volume === 'number' && (
        <Text type="Label2LightGrey700" hasTabularFigures numberOfLines={1}>
          {t('investments.stockDetails.volume', { volume: formatDecimal(volume, 0) })}
        </Text>
      )}
    </Animated.View>
  );
}

/**
 * Two texts stand at opposite ends; a single one goes to the start. What does not fit is cut off
 * when the style makes the row smaller than its texts.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    marginHorizontal: Spacings.L,
    overflow: 'hidden',
  },
});
