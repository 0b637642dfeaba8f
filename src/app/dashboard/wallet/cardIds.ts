export const DIGITAL_CARD_ID = 'digital-card';
export const REWARD_CARD_ID = 'reward';
export const LOAN_CARD_ID = 'loan';
export const CREDIT_SPEND_CARD_ID = 'credit-spend';
export const INVEST_CARD_ID = 'invest';
export const INSURANCE_CARD_ID = 'insurance';
export const PAYROLL_CARD_ID = 'payroll';

/** In the order that the wallet has until the customer chooses another. */
const FEATURE_CARD_IDS = [
  DIGITAL_CARD_ID,
  REWARD_CARD_ID,
  LOAN_CARD_ID,
  CREDIT_SPEND_CARD_ID,
  INVEST_CARD_ID,
  INSURANCE_CARD_ID,
  PAYROLL_CARD_ID,
] as const;
export type FeatureCardId = (typeof FEATURE_CARD_IDS)[number];
