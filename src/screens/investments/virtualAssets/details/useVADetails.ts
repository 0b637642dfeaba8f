/*
 * Joins the quote, the stock information and the risk of one asset in a flat object, with separate
 * loading, error and refetch fields for quote and information.
 */
import { useStockInfo } from '../../product/quotes/useStockQuote';
import { useVAQuote, useVaRisk } from '../data/useVAQuote';

export function useVADetails(ric: string) {
  const quote = useVAQuote(ric);
  const info = useStockInfo(ric);
  // Uses the ric that the loaded quote carries, so the argument is an empty string until the quote
  // has data.
  const { vaRisk } = useVaRisk(quote.data?.ric ?? '');

  return {
    isLoadingQuotes: quote.isLoading,
    quotesData: quote.data,
    refetchQuotes: quote.refetch,
    quotesError: quote.hasError,
    vaRisk,
    isLoadingInfo: info.isLoading,
    info: info.data,
    refetchInfo: info.refetch,
    infoError: info.hasError,
  };
}
