import '../texts';
import { StyleSheet, View } from 'react-native';
import { clamp } from 'react-native-reanimated';
import type { InvestmentExchangeCountryCode } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { useComponentLayout } from '#/designKit/theme/useComponentLayout';
import { formatStockPriceAmount } from '#/domain/investments/instruments/markets';

const TRACK_HEIGHT = 5;
const MIN_SEGMENT_WIDTH = 6;
const TRIANGLE_WIDTH = 15;
const TRIANGLE_HEIGHT = 8;

type Price = number | null | undefined;

type Props = {
  highPrice52Weeks: Price;
  lowPrice52Weeks: Price;
  todayHighPrice: Price;
  todayLowPrice: Price;
  delta: number | null;
  exchangeCountryCode: InvestmentExchangeCountryCode;
  /** For prices that are not written like those of the market's stocks. */
  formatPrice?: (price: number) => string;
  /** Of the latest prices, for what trades day and night. */
  periodLabel?: string;
};

const isKnown = (price: Price): price is number => typeof price === 'number';

/** Where today's prices lie within those of the last year. Nothing while one of the four is unknown. */
export function PriceRange(props: Props) {
  const t = useTranslation();
  const track = useComponentLayout();
  const bubble = useComponentLayout();
  const { highPrice52Weeks: high, lowPrice52Weeks: low, todayHighPrice, todayLowPrice, delta } = props;
  if (!isKnown(high) || !isKnown(low) || !isKnown(todayHighPrice) || !isKnown(todayLowPrice)) return null;

  const place = (price: number) => (high > low ? clamp((price - low) / (high - low), 0, 1) * track.width : 0);
  const start = Math.min(place(todayLowPrice), Math.max(track.width - MIN_SEGMENT_WIDTH, 0));
  const length = Math.max(place(todayHighPrice) - start, MIN_SEGMENT_WIDTH);
  const middle = start + length / 2;
  const color = (delta ?? 0) < 0 ? Colors.State.negative : Colors.Investment.ChartPositive;
  const format =
    props.formatPrice ??
    ((amount: number) => formatStockPriceAmount({ exchangeCountryCode: props.exchangeCountryCode, amount }));

  return (
    <View>
      <View
        onLayout={bubble.onLayout}
        style={[
          styles.bubble,
          { transform: [{ translateX: clamp(middle - bubble.width / 2, 0, Math.max(track.width - bubble.width, 0)) }] },
        ]}
      >
        <Text type="Label2LightGrey700" textAlign="center">
          {props.periodLabel ?? t('investments.stockDetails.priceRange.today')}
        </Text>
        <Text type="Label2BoldBlack" textAlign="center" hasTabularFigures>
          {`${format(todayLowPrice)} – ${format(todayHighPrice)}`}
        </Text>
      </View>
      <View
        aria-hidden
        style={[
          styles.triangle,
          { left: clamp(middle - TRIANGLE_WIDTH / 2, 0, Math.max(track.width - TRIANGLE_WIDTH, 0)) },
        ]}
      />
      <View style={styles.track} onLayout={track.onLayout}>
        <View style={[styles.segment, { left: start, width: length, backgroundColor: color }]} />
      </View>
      <View style={styles.ends}>
        <View>
          <Text type="Label2LightGrey700">{t('investments.stockDetails.priceRange.low')}</Text>
          <Text type="Label2MediumBlack" hasTabularFigures>
            {format(low)}
          </Text>
        </View>
        <View>
          <Text type="Label2LightGrey700" textAlign="right">
            {t('investments.stockDetails.priceRange.high')}
          </Text>
          <Text type="Label2MediumBlack" textAlign="right" hasTabularFigures>
            {format(high)}
          </Text>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bubble: {
    alignSelf: 'flex-start',
    maxWidth: '50%',
    paddingHorizontal: Spacings.SM,
    paddingVertical: Spacings.XS,
    borderRadius: Theme.borderRadius.l,
    backgroundColor: Colors.Supporting.grey100,
  },
  triangle: {
    width: 0,
    marginBottom: Spacings.XS,
    borderLeftWidth: TRIANGLE_WIDTH / 2,
    borderRightWidth: TRIANGLE_WIDTH / 2,
    borderTopWidth: TRIANGLE_HEIGHT,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
    borderTopColor: Colors.Supporting.grey100,
  },
  track: { height: TRACK_HEIGHT, borderRadius: TRACK_HEIGHT, backgroundColor: Colors.Supporting.grey200 },
  segment: { position: 'absolute', top: 0, bottom: 0, borderRadius: TRACK_HEIGHT },
  ends: { flexDirection: 'row', justifyContent: 'space-between', marginTop: Spacings.S },
});
