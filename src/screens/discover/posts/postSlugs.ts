/** Posts with a page or a rule of their own. */
export const CREDIT_POST_SLUG = 'APPLY_CREDIT';
export const BALANCE_TRANSFER_SLUG = 'BALANCE-TRANSFER';
export const CASH_LOAN_SLUG = 'instant-loan';
export const SPLIT_PURCHASE_SLUG = 'split-purchase';
/** How the slugs of all posts begin that ask for consent to marketing calls. */
export const TELE_MARKETING_CONSENT_SLUG = 'TELE-MARKETING-CONSENT';
