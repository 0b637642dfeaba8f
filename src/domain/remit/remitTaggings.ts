import { definePressEvent } from '#/core/analytics/definePressEvent';
import { EventTaggingAttributeName } from '#/core/analytics/EventTaggingAttributeName';
import { Journey, Squad } from '#/core/log/logTags';

export const REMIT_LOG_TAG = { squad: Squad.PAYMENTS, journey: Journey.REMIT };

export const RemitEventNames = {
  REMT_GET_QUOTE: 'REMT_GET_QUOTE',
  REMT_VIEW_ORDER_FORM: 'REMT_VIEW_ORDER_FORM',
  REMT_LAND_ON_TRANSFER_HUB: 'REMT_LAND_ON_TRANSFER_HUB',
} as const;

export const RemitAttributes = {
  SendAmount: 'send_amount',
  SendCurrency: 'send_currency',
  TargetAmount: 'target_amount',
  TargetCurrency: 'target_currency',
  OrderFormType: 'order_form_type',
  EntryPoint: EventTaggingAttributeName.EntryPoint,
} as const;

export const REMITTANCE_TO_CHINA_ALIPAY = 'REMITTANCE_TO_CHINA_ALIPAY';

export const remitTaggings = {
  [RemitEventNames.REMT_GET_QUOTE]: definePressEvent('remt_get_quote', 'Gets a quote for a remittance', [
    { key: RemitAttributes.SendAmount, description: 'The amount paid, if it was named', isRequired: true },
    { key: RemitAttributes.SendCurrency, description: 'The currency paid', isRequired: true },
    { key: RemitAttributes.TargetAmount, description: 'The amount received, if it was named', isRequired: true },
    { key: RemitAttributes.TargetCurrency, description: 'The currency received', isRequired: true },
  ]),
  [RemitEventNames.REMT_VIEW_ORDER_FORM]: definePressEvent('remt_view_order_form', 'Chooses a kind of remittance', [
    { key: RemitAttributes.OrderFormType, description: 'Once or recurring', isRequired: true },
  ]),
  [RemitEventNames.REMT_LAND_ON_TRANSFER_HUB]: definePressEvent('remt_land_on_transfer_hub', 'Starts a remittance', [
    { key: RemitAttributes.EntryPoint, description: 'From where', isRequired: true },
  ]),
};
