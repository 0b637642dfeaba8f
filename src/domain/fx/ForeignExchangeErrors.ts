import './foreignExchangeErrorTexts';
import type { TErrorsMap } from '#/core/errors/ErrorDefinition';

export const ForeignExchangeErrorCodes = {
  conversionLimitExceeded: 'ERR_FXTRD_004',
  notExchanged: 'ERR_FXTRD_001',
  quoteExpired: 'ERR_FXTRD_002',
  insufficientBalance: 'ERR_FXTRD_003',
  maintenance: 'ERR_FXTRD_005',
  tooManyLimitOrders: 'ERR_FXTRD_101',
  targetMetAlready: 'ERR_FXTRD_102',
  generic: 'ERR_APP_FX_GENERIC',
} as const;
export type ForeignExchangeErrorCodes = (typeof ForeignExchangeErrorCodes)[keyof typeof ForeignExchangeErrorCodes];

export const ForeignExchangeErrors: TErrorsMap<ForeignExchangeErrorCodes> = {
  [ForeignExchangeErrorCodes.conversionLimitExceeded]: {
    titleTransKey: 'payment.fx.errors.ERR_FXTRD_004.title',
    descriptionTransKey: 'payment.fx.errors.ERR_FXTRD_004.description',
    primaryBtnTransKey: 'payment.fx.error.tryLater',
  },
  [ForeignExchangeErrorCodes.notExchanged]: {
    titleTransKey: 'payment.fx.errors.ERR_FXTRD_001.title',
    descriptionTransKey: 'payment.fx.errors.ERR_FXTRD_001.description',
  },
  [ForeignExchangeErrorCodes.quoteExpired]: {
    titleTransKey: 'payment.fx.errors.ERR_FXTRD_002.title',
    descriptionTransKey: 'payment.fx.errors.ERR_FXTRD_002.description',
  },
  [ForeignExchangeErrorCodes.insufficientBalance]: {
    titleTransKey: 'payment.fx.errors.ERR_FXTRD_003.title',
    descriptionTransKey: 'payment.fx.errors.ERR_FXTRD_003.description',
  },
  [ForeignExchangeErrorCodes.maintenance]: {
    titleTransKey: 'payment.fx.errors.ERR_FXTRD_005.title',
    descriptionTransKey: 'payment.fx.errors.ERR_FXTRD_005.description',
    primaryBtnTransKey: 'payment.fx.error.tryLater',
  },
  [ForeignExchangeErrorCodes.tooManyLimitOrders]: {
    titleTransKey: 'payment.fx.errors.ERR_FXTRD_101.title',
    descriptionTransKey: 'payment.fx.errors.ERR_FXTRD_101.description',
  },
  [ForeignExchangeErrorCodes.targetMetAlready]: {
    titleTransKey: 'payment.fx.errors.ERR_FXTRD_102.title',
    descriptionTransKey: 'payment.fx.errors.ERR_FXTRD_102.description',
  },
  [ForeignExchangeErrorCodes.generic]: {
    titleTransKey: 'payment.fx.error.title',
    descriptionTransKey: 'payment.fx.error.subtitle',
    primaryBtnTransKey: 'payment.fx.error.tryLater',
  },
};
