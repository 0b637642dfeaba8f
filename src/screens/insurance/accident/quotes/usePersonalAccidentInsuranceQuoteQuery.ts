import { BancassuranceQuoteDocument, useBancassuranceQuoteQuery } from '#/screens/insurance/common/insurance.generated';
import { PLAN_ID, type Plan } from '#/screens/insurance/common/insuranceConstants';
import { refreshQuotes } from '#/screens/insurance/common/refreshQuotes';
import { getQuoteInput, toAccidentQuote } from './accidentQuote';

export function usePersonalAccidentInsuranceQuoteQuery(planId: Plan | undefined) {
  const { data, loading, error } = useBancassuranceQuoteQuery({
    variables: { input: getQuoteInput(planId ?? PLAN_ID) },
    fetchPolicy: 'cache-and-network',
    skip: !planId,
  });
  const isKnown = planId && !loading && !error;
  return {
    isLoading: loading,
    hasError: Boolean(error),
    data: toAccidentQuote(isKnown ? data?.bancassuranceQuote : undefined),
  };
}

export const refreshAccidentQuotes = () => refreshQuotes(BancassuranceQuoteDocument);
