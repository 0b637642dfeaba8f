import { ed25519, x25519 } from '@noble/curves/ed25519.js';
import { hkdf } from '@noble/hashes/hkdf.js';
import { sha256 } from '@noble/hashes/sha2.js';
import { fromBase64, toBase64Url, utf8ToBytes } from '#/platform/crypto/encoding';
import { randomBytes } from '#/platform/crypto/random';
import { SdkErrorCode } from '../sdkConstants';
import { deviceKeys } from './deviceKeys';
import { SdkFailure } from './SdkFailure';

export type FidoRequest = {
  /** `serverData` names the challenge in every message about it. */
  readonly header: { readonly op: 'Reg' | 'Auth'; readonly serverData: string };
  readonly challenge: string;
  /** The server's key for this one challenge, to which a passcode is sealed. */
  readonly sealingKey?: string;
};

export type Claims = {
  readonly aaid: string;
  readonly stage: 'capture' | 'final' | 'singleShot';
  readonly publicKey?: string;
  readonly passcode?: string;
  readonly newPasscode?: string;
  readonly selfieDigest?: string;
};

const KEY_LENGTH = 32;

function firstMessage(text: string): Partial<FidoRequest> | undefined {
  try {
    return JSON.parse(text)[0];
  } catch {
    return undefined;
  }
}

export const readServerData = (text: string) => firstMessage(text)?.header?.serverData;

export function readRequest(text: string, op: FidoRequest['header']['op']): FidoRequest {
  const { header, challenge, sealingKey } = firstMessage(text) ?? {};
  if (header?.op !== op || !challenge) throw new SdkFailure(SdkErrorCode.protocolError, `Not a FIDO ${op} request.`);
  return { header, challenge, sealingKey };
}

export function generateKeyPair() {
  const secretKey = randomBytes(KEY_LENGTH);
  return { secretKey: toBase64Url(secretKey), publicKey: toBase64Url(ed25519.getPublicKey(secretKey)) };
}

/**
 * Only the server that sent the request can open it. The key is fresh each time, so the derived bytes are
 * a one-time pad; the signature over the message keeps the result from being changed.
 */
export function sealPasscode(passcode: string, { sealingKey, challenge }: FidoRequest): string {
  if (!sealingKey) throw new SdkFailure(SdkErrorCode.protocolError, 'The request has no key for a passcode.');
  const secretKey = randomBytes(KEY_LENGTH);
  const sharedSecret = x25519.getSharedSecret(secretKey, fromBase64(sealingKey));
  const plain = utf8ToBytes(passcode);
  const pad = hkdf(sha256, sharedSecret, utf8ToBytes(challenge), utf8ToBytes('passcode'), plain.length);
  const sealed = plain.map((byte, index) => byte ^ (pad[index] ?? 0));
  return `${toBase64Url(x25519.getPublicKey(secretKey))}.${toBase64Url(sealed)}`;
}

export async function signMessage(secretKey: string, claims: Claims, request?: FidoRequest): Promise<string> {
  const { deviceId, counter } = await deviceKeys.countSignature();
  const assertion = JSON.stringify({ ...claims, challenge: request?.challenge, deviceId, counter });
  const signature = toBase64Url(ed25519.sign(utf8ToBytes(assertion), fromBase64(secretKey)));
  return JSON.stringify([{ header: request?.header ?? { op: 'Auth' }, assertion, signature }]);
}
