/*
 * Draws the bar at the top of the fund page, with the translated name in its centre and the price
 * beneath it when asked to. It also defines the price shape that the header uses: the screen
 * builds one such object and spreads it into both, so that they show the same figures.
 */
import { StyleSheet, View } from 'react-native';
import { Journey } from '#/core/log/logTags';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { formatNAV } from '#/domain/funds/fundFigures';
import { useFundInfoTranslation } from '#/domain/funds/useFundInfoTranslation';
import { DeltaPrice } from '../../common/DeltaPrice';
import type { FundNav } from '../common/gates/useFundTradeActions';
import type { MutualFundNavChartType } from '../common/navPeriods';

export type FundPrice = {
  /**
   * Undefined while the price isn't known, null when the fund has none. The header tells the two
   * apart; the bar leaves the price out for both.
   */
  nav: FundNav | null | undefined;
  /**
   * Comes with the product details, so the price may be there before it. The bar then shows the
   * number alone.
   */
  currency: string | undefined;
  /** Over the period that the chart shows. */
  deltaPercentage: number;
  /**
   * The period that deltaPercentage belongs to; the header names it beside the figure, so the two
   * must change together.
   */
  chartType: MutualFundNavChartType;
};

/**
 * isPriceVisible also cuts the name from two lines to one, which makes room for the price line.
 */
type Props = FundPrice & { isin: string; fundName: string | undefined; isPriceVisible: boolean };

/** The fund's name and, once the header has scrolled away, its price. */
export function FundDetailsTopBar({ isin, fundName, isPriceVisible, nav, currency, deltaPercentage }: Props) {
  const { translateFundName } = useFundInfoTranslation({
    fundDetails: { isin, fundName },
    journey: Journey.MF_PRODUCT_DETAIL,
  });
  // The price line needs both isPriceVisible and a nav. A percentage of NaN drops only the change
  // and leaves the price.
  return (
    <TopNavBar
      headerBackgroundColor={Colors.Primary.white}
      leftComponent={BackButtonProps}
      centerComponent={
        <View style={styles.center}>
          <Text
            type="Label1BoldBlack"
            textAlign="center"
            numberOfLines={isPriceVisible ? 1 : 2}
            role="heading"
            aria-level={1}
          >
            {translateFundName()}
          </Text>
          {isPriceVisible && nav && (
            <View style={styles.price}>
              <Text type="Label2LightBlack" hasTabularFigures>
                {`${formatNAV(nav.nav)} ${currency ?? ''}`}
              </Text>
              {Number.isFinite(deltaPercentage) && (
                <DeltaPrice fontType="Label2LightGrey700" deltaPercentage={deltaPercentage} showPercentageSign />
              )}
            </View>
          )}
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({
  center: { alignItems: 'center', justifyContent: 'center' },
  price: { flexDirection: 'row', gap: Spacings.S },
});
