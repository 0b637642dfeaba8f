/*
 * Shows a page where the customer approves or refuses the request, then sends the browser back to
 * the app's return path. Both handlers find the consent by the state in the address, and only
 * while it awaits an answer, so a second answer gets a 404. On approval the return link carries
 * the code that redeemCode takes.
 */
import type { Bank } from '../frame/bank.ts';
import type { HttpRoute } from '../frame/domain.ts';
import { decideConsent, OTHER_BANKS } from './consents.ts';

export const OTHER_BANK_PATH = '/other-bank';

/** The app takes this path for the return link on the bank's web domain. */
const RETURN_PATH = '/iads-dev';

/**
 * Gives a value only if both the consent and its bank are found, so callers need a single test.
 */
function findOpenConsent(request: Request, bank: Bank) {
  const state = new URL(request.url).searchParams.get('state');
  const consent = bank.state.consumerConsents.find(
    (held) => held.state === state && held.status === 'AWAITING_AUTHORISATION',
  );
  const otherBank = OTHER_BANKS.find(({ bankId }) => bankId === consent?.bankId);
  return consent && otherBank && { consent, otherBank };
}

const notFound = () => new Response('This request is unknown or has been answered.', { status: 404 });

const page = (bankName: string) => `<!doctype html>
<html lang="en">
  <meta charset="utf-8" />
  <meta name="viewport" content="width=device-width, initial-scale=1" />
  <title>${bankName}</title>
  <link rel="icon" href="data:," />
  <link rel="stylesheet" href="/practice/page.css" />
  <main>
    <section>
      <h2>${bankName}</h2>
      <p>Kiv Bank asks to read your accounts with us.</p>
      <form method="post">
        <button name="answer" value="approve">Approve</button>
        <button name="answer" value="refuse" class="quiet">Refuse</button>
      </form>
    </section>
  </main>
</html>`;

/** Plays the bank at which a customer approves a consent. A refusal comes back without a code. */
export const otherBankRoutes: HttpRoute[] = [
  {
    method: 'GET',
    path: OTHER_BANK_PATH,
    handle(request, bank) {
      const open = findOpenConsent(request, bank);
      if (!open) return notFound();
      return new Response(page(open.otherBank.en), { headers: { 'content-type': 'text/html; charset=utf-8' } });
    },
  },
  {
    method: 'POST',
    path: OTHER_BANK_PATH,
    async handle(request, bank) {
      const answer = new URLSearchParams(await request.text()).get('answer');
      // Looked up after the body has been awaited: nothing can then interrupt between finding the
      // open consent and deciding it, so two posts cannot both answer it.
      const open = findOpenConsent(request, bank);
      if (!open) return notFound();

      const { consent, otherBank } = open;
      // Any answer other than approve, or none, counts as a refusal.
      decideConsent(bank, consent, answer === 'approve');
      // Spreading an undefined grant adds nothing, so a refusal carries the state alone. Browsers
      // do not send a fragment to the server, which keeps the code out of the next request.
      const fragment = new URLSearchParams({
        ...(consent.grant && { code: consent.grant.code }),
        state: consent.state,
      });
      return Response.redirect(new URL(`${RETURN_PATH}?bank=${otherBank.code}#${fragment}`, request.url), 303);
    },
  },
];
