/*
 * Passes the quotes and details of a stock to LatestPriceQuote, once both are there.
 */
import { View } from 'react-native';
import { Spacings } from '#/designKit/theme/Spacings';
import { LatestPriceQuote } from './LatestPriceQuote';
import type { OrderStockInfo, OrderStockQuotes } from './useInvestmentOrderData';

type Props = {
  quotes?: OrderStockQuotes;
  info?: OrderStockInfo;
  onRefresh: () => void;
  withPadding?: boolean;
};

/** Nothing while there is no price. */
export function Quotes({ quotes, info, onRefresh, withPadding }: Props) {
  // A price of 0 counts as no price too, and without info there is no currency to show.
  if (!quotes?.lastTradePrice || !info) return null;
  return (
    <View style={withPadding && { paddingTop: Spacings.L, paddingBottom: Spacings.XS }}>
      <LatestPriceQuote
        exchangeCountryCode={info.exchangeCountryCode}
        price={quotes.lastTradePrice}
        currency={info.tradingCurrency}
        lastUpdateTime={quotes.lastTradeDateTime ?? ''}
        onPressRefresh={onRefresh}
      />
    </View>
  );
}
