import { config } from '#/core/config/config';
import { AppError, FrontendErrorCodes } from '#/core/errors/AppError';
import { cookieStore } from '#/platform/http/cookieStore';
import { httpClient } from '#/platform/http/httpClient';
import type { HttpResponse, MultipartForm } from '#/platform/http/types';
import { type HeaderRecord, toHttpHeaders } from './headers';

function raiseNetworkError(cause: unknown): never {
  throw new AppError(FrontendErrorCodes.RequestNetworkError, {
    debugMessage: `No answer from the identity provider: ${cause instanceof Error ? cause.message : cause}`,
  });
}

export function getAPIResponse(url: string, headers: HeaderRecord = {}): Promise<HttpResponse> {
  // ForgeRock must see no session but the one that is named. A Keycloak journey lives in its cookies.
  if (!config.enableKeycloak) cookieStore.clearAll();
  return httpClient.get(url, toHttpHeaders(headers)).catch(raiseNetworkError);
}

export function postAPIResponse(
  url: string,
  body: string | MultipartForm | undefined,
  headers: HeaderRecord,
): Promise<HttpResponse> {
  return httpClient.post(url, body, toHttpHeaders(headers)).catch(raiseNetworkError);
}

export const getFormDataBody = (parts: MultipartForm['parts']): MultipartForm => ({ parts });

/** In the record's order, without the fields that have no value. */
export const encodeQueryParams = (params: Readonly<Record<string, string | undefined>>): string =>
  Object.entries(params)
    .flatMap(([name, value]) => (value === undefined ? [] : `${encodeURIComponent(name)}=${encodeURIComponent(value)}`))
    .join('&');
