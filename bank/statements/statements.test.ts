import assert from 'node:assert/strict';
import { test } from 'node:test';
import { getDocument } from 'pdfjs-dist/legacy/build/pdf.mjs';
import { accountsOf, mainAccountOf } from '../accounts/accounts.ts';
import { book, settle } from '../activities/activities.ts';
import { BankAccounts } from '../activities/ledger.ts';
import { CAST } from '../customer/cast.ts';
import { CAMPAIGNS, enrol } from '../deposits/ramplet.ts';
import { printedAmount } from '../documents/printed.ts';
import { writePdf } from '../documents/writePdf.ts';
import { addDays, addMonths, daysBetween, firstOfMonth } from '../frame/time.ts';
import { beginAt } from '../testing/beginAt.ts';
import { startTestBank } from '../testing/startTestBank.ts';
import { tableOf } from './lines.ts';
import { statementsOf } from './statements.ts';

const list = (type: string) => `{ statements(input: { accountType: ${type} }) { id } }`;
const DOCUMENT = 'query ($id: ID!) { statementDocument(id: $id) { pdfBase64 } }';

async function textOf(base64: string) {
  const pdf = await getDocument({ data: new Uint8Array(Buffer.from(base64, 'base64')) }).promise;
  const texts: string[] = [];
  for (let page = 1; page <= pdf.numPages; page++) {
    const { items } = await (await pdf.getPage(page)).getTextContent();
    texts.push(...items.map((item) => ('str' in item ? item.str : '')));
  }
  return texts.join('').replace(/\s/g, '');
}

test('a month that has ended has a statement in both languages, which closes on the ledger’s balance', async (t) => {
  beginAt(t);
  const { as, bank, practice } = await startTestBank(t);
  assert.deepEqual((await as('ben').read(list('CREDIT'))).statements, []);
  for (const amount of ['1000', '2000']) enrol(bank, CAST.ben.id, CAMPAIGNS.HKD, amount);
  const closing = printedAmount((await practice.balances('ben')).main.HKD ?? 0, 'HKD');
  const next = addMonths(firstOfMonth(bank.clock.today()), 1);
  await practice.advanceClock({ days: daysBetween(bank.clock.today(), next) });

  const [{ id }] = (await as('ben').read(list('CASA'))).statements;
  const text = await textOf((await as('ben').read(DOCUMENT, { id })).statementDocument.pdfBase64);
  assert.match(text, /BenWong黃子朗/);
  // Two that began on the same day are told apart.
  assert.match(text, /Ramplet[\d/–]+\(1\).*Ramplet[\d/–]+\(2\)/);
  assert.equal(text.match(/Ownaccounts/g)?.length, 4);
  const lastDay = addDays(next, -1).split('-').reverse().join('/');
  assert.ok(text.includes(`${lastDay}Closingbalance期末結餘${closing}`), text);
  assert.equal((await as('ada').send(DOCUMENT, { id })).error.errorCode, 'FORBIDDEN');
});

test('a statement names a goal as it was called then', async (t) => {
  beginAt(t);
  const { as, bank, practice } = await startTestBank(t);
  const ada = bank.state.customers[CAST.ada.id] ?? assert.fail();
  const goal = accountsOf(bank, ada.id, 'goal').find(({ status }) => status === 'ACCOUNT_STATUS_OPEN');
  assert.ok(goal?.kind === 'goal');
  const before = goal.name;
  const titles = () =>
    statementsOf(bank, ada, 'CASA').map(
      ({ document }) =>
        document()
          .tables?.map(({ title }) => title)
          .join() ?? '',
    );
  await as('ada').read(`mutation { updateGoalAccount(input: { id: "${goal.id}", name: "Renamed" }) { id } }`);
  await practice.advanceClock({ days: 31 });
  const [latest = '', earlier = ''] = titles();
  assert.deepEqual([latest.includes('Renamed'), latest.includes(before)], [true, false]);
  assert.deepEqual([earlier.includes('Renamed'), earlier.includes(before)], [false, true]);
});

test('a name is printed without the emoji in it, for which the font has no sign', async () => {
  const facts = [['Goal 目標', 'Iceland 🏔️ trip 👍🏽3, ©']] as const;
  assert.match(await textOf(await writePdf({ title: '', facts })), /Icelandtrip3,©/);
});

test('a name is printed in Simplified Chinese too, as banks on the mainland want it', async () => {
  const facts = [['Payee 收款人', '张伟 🏔️']] as const;
  assert.match(await textOf(await writePdf({ title: '刘洋', facts })), /刘洋.*收款人张伟/);
});

test('letters that the font lacks are printed without their accents', async () => {
  const facts = [['Payee 收款人', 'Łukasz Şahin, Søren Ōe']] as const;
  assert.match(await textOf(await writePdf({ title: '', facts })), /LukaszSahin,SørenŌe/);
});

test('each line names who was paid, and what came back', async (t) => {
  const { bank } = await startTestBank(t);
  const customerId = CAST.ben.id;
  const accountId = mainAccountOf(bank, customerId).id;
  const transfer = { from: accountId, to: BankAccounts.otherBanks, unit: 'HKD', amount: 1500 } as const;
  const about = {
    __typename: 'ActivityFpsPaymentTransaction',
    customerId,
    movement: 'DEBIT',
    category: 'PeerTransfer',
  } as const;
  const names = ['Kim', 'Lee', 'Mei'];
  const [first] = names.map((counterPartyName) => book(bank, transfer, { ...about, counterPartyName }, 'PENDING'));
  settle(bank, first ?? assert.fail(), 'FAILED');

  const today = bank.clock.today();
  const printed = tableOf(bank, { customerId, accountId, unit: 'HKD', name: '' }, { first: today, last: today });
  const details = printed?.rows.slice(-4).map(([, text]) => text);
  assert.deepEqual(details, [...names.map((name) => `Transfer 轉賬 · ${name}`), 'Returned 退回 · Kim']);
});

test('a remittance names who gets it, and a direct debit is no card payment', async (t) => {
  const { bank, practice } = await startTestBank(t);
  const customerId = CAST.ada.id;
  const period = { first: bank.clock.today(), last: addDays(bank.clock.today(), 62) };
  await practice.advanceClock({ days: 62 });
  const printed = tableOf(
    bank,
    { customerId, accountId: mainAccountOf(bank, customerId).id, unit: 'HKD', name: '' },
    period,
  );
  const details = new Set(printed?.rows.map(([, text]) => text));
  for (const line of ['Transfer 轉賬 · Oliver Chan', 'Direct debit 直接扣賬 · Peak Yoga Studio']) {
    assert.ok(details.has(line), line);
  }
});

test('a credit statement asks for what was spent before its cut-off', async (t) => {
  const { as } = await startTestBank(t);
  const { creditAccountStatement, creditAccount } = await as('ada').read(`{
    creditAccountStatement { currentStatementBalance minimumAmountDue }
    creditAccount { balances { remainingStatementBalance { amount } } }
  }`);
  assert.deepEqual(creditAccountStatement, { currentStatementBalance: 11000, minimumAmountDue: 110 });
  assert.equal(creditAccount.balances.remainingStatementBalance.amount, 11000);
});

test('a statement names the days that its customer has to object', async (t) => {
  const { bank } = await startTestBank(t);
  const ada = bank.state.customers[CAST.ada.id] ?? assert.fail();
  for (const [accountType, days] of [
    ['CASA', 90],
    ['CREDIT', 60],
  ] as const) {
    assert.match(statementsOf(bank, ada, accountType)[0]?.document().notes?.join() ?? '', new RegExp(`${days} days`));
  }
});
