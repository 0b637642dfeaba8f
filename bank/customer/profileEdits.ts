import { isDeepStrictEqual } from 'node:util';
import type { Wording } from '../content/DomainContent.ts';
import { BankError, invalidInput } from '../frame/BankError.ts';
import type { Bank } from '../frame/bank.ts';
import type { Context } from '../frame/domain.ts';
import { checkCode, RESEND_RATE_IN_SECONDS, secondsLeftOfFreshCode, sendCode } from '../identity/oneTimeCodes.ts';
import { RefusalCode } from '../identity/Refusal.ts';
import { requireStepUp } from '../identity/stepUp.ts';
import { findHolder, takeContacts } from './contacts.ts';
import { type Customer, currentCustomer, formatPhoneNumber, type PhoneNumber, toPhoneNumber } from './customer.ts';
import {
  type Contact,
  checkReplaced,
  findStagedBy,
  ownStagingProfile,
  preview,
  stageChange,
} from './stagingProfiles.ts';
import { checkTaxRules } from './taxRules.ts';

interface ContactInput {
  phoneNumber?: PhoneNumber | null;
  email?: string | null;
}

interface GreenCardInput {
  stagingProfileId?: string | null;
  usCitizenOrGreenCardHolder: boolean;
}

const MAX_EMAIL_LENGTH = 254;

/** Contact codes are refused in the words of the verification service. */
const VERIFICATION_CODES: Record<string, string> = {
  [RefusalCode.wrongCode]: 'ERR_VER_101',
  [RefusalCode.expiredCode]: 'ERR_VER_102',
};

const codeKey = (customer: Customer) => `contact:${customer.id}`;

export const isEmail = (text: string) =>
  text.length <= MAX_EMAIL_LENGTH && /^[^\s@]+@[^\s@.]+(\.[^\s@.]+)+$/.test(text);

function parseContact({ phoneNumber, email }: ContactInput): Contact {
  const known = phoneNumber && !email && toPhoneNumber(phoneNumber);
  if (known) return { phoneNumber: known };
  if (email && !phoneNumber && isEmail(email)) return { email };
  throw invalidInput('Give either a valid phone number or a valid e-mail address.');
}

const PURPOSES = {
  email: {
    own: { en: 'Use this e-mail address for a Kiv account', zh: '將此電郵地址用於 Kiv 戶口' },
    others: {
      en: 'Use this e-mail address for another account as well, which then gets the payments to it',
      zh: '將此電郵地址同時用於另一個戶口，並由該戶口收取轉賬至此電郵的款項',
    },
  },
  phoneNumber: {
    own: { en: 'Use this phone number for a Kiv account', zh: '將此電話號碼用於 Kiv 戶口' },
    others: { en: 'Move this phone number to another account', zh: '將此電話號碼轉至另一個戶口' },
  },
};

/**
 * Whoever reads the code may be the customer who has the number now, and is asked for it on the phone by a stranger. So
 * the words are true for both of them.
 */
export function wordsOfContactCode(bank: Bank, customer: Customer, contact: Contact) {
  const isHeldByOther = (findHolder(bank, contact) ?? customer) !== customer;
  const purposes = PURPOSES['email' in contact ? 'email' : 'phoneNumber'];
  return { isHeldByOther, purpose: purposes[isHeldByOther ? 'others' : 'own'] };
}

export function sendContactOtp(context: Context, input: ContactInput) {
  const { bank } = context;
  const customer = currentCustomer(context);
  const contact = parseContact(input);
  const receiver =
    'email' in contact
      ? ({ channel: 'email', to: contact.email } as const)
      : ({ channel: 'sms', to: formatPhoneNumber(contact.phoneNumber) } as const);

  // Whoever asks again after a lost answer goes on with the code that is on its way.
  const secondsLeft = secondsLeftOfFreshCode(bank, codeKey(customer));
  if (secondsLeft > 0 && isDeepStrictEqual(bank.state.profileEdits.contacts[customer.id], contact)) {
    return { otpResendRateInSeconds: secondsLeft };
  }

  sendCode(bank, {
    ...receiver,
    key: codeKey(customer),
    customer,
    ...wordsOfContactCode(bank, customer, contact),
  });
  // Only now: after a refusal, the earlier code must not vouch for this contact.
  bank.state.profileEdits.contacts[customer.id] = contact;
  return { otpResendRateInSeconds: RESEND_RATE_IN_SECONDS };
}

export function checkContactCode(bank: Bank, key: string, code: string): void {
  try {
    checkCode(bank, key, code);
  } catch (error) {
    if (!(error instanceof BankError)) throw error;
    throw new BankError(VERIFICATION_CODES[error.errorCode] ?? error.errorCode, error.message);
  }
}

export function verifyContactOtp(context: Context, code: string) {
  const { bank } = context;
  const customer = currentCustomer(context);
  const contact = bank.state.profileEdits.contacts[customer.id];
  if (!contact) throw new BankError('ERR_VER_101', 'No code was sent.');
  // Said only to whoever reads what is sent there.
  const { isHeldByOther: isContactOfOther } = wordsOfContactCode(bank, customer, contact);
  // A repeat after a lost answer.
  const staged = findStagedBy(bank, customer, { contact, code });
  if (staged) return { ...preview(customer, staged), isContactOfOther };
  checkContactCode(bank, codeKey(customer), code);

  const verified =
    'email' in contact
      ? {
          emailVerified: true,
          emailInvalid: false,
          isEmailPaidToOther: false,
          emailVerificationRequirements: { isRequired: false },
        }
      : { phoneNumberInvalid: false };
  const change = stageChange(bank, customer, { ...contact, ...verified }, { contact, code });
  return { ...preview(customer, change), isContactOfOther };
}

export function updateGreenCardStatus(
  context: Context,
  { stagingProfileId, usCitizenOrGreenCardHolder }: GreenCardInput,
) {
  return stageUpdate(context, { usCitizenOrGreenCardHolder }, stagingProfileId);
}

/** Adds the change to the staging profile that is named, or else to a new one. */
export function stageUpdate(context: Context, change: Partial<Customer>, stagingProfileId?: string | null) {
  const { bank } = context;
  const customer = currentCustomer(context);
  const profile = stagingProfileId
    ? ownStagingProfile(bank, customer, stagingProfileId)
    : stageChange(bank, customer, {});
  if (profile.isCommitted) throw invalidInput('This staging profile has been committed.');
  Object.assign(profile.change, change);
  return preview(customer, profile);
}

/** Verifying the contact that is on record changes nothing, and so needs no step-up. */
function guardedChanges(
  customer: Customer,
  { phoneNumber, email, residentialAddress, mailingAddress }: Partial<Customer>,
): (Wording & { userAction: string; contact?: string })[] {
  const heldNumber = customer.phoneNumber && formatPhoneNumber(customer.phoneNumber);
  const number = phoneNumber && formatPhoneNumber(phoneNumber);
  const hasNewEmail = email && email.toLowerCase() !== customer.email.toLowerCase();
  return [
    ...(number && number !== heldNumber
      ? [{ userAction: 'update_phone_number', en: 'new phone number', zh: '新電話號碼', contact: number }]
      : []),
    ...(hasNewEmail
      ? [{ userAction: 'update_email_address', en: 'new email address', zh: '新電郵地址', contact: email }]
      : []),
    ...(residentialAddress || mailingAddress
      ? [{ userAction: 'update_address', en: 'new address', zh: '新地址' }]
      : []),
  ];
}

const describeChanges = (changes: readonly Wording[]): Wording => ({
  en: `Change your profile: ${changes.map(({ en }) => en).join(', ')}`,
  zh: `更改個人資料：${changes.map(({ zh }) => zh).join('、')}`,
});

export function commitStagingProfile(context: Context, stagingProfileId: string): Customer {
  const customer = currentCustomer(context);
  const profile = ownStagingProfile(context.bank, customer, stagingProfileId);
  // A repeat after a lost answer succeeds, but must not undo a later change.
  if (profile.isCommitted) return customer;

  checkReplaced(customer, profile);
  checkTaxRules(customer, profile.change);
  const changes = guardedChanges(customer, profile.change);
  if (changes[0]) {
    const named = changes.map(({ en, zh, contact = '' }) => ({
      en: `${en} ${contact}`.trim(),
      zh: `${zh} ${contact}`.trim(),
    }));
    // Somebody else may read the former contacts by now, and be the reason for the new ones.
    const [summary, notice] = [describeChanges(named), describeChanges(changes)];
    requireStepUp(context, { userAction: changes[0].userAction, input: profile.change, summary, notice });
  }
  profile.isCommitted = true;
  takeContacts(context.bank, customer, structuredClone(profile.change));
  return customer;
}
