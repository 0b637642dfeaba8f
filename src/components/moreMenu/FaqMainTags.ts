/** The topics under which the content service files its questions. */
export const FaqMainTags = {
  ABOUT: 'main-about',
  PRIVACY: 'main-privacy',
  ACCOUNTS: 'main-accounts',
  KIV_PLUS: 'main-kiv-plus',
  FX: 'main-fx',
  PAYMENTS: 'main-payments',
  CARDS: 'main-cards',
  SECURITY: 'main-security',
  LENDING: 'main-lending',
  LENDING_INSTANT_CLEAR: 'main-lending-instant-clear',
  LENDING_INSTANT_LOAN: 'main-lending-instant-loan',
  LENDING_SPLIT_PURCHASE: 'main-lending-split-purchase',
  LENDING_MERCHANT_INSTALMENT: 'main-lending-merchant-split',
  LENDING_CREDIT_BOOST: 'main-lending-credit-boost',
  LENDING_PERSONAL_LOAN: 'main-lending-personal-loan',
  MGM: 'main-mgm',
  CHECK_STATUS: 'main-check-status',
  NEED_SOME_HELP: 'main-need-some-help',
  SOMETHING_IS_WRONG: 'main-something-is-wrong',
  OTHER: 'main-other',
  INVESTMENT: 'main-investment',
  REWARDS: 'main-rewards',
  INSURANCE: 'main-insurance',
} as const;
/**
 * The union of the constant's values, such as 'main-fx', and not of its keys. Without `as const`
 * it would widen to `string`. A value cannot be derived from its key: LENDING_MERCHANT_INSTALMENT
 * is 'main-lending-merchant-split'.
 */
export type FaqMainTags = (typeof FaqMainTags)[keyof typeof FaqMainTags];

/**
 * Either list may be left out, and both are read-only to whoever receives them.
 */
export type FaqTopics = { primaryTags?: readonly FaqMainTags[]; relatedTags?: readonly FaqMainTags[] };
