import assert from 'node:assert/strict';
import { test } from 'node:test';
import { temporaryStateFile } from '../testing/startTestBank.ts';
import { createBank } from './bank.ts';
import type { Domain } from './domain.ts';
import { addMonths, DAY, dayOf, later } from './time.ts';

test('what falls due runs in order, each at its own time, also work that it brings about', () => {
  const start = new Date();
  const log: string[] = [];
  const queue = new Set([5, 1, 30]);
  const domain: Domain = {
    name: 'queue',
    dueWork: ({ clock }) =>
      [...queue].map((day) => ({
        at: later(start, day * DAY),
        run() {
          queue.delete(day);
          if (day === 1) queue.add(3);
          log.push(clock.now().toISOString());
        },
      })),
  };

  const { clock } = createBank([domain]);
  clock.advance(10 * DAY);

  assert.deepEqual(
    log,
    [1, 3, 5].map((day) => later(start, day * DAY)),
  );
  assert.ok(clock.now().toISOString() >= later(start, 10 * DAY));
});

test('work that comes about late runs when it does, so that the past stays as it was', (t) => {
  const start = new Date();
  const ran: string[] = [];
  let due: string | undefined;
  const late: Domain = {
    name: 'late',
    dueWork: ({ clock }) => {
      const run = () => {
        due = undefined;
        ran.push(clock.now().toISOString());
      };
      return due ? [{ at: due, run }] : [];
    },
  };

  const stateFile = temporaryStateFile(t);
  const first = createBank([late], stateFile);
  first.clock.advance(10 * DAY);
  due = later(start, DAY);
  first.clock.advance(DAY);
  first.close();

  // It may also come about right before the bank stops.
  due = later(start, 2 * DAY);
  const second = createBank([late], stateFile);
  second.clock.runDueWork();
  second.close();
  assert.deepEqual(
    ran.map((at) => [10, 11].findLast((day) => at >= later(start, day * DAY))),
    [10, 11],
  );
});

test('work that fails is logged once, and stops nothing else', (t) => {
  const logged = t.mock.method(console, 'error', () => {});
  const at = later(new Date(), DAY);
  const queue = new Set(['first', 'broken', 'taken off', 'untried', 'last']);
  const jobs: Domain = {
    name: 'jobs',
    dueWork: () =>
      [...queue].map((job) => ({
        at,
        run() {
          if (job !== 'broken') queue.delete(job);
          if (job === 'broken' || job === 'taken off') assert.fail(job);
        },
      })),
  };

  const { clock } = createBank([{ name: 'unlisted', dueWork: () => assert.fail('no list') }, jobs]);
  clock.advance(2 * DAY);

  assert.deepEqual([...queue], ['broken']);
  assert.equal(clock.runDueWork(), false);
  assert.equal(logged.mock.callCount(), 3);
});

test('days are Hong Kong days, and a short month ends on its last day', () => {
  assert.equal(dayOf('2027-03-13T15:59:59.999Z'), '2027-03-13');
  assert.equal(dayOf('2027-03-13T16:00:00.000Z'), '2027-03-14');
  assert.deepEqual(
    [1, 2, 13, -2].map((months) => addMonths('2027-01-31', months)),
    ['2027-02-28', '2027-03-31', '2028-02-29', '2026-11-30'],
  );
});
