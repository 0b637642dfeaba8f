import { definePressEvent } from '#/core/analytics/definePressEvent';
import { EventTaggingAttributeName } from '#/core/analytics/EventTaggingAttributeName';

const ORDER = [
  { key: EventTaggingAttributeName.Direction, description: 'Buy or sell', isRequired: true },
  { key: EventTaggingAttributeName.Market, description: 'The exchange, or else the currency', isRequired: true },
  { key: EventTaggingAttributeName.OrderType, description: 'At market or at a limit', isRequired: true },
  { key: EventTaggingAttributeName.Price, description: 'The price of one share', isRequired: true },
  { key: EventTaggingAttributeName.Ric, description: 'The stock', isRequired: true },
  { key: EventTaggingAttributeName.Shares, description: 'How many of them', isRequired: true },
  { key: EventTaggingAttributeName.TimeInForce, description: 'How long a limit order stands', isRequired: false },
] as const;

const [DIRECTION, MARKET, , , RIC] = ORDER;

export const stockTradingTaggings = {
  invest_stock_trading_click_buy_or_sell: definePressEvent(
    'invest_stock_trading_click_buy_or_sell',
    'Starts to buy or sell a stock',
    [DIRECTION, MARKET, RIC],
  ),
  invest_stock_trading_order_previewed: definePressEvent(
    'invest_stock_trading_order_previewed',
    'Reviews a stock order',
    ORDER,
  ),
  invest_stock_trading_order_completed: definePressEvent(
    'invest_stock_trading_order_completed',
    'Leaves the page after a stock order',
    ORDER,
  ),
};
