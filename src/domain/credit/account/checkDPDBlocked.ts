import { LAST_DPD_IN_USE } from '../lendingConstants';

/** Whether a repayment is overdue for so long that the account is on hold. */
export const checkDPDBlocked = (creditAccountDpd: { currentDpd?: number | null } | null | undefined): boolean =>
  (creditAccountDpd?.currentDpd ?? 0) > LAST_DPD_IN_USE;
