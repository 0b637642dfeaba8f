import type { Period } from './seasons.ts';

/**
 * Sums up a list that only grows. Each item is looked at once, so only by what never changes in it. Nothing of this is
 * stored: it cannot disagree with the list.
 */
export function tallyOf<Item, Tally>(start: () => Tally, count: (tally: Tally, item: Item) => void) {
  const tallies = new WeakMap<readonly Item[], { tally: Tally; counted: number }>();

  return (items: readonly Item[]): Tally => {
    let known = tallies.get(items);
    if (!known || known.counted > items.length) known = { tally: start(), counted: 0 };
    tallies.set(items, known);
    for (const item of items.slice(known.counted)) count(known.tally, item);
    known.counted = items.length;
    return known.tally;
  };
}

type KeyOf<Item> = (item: Item) => string | undefined;

function groupsOf<Item>(keyOf: KeyOf<Item>, add: (group: Item[], item: Item) => void) {
  return tallyOf<Item, Map<string, Item[]>>(
    () => new Map(),
    (groups, item) => {
      const key = keyOf(item);
      if (key === undefined) return;
      const group = groups.get(key) ?? [];
      groups.set(key, group);
      add(group, item);
    },
  );
}

/** Finds the items with a key, in the order of the list. */
export function indexOf<Item>(keyOf: KeyOf<Item>) {
  const groups = groupsOf(keyOf, (group, item) => group.push(item));
  return (items: readonly Item[], key: string): readonly Item[] => groups(items).get(key) ?? [];
}

/** The same by a key that items get, change or lose later: whoever changes one names it to `review`. */
export function changingIndexOf<Item>(keyOf: KeyOf<Item>) {
  function add(groups: Map<string, Set<Item>>, item: Item) {
    const key = keyOf(item);
    if (key !== undefined) groups.set(key, (groups.get(key) ?? new Set()).add(item));
  }
  const known = tallyOf<Item, Map<string, Set<Item>>>(() => new Map(), add);
  return {
    review: (items: readonly Item[], item: Item) => add(known(items), item),
    find(items: readonly Item[], key: string): Item[] {
      const group = known(items).get(key) ?? new Set();
      for (const item of group) if (keyOf(item) !== key) group.delete(item);
      return [...group];
    },
  };
}

/** Finds what falls due, and when. An item waits from the start or never, and not again once that is over. */
export function waitingIn<Item>(dueOf: (item: Item) => string | undefined) {
  const known = tallyOf<Item, Set<Item>>(
    () => new Set(),
    (waiting, item) => waiting.add(item),
  );
  return function* (items: readonly Item[]): Iterable<[item: Item, due: string]> {
    const waiting = known(items);
    for (const item of waiting) {
      const due = dueOf(item);
      if (due) yield [item, due];
      else waiting.delete(item);
    }
  };
}

/** Of items in the order of time. */
export function countBefore<Item>(items: readonly Item[], timeOf: (item: Item) => string, moment: string): number {
  let [from, to] = [0, items.length];
  while (from < to) {
    const middle = (from + to) >> 1;
    const item = items[middle];
    if (item && timeOf(item) < moment) from = middle + 1;
    else to = middle;
  }
  return from;
}

/** Behind those of the same moment. */
export const insertInTime = <Item>(items: Item[], timeOf: (item: Item) => string, item: Item) =>
  void items.splice(countBefore(items, timeOf, `${timeOf(item)}~`), 0, item);

interface Dated {
  readonly timestamp: string;
}

const timestampOf = ({ timestamp }: Dated) => timestamp;

/** Finds the items with a key in the order of time, also those of a period alone. */
export function timelinesOf<Item extends Dated>(keyOf: KeyOf<Item>) {
  const timelines = groupsOf(keyOf, (timeline, item) => insertInTime(timeline, timestampOf, item));
  return (items: readonly Item[], key: string, { from = '', until = '9' }: Partial<Period> = {}): readonly Item[] => {
    const timeline = timelines(items).get(key) ?? [];
    return timeline.slice(countBefore(timeline, timestampOf, from), countBefore(timeline, timestampOf, until));
  };
}
