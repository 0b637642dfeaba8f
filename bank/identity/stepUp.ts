import { createHash } from 'node:crypto';
import { closeUp, type Wording } from '../content/DomainContent.ts';
import { HOTLINE } from '../content/texts.ts';
import { addressedTo, type Customer, currentCustomer, formatPhoneNumber, wordWarning } from '../customer/customer.ts';
import { BankError } from '../frame/BankError.ts';
import type { Bank } from '../frame/bank.ts';
import type { Context } from '../frame/domain.ts';
import { sendMessage } from '../frame/inbox.ts';
import { HOUR, MINUTE } from '../frame/time.ts';
import { hasPassedSelfie } from './history.ts';
import type { Factor } from './journeys.ts';
import { type Expiring, findLive, keep, newRecord, removeWhere } from './records.ts';

/** What the customer confirms. The proof is good for exactly this. */
interface Deed {
  readonly userAction: string;
  /** All that decides what will be done. */
  readonly input: unknown;
  /** Says it to the customer, with payee and amount, in the app and in the SMS: "Pay 100.00 HKD to CHAN M**". */
  readonly summary: Wording;
  /** What the SMS and e-mail that follow say in its place. */
  readonly notice?: Wording;
}

export interface StepUpRequest extends Expiring, Omit<Deed, 'input' | 'notice'> {
  readonly customerId: string;
  readonly digest: string;
  readonly allowedAuthFactors: readonly Factor[];
  /** An SMS code is refused then, since a scammer on the line would simply ask for it. */
  readonly hasScamWarning: boolean;
}

/** In the order in which the app offers them: an agent's time is the last resort. */
export const STEP_UP_FACTORS: readonly Factor[] = ['ADoSFace', 'SmsOtp', 'CsVideo'];

/**
 * Whoever has taken the phone reads the SMS codes that come to it. So these open nothing that the customer has locked,
 * once they have set up a selfie, nor on another phone, which a thief who knows the passcode links with such a code.
 * The customer can set up their selfie there too. Without one, only a video call would be left, and agents are not
 * always on duty.
 */
export const unlockingFactors = (bank: Bank, customerId: string): readonly Factor[] =>
  hasPassedSelfie(bank, customerId) ? STEP_UP_FACTORS.filter((factor) => factor !== 'SmsOtp') : STEP_UP_FACTORS;

const LIFETIME = 30 * MINUTE;
/** For what is prepared and then held back: the agent of a video call may come late. */
export const LONGEST_CHECK = 2 * HOUR;

const digestOf = ({ userAction, input }: Deed) =>
  createHash('sha256')
    .update(JSON.stringify([userAction, input]))
    .digest('base64url');

export const NEW_PASSCODE_DEED: Wording = { en: 'Set a new passcode', zh: '設定新密碼' };

/**
 * By SMS and e-mail, at the contacts from before the deed: whoever has taken over an account cannot hide it. A contact
 * that was found invalid may be somebody else's by now, and an address that was never proved may always have been.
 */
export function tellOfDeed(bank: Bank, customer: Customer, deed: Wording) {
  const { en, zh } = closeUp(deed);
  const text = wordWarning(bank, customer, {
    en: `You confirmed: ${en}. If this wasn’t you, call us at once on ${HOTLINE}.`,
    zh: `你已確認：${zh}。如非你本人操作，請立即致電 ${HOTLINE}。`,
  });
  const message = { customerId: customer.id, text };
  if (customer.phoneNumber && !customer.phoneNumberInvalid)
    sendMessage(bank, { ...message, channel: 'sms', to: formatPhoneNumber(customer.phoneNumber) });
  if (customer.emailVerified && !customer.emailInvalid)
    sendMessage(bank, { ...message, channel: 'email', to: customer.email, text: addressedTo(bank, customer, text) });
}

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
  const { userAction } = deed;
  const summary = closeUp(deed.summary);
  const digest = digestOf(deed);

  const answered = findLive(bank, stepUpRequests, session?.stepUpRequestId);
  // A lock or a warning since then wants a stronger proof.
  const isStrongEnough =
    answered?.hasScamWarning === hasScamWarning &&
    answered.allowedAuthFactors.every((factor) => allowedAuthFactors.includes(factor));
  if (answered?.customerId === customerId && answered.digest === digest && isStrongEnough) {
    removeWhere(stepUpRequests, (request) => request === answered);
    tellOfDeed(bank, currentCustomer(context), deed.notice ?? summary);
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
