import { apolloClient } from '#/core/graphql/apolloClient';
import { BancassuranceQuoteDocument, useBancassuranceQuoteQuery } from '#/screens/insurance/common/insurance.generated';
import { PLAN_ID, type Plan } from '#/screens/insurance/common/insuranceConstants';
import { logInsuranceWarning } from '#/screens/insurance/common/logInsuranceWarning';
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

/** Those on screen. */
export const refreshAccidentQuotes = () =>
  apolloClient
    .refetchQueries({
      include: [BancassuranceQuoteDocument],
      onQueryUpdated: ({ options }) => options.fetchPolicy !== 'standby',
    })
    .catch(logInsuranceWarning);
