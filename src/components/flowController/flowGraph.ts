import type { TextKey } from '#/core/texts/defineTexts';

/**
 * One place in a flow. Nodes are told apart by identity, so a graph is built once, outside
 * rendering. It has no cycles.
 */
export type ScreenNode<Type extends string = string, Context = unknown> = {
  type: Type;
  /** What may follow, in the order of the go-next handlers. None on a last screen. */
  destinations?:
    | readonly ScreenNode<Type, Context>[]
    | ((context: Context | undefined) => readonly ScreenNode<Type, Context>[]);
  /** Drawn over the last screen that is not a modal one. */
  isModalScreen?: boolean;
  isExcludedFromProgressBar?: boolean;
  hideHeader?: boolean;
  customTitleTS?: TextKey;
};

export function getDestinations<Type extends string, Context>(
  { destinations }: ScreenNode<Type, Context>,
  context?: Context,
): readonly ScreenNode<Type, Context>[] | undefined {
  return typeof destinations === 'function' ? destinations(context) : destinations;
}

/** Every way from the node to a last screen. */
export function searchAllPaths<Type extends string, Context>(
  start: ScreenNode<Type, Context>,
  context?: Context,
): ScreenNode<Type, Context>[][] {
  const destinations = getDestinations(start, context);
  if (!destinations?.length) return [[start]];
  return destinations.flatMap((next) => searchAllPaths(next, context)).map((path) => [start, ...path]);
}

/** The first of the longest lists. */
export function searchLongestArray<Item>(lists: readonly Item[][]): Item[] {
  return lists.reduce((longest, list) => (list.length > longest.length ? list : longest), []);
}

/** The share of the longest way through the current screen that lies behind the customer. */
export function getProgress<Type extends string, Context>(
  history: readonly ScreenNode<Type, Context>[],
  context?: Context,
): number | undefined {
  const [first] = history;
  const current = history.at(-1);
  if (!first || !current || current.isExcludedFromProgressBar) return undefined;

  const count = (nodes: typeof history) => nodes.filter((node) => !node.isExcludedFromProgressBar).length;
  const paths = searchAllPaths(first, context).filter((path) => path.includes(current));
  return Math.min(1, count(history) / count(searchLongestArray(paths)));
}
