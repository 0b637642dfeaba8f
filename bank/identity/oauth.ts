/*
 * Runs the authorization code flow with PKCE, from the client's first request to its tokens. What
 * the client asked for is stored with the customer's proof under a short-lived code, which travels
 * in the redirect. The token endpoint takes that record out again, compares it with what the
 * client now sends, and only then has tokens issued for the proof. The codes live in the bank's
 * state, which is all that links the two requests.
 */
import { createHash } from 'node:crypto';
import type { Bank } from '../frame/bank.ts';
import type { HttpRoute } from '../frame/domain.ts';
import { MINUTE } from '../frame/time.ts';
import { type Expiring, findLive, keep, newRecord, removeWhere } from './records.ts';
import { issueTokens, type Proof, refreshTokens, revokeToken } from './tokens.ts';

export interface AuthorizationRequest {
  readonly clientId: string;
  readonly redirectUri: string;
  readonly codeChallenge: string;
  readonly state: string;
}

/**
 * The code that the client receives is this record's id.
 */
export interface AuthorizationCode extends Expiring {
  readonly request: AuthorizationRequest;
  readonly proof: Proof;
}

/**
 * Shorter than the 10 minutes of the constant of the same name in oneTimeCodes.ts, which is for
 * codes that people type.
 */
const CODE_LIFETIME = 2 * MINUTE;

export const oauthError = (error: string, status = 400) => Response.json({ error }, { status });

/**
 * The name goes into the pattern as it is, so it must hold no special characters. It has to follow
 * the start or a semicolon: `XID=1` does not answer for `ID`.
 */
export const cookieOf = (request: Request, name: string): string | undefined =>
  request.headers.get('cookie')?.match(new RegExp(`(?:^|;\\s*)${name}=([^;]*)`))?.[1];

/** Null unless it comes from the registered client, for its registered address, with a PKCE challenge. */
export function readAuthorizationRequest(request: Request, clientId: string): AuthorizationRequest | null {
  const { origin, searchParams: query } = new URL(request.url);
  // Follows the origin on which the request came in, so no address needs configuring.
  const redirectUri = `${origin}/callback`;
  const codeChallenge = query.get('code_challenge');
  const expected = {
    client_id: clientId,
    redirect_uri: redirectUri,
    response_type: 'code',
    code_challenge_method: 'S256',
  };
  // A missing parameter reads as null and fails like a wrong one. Only `state` may be left out.
  if (!codeChallenge || Object.entries(expected).some(([name, value]) => query.get(name) !== value)) return null;
  return { clientId, redirectUri, codeChallenge, state: query.get('state') ?? '' };
}

/**
 * `state` is spread last, so no field can replace the value that the client expects back.
 */
export function redirectWith({ redirectUri, state }: AuthorizationRequest, fields: Record<string, string>): Response {
  return new Response(null, {
    status: 302,
    headers: { location: `${redirectUri}?${new URLSearchParams({ ...fields, state })}` },
  });
}

export function redirectWithCode(bank: Bank, request: AuthorizationRequest, proof: Proof): Response {
  const { id } = keep(bank, bank.state.identity.authorizationCodes, {
    ...newRecord(bank, CODE_LIFETIME),
    request,
    proof,
  });
  return redirectWith(request, { code: id });
}

/** The first try uses the code up, right or wrong. */
function redeemCode(bank: Bank, form: URLSearchParams, clientId: string) {
  const { authorizationCodes } = bank.state.identity;
  const code = findLive(bank, authorizationCodes, form.get('code'));
  // When no live code was found, nothing equals it and nothing is removed.
  removeWhere(authorizationCodes, (other) => other === code);
  // Must yield the same form as the client's S256 challenge: base64url without padding.
  const codeChallenge = createHash('sha256')
    .update(form.get('code_verifier') ?? '')
    .digest('base64url');
  // Without a code the first comparison is already false, so the later ones never read from
  // undefined.
  const isRight =
    code?.request.clientId === clientId &&
    code.request.redirectUri === form.get('redirect_uri') &&
    code.request.codeChallenge === codeChallenge;
  return isRight ? issueTokens(bank, code.proof, clientId) : null;
}

function grantTokens(bank: Bank, form: URLSearchParams, clientId: string): Response {
  const grantType = form.get('grant_type');
  if (grantType !== 'authorization_code' && grantType !== 'refresh_token') return oauthError('unsupported_grant_type');
  const tokens =
    grantType === 'refresh_token'
      ? refreshTokens(bank, form.get('refresh_token') ?? '', clientId)
      : redeemCode(bank, form, clientId);
  // An unknown, expired or mismatched code gets one and the same answer.
  return tokens ? Response.json(tokens) : oauthError('invalid_grant');
}

/** The token and revocation endpoints, which are the same on both back ends but for their addresses. */
export function tokenRoutes(clientId: string, paths: { token: string; revoke: string }): HttpRoute[] {
  const formRoute = (path: string, answer: (bank: Bank, form: URLSearchParams) => Response): HttpRoute => ({
    method: 'POST',
    path,
    async handle(request, bank) {
      // Compares the beginning only, since a charset may follow.
      if (!request.headers.get('content-type')?.startsWith('application/x-www-form-urlencoded'))
        return oauthError('invalid_request');
      const form = new URLSearchParams(await request.text());
      return form.get('client_id') === clientId ? answer(bank, form) : oauthError('invalid_client', 401);
    },
  });
  return [
    formRoute(paths.token, (bank, form) => grantTokens(bank, form, clientId)),
    formRoute(paths.revoke, (bank, form) => {
      // No result is read, so the reply does not tell whether the token was known.
      revokeToken(bank, form.get('token') ?? '');
      return Response.json({});
    }),
  ];
}
