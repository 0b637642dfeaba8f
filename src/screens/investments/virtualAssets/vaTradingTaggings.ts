import { definePressEvent } from '#/core/analytics/definePressEvent';
import { EventTaggingAttributeName } from '#/core/analytics/EventTaggingAttributeName';

export const TradingEventNames = { CLICK_BUY_OR_SELL: 'CLICK_BUY_OR_SELL' } as const;

export const vaTradingTaggings = {
  [TradingEventNames.CLICK_BUY_OR_SELL]: definePressEvent(
    'invest_va_click_buy_or_sell',
    'Starts to buy or sell a virtual asset',
    [
      { key: EventTaggingAttributeName.Direction, description: 'BUY or SELL', isRequired: true },
      { key: EventTaggingAttributeName.Asset, description: 'Its code, as in BTC', isRequired: true },
      { key: EventTaggingAttributeName.EntryPoint, description: 'The page it was pressed on', isRequired: true },
    ],
  ),
};
