/*
 * Holds the header names of the identity calls and builds header records from the flows' own field
 * names. A record may carry empty places until `toHttpHeaders` drops them and turns the session
 * into a cookie, so callers can pass optional values on without testing them.
 */
import type { HttpHeaders } from '#/platform/http/types';
import type { AuthJourney, ServiceName } from './constants';

export const KorvelAuthJourneyHeader = 'korvel-auth-journey';
export const OriginalJourneyHeader = 'original-journey';
export const TmxSessionIdHeader = 'session_id';
export const IpAddressHeader = 'ip_address';
export const WebSessionIdHeader = 'web_session_id';
export const DaonDeviceIdHeader = 'daon_device_id';
export const appVersionHeader = 'app_version';

/** The name of ForgeRock's session cookie, and of the header that does its job on `/sessions`. */
export const SSO_TOKEN_NAME = 'iPlanetDirectoryPro';

export const jsonHeader = { 'Content-Type': 'application/json' };
export const multipartHeader = { 'Content-Type': 'multipart/form-data' };
export const urlEncodeHeader = { 'Content-Type': 'application/x-www-form-urlencoded' };

export type HeaderRecord = Readonly<Record<string, string | null | undefined>>;

/**
 * A field that is not listed keeps its own name, as `requestId` and `username` do.
 */
const HEADER_OF_FIELD: Readonly<Record<string, string>> = {
  originalJourney: OriginalJourneyHeader,
  tmxSessionId: TmxSessionIdHeader,
  ipAddress: IpAddressHeader,
  webSessionId: WebSessionIdHeader,
  daonDeviceId: DaonDeviceIdHeader,
  appVersion: appVersionHeader,
};

/**
 * `{ tmxSessionId: 'a', username: 'b' }` becomes `{ session_id: 'a', username: 'b' }`.
 */
const underHeaderNames = (fields: HeaderRecord): HeaderRecord =>
  Object.fromEntries(Object.entries(fields).map(([field, value]) => [HEADER_OF_FIELD[field] ?? field, value]));

/**
 * The fields are spread last, so one that bears the name of a header above replaces it.
 */
export const getCustomHeader = (serviceName: ServiceName, fields: HeaderRecord): HeaderRecord => ({
  ...jsonHeader,
  [KorvelAuthJourneyHeader]: serviceName,
  ...underHeaderNames(fields),
});

/**
 * Sets no content type, unlike `getCustomHeader`.
 */
export const getKeycloakHeader = (journey: AuthJourney, fields: HeaderRecord = {}): HeaderRecord => ({
  [KorvelAuthJourneyHeader]: journey,
  ...underHeaderNames(fields),
});

/** `tokenId` travels as the session cookie, and a field without a value not at all. */
export function toHttpHeaders({ tokenId, ...fields }: HeaderRecord): HttpHeaders {
  const headers: Record<string, string> = tokenId ? { Cookie: `${SSO_TOKEN_NAME}=${tokenId}` } : {};
  for (const [name, value] of Object.entries(fields)) {
    // The empty text is still a string and is sent. Null and undefined are left out.
    if (typeof value === 'string') headers[name] = value;
  }
  return headers;
}
