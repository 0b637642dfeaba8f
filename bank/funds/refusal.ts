/*
 * Turns the reason for which a fund order is refused into a `BankError` with its code.
 */
import { BankError } from '../frame/BankError.ts';

/**
 * The keys are also the type of the reasons, so a new reason needs its code here before `refusal`
 * accepts it.
 */
const CODES = {
  TRADING_CLOSED: 'ERR_MF_101',
  SIDE_BLOCKED: 'ERR_MF_102',
  SUSPENDED_BUY: 'ERR_MF_103',
  SUSPENDED_SELL: 'ERR_MF_104',
  HORIZON_MISMATCH: 'ERR_MF_105',
  NOT_ELIGIBLE: 'ERR_MF_106',
  NOT_TRADABLE: 'ERR_MF_107',
  AMOUNT_OUT_OF_RANGE: 'ERR_MF_108',
  INSUFFICIENT_CASH: 'ERR_MF_109',
  UNITS_OUT_OF_RANGE: 'ERR_MF_110',
  DECLINED: 'ERR_MF_111',
  TOO_LATE_TO_CANCEL: 'ERR_MF_112',
  FEE_ROSE: 'ERR_MF_113',
  CUT_OFF_PASSED: 'ERR_MF_114',
} as const;

type RefusalReason = keyof typeof CODES;

export const refusal = (reason: RefusalReason) =>
  new BankError(CODES[reason], 'The fund order cannot be taken on.', { reason });
