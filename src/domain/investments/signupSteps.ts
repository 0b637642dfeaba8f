/** The pages of the investment application. The bank stores these names as the page to resume at. */
export const InvestmentsSignupState = {
  INVESTMENT_BACKGROUND: 'INVESTMENT_BACKGROUND',
  FINANCIAL_SITUATION: 'FINANCIAL_SITUATION',
  CURRENT_COMPANY: 'CURRENT_COMPANY',
  CHINESE_MAINLAND_DECLARATION: 'CHINESE_MAINLAND_DECLARATION',
  W8BEN: 'W8BEN',
  LOADING_CUSTOMER_DATA: 'LOADING_CUSTOMER_DATA',
  CONFIRMATION: 'CONFIRMATION',
  E_SIGNATURE_TIPS: 'E_SIGNATURE_TIPS',
  E_SIGNATURE: 'E_SIGNATURE',
} as const;
export type InvestmentsSignupState = (typeof InvestmentsSignupState)[keyof typeof InvestmentsSignupState];

/** In the order in which the customer meets them. */
export const investmentsSignupOrder: readonly InvestmentsSignupState[] = Object.values(InvestmentsSignupState);

/** The ticks of this page live in memory only, so nobody resumes behind it. */
export const LAST_PAGE_ID_TO_SAVE = InvestmentsSignupState.CONFIRMATION;

/** Moves that do not lead to the next page of the order. */
export const TransitionTypes = {
  /** To the page that waits for the customer's account, and from there to the confirmation. */
  LOADING_CUSTOMER_DATA: 'LOADING_CUSTOMER_DATA',
} as const;
export type TransitionTypes = (typeof TransitionTypes)[keyof typeof TransitionTypes];
