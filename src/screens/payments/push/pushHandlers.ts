/*
 * Turns payment pushes into navigation. Handlers that need an id to show one activity or
 * instruction log and throw when it is missing, whereas others do nothing or open a general
 * screen. Pushes that lead to the same place share one function, so changing it changes them
 * together. One handler returns a thunk, because its decision depends on the store.
 */
import { AppError, FrontendErrorCodes } from '#/core/errors/AppError';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import { Routes } from '#/core/navigation/routes';
import type { PushHandler } from '#/core/push/PushHandler';

declare module '#/core/flags/FeatureFlags' {
  interface CustomerFlagNames {
    mcv_same_name_transfer_limit: true;
  }
}

/**
 * Returning `never` lets callers put this after `||` and still get a plain string. The error is
 * logged before it is thrown, so the log doesn't depend on who catches it.
 */
function failMissingTransactionId(messageCode: string | undefined): never {
  const error = new AppError(FrontendErrorCodes.MissingRequiredData, {
    debugMessage: `Missing required data for payment notification with code: ${messageCode}`,
  });
  Logger.error(error, {}, { squad: Squad.PAYMENTS, journey: Journey.TRANSACTION_DETAILS });
  throw error;
}

/**
 * Builds a handler that takes the activity id from the given field. `openActivityBy('paymentId')`
 * with `{ paymentId: '7' }` opens the activity with `{ id: '7' }`. Because of `||`, an empty id
 * counts as missing, and the throw comes before `open` is called.
 */
const openActivityBy =
  (field: string): PushHandler =>
  ({ data, messageCode }, { open }) =>
    open(Routes.ActivityDetailByOriginalId, { id: data?.[field] || failMissingTransactionId(messageCode) });

export const paymentTransactionPushHandler = openActivityBy('transactionId');
export const billPaymentTransactionPushHandler = openActivityBy('paymentId');
export const remitTransactionPushHandler = paymentTransactionPushHandler;
export const incomingPaymentRequestPushHandler = openActivityBy('paymentRequestItemDbId');
export const outgoingPaymentRequestPushHandler = incomingPaymentRequestPushHandler;

export const remitRulePushHandler: PushHandler = ({ data, messageCode }, { open }) =>
  open(Routes.RemitStack, {
    screen: 'RemitInstructionDetail',
    params: { instructionId: data?.instructionId || failMissingTransactionId(messageCode) },
  });

export const fundsPullEddaPushHandler: PushHandler = ({ data }, { open }) => {
  // Without an account there are no rules to show, so the push is ignored rather than treated as
  // an error.
  if (data?.toAccountId) open(Routes.AccountRules, { accountId: data.toAccountId });
};
export const fundsPullEddiFailPushHandler = fundsPullEddaPushHandler;

export const fpsAddressingPushHandler: PushHandler = (_, { open }) => open(Routes.SettingsFps, {});

export const inwardEddaPushHandler: PushHandler = (_, { open }) => open(Routes.PaymentRules);
export const upcomingPaymentTransactionPushHandler = inwardEddaPushHandler;
/** What is left of them. */
export const arrangementsEndedPushHandler = inwardEddaPushHandler;

/**
 * Falls back to the payment rules when the push names no payee, so it still leads somewhere.
 */
export const payeeChangedHandsPushHandler: PushHandler = ({ data }, { open }) =>
  data?.payeeId
    ? open(Routes.ContactDetail, { contactId: data.payeeId, entryPoint: Routes.TransferActionScreen })
    : open(Routes.PaymentRules);

/**
 * Returns a thunk because the flag must be read from the state at the time it is dispatched.
 * Calling the handler by itself opens nothing.
 */
export const mcvSameNameTransferFailPushHandler: PushHandler =
  (_, { open }) =>
  (_dispatch, getState) => {
    // Flags that haven't loaded count as off, so nothing opens in that case either.
    if (!getState().app.customerFeatureFlags?.mcv_same_name_transfer_limit?.enabled) return;
    open(Routes.MCVSameNameTransferStack, { screen: 'MCVTransferLimitRestrictionScreen' });
  };

export const remainingTransactionLimitTooLowPushHandler: PushHandler = (_, { open }) => open(Routes.SettingsLimits);
