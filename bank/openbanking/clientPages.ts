/*
 * Serves pages that act out the client side of the open API: pick permissions, send the user to
 * the app with a consent request, swap the returned code for an access token, and show what the
 * token reads. Each attempt is one entry in bank.state.clientConnections, found again by its
 * random state, which is carried in the query string. An entry without a token shows the
 * invitation; once the callback has stored a token, the same address shows account data. A renewal
 * adds a new entry and leaves the old one in place.
 */
import { randomUUID } from 'node:crypto';
import type { Bank } from '../frame/bank.ts';
import type { HttpRoute } from '../frame/domain.ts';
import { htmlPage } from '../frame/htmlPage.ts';
import type { PermissionCode } from '../frame/schema.generated.ts';
import { dayOf } from '../frame/time.ts';
import { exchangeCode, requestConsent } from './accountConsents.ts';
import { CLIENT_PATH, findClient, OAUTH_CLIENTS, registeredAddressOf } from './clients.ts';
import { readPermittedAccounts } from './readPermittedAccounts.ts';

const CONSENT_DAYS = 90;
const SHOWN_TRANSACTIONS = 5;
/**
 * Put into each request by the handlers below and not offered as a box, so a form with nothing
 * ticked still asks for one permission.
 */
const REQUIRED_PERMISSION: PermissionCode = 'ReadAccountAvailability';
const OPTIONAL_PERMISSIONS: [PermissionCode, string][] = [
  ['ReadAccountStatus', 'Status'],
  ['ReadAccountBalance', 'Balances'],
  ['ReadAccountTransaction', 'Transactions'],
];
const ACCOUNT_NAMES: Record<string, string> = { main: 'Main account', goal: 'Goal', investmentCash: 'Investment cash' };

/** What a client keeps on its own side about one of its users. */
interface ClientConnection {
  /**
   * Serves both as the key of the connection page and as the OAuth state sent with the request.
   */
  state: string;
  clientId: string;
  consentId: string;
  /**
   * Absent until the callback has exchanged a code. Its presence decides whether the connection is
   * listed, shows data and can be renewed.
   */
  accessToken?: string;
}

declare module '../frame/domain.ts' {
  interface BankState {
    clientConnections: ClientConnection[];
  }
}

const notFound = () => new Response('This request is unknown.', { status: 404 });

/**
 * The 303 makes the browser follow with a GET, so reloading the page does not post the form again.
 */
const showConnection = ({ state }: ClientConnection) =>
  new Response(null, { status: 303, headers: { location: `${CLIENT_PATH}/connection?state=${state}` } });

const findConnection = (bank: Bank, url: string) =>
  bank.state.clientConnections.find(({ state }) => state === new URL(url).searchParams.get('state'));

function clientsPage(bank: Bank) {
  // Each box is named after its permission code, which is how the POST handler knows what was
  // ticked.
  const boxes = OPTIONAL_PERMISSIONS.map(
    ([code, label]) => `<label class="check full"><input type="checkbox" name="${code}" checked /> ${label}</label>`,
  );
  const sections = OAUTH_CLIENTS.map(({ clientId, en }) => {
    // The number counts listed connections, not attempts: if the second of three attempts got no
    // token, the third is shown as Connection 2.
    const connections = bank.state.clientConnections
      .filter((held) => held.clientId === clientId && held.accessToken)
      .map(
        ({ state }, index) => `<li><a href="${CLIENT_PATH}/connection?state=${state}">Connection ${index + 1}</a></li>`,
      );
    return `<section><h2>${en}</h2>
      <form method="post">${boxes.join('')}<button name="client" value="${clientId}">Connect ${en}</button></form>
      <ul class="list">${connections.join('')}</ul>
    </section>`;
  });
  return htmlPage('Open-API clients', sections.join(''));
}

/**
 * The consent is requested first because the entry needs its id.
 */
function connect(bank: Bank, clientId: string, permissions: PermissionCode[], renewsConsentId?: string) {
  const { consentId } = requestConsent(bank, clientId, permissions, CONSENT_DAYS, renewsConsentId);
  const connection = { state: randomUUID(), clientId, consentId };
  bank.state.clientConnections.push(connection);
  return showConnection(connection);
}

/**
 * The return address is encoded here and again by URLSearchParams: a colon becomes %3A and then
 * %253A, so it is still encoded after the query has been parsed once.
 */
function invitation({ clientId, consentId, state }: ClientConnection, origin: string) {
  const request = {
    consent_id: consentId,
    client_id: clientId,
    redirect_uri: encodeURIComponent(registeredAddressOf(clientId, origin)),
    response_type: 'code',
    scope: 'accounts',
    state,
  };
  // The changes override single fields, so each failing link differs from the valid one in one
  // value. Ampersands are escaped because the address stands in an HTML attribute.
  const link = (label: string, changes = {}) => {
    const href = `/open-api?${new URLSearchParams({ ...request, ...changes })}`.replaceAll('&', '&amp;');
    return `<a class="button" href="${href}" target="kiv-app">${label}</a>`;
  };
  return `<section><h2>Ask for consent</h2><p class="hint">The request lasts 15 minutes.</p>${link('Continue in Kiv')}</section>
    <section><h2>Links that must fail</h2><div class="chips">
      ${link('Another return address', { redirect_uri: 'https://thief.example/' })}
      ${link('Another client', { client_id: 'somebody-else' })}
      ${link('Cut short', { state: '' })}
    </div></section>`;
}

/**
 * Asks the bank afresh at each load, so an ended consent shows as refused although the connection
 * still holds its token.
 */
function reading(bank: Bank, accessToken: string) {
  const accounts = readPermittedAccounts(bank, accessToken);
  if (!accounts) return '<section><h2>The bank refuses</h2><p>The consent has ended or was revoked.</p></section>';

  const sections = accounts.map(({ kind, status, balances = [], transactions = [] }) => {
    // Transactions arrive newest first, so the cut keeps the latest five.
    const lines = transactions
      .slice(0, SHOWN_TRANSACTIONS)
      .map(({ at, amount, currency }) => `<li>${dayOf(at)}: ${amount} ${currency}</li>`);
    return `<section><h2>${ACCOUNT_NAMES[kind]}</h2><p class="hint">${status ?? ''}</p>
      ${balances.map(({ amount, currency }) => `<p class="figure">${amount} ${currency}</p>`).join('')}
      <ul class="list">${lines.join('')}</ul>
    </section>`;
  });
  // The form has no action and so posts to the present address, whose state tells the renewal
  // handler which connection is meant.
  return `${sections.join('')}<form method="post"><button>Ask to renew</button></form>`;
}

/** Plays the clients: each asks for a consent, collects its token, and shows what the token opens. */
export const clientRoutes: HttpRoute[] = [
  { method: 'GET', path: CLIENT_PATH, handle: (_, bank) => clientsPage(bank) },
  {
    method: 'POST',
    path: CLIENT_PATH,
    async handle(request, bank) {
      const form = new URLSearchParams(await request.text());
      const client = findClient(form.get('client'));
      if (!client) return notFound();

      // Starts from the known codes and looks each one up in the form, so an unknown field name
      // cannot become a permission.
      const ticked = OPTIONAL_PERMISSIONS.map(([code]) => code).filter((code) => form.has(code));
      return connect(bank, client.clientId, [REQUIRED_PERMISSION, ...ticked]);
    },
  },
  {
    method: 'POST',
    path: `${CLIENT_PATH}/connection`,
    handle({ url }, bank) {
      const connection = findConnection(bank, url);
      if (!connection?.accessToken) return notFound();
      // A renewal asks for the full set, whatever was ticked for the old consent, and passes the
      // old consent's id along.
      const everything = [REQUIRED_PERMISSION, ...OPTIONAL_PERMISSIONS.map(([code]) => code)];
      return connect(bank, connection.clientId, everything, connection.consentId);
    },
  },
  {
    method: 'GET',
    path: `${CLIENT_PATH}/connection`,
    handle({ url }, bank) {
      const connection = findConnection(bank, url);
      const client = connection && findClient(connection.clientId);
      if (!connection || !client) return notFound();
      const { accessToken } = connection;
      return htmlPage(
        client.en,
        accessToken ? reading(bank, accessToken) : invitation(connection, new URL(url).origin),
      );
    },
  },
  {
    method: 'GET',
    path: `${CLIENT_PATH}/callback/*`,
    handle({ url }, bank) {
      const connection = findConnection(bank, url);
      if (!connection) return notFound();
      // A token already held is kept, so reloading the callback does not present the code a second
      // time.
      connection.accessToken ??= exchangeCode(bank, connection.clientId, new URL(url).searchParams.get('code') ?? '');
      return connection.accessToken
        ? showConnection(connection)
        : htmlPage('Not connected', '<section><h2>No consent was given</h2><p>Nothing can be read.</p></section>');
    },
  },
];
