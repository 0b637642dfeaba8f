import { BankError } from '../frame/BankError.ts';

export const RefusalCode = {
  journeyGone: 'ERR_IAM_101_001',
  authenticatorBlocked: 'ERR_IAM_101_002',
  noFactor: 'ERR_IAM_101_003',
  boundElsewhere: 'ERR_IAM_101_004',
  loginsHeldBack: 'ERR_IAM_101_005',
  accountClosed: 'ERR_IAM_101_006',
  badRequest: 'ERR_IAM_100_400',
  tooManyCodes: 'ERR_IAM_117_005',
  codeAskedTooSoon: 'ERR_IAM_117_006',
  wrongCode: 'ERR_IAM_118_004',
  expiredCode: 'ERR_IAM_118_005',
  tooManyWrongCodes: 'ERR_IAM_118_006',
  stepUpExpired: 'ERR_IAM_118_007',
  authenticatorData: 'ERR_IDX',
  scamWarning: 'ERR_PAY_AUTH_003',
} as const;

/** The server's FIDO answer, which the app hands to its authenticator. */
export interface Verdict {
  readonly op: 'Reg' | 'Auth';
  readonly response: string;
  readonly code: number;
}

interface Details {
  readonly verdict?: Verdict;
  readonly otpResendRateInSeconds?: number;
}

/** A refusal by the rules of identity. GraphQL and each of the two back ends put it into their own words. */
export class Refusal extends BankError {
  readonly details: Details;

  constructor(errorCode: string, message: string, details: Details = {}) {
    const { otpResendRateInSeconds } = details;
    super(errorCode, message, otpResendRateInSeconds ? { otpResendRateInSeconds } : null);
    this.details = details;
  }
}

export const badRequest = (message: string) => new Refusal(RefusalCode.badRequest, message);
