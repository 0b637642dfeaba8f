import assert from 'node:assert/strict';
import { test } from 'node:test';
import { apply, changesBetween, copy } from './changes.ts';

type Row = { id: number; status?: string; parts: number[] };

const row = (id: number): Row => ({ id, status: 'OPEN', parts: [id] });
const rows = (count: number) => Array.from({ length: count }, (_, id) => row(id));
const ruleOut = (list: Row[], ...ids: number[]) => list.filter(({ id }) => !ids.includes(id));

test('what has changed is found, and kept short', () => {
  const cases: [name: string, before: object, change: (state: { list: Row[] } & Record<string, unknown>) => void][] = [
    ['nothing', {}, () => {}],
    ['a field', {}, ({ list }) => Object.assign(list[3] ?? {}, { status: 'DONE' })],
    ['a field that is gone', {}, ({ list }) => delete list[3]?.status],
    ['a field without a value', {}, ({ list }) => Object.assign(list[3] ?? {}, { status: undefined })],
    ['a new item', {}, ({ list }) => list.push(row(99))],
    ['a new item in front', {}, ({ list }) => list.unshift(row(99))],
    ['an old item and a new one', {}, ({ list }) => Object.assign(list[0] ?? {}, { parts: [] }) && list.push(row(99))],
    ['items that are gone', {}, (state) => Object.assign(state, { list: ruleOut(state.list, 0, 7, 8, 9, 39) })],
    [
      'one that is gone and a new one',
      {},
      (state) => Object.assign(state, { list: [...ruleOut(state.list, 7), row(99)] }),
    ],
    ['a list in place of nothing', { more: null }, (state) => Object.assign(state, { more: [1] })],
    ['a record in place of a list', { more: [1] }, (state) => Object.assign(state, { more: { 0: 1 } })],
    ['no list any more', { more: [1] }, (state) => delete state.more],
  ];
  for (const [name, rest, change] of cases) {
    const state = { list: rows(40), ...rest };
    const stored = copy(state);
    change(state);
    const line = JSON.stringify(changesBetween(stored, state));
    assert.ok(line.length < 200, `${name}: ${line}`);
    apply(stored, JSON.parse(line));
    assert.deepEqual(stored, JSON.parse(JSON.stringify(state)), name);
    assert.deepEqual(changesBetween(stored, state), [], name);
  }
});

test('a list of any length can be stored in one go', () => {
  const stored = { list: [1] };
  apply(stored, changesBetween(stored, { list: Array.from({ length: 300_000 }, (_, index) => index) }));
  assert.equal(stored.list.length, 300_000);
});
