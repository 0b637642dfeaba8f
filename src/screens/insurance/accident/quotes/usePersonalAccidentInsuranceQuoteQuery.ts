import { BancassuranceQuoteDocument, useBancassuranceQuoteQuery } from '#/domain/insurance/insurance.generated';
import { PLAN_ID, type Plan } from '#/domain/insurance/insuranceConstants';
import { refreshQuotes } from '../../common/refreshQuotes';
import { getQuoteInput, toAccidentQuote } from './accidentQuote';

export function usePersonalAccidentInsuranceQuoteQuery(planId: Plan | undefined) {
  const { data, loading, error } = useBancassuranceQuoteQuery({
    variables: { input: getQuoteInput(planId ?? PLAN_ID) },
    fetchPolicy: 'cache-and-network',
    skip: !planId,
  });
  const quote = toAccidentQuote(planId ? data?.bancassuranceQuote : undefined);
  return {
    isLoading: loading,
    hasError: Boolean(error),
    // A price counts once the bank has confirmed it. The promotion keeps its place on the page without that.
    data: loading || error ? { hasPromotion: quote.hasPromotion } : quote,
  };
}

export const refreshAccidentQuotes = () => refreshQuotes(BancassuranceQuoteDocument);
