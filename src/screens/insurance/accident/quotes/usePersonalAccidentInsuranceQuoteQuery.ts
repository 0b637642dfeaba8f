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
  const isKnown = planId && !loading && !error;
  return {
    isLoading: loading,
    hasError: Boolean(error),
    data: toAccidentQuote(isKnown ? data?.bancassuranceQuote : undefined),
  };
}

export const refreshAccidentQuotes = () => refreshQuotes(BancassuranceQuoteDocument);
