import type { WireRequest, WireResponse } from './types';

/** A page may neither read a redirect nor set its own cookies, so the server's relay makes the request for it. */
export async function transmit(request: WireRequest, signal: AbortSignal): Promise<WireResponse> {
  const response = await fetch(new URL('/relay', request.url), {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(request),
    credentials: 'omit',
    signal,
  });
  if (!response.ok) throw new Error(`The relay answered with status ${response.status}.`);
  return response.json();
}
