/*
 * Turns Node's incoming message into a web `Request`, and a web `Response` back into what Node
 * sends. In between, a route is looked up and run, unless a fault that is switched on delays,
 * replaces or drops its answer. A broken connection travels as an ordinary value,
 * `Response.error()`, until `writeResponse` acts it out on the socket.
 */
import type { IncomingMessage, ServerResponse } from 'node:http';
import { setTimeout as sleep } from 'node:timers/promises';
import type { Bank } from './bank.ts';
import type { HttpRoute } from './domain.ts';
import type { Fault } from './faults.ts';

// The last one is how the Android emulator reaches the loopback address of its host.
const LOCAL_HOST = /^(localhost|127\.0\.0\.1|\[::1\]|10\.0\.2\.2)(:\d+)?$/;
const MAX_BODY_BYTES = 25 * 1024 * 1024;
const DEFAULT_DELAY_MS = 3000;

/** False for a page of another site, also one that has pointed its own name at this machine. */
export function isLocalRequest({ headers: { host = '', origin } }: IncomingMessage): boolean {
  return LOCAL_HOST.test(host) && (origin === undefined || origin === `http://${host}`);
}

export function findRoute(routes: readonly HttpRoute[], method: string, path: string) {
  return routes.find(
    (route) =>
      (route.method ?? method) === method &&
      (route.path.endsWith('/*') ? path.startsWith(route.path.slice(0, -1)) : route.path === path),
  );
}

/** Null when the body is too large. */
export async function readRequest(incoming: IncomingMessage): Promise<Request | null> {
  const chunks: Buffer[] = [];
  let size = 0;
  for await (const chunk of incoming) {
    size += chunk.length;
    // What exceeds the limit is read but not kept. Leaving the loop early would destroy the
    // stream, and an answer could no longer go out on it.
    if (size <= MAX_BODY_BYTES) chunks.push(chunk);
  }
  if (size > MAX_BODY_BYTES) return null;

  const headers = new Headers();
  for (const [name, value] of Object.entries(incoming.headers)) headers.set(name, String(value));
  const { method = 'GET' } = incoming;
  return new Request(`http://${incoming.headers.host}${incoming.url}`, {
    method,
    headers,
    body: method === 'GET' || method === 'HEAD' ? null : Buffer.concat(chunks),
  });
}

/** `Response.error()` stands for a connection that breaks. */
export async function writeResponse(outgoing: ServerResponse, response: Response): Promise<void> {
  if (response.type === 'error') {
    // A browser quietly repeats a request whose connection ends before the first byte.
    outgoing.writeHead(200, { 'content-type': 'application/json', 'content-length': 1024 });
    // One byte of the promised 1024 leaves before the socket is destroyed, so the client sees an
    // answer that breaks off.
    outgoing.write('{', () => outgoing.destroy());
    return;
  }
  const body = Buffer.from(await response.arrayBuffer());
  // Set first, so that a response with its own `cache-control` replaces it.
  outgoing.setHeader('cache-control', 'no-store');
  for (const [name, value] of response.headers) outgoing.setHeader(name, value);
  // The loop above sets one cookie at a time, each replacing the one before. The whole list has to
  // follow it, or just the last cookie would remain.
  outgoing.setHeader('set-cookie', response.headers.getSetCookie());
  outgoing.statusCode = response.status;
  outgoing.end(body);
}

export const pause = (ms: number) => sleep(ms, undefined, { ref: false });

interface Answers {
  run(): Promise<Response>;
  refuse(errorCode: string): Response;
  empty(): Response;
}

export async function answerWithFault(fault: Fault | undefined, answers: Answers) {
  switch (fault?.kind) {
    case 'slow':
      await pause(fault.ms ?? DEFAULT_DELAY_MS);
      return answers.run();
    case 'drop':
      return Response.error();
    case 'lost':
      // Unlike after `drop`, the work is done here, and the caller can't tell.
      await answers.run();
      return Response.error();
    case 'expired':
      return answers.refuse('UNAUTHENTICATED');
    case 'code':
      return answers.refuse(fault.code ?? 'UNKNOWN_ERROR');
    case 'empty':
      return answers.empty();
    case 'nonsense':
      return new Response('<h1>Bad gateway</h1>', { headers: { 'content-type': 'text/html' } });
    default:
      return answers.run();
  }
}

export function answerRoute(bank: Bank, route: HttpRoute, request: Request): Promise<Response> {
  const { pathname, search } = new URL(request.url);
  // The switch for faults must stay within reach, whatever is switched on.
  const fault = pathname.startsWith('/practice') ? undefined : bank.faults.takeForAddress(pathname + search);

  return answerWithFault(fault, {
    async run() {
      // Due work comes first, so that the route answers from a state that is up to date.
      if (bank.clock.runDueWork()) bank.save();
      try {
        return await route.handle(request, bank);
      } finally {
        // Also after a handler that threw, since it may have changed something before that.
        if (request.method !== 'GET' && !route.savesItself) bank.save();
      }
    },
    refuse: (errorCode) => Response.json({ errorCode }, { status: errorCode === 'UNAUTHENTICATED' ? 401 : 400 }),
    empty: () => Response.json({}),
  });
}
