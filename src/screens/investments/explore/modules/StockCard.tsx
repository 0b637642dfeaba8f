/*
 * Draws one stock as a fixed-width card that opens the stock's detail screen, and a skeleton for
 * the time before the data is there. Both take their size from the same two constants, so a row of
 * cards keeps its layout when the skeletons are replaced.
 */
import { StyleSheet, View } from 'react-native';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { Card } from '#/designKit/card/Card';
import { Colors } from '#/designKit/colors/Colors';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { StockCompanyLogo } from '#/domain/investments/instruments/StockCompanyLogo';
import { formatStockTitle } from '#/domain/investments/instruments/stockTitles';
import { DeltaLabel } from '../../common/DeltaLabel';
import { formatListedPrice, useListedStockName } from '../../lists/rows/listedStock';
import type { StockRowFragment } from '../explore.generated';

export const STOCK_CARD_WIDTH = 152;
/**
 * The least height of a card but the exact height of its skeleton: a card whose content needs more
 * room grows beyond it.
 */
const STOCK_CARD_HEIGHT = 136;

/**
 * The fields not picked out by name gather in `names` and go to the function from
 * `useListedStockName`, so a field added to the fragment ends up there too. A null
 * `percentageChange` reaches the label as undefined, while 0 stays 0 because `??` replaces only
 * null and undefined.
 */
export function StockCard({ ric, ticker, currency, price, percentageChange, ...names }: StockRowFragment) {
  const getName = useListedStockName();

  return (
    <Card
      disableShadow
      borderRadius="l"
      borderColor={Colors.Supporting.grey200}
      onPress={() => NavigationService.navigateWithParams(Routes.InvestmentsStockDetail, { ric })}
    >
      <View style={styles.card}>
        <View style={styles.names}>
          <StockCompanyLogo ticker={ticker} size="SM" />
          <View style={styles.title}>
            <Text type="Label2BoldBlack" numberOfLines={1}>
              {formatStockTitle(ric)}
            </Text>
          </View>
        </View>
        <Text type="Label2LightGrey700" numberOfLines={1}>
          {getName(names)}
        </Text>
        <View style={styles.figures}>
          <Text type="Label1MediumBlack" hasTabularFigures>
            {formatListedPrice(price, currency)}
          </Text>
          <DeltaLabel deltaPercentage={percentageChange ?? undefined} fontType="Label2MediumGrey700" />
        </View>
      </View>
    </Card>
  );
}

export function StockCardSkeleton() {
  return <RectangleLoadingSkeleton width={STOCK_CARD_WIDTH} height={STOCK_CARD_HEIGHT} borderRadius="l" />;
}

/**
 * `figures` takes the height left in the card and aligns its content to the end, which keeps price
 * and change at the bottom edge.
 */
const styles = StyleSheet.create({
  card: { gap: Spacings.XS, width: STOCK_CARD_WIDTH, minHeight: STOCK_CARD_HEIGHT, padding: Spacings.SM },
  names: { flexDirection: 'row', alignItems: 'center', gap: Spacings.S },
  title: { flex: 1 },
  figures: { flex: 1, justifyContent: 'flex-end', gap: Spacings.XXS },
});
