/*
 * Maps the error codes of a currency exchange to the text keys of their title, description and
 * button. The bare import runs the module that defines those texts.
 */
import './foreignExchangeErrorTexts';
import type { TErrorsMap } from '#/core/errors/ErrorDefinition';

export const ForeignExchangeErrorCodes = {
  conversionLimitExceeded: 'ERR_FXTRD_004',
  generic: 'ERR_APP_FX_GENERIC',
} as const;
/**
 * Shares its name with the constant above, so one import gives both the values and their union
 * type.
 */
export type ForeignExchangeErrorCodes = (typeof ForeignExchangeErrorCodes)[keyof typeof ForeignExchangeErrorCodes];

export const ForeignExchangeErrors: TErrorsMap<ForeignExchangeErrorCodes> = {
  [ForeignExchangeErrorCodes.conversionLimitExceeded]: {
    titleTransKey: 'payment.fx.errors.ERR_FXTRD_004.title',
    descriptionTransKey: 'payment.fx.errors.ERR_FXTRD_004.description',
    primaryBtnTransKey: 'payment.fx.error.tryLater',
  },
  [ForeignExchangeErrorCodes.generic]: {
    titleTransKey: 'payment.fx.error.title',
    descriptionTransKey: 'payment.fx.error.subtitle',
    primaryBtnTransKey: 'payment.fx.error.tryLater',
  },
};
