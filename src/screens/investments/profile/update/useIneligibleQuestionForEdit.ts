import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { useAllCustomerFeatureFlags } from '#/core/flags/useAllCustomerFeatureFlags';
import type { InvestmentAccountProfileQuestion as Q } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { getVersionedQuestionAnswerTranslation } from '../questions/getVersionedQuestionAnswerTranslation';
import type { InvestmentProfileQuestionAnswerMap } from '../questions/questionAnswerMap';
import { useInvestmentAccountProfileQuestionUpdatePermissionsLazyQuery } from './profileUpdate.generated';
import '../../investmentErrorTexts';

/** Whether questions may be answered anew today, and the alert for those that may not. */
export function useIneligibleQuestionForEdit(questionAnswerMap: InvestmentProfileQuestionAnswerMap) {
  const t = useTranslation();
  const flags = useAllCustomerFeatureFlags();
  const { errorAlert, openErrorAlert } = useErrorAlert();
  const [evaluateQuestionsUpdatePermission] = useInvestmentAccountProfileQuestionUpdatePermissionsLazyQuery({
    fetchPolicy: 'network-only',
  });

  /** Without a question, nobody knows whether the answer may change. */
  function openIneligibleAlert(question?: Q) {
    if (!question) return openErrorAlert();
    const version = questionAnswerMap[question]?.version;
    const reason = getVersionedQuestionAnswerTranslation({ question, version }, flags)?.restrictedInfo;
    openErrorAlert({
      title: t('investments.errors.ERR_IAMS_149.title'),
      description: t(reason ?? 'investments.errors.ERR_IAMS_149.description'),
    });
  }

  return { evaluateQuestionsUpdatePermission, openIneligibleAlert, errorAlert };
}
