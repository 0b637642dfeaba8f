/*
 * Saves the chosen amount and tenor as a loan draft and opens the residential details step. A
 * success updates the shared context, invalidates the cached applications and then navigates, in
 * that order. A failure leaves all of that untouched and ends in an alert, whose text depends on
 * what the bank gave as the reason.
 */
import '../../../common/errors/texts';
import { use } from 'react';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { toAppError } from '#/core/graphql/apolloErrorHandler';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useRunInFront } from '#/core/navigation/useRunInFront';
import { useTranslation } from '#/core/texts/useTranslation';
import { invalidatePersonalLoanApplicationsCache } from '#/domain/loans/cacheInvalidation';
import { describeObstacle, reasonsOf } from '#/domain/loans/obstacles/useBorrowingObstacle';
import { refusalReasonOf } from '../../../common/errors/loanErrorCodes';
import { useSaveBalconDraftMutation } from '../consolidation.generated';
import { BalconApplicationDataContext } from '../frame/balconContexts';

/** Creates the draft, or gives the one that exists a new amount and tenor. The terms were agreed to a step earlier. */
export function useSaveBalconDraft() {
  const t = useTranslation();
  const runInFront = useRunInFront();
  // The id is undefined until a first save has succeeded; later saves send it along, so they
  // change that draft.
  const { applicationId, setApplicationId, setAmount, setTenor } = use(BalconApplicationDataContext);
  const [save, { loading }] = useSaveBalconDraftMutation();
  const { errorAlert, openErrorAlert } = useErrorAlert();

  async function send(principalAmount: number, tenor: number) {
    const input = { applicationId, principalAmount, tenor, tncConsent: true };
    const { data, error } = await save({ variables: { input } });
    // Missing data counts as failure. Throwing here skips every step below and brings the error to
    // showFailure.
    if (!data) throw error;
    // Stored before moving on, because later steps read the id from the context.
    setApplicationId(data.saveBalconDraft.applicationId);
    // The next steps name what the bank has, not what was typed while it was saved.
    setAmount(principalAmount);
    setTenor(tenor);
    // Lists of applications fetched earlier do not know the new draft or its new terms.
    invalidatePersonalLoanApplicationsCache();
    runInFront(() => NavigationService.navigateWithParams(Routes.BalconApplicationResidentialDetailsScreen));
  }

  // Tries the most specific explanation first: obstacles named in the error's additional data,
  // then a refusal reason known for the code, then the general text for the code.
  function showFailure(error: unknown) {
    const { errorCode, additionalData } = toAppError(error);
    const obstacles = reasonsOf(additionalData);
    if (obstacles.length > 0) return openErrorAlert(describeObstacle(t, obstacles));
    const reason = refusalReasonOf(errorCode);
    // Stays undefined when the code is no known refusal. Spreading undefined adds nothing, so the
    // alert falls back to the translated error code.
    const texts = reason && {
      title: t(`loanOnCard.creditRejected.${reason}.header`),
      description: t(`loanOnCard.creditRejected.${reason}.description`),
    };
    openErrorAlert({ errorCodeToTranslate: errorCode, ...texts });
  }

  // Failures are caught here, so a button can call this without handling a rejection.
  const saveDraft = (amount: number, tenor: number) => send(amount, tenor).catch(showFailure);
  return { saveDraft, isSaving: loading, errorAlert };
}
