import './texts';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { toAppError } from '#/core/graphql/apolloErrorHandler';
import { refetchActivitiesAndBalances } from '#/core/graphql/refetchActivitiesAndBalances';
import { LoanCancellationReason, LoanStatusV2 } from '#/core/graphql/schema.generated';
import { useTypedDispatch } from '#/core/state/hooks';
import { repeatIfUnanswered } from '#/core/submission/repeatIfUnanswered';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { PopupAlert } from '#/designKit/popupAlert/PopupAlert';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { navigateToLoanDocuments } from '#/domain/credit/navigation/borrowingNavigation';
import { mapLoanProductTypeFromLoanOnCard } from '../borrowings/mapLoanAccount';
import { refetchLoanHubQueries } from '../common/events/refetchLoanHubQueries';
import { LoanActions } from './LoanPage';
import { useCancelLoanApplicationMutation } from './loanDetails.generated';
import type { Loan } from './WithLoan';

type ModalProps = { locId: string; isVisible: boolean; onClose: () => void };

function ConfirmCancelLoanModal({ locId, isVisible, onClose }: ModalProps) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const { errorAlert, openErrorAlert } = useErrorAlert();
  const [cancelApplication, { loading }] = useCancelLoanApplicationMutation();

  async function cancel() {
    const reason = LoanCancellationReason.CustomerManualReviewCancel;
    const failure = await repeatIfUnanswered(() => cancelApplication({ variables: { locId, reason } })).then(
      ({ data }) => (data ? undefined : {}),
      (error: unknown) => ({ errorCodeToTranslate: toAppError(error).errorCode }),
    );
    onClose();
    if (failure) openErrorAlert(failure);
    // After a failure too: the answer may have been lost, or the loan decided meanwhile.
    dispatch(refetchLoanHubQueries());
    void refetchActivitiesAndBalances();
  }

  return (
    <>
      <PopupAlert
        isVisible={isVisible}
        isLoading={loading}
        onCancel={onClose}
        title={t('loanOnCard.application.cancel.title')}
        description={t('loanOnCard.application.cancel.description')}
        primaryButton={{ label: t('loanOnCard.application.cancel.confirm'), onPress: cancel }}
        secondaryButton={{ label: t('loanOnCard.application.cancel.keep'), onPress: onClose }}
      />
      {errorAlert}
    </>
  );
}

/** What the customer can do about an application that waits, for its documents or for the merchant. */
export function ApplicationActions({ loan }: { loan: Loan }) {
  const t = useTranslation();
  const { isVisible, show, hide } = useIsVisible();
  const openDocuments = () => navigateToLoanDocuments(loan.id, mapLoanProductTypeFromLoanOnCard(loan.type));
  return (
    <LoanActions>
      {loan.statusV2 === LoanStatusV2.Verify && (
        <Button size="SM" label={t('loanOnCard.application.documents')} onPress={openDocuments} />
      )}
      <Button size="SM" type="secondary" label={t('loanOnCard.application.cancel')} onPress={show} />
      <ConfirmCancelLoanModal locId={loan.id} isVisible={isVisible} onClose={hide} />
    </LoanActions>
  );
}
