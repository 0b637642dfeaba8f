import { sha256 } from '#/platform/crypto/digests';
import { toBase64Url } from '#/platform/crypto/encoding';
import { randomBytes } from '#/platform/crypto/random';

export const generateCodeVerifier = (): string => toBase64Url(randomBytes(32));

export const deriveCodeChallenge = (codeVerifier: string): string => toBase64Url(sha256(codeVerifier));
