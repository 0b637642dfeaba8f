import { cbc } from '@noble/ciphers/aes.js';
import { hexToBytes } from '@noble/hashes/utils.js';
import { AppError } from '#/core/errors/AppError';
import { bytesToUtf8, fromBase64, toBase64, toBase64Url } from '#/platform/crypto/encoding';
import { randomBytes } from '#/platform/crypto/random';
import { generateCardProcessorPassword, type SessionKey } from './sessionKeys';

const decryptionFailed = () => new AppError('CARDPROCESSOR_SECRET_DECRYPTION_FAILED');

const oneBytePerCharacter = (iv: string) => Uint8Array.from(iv, (character) => character.charCodeAt(0));

function decryptWith(decrypt: () => Uint8Array): Uint8Array {
  try {
    return decrypt();
  } catch {
    throw decryptionFailed();
  }
}

export const decryptCardProcessorSecret = (secret: string, key: Uint8Array, iv: string): string =>
  bytesToUtf8(decryptWith(() => cbc(key, oneBytePerCharacter(iv)).decrypt(fromBase64(secret))));

/** These secrets are filled up with spaces instead of a padding. */
export function decryptCardProcessorSecretHex(secret: string, key: string, iv: string): string {
  const bytes = decryptWith(() =>
    cbc(hexToBytes(key), hexToBytes(iv), { disablePadding: true }).decrypt(hexToBytes(secret)),
  );
  const text = bytesToUtf8(bytes).trim();
  if (!text) throw decryptionFailed();
  return text;
}

export async function encryptSensitiveData(data: Uint8Array, iv = toBase64Url(randomBytes(12)), key?: SessionKey) {
  const { rawPassword, encryptedPassword } = key ?? (await generateCardProcessorPassword());
  return { encryptedData: toBase64(cbc(rawPassword, oneBytePerCharacter(iv)).encrypt(data)), encryptedPassword, iv };
}
