type RotationItem = {
  readonly id: string;
  readonly maxDisplayTimes: number;
  readonly timesBeforeRotate: number;
};

/**
 * Which item shows next, given the ids shown so far, oldest first. With `resetHistory` every item is
 * used up and the rotation starts over: the caller then empties its history.
 */
export function findNextId(spec: readonly RotationItem[], history: readonly string[]) {
  let queue = [...spec];

  for (const id of history) {
    const item = queue.find((queued) => queued.id === id);
    const original = spec.find((specified) => specified.id === id);
    if (!item || !original) continue;

    const shown = { id, maxDisplayTimes: item.maxDisplayTimes - 1, timesBeforeRotate: item.timesBeforeRotate - 1 };
    const others = queue.filter((queued) => queued !== item);
    if (shown.maxDisplayTimes <= 0) queue = others;
    else if (shown.timesBeforeRotate <= 0)
      queue = [...others, { ...shown, timesBeforeRotate: original.timesBeforeRotate }];
    else queue = queue.map((queued) => (queued === item ? shown : queued));

    if (queue.length === 0) return { id: spec[0]?.id, resetHistory: true };
  }
  return { id: queue[0]?.id, resetHistory: false };
}
