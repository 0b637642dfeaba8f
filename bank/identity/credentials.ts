import { scryptSync, timingSafeEqual } from 'node:crypto';
import type { Bank } from '../frame/bank.ts';
import { DAY, later } from '../frame/time.ts';
import { RefusalCode } from './Refusal.ts';
import { randomId } from './records.ts';
import { endSessions } from './tokens.ts';

export const MAX_TRIES = 5;

export interface Key {
  readonly publicKey: string;
  /** The highest signature count seen. */
  counter: number;
}

export interface Device {
  readonly id: string;
  /** By AAID. */
  readonly keys: Record<string, Key>;
}

export interface Tries {
  wrongPasscodes: number;
  wrongSelfies: number;
}

export interface Credentials extends Tries {
  passcodeHash: string | null;
  /** The login in which an applicant chose their first passcode. It may try again after a lost answer. */
  firstPasscodeLoginId?: string;
  /** Tries from phones that are not bound, and when the first of them was. */
  elsewhere?: Tries & { readonly since: string };
  /** The bank cannot match faces, so the practice page says what the next selfie shows. */
  nextSelfie: 'customer' | 'stranger' | 'darkness';
  /** A customer has one phone. */
  device: Device | null;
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
 * Whoever knows an identity number may try on a phone of their own. That must not lock the customer out of theirs, so
 * these tries count by themselves, and are forgotten after a day.
 */
export function triesElsewhere(bank: Bank, customerId: string): Tries {
  const credentials = credentialsOf(bank, customerId);
  const now = bank.clock.now();
  if (!credentials.elsewhere || credentials.elsewhere.since < later(now, -DAY)) {
    credentials.elsewhere = { wrongPasscodes: 0, wrongSelfies: 0, since: now.toISOString() };
  }
  return credentials.elsewhere;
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

/** The reason is an error code, whose text the app shows. */
export function unbindDevice(bank: Bank, customerId: string, unbindReason: string): void {
  credentialsOf(bank, customerId).device = null;
  endSessions(bank, customerId);
  bank.publish(customerId, 'ForcedCustomerLogoutEvent', { isUnbind: true, unbindReason });
}

/** The customer's previous phone, and this phone's previous customer, lose their binding. */
export function bindDevice(bank: Bank, customerId: string, device: Device): void {
  const credentials = credentialsOf(bank, customerId);
  if (credentials.device && credentials.device.id !== device.id)
    unbindDevice(bank, customerId, RefusalCode.boundElsewhere);

  const previousOwner = findDeviceOwner(bank, device.id);
  if (previousOwner) {
    credentialsOf(bank, previousOwner).device = null;
    endSessions(bank, previousOwner);
  }
  credentials.device = device;
}
