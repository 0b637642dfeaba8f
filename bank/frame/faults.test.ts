import assert from 'node:assert/strict';
import { test } from 'node:test';
import { startTestBank } from '../testing/startTestBank.ts';

const SET_LOCALE = `mutation SetLocale {
  updateCustomerMetadataPreferences(input: { preferences: { locale: "zh-Hant" } }) { id }
}`;

const CASES = [
  { kind: 'slow', outcome: 'data', isDone: true },
  { kind: 'drop', outcome: 'TypeError', isDone: false },
  { kind: 'lost', outcome: 'TypeError', isDone: true },
  { kind: 'expired', outcome: '401 UNAUTHENTICATED', isDone: false },
  { kind: 'code', outcome: '200 ERR_PAY_001', isDone: false },
  { kind: 'empty', outcome: 'no data', isDone: false },
  { kind: 'nonsense', outcome: 'SyntaxError', isDone: false },
] as const;

for (const { kind, outcome, isDone } of CASES) {
  test(`the fault "${kind}" gives ${outcome} once, and the work is ${isDone ? '' : 'not '}done`, async (t) => {
    const { as, practice } = await startTestBank(t);
    const attempt = () =>
      as('ada')
        .send(SET_LOCALE)
        .then(({ status, data, error }) => {
          if (error) return `${status} ${error.errorCode}`;
          return data ? 'data' : 'no data';
        })
        .catch((error) => error.name);
    await practice.addFault({ kind, operation: 'SetLocale', ms: 300, code: 'ERR_PAY_001' });

    const start = performance.now();
    assert.equal(await attempt(), outcome);
    if (kind === 'slow') assert.ok(performance.now() - start >= 290);
    assert.equal((await practice.customer('ada')).locale, isDone ? 'zh-Hant' : 'en-US');
    assert.equal(await attempt(), 'data');
  });
}

test('a fault counts only the calls of its customer and operation', async (t) => {
  const { as, practice } = await startTestBank(t);
  await practice.addFault({ kind: 'code', operation: 'SetLocale', customer: 'ben', times: 2 });

  await as('ada').read(SET_LOCALE);
  await as('ben').read('query Other { customer { id } }');
  assert.equal(await as('ben').errorCode(SET_LOCALE), 'UNKNOWN_ERROR');
  assert.equal(await as('ben').errorCode(SET_LOCALE), 'UNKNOWN_ERROR');
  await as('ben').read(SET_LOCALE);
});

test('a fault on every address leaves the switches within reach', async (t) => {
  const { url, practice } = await startTestBank(t);
  const download = async () => (await fetch(`${url}/static/landing.png`)).bytes();
  await practice.addFault({ kind: 'drop', operation: '/', times: 100 });

  await assert.rejects(download());
  await practice.clearFaults();
  await download();
});
