import assert from 'node:assert/strict';
import { test } from 'node:test';
import { startTestBank } from '../testing/startTestBank.ts';

const SEARCH = 'query ($input: String!) { autocompleteAddress(input: $input) { infoText } }';
const PRICE = 'query ($input: OnboardingLoanInput!) { cashLoanOnboardingEstimate(input: $input) { __typename } }';

test('an endless text and an absurd amount are refused before anything reads them', async (t) => {
  const ada = (await startTestBank(t)).as('ada');
  assert.equal(await ada.errorCode(SEARCH, { input: 'a'.repeat(20_000) }), undefined);
  assert.equal(await ada.errorCode(SEARCH, { input: 'a'.repeat(20_001) }), 'UNKNOWN_ERROR');
  assert.equal((await ada.send(SEARCH, { input: 'a'.repeat(3_000_000) })).status, 413);
  assert.equal(await ada.errorCode(PRICE, { input: { amount: 5_000, tenor: 12 } }), undefined);
  const { error } = await ada.send(PRICE, { input: { amount: 99_999_999_999_999, tenor: 12 } });
  assert.match(JSON.stringify(error), /at most 10000000000/);
});

test('the id of an order, which is kept for ever, is short', async (t) => {
  const ada = (await startTestBank(t)).as('ada');
  const open = 'mutation ($id: ID!) { createGoal(input: { requestId: $id, name: "Trip" }) { id } }';
  assert.equal(await ada.errorCode(open, { id: 'a'.repeat(100) }), undefined);
  assert.equal(await ada.errorCode(open, { id: 'a'.repeat(101) }), 'UNKNOWN_ERROR');
});

test('a text that stands in the operation itself counts as one among its variables', async (t) => {
  const ada = (await startTestBank(t)).as('ada');
  const name = (text: string) =>
    ada.send(`mutation { createGoal(input: { requestId: "${text.length}", name: "${text}" }) { id name } }`);
  assert.equal((await name('\u202ETrip\u202C')).data.createGoal.name, 'Trip');
  assert.match(JSON.stringify((await name('a'.repeat(20_001))).error), /text of name is too long/);
});

test('an operation that would keep the bank busy is refused to anybody, however it is written', async (t) => {
  const nobody = (await startTestBank(t)).withToken(null);
  const repeat = (count: number, write: (index: number) => string) => [...Array(count).keys()].map(write).join(' ');
  const doubling = repeat(20, (level) => `fragment F${level} on Query { ...F${level + 1} ...F${level + 1} }`);
  for (const [operation, code] of [
    [`{ ${repeat(20, (index) => `a${index}: deviceIpAddress`)} }`, undefined],
    [`{ ${repeat(300, (index) => `a${index}: deviceIpAddress`)} }`, 'UNKNOWN_ERROR'],
    [`{ ${repeat(3, (index) => `a${index}: __schema { types { name } }`)} }`, 'UNKNOWN_ERROR'],
    [`{ ${repeat(5_000, () => 'deviceIpAddress')} }`, 'UNKNOWN_ERROR'],
    [`{ ...F0 } ${doubling} fragment F20 on Query { deviceIpAddress }`, 'UNKNOWN_ERROR'],
  ] as const) {
    assert.equal(await nobody.errorCode(operation), code, operation.slice(0, 40));
  }
});

test('nobody waits for the documents that somebody else has asked for', async (t) => {
  const { as } = await startTestBank(t);
  const { statements } = await as('ada').read('{ statements(input: { accountType: CASA }) { id } }');
  const documents = statements
    .slice(0, 4)
    .map(({ id }: { id: string }, index: number) => `a${index}: statementDocument(id: "${id}") { pdfBase64 }`);
  const answered: string[] = [];
  const ask = (who: 'ada' | 'ben', query: string) =>
    as(who)
      .read(query)
      .then(() => answered.push(who));
  await Promise.all([ask('ada', `{ ${documents.join(' ')} }`), ask('ben', '{ customer { firstName } }')]);
  assert.deepEqual(answered, ['ben', 'ada']);
});

test('a strange name and an endless delay are answered, not tripped over', async (t) => {
  const ada = (await startTestBank(t)).as('ada');
  const { monthlySummaries } = await ada.read('{ monthlySummaries(categories: ["constructor"]) { amount } }');
  assert.equal(monthlySummaries[0].amount, 0);
  const { error } = await ada.send('{ fundDocument(isin: "KVASIHYBHD01", type: "constructor") }');
  assert.match(error.message, /no fund document/);
  const terms = 'principal: 1000, tenor: 12, apr: 0.1, interestRate: 0.1, oneTimeFee: 0, holidayMonths: 2147483647';
  const simulation = `{ simulatedInstallmentBreakdown(input: { ${terms} }) { __typename } }`;
  assert.equal(await ada.errorCode(simulation), 'ERR_LOC_102_001');
});
