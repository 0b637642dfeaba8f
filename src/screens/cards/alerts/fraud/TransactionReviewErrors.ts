import './transactionReviewErrorTexts';
import type { TErrorsMap } from '#/core/errors/ErrorDefinition';

export const TransactionReviewAppErrorCodes = {
  updateFrdTransactionFailed: 'ERR_UPDATE_FRD_TRANSACTION_FAILED',
} as const;
export type TransactionReviewAppErrorCodes =
  (typeof TransactionReviewAppErrorCodes)[keyof typeof TransactionReviewAppErrorCodes];

export const TransactionReviewErrors: TErrorsMap<TransactionReviewAppErrorCodes> = {
  [TransactionReviewAppErrorCodes.updateFrdTransactionFailed]: {
    titleTransKey: 'errors.ERR_UPDATE_FRD_TRANSACTION_FAILED.title',
    descriptionTransKey: 'errors.ERR_UPDATE_FRD_TRANSACTION_FAILED.description',
    offersHotline: true,
  },
};
