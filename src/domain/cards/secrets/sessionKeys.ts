import { bytesToHex, hexToBytes } from '@noble/hashes/utils.js';
import { AppError } from '#/core/errors/AppError';
import { apolloClient } from '#/core/graphql/apolloClient';
import { toBase64, utf8ToBytes } from '#/platform/crypto/encoding';
import { randomBytes } from '#/platform/crypto/random';
import { encryptRsa, readDerKey, readPemKey } from '#/platform/crypto/rsa';
import { CardProcessorPublicKeyCvvDocument, CardProcessorPublicKeyDocument } from './secrets.generated';

type PublicKeyDescriptor = { key: string; format: 'PEM' | 'ASN.1' };

/** An AES-256 key for one secret of one request. The API calls it a password. */
export type SessionKey = { rawPassword: Uint8Array; rawPasswordHex: string; encryptedPassword: string };

function readPublicKey({ key, format }: PublicKeyDescriptor) {
  if (format === 'PEM') return readPemKey(key);
  if (format === 'ASN.1') return readDerKey(hexToBytes(key));
  throw new AppError('INVALID_PUBLIC_KEY_FORMAT');
}

export function encryptByPublicKey(data: Uint8Array, descriptor: PublicKeyDescriptor): Uint8Array {
  const key = readPublicKey(descriptor);
  if (!key) throw new AppError('WRONG_PUBLIC_KEY');
  return encryptRsa(data, key);
}

function generateRSAEncryptedPassword(key: string, isHex = false): SessionKey {
  const rawPassword = randomBytes(32);
  const rawPasswordHex = bytesToHex(rawPassword);
  const wrappedForm = toBase64(isHex ? utf8ToBytes(rawPasswordHex) : rawPassword);
  const encryptedPassword = toBase64(encryptByPublicKey(utf8ToBytes(wrappedForm), { key, format: 'PEM' }));
  return { rawPassword, rawPasswordHex, encryptedPassword };
}

export async function generateCardProcessorPassword(): Promise<SessionKey> {
  const { data } = await apolloClient.query({ query: CardProcessorPublicKeyDocument, fetchPolicy: 'network-only' });
  try {
    return generateRSAEncryptedPassword(data?.cardProcessorPublicKey ?? '');
  } catch {
    throw new AppError('WRONG_CARDPROCESSOR_PUBLIC_KEY');
  }
}

export async function generateGetCvvPassword(cardId: string): Promise<SessionKey> {
  const { data } = await apolloClient.query({
    query: CardProcessorPublicKeyCvvDocument,
    variables: { cardId },
    fetchPolicy: 'network-only',
  });
  try {
    return generateRSAEncryptedPassword(data?.cardProcessorPublicKeyCvv ?? '', true);
  } catch {
    throw new AppError('WRONG_CARDPROCESSOR_CVV_PUBLIC_KEY');
  }
}

/** The card's number travels under the processor's key in both versions. */
export const generateGetPanPassword = generateCardProcessorPassword;

export const generateRandomHexIV = (byteCount: number): string => bytesToHex(randomBytes(byteCount));
