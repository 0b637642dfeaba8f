/*
 * Sends a batch of profile answers in one mutation, with a customer feature flag deciding the
 * endpoint, and then has the PROFILE_FIELDS queries refreshed.
 */
import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import { invalidateCacheAndRefetchQueries } from '#/core/graphql/apolloClient';
import type { QuestionAnswerInput } from '#/core/graphql/schema.generated';
import { PROFILE_FIELDS } from '../../profile/questions/PROFILE_FIELDS';
import { useUpdateInvestmentAccountProfileQuestionAnswersMutation } from '../../profile/update/profileUpdate.generated';

export function useSubmitQuestionAndAnswerBatch() {
  const useV2Endpoint = useIsCustomerFeatureFlagEnabled('invest_single_fund_trading');
  const [update, state] = useUpdateInvestmentAccountProfileQuestionAnswersMutation();

  async function submit(questions: QuestionAnswerInput[]) {
    const result = await update({ variables: { input: { questions, useV2Endpoint } } });
    // Runs only after the mutation has resolved, so an update that throws skips it. It is not
    // awaited, so the caller gets the result without waiting for a refetch.
    invalidateCacheAndRefetchQueries(PROFILE_FIELDS);
    return result;
  }

  return [submit, state] as const;
}
