/*
 * Ties the payment push codes to their handlers without loading the handler code up front. Each
 * entry is an async loader that resolves to the handler, not the handler itself.
 */
import type { Feature } from '#/core/features/feature';

/**
 * `typeof import` is a type query and loads nothing, yet a name that `pushHandlers` doesn't export
 * fails to compile. The real import runs when the returned function is called, and later calls
 * reuse the loaded module.
 */
const handler = (name: keyof typeof import('./pushHandlers')) => async () => (await import('./pushHandlers'))[name];

export const paymentPushesFeature: Feature = {
  name: 'paymentPushes',
  push: {
    PAYMENT_TRANSACTION: handler('paymentTransactionPushHandler'),
    BILL_PAYMENT_TRANSACTION: handler('billPaymentTransactionPushHandler'),
    UPCOMING_PAYMENT_TRANSACTION: handler('upcomingPaymentTransactionPushHandler'),
    INCOMING_PAYMENT_REQUEST: handler('incomingPaymentRequestPushHandler'),
    OUTGOING_PAYMENT_REQUEST: handler('outgoingPaymentRequestPushHandler'),
    REMIT_TRANSACTION: handler('remitTransactionPushHandler'),
    REMIT_RULE: handler('remitRulePushHandler'),
    FUNDS_PULL_EDDA: handler('fundsPullEddaPushHandler'),
    FUNDS_PULL_EDDI_FAIL: handler('fundsPullEddiFailPushHandler'),
    INWARD_EDDA: handler('inwardEddaPushHandler'),
    FPS_ADDRESSING: handler('fpsAddressingPushHandler'),
    PAYEE_CHANGED_HANDS: handler('payeeChangedHandsPushHandler'),
    ARRANGEMENTS_ENDED: handler('arrangementsEndedPushHandler'),
    MCV_SAME_NAME_TRANSFER_FAIL: handler('mcvSameNameTransferFailPushHandler'),
    REMAINING_TRANSACTION_LIMIT_TOO_LOW: handler('remainingTransactionLimitTooLowPushHandler'),
  },
};
