import { SHOW_BLOCK_DPD_REMINDER_DAYS } from '../lendingConstants';

/** Whether a repayment is overdue for so long that the account is on hold. */
export const checkDPDBlocked = (creditAccountDpd: { currentDpd?: number | null } | null | undefined): boolean =>
  (creditAccountDpd?.currentDpd ?? 0) > SHOW_BLOCK_DPD_REMINDER_DAYS + 1;
