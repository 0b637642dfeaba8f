import { createHmac, timingSafeEqual } from 'node:crypto';
import type { Bank } from '../frame/bank.ts';
import type { Context, Session } from '../frame/domain.ts';
import type { BankEvent } from '../frame/events.ts';
import { HOUR, later, MINUTE, SECOND } from '../frame/time.ts';
import { asText, parseFields } from './json.ts';
import { type Expiring, findLive, isLive, keep, newRecord, randomId, removeWhere } from './records.ts';

/** Nobody yet; the phone; the customer; the customer once more, for one action. */
export type Level = 'preAcr0' | 'acr0' | 'acr1' | 'acr2';

/** What a journey has established. */
export interface Proof {
  readonly customerId: string | null;
  readonly level: Level;
  readonly deviceId?: string | null;
  /** Of a step-up: the request that it answers, and the login without which it counts for nothing. */
  readonly stepUpRequestId?: string;
  readonly parentLoginId?: string;
}

/** A finished journey, as its cookie remembers it. */
export interface SsoSession extends Expiring {
  readonly proof: Proof;
}

/** A line of tokens, from the first to the last refresh. */
export interface Login extends Expiring {
  readonly proof: Proof;
  readonly clientId: string;
  /** However often it is refreshed. */
  readonly endsAt: string;
  refreshTokenId: string;
  /** The latest refresh, until the access token that it gave is seen. Its answer may have been lost. */
  unseenRefresh?: { readonly spentTokenId: string; readonly accessTokenId: string };
  readonly revokedAccessTokenIds: string[];
}

declare module '../frame/domain.ts' {
  interface Session extends Partial<Omit<Proof, 'customerId'>> {
    readonly loginId: string;
  }
}

type TokenType = 'Bearer' | 'Refresh' | 'ID';

const ACCESS_LIFETIME = 5 * MINUTE;
const SESSION_LIFETIME = 30 * MINUTE;
const LONGEST_LOGIN = 12 * HOUR;

const encode = (value: object) => Buffer.from(JSON.stringify(value)).toString('base64url');

const signatureOf = (bank: Bank, content: string) =>
  createHmac('sha256', bank.state.identity.tokenSecret).update(content).digest('base64url');

function signToken(
  bank: Bank,
  { id, clientId, proof }: Login,
  typ: TokenType,
  lifetime: number,
  jti = randomId(),
): string {
  const iat = Math.floor(bank.clock.now().getTime() / SECOND);
  const sub = proof.customerId ?? 'pre-registration';
  const claims = { typ, jti, sid: id, aud: clientId, sub, acr: proof.level, iat, exp: iat + lifetime / SECOND };
  const content = `${encode({ alg: 'HS256', typ: 'JWT' })}.${encode(claims)}`;
  return `${content}.${signatureOf(bank, content)}`;
}

/** Null unless the bank signed the token and both it and its login are still good. */
function readToken(bank: Bank, token: string) {
  const [header, payload = ''] = token.split('.');
  const given = Buffer.from(token);
  const genuine = Buffer.from(`${header}.${payload}.${signatureOf(bank, `${header}.${payload}`)}`);
  if (given.length !== genuine.length || !timingSafeEqual(given, genuine)) return null;

  const { typ, jti, sid, exp } = parseFields(Buffer.from(payload, 'base64url').toString());
  const { logins } = bank.state.identity;
  const login = findLive(bank, logins, sid);
  if (!login || Number(exp) * SECOND <= bank.clock.now().getTime()) return null;
  if (login.proof.parentLoginId && !findLive(bank, logins, login.proof.parentLoginId)) return null;
  return { login, type: typ, id: asText(jti) };
}

function tokensOf(bank: Bank, login: Login, accessTokenId = randomId()) {
  return {
    access_token: signToken(bank, login, 'Bearer', ACCESS_LIFETIME, accessTokenId),
    refresh_token: signToken(bank, login, 'Refresh', SESSION_LIFETIME, login.refreshTokenId),
    id_token: signToken(bank, login, 'ID', SESSION_LIFETIME),
    token_type: 'Bearer',
    expires_in: ACCESS_LIFETIME / SECOND,
  };
}

/** Tests may call this in place of a journey. */
export function issueTokens(bank: Bank, proof: Proof, clientId = 'test') {
  const login = {
    ...newRecord(bank, SESSION_LIFETIME),
    proof,
    clientId,
    endsAt: later(bank.clock.now(), LONGEST_LOGIN),
    refreshTokenId: randomId(),
    revokedAccessTokenIds: [],
  };
  return tokensOf(bank, keep(bank, bank.state.identity.logins, login));
}

const endLogin = (bank: Bank, ended: Login) => removeWhere(bank.state.identity.logins, (login) => login === ended);

/** A refresh token counts once, but for whoever never got the answer. */
export function refreshTokens(bank: Bank, refreshToken: string, clientId: string) {
  const token = readToken(bank, refreshToken);
  if (token?.type !== 'Refresh' || token.login.clientId !== clientId) return null;
  const { login, id } = token;
  if (id !== login.refreshTokenId && id !== login.unseenRefresh?.spentTokenId) {
    // Two have this token, and the bank cannot tell which of them has stolen it.
    endLogin(bank, login);
    return null;
  }

  const accessTokenId = randomId();
  login.unseenRefresh = { spentTokenId: id, accessTokenId };
  login.refreshTokenId = randomId();
  const [expiresAt = login.endsAt] = [later(bank.clock.now(), SESSION_LIFETIME), login.endsAt].sort();
  login.expiresAt = expiresAt;
  return tokensOf(bank, login, accessTokenId);
}

/** A refresh token takes its whole login with it. */
export function revokeToken(bank: Bank, text: string): void {
  const token = readToken(bank, text);
  if (token?.type === 'Bearer') token.login.revokedAccessTokenIds.push(token.id);
  if (token?.type === 'Refresh') endLogin(bank, token.login);
}

export function loginOfIdToken(bank: Bank, idToken: string): Login | undefined {
  const token = readToken(bank, idToken);
  return token?.type === 'ID' ? token.login : undefined;
}

export function authenticate(bank: Bank, accessToken: string): Session | null {
  const token = readToken(bank, accessToken);
  if (token?.type !== 'Bearer' || token.login.revokedAccessTokenIds.includes(token.id)) return null;
  const { id: loginId, proof, unseenRefresh } = token.login;
  if (token.id === unseenRefresh?.accessTokenId) token.login.unseenRefresh = undefined;
  // The phone alone is enough to fill in an application, but never to reach an account.
  const hasAccount = bank.state.customers[proof.customerId ?? '']?.onboardedAt;
  return { ...proof, loginId, customerId: proof.level === 'acr0' && hasAccount ? null : proof.customerId };
}

/** A socket outlives the access token that opened it, but not its login. The last thing it hears is why. */
export const mayReceive = ({ bank, session }: Context, { payloadType }: BankEvent): boolean =>
  payloadType === 'ForcedCustomerLogoutEvent' || Boolean(findLive(bank, bank.state.identity.logins, session?.loginId));

export const openSsoSession = (bank: Bank, proof: Proof): SsoSession =>
  keep(bank, bank.state.identity.ssoSessions, { ...newRecord(bank, SESSION_LIFETIME), proof });

export const findSsoSession = (bank: Bank, id: unknown) => findLive(bank, bank.state.identity.ssoSessions, id);

/** The phone that has closed the account can still read how that went, for as long as its access token lives. */
export function letSessionsRunOut(bank: Bank, customerId: string): void {
  const { logins } = bank.state.identity;
  const expiresAt = later(bank.clock.now(), ACCESS_LIFETIME);
  const last = logins.filter((login) => login.proof.customerId === customerId && isLive(bank, login));
  endSessions(bank, customerId);
  for (const login of last) {
    logins.push({ ...login, expiresAt, endsAt: expiresAt, refreshTokenId: randomId(), unseenRefresh: undefined });
  }
}

/** Also what somebody has half proved elsewhere, with a passcode that counts no more. */
const endJourneys = (bank: Bank, customerId: string) =>
  removeWhere(bank.state.identity.journeys, (journey) => journey.customerId === customerId);

/** Everything that could still be turned into a token goes too. */
export function endSessions(bank: Bank, customerId: string): void {
  endOtherSessions(bank, customerId, null);
}

/** Spares the login of this session, with the step-ups that rest on it. */
export function endOtherSessions(bank: Bank, customerId: string, session: Session | null): void {
  const { logins, ssoSessions, authorizationCodes } = bank.state.identity;
  const sparedId = session && (session.parentLoginId ?? session.loginId);
  endJourneys(bank, customerId);
  for (const records of [ssoSessions, authorizationCodes]) {
    removeWhere<{ proof: Proof }>(records, ({ proof }) => proof.customerId === customerId);
  }
  removeWhere(logins, ({ id, proof }) => proof.customerId === customerId && (proof.parentLoginId ?? id) !== sparedId);
}
