import { randomUUID } from 'node:crypto';
import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { accountsOf, mainAccountOf } from '../../bank/accounts/accounts.ts';
import { receiveFromOtherBank } from '../../bank/accounts/transfers.ts';
import { mainCardOf } from '../../bank/cards/cards.ts';
import { spend } from '../../bank/cards/spend.ts';
import { CAST } from '../../bank/customer/cast.ts';
import { DAY } from '../../bank/frame/time.ts';
import { issueTokens } from '../../bank/identity/tokens.ts';
import { startBank } from '../../bank/server.ts';
import { ROOT } from '../../scripts/lib/paths.ts';
import { median } from './measure.ts';

/** With the leap day, so that both banks are on the same day of the month: on its first there is little to add up. */
const BUSY_DAYS = 4 * 365 + 1;
const BUSY_CUSTOMERS = [CAST.ada, CAST.ben, CAST.carmen];
const SALARY = '60000';

const MOVE = 'mutation ($input: OwnTransferInput!) { transferBetweenOwnAccounts(input: $input) { status } }';

/** What the home screen, the accounts and the activities ask for. */
const QUERIES: [file: string, name: string, variables?: object][] = [
  ['customer/overview/dashboard', 'Dashboard'],
  ['customer/overview/dashboard', 'DashboardSlow', { pendingStatuses: ['PENDING'], otherStatuses: ['COMPLETED'] }],
  ['accounts/accounts', 'Accounts'],
  ['activities/records/activities', 'Activities', { includePending: true, first: 20 }],
];

/** As the app sends it. */
function operationOf(file: string, name: string): string {
  const code = readFileSync(join(ROOT, `src/domain/${file}.generated.ts`), 'utf8');
  const [, text] = new RegExp(`^export const ${name}Document.* = gql\\((".*")\\);$`, 'm').exec(code) ?? [];
  if (!text) throw new Error(`There is no operation ${name}.`);
  return JSON.parse(text);
}

/** A bank with a state file, after so many days with purchases, salaries and an order. */
async function openBank(stateFile: string, days: number) {
  const { bank, url, close } = await startBank({ port: 0, stateFile });
  const { id: customerId } = CAST.ada;

  async function send(query: string, variables?: object) {
    const token = issueTokens(bank, { customerId, level: 'acr1' }).access_token;
    const headers = { 'content-type': 'application/json', authorization: `Bearer ${token}` };
    const body = JSON.stringify({ query, variables });
    const start = performance.now();
    const { errors } = await (await fetch(`${url}/graphql`, { method: 'POST', headers, body })).json();
    if (errors) throw new Error(errors[0].message);
    return performance.now() - start;
  }

  const fromAccountId = mainAccountOf(bank, customerId).id;
  const toAccountId = accountsOf(bank, customerId, 'goal')[0]?.id;
  const order = () =>
    send(MOVE, { input: { requestId: randomUUID(), fromAccountId, toAccountId, amount: 1, currency: 'HKD' } });

  for (let day = 0; day < days; day++) {
    bank.clock.advance(DAY);
    for (const { id } of BUSY_CUSTOMERS) {
      if (day % 30 === 0) receiveFromOtherBank(bank, mainAccountOf(bank, id), { amount: SALARY });
      const card = mainCardOf(bank, id);
      for (const amount of ['38', '52.5', '260']) {
        if (card) spend(bank, card, { kind: 'purchase', amount, merchant: 'Harbour Grocer' });
      }
    }
    await order();
  }

  const queries = QUERIES.map(([file, name, variables]) => [operationOf(file, name), variables] as const);
  return {
    order,
    async query() {
      let total = 0;
      for (const [query, variables] of queries) total += await send(query, variables);
      return total;
    },
    close,
  };
}

const REPEATS = 25;

async function timeOf(act: () => Promise<number>): Promise<number> {
  const times = [];
  for (let repeat = 0; repeat < REPEATS; repeat++) times.push(await act());
  return median(times);
}

/** What an order and the queries take after four busy years, in turns with the first day. */
export async function measureBusyYears(rounds: number) {
  const folder = mkdtempSync(join(tmpdir(), 'kiv-bench-'));
  const old = await openBank(join(folder, 'old.json'), BUSY_DAYS);
  const young = await openBank(join(folder, 'young.json'), 0);
  const orders = [];
  const queries = [];
  for (let round = 0; round < rounds; round++) {
    orders.push({ yardstick: await timeOf(young.order), value: await timeOf(old.order) });
    queries.push({ yardstick: await timeOf(young.query), value: await timeOf(old.query) });
  }
  for (const { close } of [old, young]) await close();
  rmSync(folder, { recursive: true });
  return { orders, queries };
}
