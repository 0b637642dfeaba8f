/** Codes of the application that its own pages answer. */
export const InvestmentHandledGqlErrorCodes = {
  missingTravelRecords: 'ERR_IAMS_130',
  notOpened: 'ERR_IAMS_131',
} as const;
