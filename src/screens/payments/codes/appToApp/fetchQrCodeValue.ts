import { AppError } from '#/core/errors/AppError';
import { isRecord } from '#/core/errors/isRecord';
import { CodeErrorCodes } from '../CodeErrors';
import { isSafeAddress } from './isSafeAddress';

const TIME_LIMIT = 15_000;

async function download(url: string, signal: AbortSignal): Promise<unknown> {
  const response = await fetch(url, { signal, credentials: 'omit', cache: 'no-store', redirect: 'error' });
  // A phone follows a redirect whatever it is told.
  return response.ok && isSafeAddress(response.url || url) ? response.json() : undefined;
}

/** The payment code behind a merchant's address. Any app can name one, so neither token nor cookies go there. */
export async function fetchQrCodeValue(url = ''): Promise<string> {
  if (!isSafeAddress(url)) throw new AppError(CodeErrorCodes.RequestRefused);
  const controller = new AbortController();
  const timer = setTimeout(() => controller.abort(), TIME_LIMIT);
  const request = await download(url, controller.signal).catch(() => undefined);
  clearTimeout(timer);
  if (!isRecord(request) || typeof request.payload !== 'string') throw new AppError(CodeErrorCodes.RequestUnavailable);
  return request.payload;
}
