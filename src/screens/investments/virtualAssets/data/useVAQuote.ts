/*
 * Reads the quote and the risk data of one asset by its symbol, the quote from the network at
 * first and then again at every interval.
 */
import { usePollWhileShown } from '#/core/graphql/usePollWhileShown';
import { useQueryState } from '#/core/graphql/useQueryState';
import { useVaQuoteQuery, useVaRiskQuery } from '#/domain/investments/virtualAssets/virtualAssets.generated';

const QUOTE_INTERVAL = 5000;

/** The live quote. It follows the market while its screen is shown. */
export function useVAQuote(symbol: string) {
  const query = useVaQuoteQuery({ variables: { input: { ric: symbol } }, fetchPolicy: 'network-only' });
  const quote = useQueryState(query, ({ vaQuote }) => vaQuote);
  usePollWhileShown(quote.refetch, QUOTE_INTERVAL);
  return quote;
}

/**
 * Asked for once and not polled. A null answer becomes undefined, so callers have one case for
 * "none".
 */
export function useVaRisk(symbol: string) {
  const { data } = useVaRiskQuery({ variables: { input: { ric: symbol } } });
  return { vaRisk: data?.vaRisk ?? undefined };
}
