/*
 * Heads the page of a stock with its logo, name, labels, price and market status. Only `info` has
 * to be there: the price and the status wait for the quote, and the labels take whatever of the
 * quote and the records has arrived.
 */
import '../texts';
import { StyleSheet, View } from 'react-native';
import { Spacings } from '#/designKit/theme/Spacings';
import { StockCompanyLogo } from '#/domain/investments/instruments/StockCompanyLogo';
import { formatStockTitle } from '#/domain/investments/instruments/stockTitles';
import { DeltaLabel } from '../../common/DeltaLabel';
import { Price } from '../blocks/Price';
import { ProductLogoNameAndLabels } from '../blocks/ProductLogoNameAndLabels';
import type { StockPriceRecordsQuery } from '../chart/stockChart.generated';
import type { GetInvestmentStockInfoQuery, GetInvestmentStockQuotesV2Query } from '../quotes/quotes.generated';
import { useStockName } from '../quotes/useStockName';
import { useStockLabels } from '../stats/useStockLabels';
import { MarketStatusRow } from './MarketStatusRow';

type Props = {
  info: GetInvestmentStockInfoQuery['stockInfo'];
  quote: GetInvestmentStockQuotesV2Query['stockQuotesV2'] | undefined;
  records: StockPriceRecordsQuery['stockPriceRecords'] | undefined;
  isOwning: boolean;
  formatPrice: (price: number) => string;
};

export function PriceHeader({ info, quote, records, isOwning, formatPrice }: Props) {
  // Today's high and low come from the quote and the earlier ones from the records. Either source
  // may still be undefined, and its fields are then passed on as undefined.
  const labels = useStockLabels({
    owned: isOwning,
    todayHighPrice: quote?.todayHighPrice,
    todayLowPrice: quote?.todayLowPrice,
    highPrices: records?.highPrices,
    lowPrices: records?.lowPrices,
  });

  // useStockName is a hook called inside the markup. It has to stay outside the conditional parts,
  // or the order of hooks would change when the quote arrives. The price is tested by type, so a
  // price of 0 would still be shown. The same net change goes to the price and to the label under
  // it.
  return (
    <View style={styles.header}>
      <ProductLogoNameAndLabels
        logo={<StockCompanyLogo ticker={info.ticker} size="MD" />}
        name={useStockName(info)}
        subtitle={formatStockTitle(info.ric)}
        labels={labels}
      />
      {typeof quote?.lastTradePrice === 'number' && (
        <View style={styles.price} testID="StockPrice">
          <Price
            price={quote.lastTradePrice}
            currency={info.tradingCurrency}
            delta={quote.netChange}
            formatPrice={formatPrice}
          />
          <DeltaLabel delta={quote.netChange} deltaPercentage={quote.percentageChange} showDeltaTriangle={false} />
        </View>
      )}
      {quote && <MarketStatusRow {...quote} />}
    </View>
  );
}

const styles = StyleSheet.create({
  // Below, the chart's cursor has its label.
  header: { gap: Spacings.M, paddingHorizontal: Spacings.L, paddingVertical: Spacings.S },
  price: { gap: Spacings.XS },
});
