export const EnquiryCategory = {
  general: 'general',
  checkStatus: 'checkStatus',
  needSomeHelp: 'needSomeHelp',
  somethingIsWrong: 'somethingIsWrong',
} as const;
export type EnquiryCategory = keyof typeof EnquiryCategory;
