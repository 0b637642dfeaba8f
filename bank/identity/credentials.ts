import { scryptSync, timingSafeEqual } from 'node:crypto';
import type { Bank } from '../frame/bank.ts';
import { DAY, later } from '../frame/time.ts';
import { RefusalCode } from './Refusal.ts';
import { randomId } from './records.ts';
import { endSessions } from './tokens.ts';

export const MAX_TRIES = 5;
/** Of all unbound phones together, since whoever tries can make up phones. */
const MAX_TRIES_ELSEWHERE = 4 * MAX_TRIES;

export interface Key {
  readonly publicKey: string;
  /** The highest signature count seen. */
  counter: number;
}

export interface Device {
  readonly id: string;
  /** By AAID. */
  readonly keys: Record<string, Key>;
  readonly boundAt?: string;
}

export interface Tries {
  wrongPasscodes: number;
  wrongSelfies: number;
}

export interface Credentials extends Tries {
  passcodeHash: string | null;
  /** The login in which an applicant chose their first passcode. It may try again after a lost answer. */
  firstPasscodeLoginId?: string;
  /** Tries from phones that are not bound, by phone, and when the first of them was. */
  elsewhere?: { readonly since: string; readonly phones: Record<string, Tries> };
  /** The bank cannot match faces, so the practice page says what the next selfie shows. */
  nextSelfie: 'customer' | 'stranger' | 'darkness';
  /** A customer has one phone. */
  device: Device | null;
  /** The phone before this one, and the error code that tells it why it was unbound. */
  formerPhone?: { readonly id: string; readonly unbindReason: string };
}

export function credentialsOf(bank: Bank, customerId: string): Credentials {
  const { credentials } = bank.state.identity;
  credentials[customerId] ??= {
    passcodeHash: null,
    wrongPasscodes: 0,
    wrongSelfies: 0,
    nextSelfie: 'customer',
    device: null,
  };
  return credentials[customerId];
}

/**
 * Whoever knows an identity number may try on a phone of their own. That must lock the customer out of neither the bound
 * phone nor the next one, so each phone counts by itself, and all is forgotten after a day. Once all phones together
 * have used up their tries, the customer still binds a phone by video call.
 */
export function triesElsewhere(bank: Bank, customerId: string, deviceId: string): Tries {
  const credentials = credentialsOf(bank, customerId);
  const now = bank.clock.now();
  if (!credentials.elsewhere || credentials.elsewhere.since < later(now, -DAY)) {
    credentials.elsewhere = { since: now.toISOString(), phones: {} };
  }
  const { phones } = credentials.elsewhere;
  // A stranger chooses the id, which must not reach what every object has.
  const name = `phone ${deviceId}`;
  const own = phones[name] ?? { wrongPasscodes: 0, wrongSelfies: 0 };
  const read = (kind: keyof Tries) =>
    Object.values(phones).reduce((sum, tries) => sum + tries[kind], 0) >= MAX_TRIES_ELSEWHERE ? MAX_TRIES : own[kind];
  // Any number of phones may ask, and only those that have tried are kept.
  const note = (kind: keyof Tries, count: number) => {
    phones[name] = Object.assign(own, { [kind]: count });
  };
  return {
    get wrongPasscodes() {
      return read('wrongPasscodes');
    },
    set wrongPasscodes(count) {
      note('wrongPasscodes', count);
    },
    get wrongSelfies() {
      return read('wrongSelfies');
    },
    set wrongSelfies(count) {
      note('wrongSelfies', count);
    },
  };
}

/** As many wrong tries as there may be, on the bound phone and on all others. */
export function lockEverywhere(bank: Bank, customerId: string, kind: keyof Tries): void {
  credentialsOf(bank, customerId)[kind] = MAX_TRIES;
  triesElsewhere(bank, customerId, 'practice')[kind] = MAX_TRIES_ELSEWHERE;
}

export const findDeviceOwner = (bank: Bank, deviceId: string | null): string | undefined =>
  Object.entries(bank.state.identity.credentials).find(([, { device }]) => device?.id === deviceId)?.[0];

// A low cost, because every test seeds the whole cast.
const derive = (passcode: string, salt: string) => scryptSync(passcode, salt, 32, { N: 1024 });

export function hashPasscode(passcode: string): string {
  const salt = randomId();
  return `${salt}.${derive(passcode, salt).toString('base64url')}`;
}

export function isPasscodeOf({ passcodeHash }: Credentials, passcode: string): boolean {
  const [salt, hash] = passcodeHash?.split('.') ?? [];
  return Boolean(salt && hash && timingSafeEqual(derive(passcode, salt), Buffer.from(hash, 'base64url')));
}

export const isAcceptablePasscode = (passcode: string): boolean =>
  /^\d{6}$/.test(passcode) && new Set(passcode).size > 1 && !'0123456789 9876543210'.includes(passcode);

export function setPasscode(credentials: Credentials, passcodeHash: string): void {
  Object.assign(credentials, { passcodeHash, wrongPasscodes: 0, wrongSelfies: 0, elsewhere: undefined });
}

export function forceLogout(bank: Bank, customerId: string): void {
  endSessions(bank, customerId);
  bank.publish(customerId, 'ForcedCustomerLogoutEvent', { isUnbind: false });
}

/** What is pushed names payees and amounts, so it ends with the binding, until the next phone registers for it. */
function releasePhone(bank: Bank, customerId: string): void {
  credentialsOf(bank, customerId).device = null;
  const customer = bank.state.customers[customerId];
  if (customer) customer.pushNotification = null;
  endSessions(bank, customerId);
}

/** The reason is an error code, whose text the app shows. */
export function unbindDevice(bank: Bank, customerId: string, unbindReason: string): void {
  const credentials = credentialsOf(bank, customerId);
  if (credentials.device) credentials.formerPhone = { id: credentials.device.id, unbindReason };
  releasePhone(bank, customerId);
  bank.publish(customerId, 'ForcedCustomerLogoutEvent', { isUnbind: true, unbindReason });
}

/**
 * The customer's previous phone, and this phone's previous customer, lose their binding. Whatever was tried on that
 * phone doesn't count on this one, for which the customer has just proved who they are.
 */
export function bindDevice(bank: Bank, customerId: string, device: Device): void {
  const credentials = credentialsOf(bank, customerId);
  if (credentials.device && credentials.device.id !== device.id)
    unbindDevice(bank, customerId, RefusalCode.boundElsewhere);

  const previousOwner = findDeviceOwner(bank, device.id);
  if (previousOwner) releasePhone(bank, previousOwner);
  Object.assign(credentials, {
    device: { ...device, boundAt: bank.clock.now().toISOString() },
    wrongPasscodes: 0,
    wrongSelfies: 0,
  });
}
