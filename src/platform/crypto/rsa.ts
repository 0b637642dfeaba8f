import forge from 'node-forge';
import { randomBytes } from './random';

type RsaPublicKey = forge.pki.rsa.PublicKey;

const MIN_PADDING = 8;

const toBinary = (bytes: Uint8Array) => String.fromCharCode(...bytes);

/** Null for a well-formed key of another kind. */
function rsaOnly(read: () => RsaPublicKey): RsaPublicKey | null {
  try {
    return read();
  } catch (error) {
    if (error instanceof Error && 'oid' in error) return null;
    throw error;
  }
}

export const readPemKey = (pem: string) => rsaOnly(() => forge.pki.publicKeyFromPem(pem));

/** Takes a SubjectPublicKeyInfo or a bare RSA key. */
export const readDerKey = (der: Uint8Array) =>
  rsaOnly(() => forge.pki.publicKeyFromAsn1(forge.asn1.fromDer(toBinary(der))));

function nonZeroBytes(count: number): Uint8Array {
  const bytes = randomBytes(2 * count).filter(Boolean);
  return bytes.length >= count ? bytes.slice(0, count) : nonZeroBytes(count);
}

/** RSAES-PKCS1-v1_5. The padding is drawn here, since the library finds no secure random source on a phone. */
export function encryptRsa(data: Uint8Array, key: RsaPublicKey): Uint8Array {
  const paddingLength = Math.ceil(key.n.bitLength() / 8) - data.length - 3;
  if (paddingLength < MIN_PADDING) throw new Error('The data is too long for this key.');
  const block = Uint8Array.of(0, 2, ...nonZeroBytes(paddingLength), 0, ...data);
  return Uint8Array.from(key.encrypt(toBinary(block), 'RAW'), (character) => character.charCodeAt(0));
}
