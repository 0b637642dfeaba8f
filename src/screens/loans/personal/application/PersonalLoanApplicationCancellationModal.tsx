import './texts';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { useTranslation } from '#/core/texts/useTranslation';
import { PopupAlert } from '#/designKit/popupAlert/PopupAlert';
import { invalidatePersonalLoanApplicationsCache } from '../common/cacheInvalidation';
import { useCancelPersonalLoanApplicationMutation } from './application.generated';

function useCancelPersonalLoanApplicationUseCase({ applicationId }: { applicationId: string }) {
  const [cancel, { loading, error }] = useCancelPersonalLoanApplicationMutation();

  async function cancelPersonalLoanApplication() {
    const answer = await cancel({ variables: { applicationId } });
    if (answer.error || !answer.data) throw answer.error ?? new Error('The cancellation has no answer.');
    invalidatePersonalLoanApplicationsCache();
  }

  return { cancelPersonalLoanApplication, isLoading: loading, hasError: error !== undefined };
}

type Props = { applicationId: string; isVisible: boolean; onDismiss: () => void; onCancelled?: () => void };

export function PersonalLoanApplicationCancellationModal({ applicationId, isVisible, onDismiss, onCancelled }: Props) {
  const t = useTranslation();
  const { cancelPersonalLoanApplication, isLoading } = useCancelPersonalLoanApplicationUseCase({ applicationId });
  const { errorAlert, openErrorAlert } = useErrorAlert();

  const cancel = () =>
    cancelPersonalLoanApplication()
      .finally(onDismiss)
      .then(onCancelled, () => openErrorAlert());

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
