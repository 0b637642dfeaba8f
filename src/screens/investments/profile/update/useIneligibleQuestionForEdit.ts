import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { useTranslation } from '#/core/texts/useTranslation';
import { useInvestmentAccountProfileQuestionUpdatePermissionsLazyQuery } from './profileUpdate.generated';
import './texts';

/** Whether questions may be answered anew today, and the alert for those that may not. */
export function useIneligibleQuestionForEdit() {
  const t = useTranslation();
  const { errorAlert, openErrorAlert } = useErrorAlert();
  const [evaluateQuestionsUpdatePermission] = useInvestmentAccountProfileQuestionUpdatePermissionsLazyQuery({
    fetchPolicy: 'network-only',
  });
  const openIneligibleAlert = () =>
    openErrorAlert({
      title: t('investments.profile.updateFlow.locked.title'),
      description: t('investments.profile.updateFlow.locked.description'),
    });
  return { evaluateQuestionsUpdatePermission, openIneligibleAlert, errorAlert };
}
