import { uuid } from '#/platform/crypto/random';
import { cookieStore } from './cookieStore';
import { transmit } from './transmit';
import type { HttpHeaders, HttpResponse, MultipartForm, WireRequest } from './types';

export const REQUEST_TIMEOUT_MS = 30_000;

function withCookies(url: string, headers: HttpHeaders): HttpHeaders {
  const held = Object.values(cookieStore.get(url)).map(({ name, value }) => `${name}=${value}`);
  const cookies = headers.Cookie ? [headers.Cookie, ...held] : held;
  return cookies.length > 0 ? { ...headers, Cookie: cookies.join('; ') } : headers;
}

function encodeMultipart({ parts }: MultipartForm, headers: HttpHeaders) {
  const boundary = uuid();
  const encoded = Object.entries(parts).map(
    ([name, value]) => `--${boundary}\r\nContent-Disposition: form-data; name="${name}"\r\n\r\n${value}\r\n`,
  );
  return {
    body: `${encoded.join('')}--${boundary}--\r\n`,
    headers: { ...headers, 'Content-Type': `multipart/form-data; boundary=${boundary}` },
  };
}

async function send(request: WireRequest): Promise<HttpResponse> {
  const { url } = request;
  const clearings = cookieStore.countClearings();
  const timeout = new AbortController();
  const timer = setTimeout(() => timeout.abort(), REQUEST_TIMEOUT_MS);
  try {
    const { status, location, setCookies, text } = await transmit(
      { ...request, headers: withCookies(url, request.headers) },
      timeout.signal,
    );
    if (cookieStore.countClearings() === clearings) {
      for (const cookie of setCookies) cookieStore.setFromResponse(url, cookie);
    }
    return { status, url: location ? new URL(location, url).href : url, text };
  } finally {
    clearTimeout(timer);
  }
}

/** Rejects when no whole answer arrives in time. Any status counts as an answer. */
export const httpClient = {
  get: (url: string, headers: HttpHeaders) => send({ method: 'GET', url, headers }),

  post: (url: string, body: string | MultipartForm | undefined, headers: HttpHeaders) =>
    send({ method: 'POST', url, ...(typeof body === 'object' ? encodeMultipart(body, headers) : { body, headers }) }),
};
