import './texts';
import type { TErrorsMap } from '../ErrorDefinition';

export const DocumentUploadErrorCodes = {
  investmentsTooLargeFileUpload: 'ERR_INVEST_UPLOAD_TOO_LARGE',
  lendingTooLargeFileUpload: 'ERR_LEND_UPLOAD_TOO_LARGE',
  commonTooLargeFileUpload: 'ERR_UPLOAD_TOO_LARGE',
} as const;
export type DocumentUploadErrorCodes = (typeof DocumentUploadErrorCodes)[keyof typeof DocumentUploadErrorCodes];

export const DocumentUploadErrors: TErrorsMap<DocumentUploadErrorCodes> = {
  [DocumentUploadErrorCodes.investmentsTooLargeFileUpload]: {
    titleTransKey: 'investments.documentUpload.largeSizeError.title',
    descriptionTransKey: 'investments.documentUpload.largeSizeError',
  },
  [DocumentUploadErrorCodes.lendingTooLargeFileUpload]: {
    titleTransKey: 'lending.credit.documentUpload.largeSizeError.title',
    descriptionTransKey: 'lending.credit.documentUpload.largeSizeError',
  },
  [DocumentUploadErrorCodes.commonTooLargeFileUpload]: {
    titleTransKey: 'lending.credit.documentUpload.largeSizeError.title',
    descriptionTransKey: 'lending.credit.documentUpload.largeSizeError',
  },
};
