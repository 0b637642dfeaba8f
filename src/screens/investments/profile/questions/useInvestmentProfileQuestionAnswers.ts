/*
 * Fetches the customer's answers and rebuilds the question map on each render from the query's
 * data and the current flags.
 */
import { useAllCustomerFeatureFlags } from '#/core/flags/useAllCustomerFeatureFlags';
import { useInvestmentAccountProfileQuestionAnswersQuery } from './profileAnswers.generated';
import { buildQuestionAnswerMap } from './questionAnswerMap';

export function useInvestmentProfileQuestionAnswers(skip = false) {
  const { data, loading, error, refetch } = useInvestmentAccountProfileQuestionAnswersQuery({ skip });
  // The map depends on these too: a latestVersion can change while the stored answers stay the
  // same.
  const flags = useAllCustomerFeatureFlags();
  return {
    questionAnswerMap: buildQuestionAnswerMap(data?.investmentAccountProfileQuestionAnswers, flags),
    /** Before that, the map reads as if nothing had been answered. */
    isKnown: data !== undefined,
    loading,
    error,
    refetch,
  };
}
