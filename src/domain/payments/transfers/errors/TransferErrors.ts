import './texts';
import '#/core/errors/codes/texts';
import '../../errors/paymentsErrorTexts';
import type { ErrorDefinition, TErrorsMap } from '#/core/errors/ErrorDefinition';

export const TransferErrorCodes = {
  InsufficientBalance: 'ERR_PAY_101',
  LimitExceeded: 'ERR_PAY_102',
  NonRegisteredLimitExceeded: 'ERR_PAY_103',
  PayeeNotFound: 'ERR_PAY_104',
  LookupExpired: 'ERR_PAY_105',
  RailUnavailable: 'ERR_PAY_106',
  RejectedByPayeeBank: 'ERR_PAY_107',
  Declined: 'ERR_PAY_108',
  FeeChanged: 'ERR_PAY_109',
  CurrencyNotAccepted: 'ERR_PAY_110',
  CreditNotAllowed: 'ERR_PAY_111',
  InvalidBillNumber: 'ERR_PAY_112',
  OwnAccount: 'ERR_PAY_113',
  NewHolder: 'ERR_PAY_114',
  PayeeCorrected: 'ERR_PAY_115',
  CodeExpired: 'ERR_APP_PAYMENT_CODE_EXPIRED',
  DayHasCome: 'ERR_APP_PAYMENT_DAY_HAS_COME',
} as const;
export type TransferErrorCodes = (typeof TransferErrorCodes)[keyof typeof TransferErrorCodes];

const define = (code: TransferErrorCodes): ErrorDefinition => ({
  titleTransKey: `payment.errors.${code}.title`,
  descriptionTransKey: `payment.errors.${code}.description`,
});

export const TransferErrors: TErrorsMap = Object.fromEntries(
  Object.values(TransferErrorCodes).map((code) => [code, define(code)]),
);
