/*
 * Asks the customer to confirm that they are a US citizen or green card holder when the error code
 * in the customer state calls for it. Confirming updates that status and commits the staged
 * profile; cancelling only clears the code.
 */
import '#/domain/customer/profile/texts';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { PopupAlert } from '#/designKit/popupAlert/PopupAlert';
import { setErrorCode } from '#/domain/customer/customerSlice';
import { CustomerErrorCodes } from '#/domain/customer/profile/CustomerErrors';
import { updateUsCitizenAndCommitStagingProfile } from './commitActions';

export function ConfirmUsCitizenPopupAlert() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const errorCode = useTypedSelector((state) => state.customer.errorCode);

  const dismiss = () => dispatch(setErrorCode(null));

  function confirm() {
    // Clearing the code hides the popup. It comes first so that an error code set during the
    // commit is not wiped out.
    dismiss();
    void dispatch(updateUsCitizenAndCommitStagingProfile());
  }

  return (
    <PopupAlert
      isVisible={errorCode === CustomerErrorCodes.usCitizenOrGreenCardHolderRequired}
      title={t('errors.ERR_CUST_051.title')}
      description={t('errors.ERR_CUST_051.description')}
      primaryButton={{ label: t('common.cta.yes'), onPress: confirm }}
      secondaryButton={{ label: t('common.cta.cancel'), onPress: dismiss }}
      onCancel={dismiss}
    />
  );
}
