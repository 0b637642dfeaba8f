/** The customer's answers, and what the bank works out from them. */
export const PROFILE_FIELDS = [
  'investmentAccountProfileQuestionAnswers',
  'investmentAccountProductEligilibityList',
  'investmentRemainingExposureLimit',
] as const;
