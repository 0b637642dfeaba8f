/*
 * Turns partial payment data into a flat list of key and value pairs. As falsy values give no
 * pair, a `false` or a 0 cannot reset a field that is already stored.
 */
import type { PaymentData } from '../PaymentData';
import { PaymentEvents } from '../paymentFlow';
import type { SyncData } from '../paymentsSlice';

/** What is known of a payee, as the pairs that the flow stores when it opens. Falsy values are left out. */
export function spreadSyncData(data: Partial<PaymentData>): SyncData {
  // The type parameter ties each value to its own key.
  const pair = <Key extends keyof PaymentData>(key: Key) => {
    const value = data[key];
    return value ? [{ key, value }] : [];
  };
  // `selectedEvent` is not copied from `data`: it is set here, for merchants only.
  const merchantKind = { key: 'selectedEvent', value: PaymentEvents.CUSTOMER_INITIATED_MERCHANT_PAYMENT } as const;

  return [
    ...pair('kivCustomerName'),
    ...pair('fpsCustomerName'),
    ...pair('fpsMerchantName'),
    ...pair('payee'),
    ...pair('proxyLookupId'),
    ...pair('chosenBankCode'),
    ...pair('payeeKey'),
    ...pair('payeeCurrencies'),
    ...pair('isKivMyself'),
    ...pair('isRealTime'),
    ...pair('isSuspicious'),
    ...pair('isRegisteredPayee'),
    ...pair('supportRtgs'),
    ...pair('isMerchantParticipant'),
    ...pair('isBillNumberValidationEnabled'),
    ...(data.isMerchantParticipant ? [merchantKind] : []),
    ...pair('amount'),
    ...pair('currency'),
    ...pair('laisee'),
  ];
}
