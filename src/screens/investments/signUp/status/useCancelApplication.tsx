import './texts';
import { errorCodeOf } from '#/core/errors/errorCodeOf';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { useTypedDispatch } from '#/core/state/hooks';
import { settleDeed } from '#/core/submission/repeatIfUnanswered';
import { useTranslation } from '#/core/texts/useTranslation';
import { PopupAlert } from '#/designKit/popupAlert/PopupAlert';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { useDeleteInvestmentAccountMutation } from '../../account/account.generated';
import { acknowledgeApplicationRejection } from '../../account/acknowledgeApplicationRejection';
import { getInvestmentAccount } from '../../state/accountState';

/** For who can’t send what the bank waits for, such as the consent of an employer whom they have left. */
export function useCancelApplication() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const question = useIsVisible();
  const { errorAlert, openErrorAlert } = useErrorAlert();
  const [deleteAccount, { loading }] = useDeleteInvestmentAccountMutation();

  async function cancel() {
    try {
      await settleDeed(deleteAccount);
      await dispatch(getInvestmentAccount());
      await dispatch(acknowledgeApplicationRejection());
    } catch (error) {
      openErrorAlert({ errorCodeToTranslate: errorCodeOf(error) });
    } finally {
      question.hide();
    }
  }

  return {
    cancelButton: {
      label: t('investments.applicationProgress.cancel'),
      type: 'secondary',
      onPress: question.show,
    } as const,
    cancelQuestion: (
      <>
        <PopupAlert
          isVisible={question.isVisible}
          isLoading={loading}
          title={t('investments.applicationProgress.cancel.title')}
          description={t('investments.applicationProgress.cancel.description')}
          primaryButton={{ label: t('investments.applicationProgress.cancel.confirm'), onPress: () => void cancel() }}
          secondaryButton={{ label: t('investments.applicationProgress.cancel.keep'), onPress: question.hide }}
          onCancel={question.hide}
        />
        {errorAlert}
      </>
    ),
  };
}
