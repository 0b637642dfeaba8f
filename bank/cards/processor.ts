import {
  constants,
  createCipheriv,
  createDecipheriv,
  generateKeyPairSync,
  type KeyObject,
  privateDecrypt,
  randomBytes,
} from 'node:crypto';
import type { SecurePinInput } from '../frame/schema.generated.ts';
import type { Card } from './cards.ts';
import { refusal } from './refusal.ts';

type Purpose = 'processor' | 'cvv' | 'pin';

// Made when first needed and never stored: the app asks for a key each time that it uses one.
const keys: Partial<Record<Purpose, { publicKey: KeyObject; privateKey: KeyObject }>> = {};

function keyPair(purpose: Purpose) {
  keys[purpose] ??= generateKeyPairSync('rsa', { modulusLength: 2048 });
  return keys[purpose];
}

export const publicKeyPem = (purpose: Purpose) =>
  keyPair(purpose).publicKey.export({ type: 'spki', format: 'pem' }).toString();

export const pinKeyDer = () => keyPair('pin').publicKey.export({ type: 'spki', format: 'der' }).toString('hex');

/** Every failure looks the same, so that the answer says nothing about the padding. */
function orUnreadable<Result>(read: () => Result | undefined): Result {
  try {
    const result = read();
    if (result !== undefined) return result;
  } catch {
    // Refused below.
  }
  throw refusal('Unreadable');
}

const unwrap = (purpose: Purpose, base64: string) =>
  privateDecrypt(
    { key: keyPair(purpose).privateKey, padding: constants.RSA_PKCS1_PADDING },
    Buffer.from(base64, 'base64'),
  );

/** A wrong key gives random bytes and no error, so the form of what comes out is checked. */
const sessionKey = (purpose: 'processor' | 'cvv', wrapped: string) =>
  orUnreadable(() => {
    const text = unwrap(purpose, wrapped).toString('latin1');
    const bytes = Buffer.from(text, 'base64');
    const key = purpose === 'cvv' ? Buffer.from(bytes.toString('latin1'), 'hex') : bytes;
    return text.length === (purpose === 'cvv' ? 88 : 44) && key.length === 32 ? key : undefined;
  });

export function encryptSecret(secret: string, wrappedKey: string) {
  const iv = randomBytes(12).toString('base64url');
  const cipher = createCipheriv('aes-256-cbc', sessionKey('processor', wrappedKey), Buffer.from(iv, 'latin1'));
  return { encrypted: Buffer.concat([cipher.update(secret), cipher.final()]).toString('base64'), iv };
}

export const encryptCvvV2 = (card: Card, wrappedKey: string, iv: string) =>
  orUnreadable(() => {
    if (card.encryptionVersion !== 'V2') return undefined;
    const cipher = createCipheriv('aes-256-cbc', sessionKey('cvv', wrappedKey), Buffer.from(iv, 'hex'));
    const encryptedCvv = cipher.setAutoPadding(false).update(card.secrets.cvv.padEnd(16)).toString('hex');
    return { encryptedCvv, iv };
  });

export const readPin = ({ encryptedPin, encryptedPassword, iv }: SecurePinInput) =>
  orUnreadable(() => {
    const decipher = createDecipheriv(
      'aes-256-cbc',
      sessionKey('processor', encryptedPassword),
      Buffer.from(iv, 'latin1'),
    );
    const text = Buffer.concat([decipher.update(encryptedPin, 'base64'), decipher.final()]).toString();
    return /^\d{6}$/.exec(text)?.[0];
  });

/** ISO 9564 format 0. A block that was made with another card's number does not come out as one. */
export const readPinBlock = (card: Card, encrypted: string) =>
  orUnreadable(() => {
    const block = unwrap('pin', encrypted);
    if (card.encryptionVersion !== 'V2' || block.length !== 8) return undefined;
    const field = block.readBigUInt64BE() ^ BigInt(`0x${card.secrets.pan.slice(-13, -1)}`);
    return /^06(\d{6})f{8}$/.exec(field.toString(16).padStart(16, '0'))?.[1];
  });
