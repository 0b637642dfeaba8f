/*
 * Plays the part of a new phone during binding: it makes one Ed25519 key pair for each
 * authenticator, hands the bank the public halves and returns the secret ones to the caller. Both
 * halves are stored in the same loop under the same aaid, so each public key that is bound has its
 * partner in the result.
 */
import { randomUUID } from 'node:crypto';
import { ed25519 } from '@noble/curves/ed25519.js';
import type { Customer } from '../customer/customer.ts';
import type { Bank } from '../frame/bank.ts';
import { bindDevice, type Device } from '../identity/credentials.ts';
import { Aaid } from '../identity/fido.ts';
import { recordEvent } from '../identity/history.ts';

/** What a phone holds once it has been bound. */
export interface BoundPhone {
  customerId: string;
  nickname: string | null;
  hasBiometrics: boolean;
  authenticator: { deviceId: string; counter: number; secretKeys: Record<string, string> };
}

const toText = (key: Uint8Array) => Buffer.from(key).toString('base64url');

/** Makes the keys that a new phone would make and binds their public halves. The bank keeps no secret one. */
export function bindPhone(bank: Bank, customer: Customer, hasBiometrics: boolean): BoundPhone {
  const device: Device = { id: randomUUID(), keys: {} };
  const secretKeys: Record<string, string> = {};
  // Two pairs without biometrics; with them a third, for the fingerprint.
  for (const aaid of [Aaid.silent, Aaid.passcode, ...(hasBiometrics ? [Aaid.deviceFingerprint] : [])]) {
    const { secretKey, publicKey } = ed25519.keygen();
    device.keys[aaid] = { publicKey: toText(publicKey), counter: 0 };
    secretKeys[aaid] = toText(secretKey);
  }

  const { id: customerId, nickname } = customer;
  bindDevice(bank, customerId, device);
  recordEvent(bank, {
    customerId,
    eventType: 'DEVICE_BINDING',
    status: 'SUCCESS',
    methods: ['PASSCODE', 'SMS'],
    ipAddress: null,
  });
  // The counter starts at 0 here as in each bound key, so phone and bank begin level.
  return { customerId, nickname, hasBiometrics, authenticator: { deviceId: device.id, counter: 0, secretKeys } };
}
