import { AppError } from '#/core/errors/AppError';
import { AuthAppErrorCodes } from '#/core/errors/codes/AuthAppErrors';
import { decodeJwt } from '#/platform/crypto/decodeJwt';
import { asText } from './json';

const EXPIRY_MARGIN_MS = 10_000;

/** A token that does not say when it ends is left for the server to judge. */
function millisecondsLeft(token: string): number {
  const expiry = decodeJwt(token)?.exp;
  return typeof expiry === 'number' ? expiry * 1000 - Date.now() : Number.POSITIVE_INFINITY;
}

export const isTokenExpired = (token: string): boolean => millisecondsLeft(token) <= 0;

/** Also true once it has expired. */
export const isTokenAboutToExpire = (token: string, marginMs = EXPIRY_MARGIN_MS): boolean =>
  millisecondsLeft(token) <= marginMs;

export const parseAcrFromIdToken = (idToken: string): string | undefined => asText(decodeJwt(idToken)?.acr);

export function parseCustomerIdFromIdToken(idToken: string): string {
  const customerId = asText(decodeJwt(idToken)?.sub);
  if (!customerId) throw new AppError(AuthAppErrorCodes.generic, { debugMessage: 'The id token names no customer' });
  return customerId;
}
