/*
 * Puts quick actions behind a stock's row. Which actions there are depends on the stock and on
 * whether the customer holds it, while their disabled and loading states come from the trade
 * object that the list shares among its rows. The content of the row is the same with or without
 * actions; only what wraps it differs.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Spacings } from '#/designKit/theme/Spacings';
import { formatStockTitle } from '#/domain/investments/instruments/stockTitles';
import { InvestmentStockListItem } from './rows/InvestmentStockListItem';
import type { StockQuoteFields } from './rows/StockQuoteFields';
import type { StatDisplayOption } from './rows/statDisplay';
import {
  DEFAULT_ITEM_BACKGROUND_COLOR,
  ProductQuickActionsSwipeable,
  type QuickAction,
} from './trade/ProductQuickActionsSwipeable';
import type { useStockGlobalTradeActions } from './trade/useStockGlobalTradeActions';

type Props = {
  stock: StockQuoteFields;
  isOwning: boolean;
  trade: ReturnType<typeof useStockGlobalTradeActions>;
  onPress: (ric: string) => void;
  selectedStat: StatDisplayOption;
  isTechnicalSummaryEnabled: boolean;
  figuresWidth?: number;
};

/** A row of a list, with Buy and, for what the customer holds, Sell behind it. */
export function TradableStockRow({ stock, isOwning, trade, ...row }: Props) {
  const t = useTranslation();
  const ric = stock.ric ?? '';

  const buy: QuickAction = {
    key: 'buy',
    label: t('investments.stockList.actions.buy'),
    icon: 'add',
    onPress: () => void trade.onPressBuy(ric),
    isDisabled: trade.isBuyDisabled || trade.isItemDisabled(ric),
    isLoading: trade.isItemBuyLoading(ric),
  };
  // Unlike Buy, this does not look at `isBuyDisabled`, so a customer for whom buying is off can
  // still sell.
  const sell: QuickAction = {
    key: 'sell',
    label: t('investments.stockList.actions.sell'),
    icon: 'minus',
    onPress: () => void trade.onPressSell(ric),
    isDisabled: trade.isItemDisabled(ric),
    isLoading: trade.isItemSellLoading(ric),
  };

  // A rights issue that the customer holds gets Sell alone; one not held gets no action and goes
  // into the plain view. Other stocks get Buy, followed by Sell if held.
  const actions = [...(stock.isRightsIssue ? [] : [buy]), ...(isOwning ? [sell] : [])];
  const item = <InvestmentStockListItem {...stock} {...row} />;
  return actions.length ? (
    <ProductQuickActionsSwipeable label={formatStockTitle(ric)} actions={actions}>
      {item}
    </ProductQuickActionsSwipeable>
  ) : (
    <View style={styles.alone}>{item}</View>
  );
}

/** In line with the rows that have a handle at their end. */
const styles = StyleSheet.create({
  alone: { paddingRight: Spacings.L, backgroundColor: DEFAULT_ITEM_BACKGROUND_COLOR },
});
