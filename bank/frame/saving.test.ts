/*
 * Checks when changes reach the disk and what happens if they can't. Some tests drive
 * `createSaving` alone, with a counted `write` and mocked timers, so that no real time passes.
 * Others send orders through `executeOnce` to a bank with a temporary state file, and read that
 * file back to see what would survive. A full disk is played by functions that throw `ENOSPC`.
 */
import assert from 'node:assert/strict';
import { spawnSync } from 'node:child_process';
import fs, { readFileSync } from 'node:fs';
import { syncBuiltinESMExports } from 'node:module';
import { test } from 'node:test';
import { startTestBank, temporaryStateFile } from '../testing/startTestBank.ts';
import { createBank } from './bank.ts';
import { executeOnce } from './executeOnce.ts';
import { createSaving } from './saving.ts';
import { parseStateFile } from './stateFile.ts';

test('changes are written together, and the last ones at the end', (t) => {
  t.mock.timers.enable({ apis: ['setTimeout'] });
  const write = t.mock.fn();
  const saving = createSaving(write);

  // Ten calls share one timer, because `soon` leaves a pending one alone.
  for (let change = 0; change < 10; change++) saving.soon();
  assert.equal(write.mock.callCount(), 0);
  t.mock.timers.tick(60_000);
  assert.equal(write.mock.callCount(), 1);

  saving.soon();
  saving.end();
  // `end` has written at once and cleared the timer, so this tick must not bring a third write.
  t.mock.timers.tick(60_000);
  assert.equal(write.mock.callCount(), 2);
});

test('however long writing takes, a change waits no more than a second', (t) => {
  t.mock.timers.enable({ apis: ['setTimeout'] });
  let time = 0;
  t.mock.method(performance, 'now', () => time);
  // Each write seems to take 5000 ms. At a twentieth of the time that asks for a wait of 100,000
  // ms, which the upper limit cuts to 1000.
  const write = t.mock.fn(() => {
    time += 5000;
  });
  const saving = createSaving(write);

  for (const writes of [1, 2, 3]) {
    saving.soon();
    t.mock.timers.tick(1000);
    assert.equal(write.mock.callCount(), writes);
  }
  saving.end();
});

test('an order is on the disk before anybody hears of it', (t) => {
  const stateFile = temporaryStateFile(t);
  const bank = createBank([], stateFile);
  t.after(bank.close);

  executeOnce(bank, { customerId: 'ada', operation: 'pay', requestId: '1' }, () => {
    bank.state.clockOffsetMs = 7;
    return { id: 'receipt' };
  });
  // Read straight after the order, before any timer could fire: the write must have happened
  // inside `executeOnce`.
  const { state } = parseStateFile(readFileSync(stateFile));
  assert.equal(state.clockOffsetMs, 7);
  assert.deepEqual(Object.keys(state.answers), ['ada pay 1']);
});

test('a full disk refuses an order before anything has moved', (t) => {
  const bank = createBank([], temporaryStateFile(t));
  t.after(bank.close);
  const work = t.mock.fn(() => ({ id: 'receipt' }));
  const pay = (requestId: string) => executeOnce(bank, { customerId: 'ada', operation: 'pay', requestId }, work);

  const fill = () => {
    const write = t.mock.method(fs, 'writeSync', () => {
      throw new Error('ENOSPC');
    });
    // Modules that import `writeSync` by name see the mock only after this call, and the real
    // function again only after the one below.
    syncBuiltinESMExports();
    return () => {
      write.mock.restore();
      syncBuiltinESMExports();
    };
  };
  const makeRoom = fill();
  // Restores the disk even if an assertion fails before the call further down.
  t.after(makeRoom);

  // The second attempt must fail in the same way: the first may not leave the order behind as
  // done.
  for (const attempt of ['first', 'repeat']) assert.throws(() => pay('1'), /ENOSPC/, attempt);
  assert.equal(work.mock.callCount(), 0);
  makeRoom();
  for (const _ of ['first', 'repeat']) assert.deepEqual(pay('1'), { id: 'receipt' });
  assert.equal(work.mock.callCount(), 1);
});

test('an order that the disk could not take after all is not done twice', (t) => {
  const stateFile = temporaryStateFile(t);
  const bank = createBank([], stateFile);
  t.after(bank.close);
  const work = t.mock.fn(() => ({ id: 'receipt' }));
  const pay = () => executeOnce(bank, { customerId: 'ada', operation: 'pay', requestId: '1' }, work);

  // This time the failure comes after the work, so the order is done although its sender gets an
  // error.
  const save = t.mock.method(bank, 'saveNow', () => {
    throw new Error('ENOSPC');
  });
  assert.throws(pay, /ENOSPC/);
  save.mock.restore();
  // The repeat gets the kept answer instead of a second run of the work.
  assert.deepEqual(pay(), { id: 'receipt' });
  assert.equal(work.mock.callCount(), 1);
  assert.ok(parseStateFile(readFileSync(stateFile)).state.answers['ada pay 1']);
});

test('a change that cannot be written is tried again, and ends nothing', (t) => {
  t.mock.timers.enable({ apis: ['setTimeout'] });
  const report = t.mock.method(console, 'error', () => {});
  let isFull = true;
  const write = t.mock.fn(() => {
    if (isFull) throw new Error('ENOSPC');
  });
  const saving = createSaving(write);

  saving.soon();
  // A failed write leaves the wait at 500 ms, so one tick may hold more than one attempt. That is
  // why the count below is a minimum.
  for (const _ of [1, 2]) t.mock.timers.tick(1000);
  assert.ok(write.mock.callCount() >= 2);
  // Several failures in a row are reported once, until a write succeeds.
  assert.equal(report.mock.callCount(), 1);
  isFull = false;
  t.mock.timers.tick(1000);
  assert.equal(write.mock.calls.at(-1)?.error, undefined);
  saving.end();
});

test('a question saves nothing, a change does', async (t) => {
  const { as, bank } = await startTestBank(t);
  const save = t.mock.method(bank, 'save', () => {});

  await as('ada').read('{ customer { id } }');
  assert.equal(save.mock.callCount(), 0);
  // Even an empty input counts as a change, since the operation is a mutation.
  await as('ada').read('mutation { updateCustomerMetadataPreferences(input: {}) { id } }');
  assert.ok(save.mock.callCount() > 0);
});

test('a process that ends by itself loses nothing', (t) => {
  const stateFile = temporaryStateFile(t);
  // The script exits right after the change, without asking for a save. No timer gets to fire,
  // which leaves the write to the `exit` handler.
  const script = `
    const { createBank } = await import('./bank/frame/bank.ts');
    createBank([], process.argv[1]).state.clockOffsetMs = 7;
    process.exit();`;
  spawnSync(process.execPath, ['--input-type=module', '-e', script, stateFile]);
  assert.equal(parseStateFile(readFileSync(stateFile)).state.clockOffsetMs, 7);
});
