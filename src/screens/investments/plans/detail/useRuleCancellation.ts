import { errorCodeOf } from '#/core/errors/errorCodeOf';
import { GQLError } from '#/core/errors/GQLError';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { apolloClient } from '#/core/graphql/apolloClient';
import { refetchActivitiesAndBalances } from '#/core/graphql/refetchActivitiesAndBalances';
import { GqlErrorCodes, InvestmentRuleStatus } from '#/core/graphql/schema.generated';
import { useSubmitOnce } from '#/core/submission/useSubmitOnce';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { InvestmentRuleDocument } from '../../common/rules/investmentRules.generated';
import { CancelInvestmentRuleDocument } from './ruleDetail.generated';

async function hasEnded(id: string): Promise<boolean> {
  const { data } = await apolloClient.query({
    query: InvestmentRuleDocument,
    variables: { id },
    fetchPolicy: 'network-only',
  });
  return data?.investmentRule?.status === InvestmentRuleStatus.Cancelled;
}

async function cancelInvestmentRule(id: string): Promise<void> {
  try {
    const { data } = await apolloClient.mutate({ mutation: CancelInvestmentRuleDocument, variables: { id } });
    if (!data) throw new GQLError(GqlErrorCodes.UnknownError);
  } catch (error) {
    // The answer may be lost although the plan has ended. What the bank refuses to end has a new state to show.
    if (!(await hasEnded(id).catch(() => false))) throw error;
  }
  // Every list has the plan's new state with the answer. A single order gives back what it has set aside.
  void refetchActivitiesAndBalances();
}

/** Asks before a plan ends. Ending it twice ends it once. */
export function useRuleCancellation(id: string) {
  const question = useIsVisible();
  const { errorAlert, openErrorAlert } = useErrorAlert();
  const { isSubmitting, submit } = useSubmitOnce(cancelInvestmentRule);

  async function confirm() {
    try {
      await submit(id);
      question.hide();
    } catch (error) {
      question.hide();
      openErrorAlert({ errorCodeToTranslate: errorCodeOf(error) });
    }
  }

  return { question, isSubmitting, confirm, errorAlert };
}
