type Key = string | number;
type Container = Record<Key, unknown>;

/** At a path: nothing more removes what is there, one value sets it, and a count with a list replaces so many items. */
export type Change = readonly [
  path: readonly Key[],
  ...to: [] | [value: unknown] | [removed: number, added: unknown[]],
];

/** How far an item is looked for that a list has moved up or down. What moved further is written again. */
const NEIGHBOURHOOD = 50;

const isContainer = (value: unknown): value is Container => typeof value === 'object' && value !== null;

const areAlike = (before: unknown, now: unknown): boolean =>
  isContainer(before) && isContainer(now) && Array.isArray(before) === Array.isArray(now);

/** As if both had gone through JSON, which knows no `undefined`. */
function isSame(before: unknown, now: unknown): boolean {
  if (before === now) return true;
  if (!areAlike(before, now)) return false;
  if (Array.isArray(before)) return areItemsSame(before, now as unknown[]);
  return areFieldsSame(before as Container, now as Container);
}

function areItemsSame(before: readonly unknown[], now: readonly unknown[]): boolean {
  if (before.length !== now.length) return false;
  for (let index = 0; index < now.length; index++) {
    const value = now[index];
    if (before[index] !== value && !isSame(before[index], value)) return false;
  }
  return true;
}

function areFieldsSame(before: Container, now: Container): boolean {
  let fields = 0;
  for (const key in now) {
    const value = now[key];
    if (value === undefined) continue;
    if (before[key] !== value && !isSame(before[key], value)) return false;
    fields++;
  }
  for (const key in before) if (before[key] !== undefined) fields--;
  return fields === 0;
}

/** A copy for later comparison. Texts are shared, so it takes little room. */
export function copy<Value>(value: Value): Value {
  if (!isContainer(value)) return value;
  if (Array.isArray(value)) return value.map(copy) as Value;
  const result: Container = {};
  for (const key in value) if (value[key] !== undefined) result[key] = copy(value[key]);
  return result as Value;
}

/** How many items further on `list` has the same as `item`, or 0. */
function distanceTo(item: unknown, list: readonly unknown[], from: number): number {
  const end = Math.min(list.length, from + NEIGHBOURHOOD);
  for (let index = from + 1; index < end; index++) if (isSame(item, list[index])) return index - from;
  return 0;
}

/** What need not be looked for. */
export interface Known {
  /** Lists that have only grown, but for the records in `changed`. */
  histories: readonly unknown[];
  changed: ReadonlySet<unknown>;
}

/** What turns `before` into `now`. With what is `known`, that takes no longer as histories grow. */
export function changesBetween(before: object, now: object, known?: Known): Change[] {
  const changes: Change[] = [];
  const path: Key[] = [];

  function compare(old: unknown, value: unknown, key: Key) {
    if (old === value) return;
    path.push(key);
    if (!areAlike(old, value)) changes.push(value === undefined ? [[...path]] : [[...path], value]);
    else if (Array.isArray(old)) compareItems(old, value as unknown[]);
    else compareFields(old as Container, value as Container);
    path.pop();
  }

  function compareFields(old: Container, value: Container) {
    for (const key in value) compare(old[key], value[key], key);
    for (const key in old) if (!(key in value)) compare(old[key], undefined, key);
  }

  function compareHistory(old: readonly unknown[], value: readonly unknown[]) {
    for (const record of known?.changed ?? []) {
      const index = value.lastIndexOf(record);
      if (index >= 0 && index < old.length) compare(old[index], record, index);
    }
    if (value.length > old.length) changes.push([[...path, old.length], 0, value.slice(old.length)]);
  }

  function compareItems(old: readonly unknown[], value: readonly unknown[]) {
    if (known?.histories.includes(value)) return compareHistory(old, value);
    let from = 0;
    let to = 0;
    const replace = (removed: number, added: number) => {
      changes.push([[...path, to], removed, value.slice(to, to + added)]);
      from += removed;
      to += added;
    };
    while (from < old.length && to < value.length) {
      if (!isSame(old[from], value[to])) {
        const removed = distanceTo(value[to], old, from);
        const added = removed ? 0 : distanceTo(old[from], value, to);
        if (removed || added) replace(removed, added);
        else compare(old[from], value[to], to);
        if (removed || added) continue;
      }
      from++;
      to++;
    }
    if (from < old.length || to < value.length) replace(old.length - from, value.length - to);
  }

  compareFields(before as Container, now as Container);
  return changes;
}

function replaceItems(list: unknown[], index: number, removed: number, added: readonly unknown[]) {
  const rest = list.splice(index).slice(removed);
  // One by one, since a call takes only so many arguments.
  for (const items of [added, rest]) for (const item of items) list.push(item);
}

export function apply(target: object, changes: readonly Change[]): void {
  for (const [path, ...to] of changes) {
    const last = path.at(-1) as Key;
    const parent = path.slice(0, -1).reduce<Container>((value, key) => value[key] as Container, target as Container);
    if (to.length === 2) replaceItems(parent as unknown as unknown[], last as number, ...to);
    else if (to.length === 1) parent[last] = to[0];
    else delete parent[last];
  }
}
