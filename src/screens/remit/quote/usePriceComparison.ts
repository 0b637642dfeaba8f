/*
 * Sorts the price comparisons of a quote by delta, lowest first, and picks out what the screens
 * show: the largest saving, the entries with the largest and smallest saving, and a provider that
 * is cheaper.
 */
import { isDefined } from '#/components/strings/isDefined';

type Comparison = { amounts: { amountDelta: number } };

const MAX_COMPARISONS = 8;
const deltaOf = ({ amounts }: Comparison) => amounts.amountDelta;

/** A negative delta is what the customer saves against that provider. */
export function usePriceComparison<Entry extends Comparison>({
  comparisons,
}: {
  comparisons?: readonly (Entry | null)[] | null;
}) {
  const entries = (comparisons ?? []).filter(isDefined);
  const sorted = [...entries].sort((a, b) => deltaOf(a) - deltaOf(b));
  const lowestDelta = sorted[0] ? deltaOf(sorted[0]) : 0;
  const savings = sorted.filter((entry) => deltaOf(entry) < 0);
  // These deltas are negative, so the greatest is the smallest saving: -5 out of -30 and -5. With
  // no savings it is -Infinity, and the search below finds nothing.
  const smallestSaving = Math.max(...savings.map(deltaOf));
  // Searches the unsorted list, so this is the first cheaper provider as given, not the cheapest.
  const positiveComparison = entries.find((entry) => deltaOf(entry) > 0);

  return {
    amountSaved: 0 - lowestDelta,
    shouldShowComparison: lowestDelta < 0,
    sortedComparisons: sorted.slice(0, MAX_COMPARISONS),
    lowestNegativeComparison: savings[0],
    highestNegativeComparison: savings.find((entry) => deltaOf(entry) === smallestSaving),
    positiveComparison,
    hasPositiveComparison: positiveComparison !== undefined,
  };
}
