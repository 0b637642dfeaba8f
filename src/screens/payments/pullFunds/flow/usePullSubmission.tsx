import { useState } from 'react';
import { KeyValueMenuModal } from '#/components/keyValueMenu/KeyValueMenuModal';
import { performTmxProfiling } from '#/core/deviceRisk/performTmxProfiling';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { useTypedDispatch } from '#/core/state/hooks';
import { useSubmission } from '#/core/submission/useSubmission';
import { useTranslation } from '#/core/texts/useTranslation';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import type { ConfirmationRow } from '#/screens/payments/transfer/confirmation/confirmationRows';
import { TransitionTypes } from '#/store/pullFunds/pullFundsFlow';
import { moveToNextStep } from '#/store/pullFunds/pullFundsSlice';
import type { PullOrder } from './pullFunds';
import { pullFunds } from './pullFunds';
import '../texts';

export type PullReview = { order: PullOrder; keyValues: readonly ConfirmationRow[] };

/** Confirms and sends the pull that the form asks to review. The flow renders `confirmation`. */
export function usePullSubmission() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const sheet = useIsVisible();
  const [review, setReview] = useState<PullReview>();
  const { errorAlert, openErrorAlert } = useErrorAlert();

  const submission = useSubmission(
    { ...pullFunds, prepare: (order) => dispatch(performTmxProfiling()).then(() => order) },
    {
      onDone() {
        sheet.hide();
        dispatch(moveToNextStep(TransitionTypes.SUCCESS));
      },
      onRefused({ errorCode }) {
        sheet.hide();
        openErrorAlert({ errorCodeToTranslate: errorCode });
      },
    },
  );

  function onReview(next: PullReview) {
    setReview(next);
    sheet.show();
  }

  const confirmation = (
    <>
      <KeyValueMenuModal
        isVisible={sheet.isVisible && !submission.page}
        isLoading={submission.isSubmitting}
        onClose={sheet.hide}
        menuTitle={t('payment.pullFunds.confirm.title')}
        keyValues={review?.keyValues}
        primaryButton={{ label: t('common.confirm'), onPress: () => review && submission.submit(review.order) }}
      />
      {errorAlert}
    </>
  );

  return { form: { onReview }, submission, confirmation };
}
