import type { HttpRoute } from '../frame/domain.ts';
import { answerRoute, findRoute } from '../frame/http.ts';
import { asFields, asText, parseFields } from './json.ts';

function readRelayedRequest(text: string): Request | null {
  const { url, method, headers, body } = parseFields(text);
  try {
    const fields = Object.entries(asFields(headers)).map(([name, value]): [string, string] => [name, asText(value)]);
    return new Request(asText(url), { method: asText(method), headers: fields, body: asText(body) || null });
  } catch {
    return null;
  }
}

/**
 * A page in a browser can neither read a redirect nor keep its own cookies, so it posts its request here and gets
 * the whole answer as data. Nothing is sent on: the request goes to one of `routes`, in this process, or nowhere.
 */
export const relayRoute = (routes: readonly HttpRoute[]): HttpRoute => ({
  method: 'POST',
  path: '/relay',
  async handle(request, bank) {
    const relayed = readRelayedRequest(await request.text());
    if (!relayed) return new Response('This is not a request.', { status: 400 });
    const { origin, pathname } = new URL(relayed.url);
    const route = origin === new URL(request.url).origin && findRoute(routes, relayed.method, pathname);
    if (!route) return new Response('The relay serves the identity provider only.', { status: 403 });

    const response = await answerRoute(bank, route, relayed);
    if (response.type === 'error') return response;
    const { status, headers } = response;
    return Response.json({
      status,
      location: headers.get('location'),
      setCookies: headers.getSetCookie(),
      text: await response.text(),
    });
  },
});
