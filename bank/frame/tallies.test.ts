import assert from 'node:assert/strict';
import { test } from 'node:test';
import { timelinesOf } from './tallies.ts';

test('a timeline is in the order of time, whenever its items were recorded, and a period ends before its end', () => {
  const record = (timestamp: string, id: number, owner = 'ada') => ({ timestamp, id, owner });
  const timelineOf = timelinesOf<ReturnType<typeof record>>(({ owner }) => owner);
  const records = [record('2027-03', 1), record('2027-01', 2), record('2027-02', 3, 'ben'), record('2027-03', 4)];
  const ids = (...period: [{ from?: string; until?: string }?]) =>
    timelineOf(records, 'ada', ...period).map(({ id }) => id);

  assert.deepEqual(ids(), [2, 1, 4]);
  records.push(record('2027-02', 5), record('2027-04', 6));
  assert.deepEqual(ids(), [2, 5, 1, 4, 6]);
  assert.deepEqual(ids({ from: '2027-02', until: '2027-04' }), [5, 1, 4]);
  assert.deepEqual(ids({ from: '2027-05' }), []);
});
