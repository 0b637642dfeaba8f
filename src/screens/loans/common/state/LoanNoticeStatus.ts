/**
 * Names the states a loan notice can be in, as runtime values and as a type of the same name.
 */
export const LoanNoticeStatus = {
  EXPIRED: 'EXPIRED',
  UNDER_REVIEW: 'UNDER_REVIEW',
  REUPLOAD_PENDING: 'REUPLOAD_PENDING',
  UPLOAD_PENDING: 'UPLOAD_PENDING',
  APPLICATION_NOT_UNDER_VERIFY: 'APPLICATION_NOT_UNDER_VERIFY',
  AV_SCAN_FAILED: 'AV_SCAN_FAILED',
} as const;
export type LoanNoticeStatus = (typeof LoanNoticeStatus)[keyof typeof LoanNoticeStatus];
