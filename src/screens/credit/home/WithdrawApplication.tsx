import './texts';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { toAppError } from '#/core/graphql/apolloErrorHandler';
import { repeatIfUnanswered } from '#/core/submission/repeatIfUnanswered';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { PopupAlert } from '#/designKit/popupAlert/PopupAlert';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { useWithdrawCreditApplicationMutation } from '../apply/apply.generated';
import { refreshCreditApplications } from '../apply/applyForCredit';

/** For an application that the bank has not decided yet. */
export function WithdrawApplication({ applicationId }: { applicationId: string }) {
  const t = useTranslation();
  const { isVisible, show, hide } = useIsVisible();
  const { errorAlert, openErrorAlert } = useErrorAlert();
  const [withdraw, { loading }] = useWithdrawCreditApplicationMutation();

  async function confirm() {
    const failure = await repeatIfUnanswered(() => withdraw({ variables: { applicationId } })).then(
      ({ data }) => (data ? undefined : {}),
      (error: unknown) => ({ errorCodeToTranslate: toAppError(error).errorCode }),
    );
    hide();
    if (failure) openErrorAlert(failure);
    // After a failure too: the answer may have been lost, or the application decided meanwhile.
    void refreshCreditApplications();
  }

  return (
    <>
      <Button mt="S" type="secondary" label={t('lending.creditAccount.withdraw.button')} onPress={show} />
      <PopupAlert
        isVisible={isVisible}
        isLoading={loading}
        onCancel={hide}
        title={t('lending.creditAccount.withdraw.title')}
        description={t('lending.creditAccount.withdraw.description')}
        primaryButton={{ label: t('lending.creditAccount.withdraw.confirm'), onPress: confirm }}
        secondaryButton={{ label: t('lending.creditAccount.withdraw.keep'), onPress: hide }}
      />
      {errorAlert}
    </>
  );
}
