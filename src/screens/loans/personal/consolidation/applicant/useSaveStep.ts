/*
 * Wraps the update of the customer's data for the step screens, turning a failure into an alert
 * and a success into a call of onSaved.
 */
import { useNavigation } from '@react-navigation/native';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { toAppError } from '#/core/graphql/apolloErrorHandler';
import type { ApplicantChanges } from '../../common/applicant/applicantRepositories';
import { useUpdateBalconApplicationCustomerDataUseCase } from './balconCustomerData';

/** Saves a step's answers, and moves on once the bank has them. `save` says whether it has. */
export function useSaveStep(onSaved: () => void) {
  const navigation = useNavigation();
  const { isLoading, updateBalconApplicationCustomerData } = useUpdateBalconApplicationCustomerDataUseCase();
  const { errorAlert, openErrorAlert } = useErrorAlert();

  // Resolves to false on a failed update instead of rejecting, so callers test the result and need
  // no catch.
  async function save(fields: ApplicantChanges) {
    try {
      await updateBalconApplicationCustomerData(fields);
    } catch (error) {
      openErrorAlert({ errorCodeToTranslate: toAppError(error).errorCode });
      return false;
    }
    // The customer may have left the screen while the request ran. Navigating then would move them
    // from wherever they are now, so onSaved is skipped, yet the result is still true.
    if (navigation.isFocused()) onSaved();
    return true;
  }

  return { save, isSaving: isLoading, errorAlert };
}
