import { currentCustomer } from '../customer/customer.ts';
import { BankError } from '../frame/BankError.ts';
import type { Context } from '../frame/domain.ts';
import { MINUTE } from '../frame/time.ts';
import type { Factor } from './journeys.ts';
import { type Expiring, findLive, keep, newRecord, removeWhere } from './records.ts';

export interface StepUpRequest extends Expiring {
  readonly customerId: string;
  readonly userAction: string;
  readonly allowedAuthFactors: readonly Factor[];
  /** An SMS code is refused then, since a scammer on the line would simply ask for it. */
  readonly hasScamWarning: boolean;
}

export const STEP_UP_FACTORS: readonly Factor[] = ['ADoSFace', 'CsVideo', 'SmsOtp'];
const LIFETIME = 30 * MINUTE;

/**
 * Passes once for a token that was stepped up for this action, and asks for a step-up otherwise.
 * Call it after the input has been checked: a refusal that follows it costs the customer another step-up.
 */
export function requireStepUp(
  context: Context,
  userAction: string,
  {
    allowedAuthFactors = STEP_UP_FACTORS,
    hasScamWarning = false,
  }: Partial<Pick<StepUpRequest, 'allowedAuthFactors' | 'hasScamWarning'>> = {},
): void {
  const { bank, session } = context;
  const { stepUpRequests } = bank.state.identity;
  const customerId = currentCustomer(context).id;

  const answered = findLive(bank, stepUpRequests, session?.stepUpRequestId);
  if (
    answered?.customerId === customerId &&
    answered.userAction === userAction &&
    answered.hasScamWarning === hasScamWarning
  ) {
    removeWhere(stepUpRequests, (request) => request === answered);
    return;
  }

  const { id } = keep(bank, stepUpRequests, {
    ...newRecord(bank, LIFETIME),
    customerId,
    userAction,
    allowedAuthFactors,
    hasScamWarning,
  });
  throw new BankError('STEP_UP_REQUIRED', 'The customer must confirm who they are.', {
    userActionReferenceId: id,
    userAction,
    allowedAuthFactors,
  });
}
