import { createPublicKey, hkdfSync, randomBytes, verify } from 'node:crypto';
import { x25519 } from '@noble/curves/ed25519.js';
import { asFields, asText, parseFields } from './json.ts';
import type { Verdict } from './Refusal.ts';
import { randomId } from './records.ts';

export const Aaid = {
  silent: 'D409#2601',
  passcode: 'D409#9302',
  selfie: 'D409#9201',
  deviceFace: 'D409#2204',
  deviceFingerprint: 'D409#2101',
} as const;

export const BIOMETRIC_AAIDS: readonly string[] = [Aaid.deviceFace, Aaid.deviceFingerprint];

export const FidoCode = {
  accepted: 1200,
  unacceptable: 1498,
  tooDark: 801,
  wrongPasscode: 2001,
  passcodeLocked: 2002,
  passcodeTooSimple: 2003,
  faceMismatch: 2011,
  faceLocked: 2012,
} as const;

export interface FidoChallenge {
  readonly id: string;
  readonly op: Verdict['op'];
  readonly nonce: string;
  /** The app seals a passcode to the public half of this key. */
  readonly sealingSecret: string;
}

const bytes = (base64Url: string) => Buffer.from(base64Url, 'base64url');

export const newFidoChallenge = (op: FidoChallenge['op']): FidoChallenge => ({
  id: randomId(),
  op,
  nonce: randomId(),
  sealingSecret: randomBytes(32).toString('base64url'),
});

export function requestOf({ id, op, nonce, sealingSecret }: FidoChallenge): string {
  const sealingKey = Buffer.from(x25519.getPublicKey(bytes(sealingSecret))).toString('base64url');
  return JSON.stringify([{ header: { op, serverData: id }, challenge: nonce, sealingKey }]);
}

export function verdictOn({ id, op }: FidoChallenge, code: number, retries: Record<string, number> = {}): Verdict {
  const exts = Object.entries({ 'com.daon.authStatusCode': code, ...retries }).map(([name, value]) => ({
    id: name,
    data: String(value),
  }));
  return { op, code, response: JSON.stringify([{ header: { op, serverData: id, exts } }]) };
}

/** What an authenticator says. None of it counts until `isSignedBy` has passed. */
export function readAssertion(message: string) {
  const { assertion, signature } = asFields(parseFields(message)[0]);
  const claims = parseFields(assertion);
  return {
    aaid: asText(claims.aaid),
    deviceId: asText(claims.deviceId),
    stage: asText(claims.stage),
    nonce: asText(claims.challenge),
    counter: Number(claims.counter) || 0,
    publicKey: asText(claims.publicKey),
    sealedPasscode: asText(claims.passcode),
    sealedNewPasscode: asText(claims.newPasscode),
    selfieDigest: asText(claims.selfieDigest),

    isSignedBy(publicKey: string | undefined): boolean {
      try {
        const key = createPublicKey({ format: 'jwk', key: { kty: 'OKP', crv: 'Ed25519', x: publicKey } });
        return verify(null, Buffer.from(asText(assertion)), key, bytes(asText(signature)));
      } catch {
        return false;
      }
    },
  };
}

export type Assertion = ReturnType<typeof readAssertion>;

/** The empty text when it was not sealed properly. */
export function openPasscode(sealed: string, { sealingSecret, nonce }: FidoChallenge): string {
  try {
    const [senderKey = '', content = ''] = sealed.split('.');
    const sharedSecret = x25519.getSharedSecret(bytes(sealingSecret), bytes(senderKey));
    const cipher = bytes(content);
    const pad = new Uint8Array(hkdfSync('sha256', sharedSecret, nonce, 'passcode', cipher.length));
    return Buffer.from(cipher.map((byte, index) => byte ^ (pad[index] ?? 0))).toString();
  } catch {
    return '';
  }
}
