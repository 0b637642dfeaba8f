import { bytesToUtf8, fromBase64 } from './encoding';

/** The claims of a token, or null when it is none. The signature is the server's to check. */
export function decodeJwt(token: string): Record<string, unknown> | null {
  try {
    const claims: unknown = JSON.parse(bytesToUtf8(fromBase64(token.split('.')[1] ?? '')));
    return typeof claims === 'object' && claims !== null ? { ...claims } : null;
  } catch {
    return null;
  }
}
