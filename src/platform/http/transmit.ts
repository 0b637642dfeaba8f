import { fetch } from 'expo/fetch';
import type { WireRequest, WireResponse } from './types';

// The cookies arrive joined by commas, and an expiry date has a comma of its own.
const BETWEEN_COOKIES = /,\s*(?=[^\s;,=]+=)/;

export async function transmit({ url, ...request }: WireRequest, signal: AbortSignal): Promise<WireResponse> {
  const response = await fetch(url, { ...request, signal, redirect: 'manual', credentials: 'omit' });
  return {
    status: response.status,
    location: response.headers.get('location'),
    setCookies: response.headers.get('set-cookie')?.split(BETWEEN_COOKIES) ?? [],
    text: await response.text(),
  };
}
