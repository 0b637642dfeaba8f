import './texts';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { toAppError } from '#/core/graphql/apolloErrorHandler';
import { useTranslation } from '#/core/texts/useTranslation';
import { PopupAlert } from '#/designKit/popupAlert/PopupAlert';
import { useCancelPersonalLoanApplicationUseCase } from './useCancelPersonalLoanApplicationUseCase';

function usePersonalLoanApplicationCancellationModalPresenter(application: { applicationId: string }) {
  const { cancelPersonalLoanApplication, isLoading } = useCancelPersonalLoanApplicationUseCase(application);
  return { cancelPersonalLoanApplication, isLoading };
}

type Props = { applicationId: string; isVisible: boolean; onDismiss: () => void; onCancelled?: () => void };

export function PersonalLoanApplicationCancellationModal({ applicationId, isVisible, onDismiss, onCancelled }: Props) {
  const t = useTranslation();
  const { cancelPersonalLoanApplication, isLoading } = usePersonalLoanApplicationCancellationModalPresenter({
    applicationId,
  });
  const { errorAlert, openErrorAlert } = useErrorAlert();

  const cancel = () =>
    cancelPersonalLoanApplication()
      .finally(onDismiss)
      .then(onCancelled, (error) => openErrorAlert({ errorCodeToTranslate: toAppError(error).errorCode }));

  return (
    <>
      <PopupAlert
        isVisible={isVisible}
        isLoading={isLoading}
        title={t('personalLoan.balcon.applicationDetails.cancellation.title')}
        description={t('personalLoan.balcon.applicationDetails.cancellation.description')}
        primaryButton={{ label: t('personalLoan.balcon.applicationDetails.cancellation.confirm'), onPress: cancel }}
        secondaryButton={{ label: t('personalLoan.balcon.applicationDetails.cancellation.keep'), onPress: onDismiss }}
        onCancel={onDismiss}
      />
      {errorAlert}
    </>
  );
}
