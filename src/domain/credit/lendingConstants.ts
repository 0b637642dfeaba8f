/** So many days before the payment due date, the reminder appears. */
export const SHOW_PDD_REMINDER_CUTOFF_DAYS = 4;
export const SHOW_PRE_BLOCK_DPD_REMINDER_DAYS = 7;
export const SHOW_BLOCK_DPD_REMINDER_DAYS = 12;
/** From the next day past due the account is on hold. */
export const LAST_DPD_IN_USE = SHOW_BLOCK_DPD_REMINDER_DAYS + 1;
export const MINIMAL_PAGE_SIZE_TO_GET_NUMBER_OF_ACTIVE_LOANS = 1;
/** Nothing uses it yet. */
export const DEFAULT_MIN_LOAN_AMOUNT = 5000;
export const BORROW_AMOUNT_OFFSET = 1000;
