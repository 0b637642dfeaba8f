import { isDeepStrictEqual } from 'node:util';
import { requiredNickname } from '../customer/answers/answerChecks.ts';
import { findHolder } from '../customer/contacts.ts';
import { type Customer, formatPhoneNumber, type PhoneNumber, toPhoneNumber } from '../customer/customer.ts';
import { checkContactCode, isEmail, wordsOfContactCode } from '../customer/profileEdits.ts';
import { invalidInput } from '../frame/BankError.ts';
import type { Bank } from '../frame/bank.ts';
import type { Context } from '../frame/domain.ts';
import type { SetOnboardingContactInput } from '../frame/schema.generated.ts';
import { countRecentCodes, secondsLeftOfFreshCode, sendCode, wrongTriesOf } from '../identity/oneTimeCodes.ts';
import { Refusal, RefusalCode } from '../identity/Refusal.ts';
import { type Application, openApplication } from './applications.ts';
import { takeInvitationCode } from './invitations.ts';
import { refusal } from './refusal.ts';

/** A number has its own code, so that a mistyped one can be corrected at once. */
const codeKey = (customerId: string, phoneNumber: PhoneNumber) =>
  `onboarding:${customerId}:${formatPhoneNumber(phoneNumber)}`;

const MAX_CODES_AN_HOUR = 10;

/** Each number has its own code, so one applicant could otherwise send codes to any number of phones. */
function checkFlood(bank: Bank, customerId: string): void {
  if (countRecentCodes(bank, (key) => key.startsWith(`onboarding:${customerId}:`)) >= MAX_CODES_AN_HOUR)
    throw new Refusal(RefusalCode.tooManyCodes, 'Too many codes were sent.');
}

export function setContact(context: Context, { email, invitationCode, locale, ...input }: SetOnboardingContactInput) {
  const { customer, application } = openApplication(context);
  const nickname = requiredNickname(input.nickname);
  if (!isEmail(email)) throw invalidInput('This is no e-mail address.');
  // An applicant who only corrects the address leaves it out.
  if (invitationCode !== undefined) takeInvitationCode(context.bank, application, invitationCode);

  Object.assign(customer, { nickname, email });
  if (locale === 'en-US' || locale === 'zh-Hant') customer.preferences.locale = locale;
  return customer;
}

export function setPhoneNumber(context: Context, given: PhoneNumber) {
  const { customer, application } = openApplication(context);
  const phoneNumber = toPhoneNumber(given);
  if (!phoneNumber) throw refusal('phoneNumberMissing');

  // Whoever asks again too soon goes on with the code that is on its way, unless they have mistyped it.
  const key = codeKey(customer.id, phoneNumber);
  if (secondsLeftOfFreshCode(context.bank, key) === 0 || wrongTriesOf(context.bank, key) > 0) {
    checkFlood(context.bank, customer.id);
    const to = formatPhoneNumber(phoneNumber);
    const words = wordsOfContactCode(context.bank, customer, { phoneNumber });
    sendCode(context.bank, { key, channel: 'sms', to, customer, ...words, isSentAfterWrongCode: true });
  }
  application.unverifiedPhoneNumber = phoneNumber;
  return customer;
}

/** Only a customer's number can be claimed, and only from the customer who had it when it was proved. */
export function checkNumberIsFree(bank: Bank, phoneNumber: PhoneNumber, { contestedNumber }: Application) {
  const holder = findHolder(bank, { phoneNumber });
  const isClaimed =
    contestedNumber?.isClaimed &&
    contestedNumber.holderId === holder?.id &&
    isDeepStrictEqual(contestedNumber.phoneNumber, phoneNumber);
  if (holder && !isClaimed) throw refusal('phoneNumberTaken');
}

export function verifyPhoneNumber(context: Context, code: string) {
  const { customer, application } = openApplication(context);
  const phoneNumber = application.unverifiedPhoneNumber;
  if (!code) throw refusal('codeMissing');
  // A repeat after a lost answer.
  if (!phoneNumber && customer.phoneNumber) return customer;
  if (!phoneNumber) throw refusal('phoneNumberMissing');

  const { contestedNumber } = application;
  const isAskedAlready =
    contestedNumber?.code === code &&
    !contestedNumber.isClaimed &&
    isDeepStrictEqual(contestedNumber.phoneNumber, phoneNumber);
  // The question whose number it is was lost.
  if (isAskedAlready) throw refusal('phoneNumberOfCustomer');

  checkContactCode(context.bank, codeKey(customer.id, phoneNumber), code);
  // Said only to whoever holds the phone, so that nobody can ask who banks here.
  const holder = findHolder(context.bank, { phoneNumber });
  if (holder?.extendedStatus === 'ACTIVE') {
    application.contestedNumber = { phoneNumber, code, holderId: holder.id, isClaimed: false };
    throw refusal('phoneNumberOfCustomer');
  }
  checkNumberIsFree(context.bank, phoneNumber, application);

  return takeNumber(customer, application, phoneNumber);
}

function takeNumber(customer: Customer, application: Application, phoneNumber: PhoneNumber) {
  customer.phoneNumber = phoneNumber;
  application.unverifiedPhoneNumber = undefined;
  return customer;
}

export function claimPhoneNumber(context: Context) {
  const { customer, application } = openApplication(context);
  const { contestedNumber } = application;
  if (!contestedNumber) throw refusal('phoneNumberMissing');
  contestedNumber.isClaimed = true;
  return takeNumber(customer, application, contestedNumber.phoneNumber);
}
