import { bytesToUtf8, fromBase64 } from '#/platform/crypto/encoding';

export const POLL_INTERVAL = 1000;
export const MISSED_POLLS_UNTIL_DROPPED = 5;

const REQUEST_TIMEOUT = 5000;

/** The local bank's call tokens name the server that takes them. */
export const readToken = (token: string): { url: string; ticket: string } => JSON.parse(bytesToUtf8(fromBase64(token)));

export async function post<Answer>(url: string, body: object): Promise<Answer> {
  const controller = new AbortController();
  const timer = setTimeout(() => controller.abort(), REQUEST_TIMEOUT);
  try {
    const response = await fetch(url, { method: 'POST', body: JSON.stringify(body), signal: controller.signal });
    if (!response.ok) throw new Error(`The support desk answered with status ${response.status}.`);
    return await response.json();
  } finally {
    clearTimeout(timer);
  }
}
