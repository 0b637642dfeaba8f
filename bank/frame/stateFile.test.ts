import assert from 'node:assert/strict';
import { spawn } from 'node:child_process';
import { randomUUID } from 'node:crypto';
import { once } from 'node:events';
import fs, { appendFileSync, existsSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import { syncBuiltinESMExports } from 'node:module';
import { test } from 'node:test';
import { accountsOf, mainAccountOf } from '../accounts/accounts.ts';
import { balanceOf } from '../activities/ledger.ts';
import { CAST } from '../customer/cast.ts';
import { sendOneInEachStatus } from '../remit/seed.ts';
import { assertSound } from '../testing/assertSound.ts';
import { startTestBank, temporaryStateFile, until } from '../testing/startTestBank.ts';
import { createBank } from './bank.ts';
import { executeOnce } from './executeOnce.ts';
import { parseStateFile } from './stateFile.ts';
import { DAY } from './time.ts';

const CHILD = `
  const { startBank } = await import('./bank/server.ts');
  console.log((await startBank({ port: 0, stateFile: process.argv[1] })).url);`;
const MOVE = 'mutation ($input: OwnTransferInput!) { transferBetweenOwnAccounts(input: $input) { status } }';

test('whenever the bank is killed, no answered order is lost and none is booked twice', async (t) => {
  const stateFile = temporaryStateFile(t);
  const { bank, close, tokenOf } = await startTestBank(t, { stateFile });
  const { ada } = CAST;
  const goalId = accountsOf(bank, ada.id, 'goal')[0]?.id ?? '';
  const input = { fromAccountId: mainAccountOf(bank, ada.id).id, toAccountId: goalId, amount: 1, currency: 'HKD' };
  const saved = balanceOf(bank, goalId, 'HKD');
  const authorization = `Bearer ${tokenOf('ada')}`;
  await close();

  const sent: string[] = [];
  const answered = new Set<string>();
  async function order(url: string, requestId: string) {
    const body = JSON.stringify({ query: MOVE, variables: { input: { ...input, requestId } } });
    const headers = { 'content-type': 'application/json', authorization };
    const { data } = await (await fetch(`${url}/graphql`, { method: 'POST', headers, body })).json();
    assert.equal(data?.transferBetweenOwnAccounts.status, 'COMPLETED');
    answered.add(requestId);
  }

  for (const orders of [1, 20]) {
    const child = spawn(process.execPath, ['--input-type=module', '-e', CHILD, stateFile]);
    t.after(() => child.kill('SIGKILL'));
    const url = String((await once(child.stdout, 'data'))[0]).trim();
    const enough = answered.size + orders;
    const send = async () => {
      while (true) {
        const requestId = randomUUID();
        sent.push(requestId);
        await order(url, requestId);
        if (answered.size >= enough) child.kill('SIGKILL');
      }
    };
    await Promise.allSettled([send(), send(), send()]);
    assert.ok(answered.size >= enough);
  }

  const after = await startTestBank(t, { stateFile });
  const kept = Object.keys(after.bank.state.answers).map((key) => key.split(' ').at(-1) ?? '');
  assert.deepEqual(
    [...answered].filter((id) => !kept.includes(id)),
    [],
  );
  assert.equal(balanceOf(after.bank, goalId, 'HKD').minus(saved).toNumber(), kept.length);
  for (const requestId of sent) await order(after.url, requestId);
  assert.equal(balanceOf(after.bank, goalId, 'HKD').minus(saved).toNumber(), sent.length);
  assertSound(after.bank);
});

test('an order stores all that has fallen due before it, so that nothing is done twice after a crash', async (t) => {
  const stateFile = temporaryStateFile(t);
  const { bank, as } = await startTestBank(t, { stateFile });
  const { id } = CAST.ada;
  sendOneInEachStatus(bank, id);
  const accounts = { fromAccountId: mainAccountOf(bank, id).id, toAccountId: accountsOf(bank, id, 'goal')[0]?.id };
  const rejected = { ...accounts, requestId: randomUUID(), amount: 1111, currency: 'HKD' };
  assert.equal((await as('ada').read(MOVE, { input: rejected })).transferBetweenOwnAccounts.status, 'PENDING');

  // Until the next order, nothing else can write.
  bank.clock.advance(90 * DAY);
  executeOnce(bank, { customerId: id, operation: 'pay', requestId: randomUUID() }, () => ({}));
  assert.deepEqual(parseStateFile(readFileSync(stateFile)).state, JSON.parse(JSON.stringify(bank.state)));
});

test('a line that was not finished is dropped, other damage puts the file aside', (t) => {
  const stateFile = temporaryStateFile(t);
  const restart = (damage: () => void = () => {}) => {
    damage();
    const bank = createBank([], stateFile);
    const { clockOffsetMs } = bank.state;
    bank.state.clockOffsetMs += 1;
    bank.close();
    return clockOffsetMs;
  };
  const read = () => readFileSync(stateFile, 'utf8');
  const withoutEnd = () => writeFileSync(stateFile, JSON.stringify(JSON.parse(read().split('\n')[0] ?? '')));

  assert.deepEqual([restart(), restart(), restart(() => appendFileSync(stateFile, '[[["clockOff'))], [0, 1, 2]);
  // What lacks the line's first sector may lack less than a whole one.
  const tornLines = [`[[["clockOff${' '.repeat(600)}]]\n`, `${' '.repeat(40)}setMs"],9]]\n`];
  assert.deepEqual(
    tornLines.map((line) => restart(() => appendFileSync(stateFile, line))),
    [3, 4],
  );
  assert.equal(restart(withoutEnd), 1);
  assert.equal(restart(), 2);
  assert.equal(existsSync(`${stateFile}.old`), false);
  assert.equal(
    restart(() => writeFileSync(stateFile, read().replace('[[', '[{'))),
    0,
  );
  assert.equal(existsSync(`${stateFile}.old`), true);
});

test('a long file is written anew, with what was ordered meanwhile', async (t) => {
  const stateFile = temporaryStateFile(t);
  const bank = createBank([], stateFile);
  t.after(bank.close);
  let longest = 0;
  function order() {
    bank.state.answers.last = String(++bank.state.clockOffsetMs).repeat(1000);
    bank.saveNow();
    const { size } = statSync(stateFile);
    longest = Math.max(longest, size);
    return size < longest;
  }

  await until(order, 'a shorter file');
  order();
  assert.deepEqual(parseStateFile(readFileSync(stateFile)).state, bank.state);
});

test('half a new file is not left to fill the disk, and the old one goes on', async (t) => {
  const stateFile = temporaryStateFile(t);
  const newFile = `${stateFile}.new`;
  writeFileSync(newFile, '{"state":');
  const bank = createBank([], stateFile);
  t.after(bank.close);
  assert.equal(existsSync(newFile), false);
  bank.saveNow();

  const report = t.mock.method(console, 'error', () => {});
  const rename = t.mock.method(fs, 'renameSync', () => {
    throw new Error('ENOSPC');
  });
  syncBuiltinESMExports();
  t.after(() => {
    rename.mock.restore();
    syncBuiltinESMExports();
  });
  function order() {
    bank.state.answers.last = String(++bank.state.clockOffsetMs).repeat(1000);
    bank.saveNow();
    return report.mock.callCount() > 0;
  }
  await until(order, 'a failure');
  assert.equal(existsSync(newFile), false);
  order();
  assert.deepEqual(parseStateFile(readFileSync(stateFile)).state, bank.state);
});
