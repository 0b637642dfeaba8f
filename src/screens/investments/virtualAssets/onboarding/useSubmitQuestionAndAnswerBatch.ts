import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import { invalidateCacheAndRefetchQueries } from '#/core/graphql/apolloClient';
import type { QuestionAnswerInput } from '#/core/graphql/schema.generated';
import { useUpdateInvestmentAccountProfileQuestionAnswersMutation } from '../../profile/update/profileUpdate.generated';

/** What the bank works out from the answers. */
const FIELDS = [
  'investmentAccountProfileQuestionAnswers',
  'investmentAccountProductEligilibityList',
  'investmentRemainingExposureLimit',
];

export function useSubmitQuestionAndAnswerBatch() {
  const useV2Endpoint = useIsCustomerFeatureFlagEnabled('invest_single_fund_trading');
  const [update, state] = useUpdateInvestmentAccountProfileQuestionAnswersMutation();

  async function submit(questions: QuestionAnswerInput[]) {
    const result = await update({ variables: { input: { questions, useV2Endpoint } } });
    invalidateCacheAndRefetchQueries(FIELDS);
    return result;
  }

  return [submit, state] as const;
}
