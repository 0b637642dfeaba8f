import assert from 'node:assert/strict';
import { randomUUID } from 'node:crypto';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { TestContext } from 'node:test';
import { setTimeout as sleep } from 'node:timers/promises';
import { createClient } from 'graphql-ws';
import { WebSocket } from 'ws';
import { CAST, type CastName } from '../customer/cast.ts';
import type { Bank } from '../frame/bank.ts';
import { apply, changesBetween, copy } from '../frame/changes.ts';
import { SECOND } from '../frame/time.ts';
import { CHECKS, type Order } from '../identity/checks.ts';
import { issueTokens } from '../identity/tokens.ts';
import { createPracticeClient } from '../practice/client.ts';
import { type BankOptions, startBank } from '../server.ts';
import { letMidnightPass } from './letMidnightPass.ts';

const LONGEST_TEST_MS = 30 * SECOND;

export async function until(condition: () => boolean, what: string): Promise<void> {
  for (let waited = 0; !condition(); waited += 20) {
    assert.ok(waited < 10_000, `Waited in vain for ${what}.`);
    await sleep(20);
  }
}

export function temporaryStateFile(t: TestContext): string {
  const folder = mkdtempSync(join(tmpdir(), 'kiv-bank-'));
  t.after(() => rmSync(folder, { recursive: true }));
  t.mock.method(console, 'log', () => {});
  return join(folder, 'state.json');
}

/** An order writes only those old records of a history that were named. Here it is held to that. */
function checkNamedChanges(bank: Bank) {
  const { reserve, changed, saveNow } = bank;
  let before: object | undefined;
  const named = new Set<object>();
  const listHistories = () => bank.domains.flatMap((domain) => domain.histories?.(bank.state) ?? []);

  bank.reserve = () => {
    reserve();
    named.clear();
    before = copy(listHistories());
  };
  bank.changed = (record) => {
    changed(record);
    named.add(record);
  };
  bank.saveNow = () => {
    saveNow();
    if (!before) return;
    const histories = listHistories();
    apply(before, copy(changesBetween(before, histories, { histories, changed: named })));
    assert.deepEqual(changesBetween(before, histories), [], 'An order has changed an old record and not named it.');
    before = undefined;
  };
}

/** Sends operations as the app does. */
function createApi(endpoint: string, getToken: (stepUpRequestId?: string) => string | null) {
  async function send(query: string, variables?: object, requestId: string = randomUUID(), stepUpRequestId?: string) {
    const token = getToken(stepUpRequestId);
    const response = await fetch(endpoint, {
      method: 'POST',
      headers: {
        'content-type': 'application/json',
        'x-request-id': requestId,
        ...(token && { authorization: `Bearer ${token}` }),
      },
      body: JSON.stringify({ query, variables }),
    });
    const { data, errors } = JSON.parse(await response.text());
    const error = errors?.[0].extensions;
    if (error?.errorCode === 'STEP_UP_REQUIRED') {
      const order = query.match(/\w+/g)?.find((word): word is Order => Object.hasOwn(CHECKS, word));
      assert.ok(
        order && CHECKS[order].asks === 'stepUp',
        `identity/checks.ts doesn’t say that ${order} needs a step-up.`,
      );
    }
    return { status: response.status, data, error };
  }

  /** Passes the step-up that the bank may ask for, and sends the same again, as the app does. */
  async function confirm(query: string, variables?: object, requestId: string = randomUUID()) {
    const answer = await send(query, variables, requestId);
    if (answer.error?.errorCode !== 'STEP_UP_REQUIRED') return answer;
    return send(query, variables, requestId, answer.error.additionalData.userActionReferenceId);
  }

  return {
    send,
    confirm,
    /** The data of an operation that must succeed. */
    async read(query: string, variables?: object) {
      const { data, error } = await confirm(query, variables);
      assert.equal(error, undefined);
      return data;
    },
    errorCode: async (query: string, variables?: object) => (await send(query, variables)).error?.errorCode,
    /** As `errorCode`, for a customer who passes the step-up. */
    refusalOf: async (query: string, variables?: object) => (await confirm(query, variables)).error?.errorCode,
  };
}

/** A real bank on a free port, which closes with the test. */
export async function startTestBank(t: TestContext, options: Partial<BankOptions> = {}) {
  await letMidnightPass(LONGEST_TEST_MS);
  const { bank, url, close } = await startBank({ port: 0, ...options });
  t.after(close);
  checkNamedChanges(bank);
  const tokenOf = (name: CastName, stepUpRequestId?: string) =>
    issueTokens(bank, { customerId: CAST[name].id, level: stepUpRequestId ? 'acr2' : 'acr1', stepUpRequestId })
      .access_token;

  /** Gives the list that the events will arrive in. */
  async function subscribe(name: CastName) {
    const events: { payloadType: string; payload: Record<string, unknown> }[] = [];
    const client = createClient({
      url: `${url.replace('http', 'ws')}/graphql`,
      webSocketImpl: WebSocket,
      connectionParams: { authorization: `Bearer ${tokenOf(name)}` },
      retryAttempts: 0,
    });
    const listeners = bank.events.listenerCount(CAST[name].id);
    client.subscribe<{ event: (typeof events)[number] }>(
      { query: 'subscription { event { payloadType payload } }' },
      { next: ({ data }) => data && events.push(data.event), error() {}, complete() {} },
    );
    await until(() => bank.events.listenerCount(CAST[name].id) > listeners, 'the subscription');
    return events;
  }

  return {
    bank,
    url,
    close,
    subscribe,
    tokenOf,
    practice: createPracticeClient(url),
    /** Each call has a fresh token, so that moving the clock logs nobody out. */
    as: (name: CastName) => createApi(`${url}/graphql`, (stepUpRequestId) => tokenOf(name, stepUpRequestId)),
    withToken: (token: string | null, path = '/graphql') => createApi(url + path, () => token),
  };
}

export type TestBank = Awaited<ReturnType<typeof startTestBank>>;
