import '#/screens/loans/common/errors/texts';
import { useNavigation } from '@react-navigation/native';
import { use } from 'react';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { getGraphQLErrors } from '#/core/graphql/serverErrors';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { refusalReasonOf } from '#/screens/loans/common/errors/LoanRefusalPopup';
import { invalidatePersonalLoanApplicationsCache } from '../../common/cacheInvalidation';
import { useSaveBalconDraftMutation } from '../consolidation.generated';
import { BalconApplicationDataContext } from '../frame/balconContexts';

/** Creates the draft, or gives the one that exists a new amount and tenor. The terms were agreed to a step earlier. */
export function useSaveBalconDraft() {
  const t = useTranslation();
  const navigation = useNavigation();
  const { applicationId, setApplicationId } = use(BalconApplicationDataContext);
  const [save, { loading }] = useSaveBalconDraftMutation();
  const { errorAlert, openErrorAlert } = useErrorAlert();

  async function send(principalAmount: number, tenor: number) {
    const { data } = await save({ variables: { input: { applicationId, principalAmount, tenor, tncConsent: true } } });
    if (!data) return openErrorAlert();
    setApplicationId(data.saveBalconDraft.applicationId);
    invalidatePersonalLoanApplicationsCache();
    if (navigation.isFocused()) NavigationService.navigateWithParams(Routes.BalconApplicationResidentialDetailsScreen);
  }

  function showFailure(error: unknown) {
    const errorCodeToTranslate = getGraphQLErrors(error)[0]?.errorCode;
    const reason = refusalReasonOf(errorCodeToTranslate);
    const texts = reason && {
      title: t(`loanOnCard.creditRejected.${reason}.header`),
      description: t(`loanOnCard.creditRejected.${reason}.description`),
    };
    openErrorAlert({ errorCodeToTranslate, ...texts });
  }

  const saveDraft = (amount: number, tenor: number) => send(amount, tenor).catch(showFailure);
  return { saveDraft, isSaving: loading, errorAlert };
}
