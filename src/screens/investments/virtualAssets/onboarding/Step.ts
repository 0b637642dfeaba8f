/** The pages of the virtual-asset onboarding. */
export const Step = {
  AGE: 'AGE',
  LIQUIDITY: 'LIQUIDITY',
  INCOME: 'INCOME',
  TOTAL_NET_WORTH: 'TOTAL_NET_WORTH',
  PERCENTAGE_IN_CRYPTO: 'PERCENTAGE_IN_CRYPTO',
  DERIVATIVES_EDUCATION: 'DERIVATIVES_EDUCATION',
  DERIVATIVES_DISCLOSURE: 'DERIVATIVES_DISCLOSURE',
  CRYPTO_ETF_EDUCATION: 'CRYPTO_ETF_EDUCATION',
  CRYPTO_ETF_DISCLOSURE: 'CRYPTO_ETF_DISCLOSURE',
  RISK_TOLERANCE: 'RISK_TOLERANCE',
  ACKNOWLEDGEMENT: 'ACKNOWLEDGEMENT',
  INVESTMENT_OBJECTIVE: 'INVESTMENT_OBJECTIVE',
  INVESTMENT_HORIZON: 'INVESTMENT_HORIZON',
} as const;
export type Step = (typeof Step)[keyof typeof Step];

/** The onboarding compares the income with other answers in Hong Kong dollars. */
export const INCOME_CURRENCY = 'HKD';

export type VAOnboardCheckResult = {
  /** `LOADING`: work for the current step is under way. The checks never give it. */
  type: 'OK' | 'INFO_NEEDED' | 'LOADING';
  step: Step;
};
