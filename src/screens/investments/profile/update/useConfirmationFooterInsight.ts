/*
 * Decides whether the confirmation carries a red warning about the limit for virtual assets. The
 * returned function compares the entered net worth with the stored one through
 * checkHasAnswerChange, using the latest version of the question, and gives undefined when there
 * is nothing to warn about.
 */
import { useAllCustomerFeatureFlags } from '#/core/flags/useAllCustomerFeatureFlags';
import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import { InvestmentAccountProfileQuestion as Q } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import type { InsightsBoxProps } from '#/designKit/insightsBox/InsightsBox';
import type { InvestmentProfileQuestionAnswerMap } from '../questions/questionAnswerMap';
import { getProfileQuestionLatestVersion } from '../questions/versionedTranslations';
import { checkHasAnswerChange, type EditedAnswers, isAnswered } from './answerChanges';
import './texts';

export type GetConfirmationFooterInsightBoxProps = (
  answers: EditedAnswers,
  stored: InvestmentProfileQuestionAnswerMap,
) => InsightsBoxProps | undefined;

/** Warns whoever replaces a net worth, because the limit for virtual assets follows it. */
export function useConfirmationFooterInsight() {
  const t = useTranslation();
  const flags = useAllCustomerFeatureFlags();
  const hasVirtualAssets = useIsCustomerFeatureFlagEnabled('invest_crypto');

  const getConfirmationFooterInsightProps: GetConfirmationFooterInsightBoxProps = (answers, stored) => {
    const previous = stored[Q.TotalNetWorth];
    const answer = answers[Q.TotalNetWorth];
    const version = getProfileQuestionLatestVersion(Q.TotalNetWorth, flags);
    // A first net worth replaces nothing, so both must be present, and 0 counts as present. The
    // version takes part as well: the same 500,000 entered again under a newer version is a
    // replacement.
    const isReplaced =
      isAnswered(previous?.answer) && isAnswered(answer) && checkHasAnswerChange(previous, { answer, version });
    // Customers without the invest_crypto flag get no warning, whatever they change.
    if (!hasVirtualAssets || !isReplaced) return undefined;
    return {
      isVisible: true,
      type: 'red',
      description: t('investments.profile.updateFlow.confirmation.exposureLimit.description'),
    };
  };
  return { getConfirmationFooterInsightProps };
}
