import { definePressEvent } from '#/core/analytics/definePressEvent';
import { EventTaggingAttributeName } from '#/core/analytics/EventTaggingAttributeName';

const OUTCOME = [
  { key: EventTaggingAttributeName.IsSuccessful, description: 'Whether the bank took the order', isRequired: true },
  { key: EventTaggingAttributeName.ErrorReason, description: 'The code of its refusal', isRequired: true },
] as const;

export const fxTaggings = {
  fx_flow_completion: definePressEvent('fx_flow_completion', 'Exchanges money', []),
  recurring_order_completion: definePressEvent('recurring_order_completion', 'Sets up a recurring exchange', []),
  price_alert_completion: definePressEvent('price_alert_completion', 'Sets a price alert', []),
  fx_insight_banner: definePressEvent('fx_insight_banner', 'Opens a market insight', []),
};

export const ExchangeEventAttributes = { SUCCESSFUL: 'successful', ERRORED: 'errored', NO_ERROR: 'no_error' } as const;

export const exchangeTaggings = {
  EXCH_SUBMIT_ADD_CURRENCY_PAIR_REQUEST: definePressEvent(
    'exch_submit_add_currency_pair_request',
    'Saves a rate',
    OUTCOME,
  ),
  EXCH_CLICK_ON_FX_PROMOTION_BANNER: definePressEvent(
    'exch_click_on_fx_promotion_banner',
    'Opens a banner of the hub',
    [
      { key: EventTaggingAttributeName.IsClicked, description: 'Always true', isRequired: true },
      { key: EventTaggingAttributeName.Slug, description: 'Its post or address', isRequired: true },
    ],
  ),
  EXCH_CONFIRM_FX_SINGLE_ORDER: definePressEvent(
    'exch_confirm_fx_single_order',
    'Confirms a one-time exchange',
    OUTCOME,
  ),
};

/** Without a code, the bank has taken the order. */
export const outcomeAttributes = (errorCode?: string) => ({
  [EventTaggingAttributeName.IsSuccessful]: errorCode
    ? ExchangeEventAttributes.ERRORED
    : ExchangeEventAttributes.SUCCESSFUL,
  [EventTaggingAttributeName.ErrorReason]: errorCode ?? ExchangeEventAttributes.NO_ERROR,
});
