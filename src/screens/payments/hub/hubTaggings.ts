/*
 * Names the analytics events of the hub's quick actions and reports a press of one of them. The
 * table of quick actions carries the event names, and the tracking function gives each report the
 * same trigger and description.
 */
import { Tagger } from '#/core/analytics/Tagger';

export const PaymentEvents = {
  PaymentsTransferHubPayPhoneEmail: 'transfer_hub_pay_phone_email',
  PaymentsTransferHubPayBank: 'transfer_hub_pay_bank',
  PaymentsTransferHubMoveMoney: 'transfer_hub_move_money',
  PaymentsTransferHubPayFpsId: 'transfer_hub_pay_fps_id',
  PaymentsTransferHubRegisterFps: 'transfer_hub_register_fps',
  PaymentsTransferHubQRCode: 'transfer_hub_qr_code',
} as const;
export type PaymentEvents = (typeof PaymentEvents)[keyof typeof PaymentEvents];

export function trackQuickAction(eventName: PaymentEvents): void {
  // One object serves both amplitude and firebase, so the two get the same name and an empty
  // parameter list.
  const block = { eventName, parameters: [] } as const;
  Tagger.track(
    {
      eventName,
      trigger: 'press',
      description: 'Presses a quick action of the transfer hub',
      amplitude: block,
      firebase: block,
    },
    {},
  );
}
