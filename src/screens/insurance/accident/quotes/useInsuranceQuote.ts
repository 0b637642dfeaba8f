/*
 * Wraps the generated quote query under longer result names and exports the answer type that
 * `accidentQuote` converts.
 */
import type { BancassuranceQuoteInput } from '#/core/graphql/schema.generated';
import { type BancassuranceQuoteQuery, useBancassuranceQuoteQuery } from '#/domain/insurance/insurance.generated';

export type BancassuranceQuote = BancassuranceQuoteQuery['bancassuranceQuote'];

/** Nothing uses it yet. */
export function useInsuranceQuote({ input, skip }: { input: BancassuranceQuoteInput; skip?: boolean }) {
  // `network-only` fetches the quote from the server instead of answering from the cache; `skip`
  // holds the request back.
  const { data, error, loading, refetch } = useBancassuranceQuoteQuery({
    variables: { input },
    fetchPolicy: 'network-only',
    skip,
  });
  return { bancassuranceQuoteData: data, bancassuranceQuoteError: error, bancassuranceQuoteLoading: loading, refetch };
}
