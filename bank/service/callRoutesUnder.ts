import type { Bank } from '../frame/bank.ts';
import type { HttpRoute } from '../frame/domain.ts';
import { type Fields, parseFields } from '../identity/json.ts';

/** The addresses that a stand-in posts to during a call. No answer is a refusal. */
export const callRoutesUnder =
  (path: string) =>
  (name: string, answer: (bank: Bank, fields: Fields) => object | undefined): HttpRoute => ({
    method: 'POST',
    path: `${path}/${name}`,
    async handle(request, bank) {
      const body = answer(bank, parseFields(await request.text()));
      return body ? Response.json(body) : new Response('The token opens no call.', { status: 403 });
    },
  });
