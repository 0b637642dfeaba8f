import '#/core/errors/codes/texts';
import './paymentsErrorTexts';
import type { TErrorsMap } from '#/core/errors/ErrorDefinition';

export const PaymentsErrorCodes = {
  InternalError: 'ERR_PAY_001',
  RequestAlreadyDeclined: 'ERR_PAY_205',
  RequestAlreadyExpired: 'ERR_PAY_206',
  RequestAlreadyCancelled: 'ERR_PAY_207',
  ScheduledPaymentCannotSetPastTransferDate: 'ERR_PAY_301',
  ScheduledPaymentCannotSetNowTransferDate: 'ERR_PAY_302',
  RecurringPaymentCannotSetPastStartDate: 'ERR_PAY_303',
  RecurringPaymentCannotSetEndDateBeforeStartDate: 'ERR_PAY_304',
  RecurringPaymentCannotSetEndDateBeforeNextTransactionDate: 'ERR_PAY_305',
  ScheduledPaymentCannotSetStartDateTooFarInTheFuture: 'ERR_PAY_306',
  RecurringPaymentCannotSetStartDateTooFarInTheFuture: 'ERR_PAY_307',
  FpsProxyGenericError: 'ERR_PAY_401',
  FpsProxyValidationError: 'ERR_PAY_402',
  FpsProxyRecordNotFound: 'ERR_PAY_403',
  FpsProxyRecordAlreadyExists: 'ERR_PAY_404',
  BillPaymentInvalidAccountNumberFormat: 'ERR_PAY_501',
  BillPaymentInvalidAmount: 'ERR_PAY_502',
  BillPaymentCreditAccountNotAllowed: 'ERR_PAY_503',
  BillPaymentRequestNetworkError: 'ERR_PAY_504',
  DuplicateBillPayee: 'ERR_PAY_505',
  RuleFrozen: 'ERR_PAY_308',
  BillPaymentSentBack: 'ERR_PAY_506',
  BillPaymentMerchantRestricted: 'ERR_PAY_507',
  BillPaymentMaintenance: 'ERR_PAY_508',
  BillPaidAlready: 'ERR_PAY_509',
  PlannedAlready: 'ERR_PAY_510',
} as const;
export type PaymentsErrorCodes = (typeof PaymentsErrorCodes)[keyof typeof PaymentsErrorCodes];

/** Without the one that `OrderedAlreadyPopup` alone can word, with its day. */
export const PaymentsErrors: TErrorsMap<Exclude<PaymentsErrorCodes, typeof PaymentsErrorCodes.BillPaidAlready>> = {
  [PaymentsErrorCodes.BillPaymentMaintenance]: {
    titleTransKey: 'payment.billPayment.maintenance.title',
    descriptionTransKey: 'payment.billPayment.maintenance.description',
  },
  [PaymentsErrorCodes.InternalError]: {
    titleTransKey: 'payment.errors.ERR_PAY_001.title',
    descriptionTransKey: 'payment.errors.ERR_PAY_001.description',
  },
  [PaymentsErrorCodes.RequestAlreadyDeclined]: {
    titleTransKey: 'payment.errors.ERR_PAY_205.title',
    descriptionTransKey: 'payment.errors.ERR_PAY_205.description',
  },
  [PaymentsErrorCodes.RequestAlreadyExpired]: {
    titleTransKey: 'payment.errors.ERR_PAY_206.title',
    descriptionTransKey: 'payment.errors.ERR_PAY_206.description',
  },
  [PaymentsErrorCodes.RequestAlreadyCancelled]: {
    titleTransKey: 'payment.errors.ERR_PAY_207.title',
    descriptionTransKey: 'payment.errors.ERR_PAY_207.description',
  },
  [PaymentsErrorCodes.ScheduledPaymentCannotSetPastTransferDate]: {
    titleTransKey: 'payment.errors.ERR_PAY_301.title',
    descriptionTransKey: 'payment.errors.ERR_PAY_301.description',
  },
  [PaymentsErrorCodes.ScheduledPaymentCannotSetNowTransferDate]: {
    titleTransKey: 'payment.errors.ERR_PAY_302.title',
    descriptionTransKey: 'payment.errors.ERR_PAY_302.description',
  },
  [PaymentsErrorCodes.RecurringPaymentCannotSetPastStartDate]: {
    titleTransKey: 'payment.errors.ERR_PAY_303.title',
    descriptionTransKey: 'payment.errors.ERR_PAY_303.description',
  },
  [PaymentsErrorCodes.RecurringPaymentCannotSetEndDateBeforeStartDate]: {
    titleTransKey: 'payment.errors.ERR_PAY_304.title',
    descriptionTransKey: 'payment.errors.ERR_PAY_304.description',
  },
  [PaymentsErrorCodes.RecurringPaymentCannotSetEndDateBeforeNextTransactionDate]: {
    titleTransKey: 'payment.errors.ERR_PAY_305.title',
    descriptionTransKey: 'payment.errors.ERR_PAY_305.description',
  },
  [PaymentsErrorCodes.ScheduledPaymentCannotSetStartDateTooFarInTheFuture]: {
    titleTransKey: 'payment.errors.ERR_PAY_306.title',
    descriptionTransKey: 'payment.errors.ERR_PAY_306.description',
  },
  [PaymentsErrorCodes.RecurringPaymentCannotSetStartDateTooFarInTheFuture]: {
    titleTransKey: 'payment.errors.ERR_PAY_307.title',
    descriptionTransKey: 'payment.errors.ERR_PAY_307.description',
  },
  [PaymentsErrorCodes.FpsProxyGenericError]: {
    titleTransKey: 'payment.errors.ERR_PAY_401.title',
    descriptionTransKey: 'payment.errors.ERR_PAY_401.description',
  },
  [PaymentsErrorCodes.FpsProxyValidationError]: {
    titleTransKey: 'payment.errors.ERR_PAY_402.title',
    descriptionTransKey: 'payment.errors.ERR_PAY_402.description',
  },
  [PaymentsErrorCodes.FpsProxyRecordNotFound]: {
    titleTransKey: 'payment.errors.ERR_PAY_403.title',
    descriptionTransKey: 'payment.errors.ERR_PAY_403.description',
  },
  [PaymentsErrorCodes.FpsProxyRecordAlreadyExists]: {
    titleTransKey: 'payment.errors.ERR_PAY_404.title',
    descriptionTransKey: 'payment.errors.ERR_PAY_404.description',
  },
  [PaymentsErrorCodes.BillPaymentInvalidAccountNumberFormat]: {
    titleTransKey: 'payment.errors.ERR_PAY_501.title',
    descriptionTransKey: 'payment.errors.ERR_PAY_501.description',
  },
  [PaymentsErrorCodes.BillPaymentInvalidAmount]: {
    titleTransKey: 'payment.errors.ERR_PAY_502.title',
    descriptionTransKey: 'payment.errors.ERR_PAY_502.description',
  },
  [PaymentsErrorCodes.BillPaymentCreditAccountNotAllowed]: {
    titleTransKey: 'payment.errors.ERR_PAY_503.title',
    descriptionTransKey: 'payment.errors.ERR_PAY_503.description',
  },
  [PaymentsErrorCodes.BillPaymentRequestNetworkError]: {
    titleTransKey: 'payment.errors.ERR_PAY_504.title',
    descriptionTransKey: 'payment.errors.ERR_PAY_504.description',
  },
  [PaymentsErrorCodes.RuleFrozen]: {
    titleTransKey: 'payment.errors.ERR_PAY_308.title',
    descriptionTransKey: 'payment.errors.ERR_PAY_308.description',
  },
  [PaymentsErrorCodes.BillPaymentSentBack]: {
    titleTransKey: 'payment.errors.ERR_PAY_506.title',
    descriptionTransKey: 'payment.errors.ERR_PAY_506.description',
  },
  [PaymentsErrorCodes.BillPaymentMerchantRestricted]: {
    titleTransKey: 'payment.errors.ERR_PAY_507.title',
    descriptionTransKey: 'payment.errors.ERR_PAY_507.description',
  },
  [PaymentsErrorCodes.PlannedAlready]: {
    titleTransKey: 'payment.errors.ERR_PAY_510.title',
    descriptionTransKey: 'payment.errors.ERR_PAY_510.description',
  },
  [PaymentsErrorCodes.DuplicateBillPayee]: {
    titleTransKey: 'payment.errors.ERR_PAY_505.title',
    descriptionTransKey: 'payment.errors.ERR_PAY_505.description',
  },
};
