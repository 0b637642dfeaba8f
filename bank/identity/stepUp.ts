import { createHash } from 'node:crypto';
import type { Wording } from '../content/DomainContent.ts';
import { currentCustomer } from '../customer/customer.ts';
import { BankError } from '../frame/BankError.ts';
import type { Context } from '../frame/domain.ts';
import { MINUTE } from '../frame/time.ts';
import type { Factor } from './journeys.ts';
import { type Expiring, findLive, keep, newRecord, removeWhere } from './records.ts';

/** What the customer confirms. The proof is good for exactly this. */
interface Deed {
  readonly userAction: string;
  /** All that decides what will be done. */
  readonly input: unknown;
  /** Says it to the customer, with payee and amount, in the app and in the SMS: "Pay 100.00 HKD to CHAN M**". */
  readonly summary: Wording;
}

export interface StepUpRequest extends Expiring, Omit<Deed, 'input'> {
  readonly customerId: string;
  readonly digest: string;
  readonly allowedAuthFactors: readonly Factor[];
  /** An SMS code is refused then, since a scammer on the line would simply ask for it. */
  readonly hasScamWarning: boolean;
}

export const STEP_UP_FACTORS: readonly Factor[] = ['ADoSFace', 'CsVideo', 'SmsOtp'];
const LIFETIME = 30 * MINUTE;

const digestOf = ({ userAction, input }: Deed) =>
  createHash('sha256')
    .update(JSON.stringify([userAction, input]))
    .digest('base64url');

/**
 * Passes once for a token that was stepped up for this very deed, and asks for a step-up otherwise.
 * Call it after the input has been checked: a refusal that follows it costs the customer another step-up.
 */
export function requireStepUp(
  context: Context,
  deed: Deed,
  {
    allowedAuthFactors = STEP_UP_FACTORS,
    hasScamWarning = false,
  }: Partial<Pick<StepUpRequest, 'allowedAuthFactors' | 'hasScamWarning'>> = {},
): void {
  const { bank, session } = context;
  const { stepUpRequests } = bank.state.identity;
  const customerId = currentCustomer(context).id;
  const { userAction, summary } = deed;
  const digest = digestOf(deed);

  const answered = findLive(bank, stepUpRequests, session?.stepUpRequestId);
  if (answered?.customerId === customerId && answered.digest === digest && answered.hasScamWarning === hasScamWarning) {
    removeWhere(stepUpRequests, (request) => request === answered);
    return;
  }

  const { id } = keep(bank, stepUpRequests, {
    ...newRecord(bank, LIFETIME),
    customerId,
    userAction,
    summary,
    digest,
    allowedAuthFactors,
    hasScamWarning,
  });
  throw new BankError('STEP_UP_REQUIRED', 'The customer must confirm who they are.', {
    userActionReferenceId: id,
    userAction,
    summary,
    allowedAuthFactors,
  });
}
