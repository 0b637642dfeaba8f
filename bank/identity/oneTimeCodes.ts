import { randomInt } from 'node:crypto';
import type { Wording } from '../content/DomainContent.ts';
import { type Customer, formatPhoneNumber, wordWarning } from '../customer/customer.ts';
import type { Bank } from '../frame/bank.ts';
import { type Message, sendMessage } from '../frame/inbox.ts';
import { HOUR, later, MINUTE, SECOND } from '../frame/time.ts';
import { MAX_TRIES } from './credentials.ts';
import { Refusal, RefusalCode } from './Refusal.ts';
import { type Expiring, isLive, keep, removeWhere } from './records.ts';

export const RESEND_RATE_IN_SECONDS = 90;
export const CODE_LIFETIME = 10 * MINUTE;
const MAX_CODES_AN_HOUR = 5;
/** The app counts from its request, which was a little earlier. */
const HEAD_START_IN_SECONDS = 3;

/** Codes that prove a contact go wherever somebody says, so all who name the same one share a limit. */
const PROVES_CONTACT = /^(onboarding|contact):/;
const MAX_CODES_AN_HOUR_TO_ONE_CONTACT = 10;

interface Sending {
  readonly at: string;
  readonly to: string;
}

/** The id is the key under which it was sent. */
export interface OneTimeCode extends Expiring {
  readonly code: string;
  readonly resourceId: string | null;
  /** This code and those that it replaces, within the last hour. */
  readonly sendings: readonly Sending[];
  wrongTries: number;
}

interface Delivery {
  /** Whose code it is and what for, such as `contact:<customer id>`. A key has one code at a time. */
  readonly key: string;
  readonly channel: Exclude<Message['channel'], 'push'>;
  readonly to: string;
  readonly customer: Customer;
  /** Somebody else has the contact now, may be the one who reads the code, and not in the language of who asks for it. */
  readonly isHeldByOther?: boolean;
  /** The code is then good for this only. */
  readonly resourceId?: string;
  /** What the code confirms, so that nobody can be talked into confirming something else. */
  readonly purpose?: Wording;
  /** Whoever has entered a wrong code need not wait. */
  readonly isSentAfterWrongCode?: boolean;
}

const findCode = (bank: Bank, key: string) => bank.state.identity.oneTimeCodes.find(({ id }) => id === key);

const discard = (bank: Bank, key: string) => removeWhere(bank.state.identity.oneTimeCodes, ({ id }) => id === key);

function deliver(
  bank: Bank,
  { key, channel, to, customer, isHeldByOther, resourceId, purpose }: Delivery,
  sentBefore: readonly Sending[],
): string {
  const now = bank.clock.now();
  const code = String(randomInt(1_000_000)).padStart(6, '0');
  discard(bank, key);
  keep(bank, bank.state.identity.oneTimeCodes, {
    id: key,
    expiresAt: later(now, CODE_LIFETIME),
    code,
    resourceId: resourceId ?? null,
    sendings: [...sentBefore, { at: now.toISOString(), to }],
    wrongTries: 0,
  });
  // A name that the purpose quotes takes the inner marks. One that was typed with a mark in it must not end the outer.
  const en = purpose?.en.replace(/“(.*?)”/g, '‘$1’').replace(/["“”]/g, '');
  const zh = purpose?.zh.replace(/「(.*?)」/g, '『$1』').replace(/[「」]/g, '');
  const words = {
    en: `${code} is your Kiv Bank code${en ? ` to confirm “${en}”` : ''}. It is good for 10 minutes. Never share it.`,
    zh: `你的 Kiv Bank 驗證碼是 ${code}，${zh ? `用於確認「${zh}」，` : ''}10 分鐘內有效。切勿向任何人透露。`,
  };
  const text = isHeldByOther ? `${words.en} ${words.zh}` : wordWarning(bank, customer, words);
  sendMessage(bank, { channel, to, customerId: customer.id, text, code });
  return code;
}

/** Until another code may be sent. Zero when none is waiting that would count for `resourceId`. */
export function secondsLeftOfFreshCode(bank: Bank, key: string, resourceId: string | null = null): number {
  const sent = findCode(bank, key);
  return sent?.resourceId === resourceId && sent.wrongTries < MAX_TRIES ? secondsUntilResend(bank, sent.sendings) : 0;
}

function secondsUntilResend(bank: Bank, sendings: readonly Sending[]): number {
  const secondsSinceLast = (bank.clock.now().getTime() - new Date(sendings.at(-1)?.at ?? 0).getTime()) / SECOND;
  const secondsLeft = Math.ceil(RESEND_RATE_IN_SECONDS - secondsSinceLast);
  return secondsLeft > HEAD_START_IN_SECONDS ? secondsLeft : 0;
}

export const wrongTriesOf = (bank: Bank, key: string) => findCode(bank, key)?.wrongTries ?? 0;

/** How many codes have gone out in the last hour that match, without those that were entered. */
export function countRecentCodes(bank: Bank, matches: (key: string, to: string) => boolean): number {
  const anHourAgo = later(bank.clock.now(), -HOUR);
  return bank.state.identity.oneTimeCodes.flatMap(({ id, sendings }) =>
    sendings.filter(({ at, to }) => at > anHourAgo && matches(id, to)),
  ).length;
}

/** Without proving it, the customer may not get past their login. So nobody else who names it uses up their codes. */
const isOnRecord = ({ to, customer: { phoneNumber, email } }: Delivery) =>
  to === (phoneNumber && formatPhoneNumber(phoneNumber)) || to.toLowerCase() === email.toLowerCase();

export function sendCode(bank: Bank, delivery: Delivery): void {
  const now = bank.clock.now();
  const sentBefore = findCode(bank, delivery.key)?.sendings.filter(({ at }) => at > later(now, -HOUR)) ?? [];
  // Capital letters make no other e-mail address.
  const contact = delivery.to.toLowerCase();
  const isFlooded =
    PROVES_CONTACT.test(delivery.key) &&
    !isOnRecord(delivery) &&
    countRecentCodes(bank, (key, to) => PROVES_CONTACT.test(key) && to.toLowerCase() === contact) >=
      MAX_CODES_AN_HOUR_TO_ONE_CONTACT;
  if (isFlooded || sentBefore.length >= MAX_CODES_AN_HOUR)
    throw new Refusal(RefusalCode.tooManyCodes, 'Too many codes were sent.');

  const needsNoWait = delivery.isSentAfterWrongCode && wrongTriesOf(bank, delivery.key) > 0;
  const otpResendRateInSeconds = needsNoWait ? 0 : secondsUntilResend(bank, sentBefore);
  if (otpResendRateInSeconds > 0) {
    throw new Refusal(RefusalCode.codeAskedTooSoon, 'A code was sent a moment ago.', { otpResendRateInSeconds });
  }
  deliver(bank, delivery, sentBefore);
}

/** Uses the code up, or throws the reason why it does not count. */
export function checkCode(bank: Bank, key: string, answer: string, resourceId?: string): void {
  const sent = findCode(bank, key);
  if (!sent) throw new Refusal(RefusalCode.wrongCode, 'The code is wrong.');
  if (!isLive(bank, sent)) throw new Refusal(RefusalCode.expiredCode, 'The code has expired.');

  // Whoever it was not sent for can't use it, nor spoil it for whom it was.
  if (sent.resourceId !== null && sent.resourceId !== resourceId)
    throw new Refusal(RefusalCode.wrongCode, 'The code is wrong.');

  if (sent.wrongTries < MAX_TRIES) {
    if (sent.code === answer) {
      discard(bank, key);
      return;
    }
    sent.wrongTries += 1;
  }
  if (sent.wrongTries < MAX_TRIES) throw new Refusal(RefusalCode.wrongCode, 'The code is wrong.');
  throw new Refusal(RefusalCode.tooManyWrongCodes, 'The code was wrong too often.');
}

export const videoCodeKey = (customerId: string) => `video:${customerId}`;

/** The code that an agent gives once the customer is recognised. `resourceId` is the phone's or the step-up's id. */
export function issueVideoCode(bank: Bank, customer: Customer, resourceId?: string): string {
  return deliver(
    bank,
    { key: videoCodeKey(customer.id), channel: 'call', to: customer.shortName, customer, resourceId },
    [],
  );
}
