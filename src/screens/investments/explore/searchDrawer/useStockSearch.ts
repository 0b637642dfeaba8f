/*
 * Turns typed text into a debounced query and returns its stocks with the state of the request.
 */
import { useDebouncedValue } from '#/components/hooks/useDebouncedValue';
import { useQueryState } from '#/core/graphql/useQueryState';
import { useInvestmentLocale } from '#/domain/investments/instruments/markets';
import { useSearchStocksQuery } from '../explore.generated';

/** Stocks and exchange-traded funds by code or name, once the customer pauses. */
export function useStockSearch(typed: string) {
  const lang = useInvestmentLocale();
  const wanted = typed.trim();
  // Trimmed before the delay, so an added space starts no new search. Empty text skips the query.
  const text = useDebouncedValue(wanted);
  const { data, isLoading, ...status } = useQueryState(
    useSearchStocksQuery({ variables: { input: { text, lang } }, skip: !text }),
    ({ searchStocks }) => searchStocks,
  );
  // Also loading while the delay runs: with "70" settled and "700" just typed the two differ, so
  // the stocks of "70" aren't taken for the answer.
  return { stocks: data ?? [], isLoading: isLoading || wanted !== text, ...status };
}
