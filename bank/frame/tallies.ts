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

interface Dated {
  readonly timestamp: string;
}

function countBefore(items: readonly Dated[], timestamp: string): number {
  let [from, to] = [0, items.length];
  while (from < to) {
    const middle = (from + to) >> 1;
    if ((items[middle]?.timestamp ?? '') < timestamp) from = middle + 1;
    else to = middle;
  }
  return from;
}

/** Finds the items with a key in the order of time, also those of a period alone. */
export function timelinesOf<Item extends Dated>(keyOf: KeyOf<Item>) {
  const timelines = groupsOf(keyOf, (timeline, item) => {
    // Behind those of the same moment.
    timeline.splice(countBefore(timeline, `${item.timestamp}~`), 0, item);
  });
  return (items: readonly Item[], key: string, { from = '', until = '9' }: Partial<Period> = {}): readonly Item[] => {
    const timeline = timelines(items).get(key) ?? [];
    return timeline.slice(countBefore(timeline, from), countBefore(timeline, until));
  };
}
