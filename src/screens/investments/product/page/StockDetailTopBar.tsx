/*
 * Draws the bar above a stock's details, with a back button on the left and the stock's title in
 * the centre. It keeps no state: the caller decides when the second line appears by passing a
 * price or leaving it out.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { formatStockTitle } from '#/domain/investments/instruments/stockTitles';
import { DeltaLabel } from '../../common/DeltaLabel';

/**
 * The price arrives as finished text, currency included. percentageChange matters only together
 * with a price, so a caller may pass it at any time.
 */
type Props = { ric: string; price?: string; percentageChange?: number | null };

/** The stock's code, and its price once the header that shows it has scrolled away. */
export function StockDetailTopBar({ ric, price, percentageChange }: Props) {
  return (
    <TopNavBar
      isTransparent
      leftComponent={BackButtonProps}
      centerComponent={
        <View style={styles.center}>
          <Text type="Label1BoldBlack" role="heading" aria-level={1} numberOfLines={1}>
            {formatStockTitle(ric)}
          </Text>
          {price && (
            <View style={styles.price}>
              <Text type="Label2MediumBlack" hasTabularFigures>
                {price}
              </Text>
              <DeltaLabel deltaPercentage={percentageChange} fontType="Label2MediumGrey700" />
            </View>
          )}
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({
  center: { alignItems: 'center' },
  price: { flexDirection: 'row', alignItems: 'center', gap: Spacings.S },
});
