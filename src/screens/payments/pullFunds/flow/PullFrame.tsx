import type { ReactNode } from 'react';
import { useState } from 'react';
import { toHongKongDay } from '#/components/dates/hongKongTime';
import { GroundPage } from '#/components/groundPage/GroundPage';
import { KeyValueMenuModal } from '#/components/keyValueMenu/KeyValueMenuModal';
import { SubmissionFrame } from '#/components/submission/SubmissionFrame';
import { performTmxProfiling } from '#/core/deviceRisk/performTmxProfiling';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useBackHandler } from '#/core/navigation/useBackHandler';
import { useTypedDispatch } from '#/core/state/hooks';
import { useSubmission } from '#/core/submission/useSubmission';
import { useTranslation } from '#/core/texts/useTranslation';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { hasDayCome } from '#/domain/payments/transfers/errors/hasDayCome';
import { TransferErrorCodes } from '#/domain/payments/transfers/errors/TransferErrors';
import type { PullOrder } from './pullFunds';
import { pullFunds } from './pullFunds';
import { TransitionTypes } from './pullFundsFlow';
import { moveToNextStep, setData } from './pullFundsSlice';
import { type DescribedPull, usePullFundsKeyValues } from './usePullFundsKeyValues';
import '../texts';
import { Amount } from '#/components/amount/Amount';
import { useSameNameLimitButtons } from '#/domain/payments/sameNameLimit/useSameNameLimitButtons';

export type PullReview = { order: PullOrder; pull: DescribedPull };

type Props = {
  onBack: () => void;
  closes: boolean;
  hasBar: boolean;
  title?: string;
  children: (onReview: (review: PullReview) => void) => ReactNode;
};

/** The flow's page. It confirms and sends the pull that a step asks to review. */
export function PullFrame({ onBack, closes, hasBar, title, children }: Props) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const getSameNameLimitButtons = useSameNameLimitButtons();
  const sheet = useIsVisible();
  const [review, setReview] = useState<PullReview>();
  // Written here, so that "Tomorrow" is not what an open sheet says after midnight.
  const keyValues = usePullFundsKeyValues(review?.pull);
  const { errorAlert, openErrorAlert } = useErrorAlert();

  const submission = useSubmission(
    { ...pullFunds, prepare: (order) => dispatch(performTmxProfiling()).then(() => order) },
    {
      onDone({ transactionId }, { schedule }) {
        sheet.hide();
        // The day may have come since it was chosen. What is due today may also have been planned before, and still wait.
        const day = schedule?.startDate ?? toHongKongDay();
        dispatch(setData('dateToTransfer', transactionId ? undefined : day));
        dispatch(moveToNextStep(TransitionTypes.SUCCESS));
      },
      onRefused(error) {
        sheet.hide();
        const errorCode = hasDayCome(error) ? TransferErrorCodes.DayHasCome : error.errorCode;
        openErrorAlert({ errorCodeToTranslate: errorCode, ...getSameNameLimitButtons(errorCode) });
      },
    },
  );

  function onReview(next: PullReview) {
    setReview(next);
    sheet.show();
  }

  useBackHandler({ backHandler: onBack, isDisabled: submission.isSubmitting || Boolean(submission.page) });

  return (
    <SubmissionFrame
      submission={submission}
      onLeave={() => NavigationService.goBack()}
      headline={review && <Amount fontSize="l" amount={review.order.amount} currencyLabel={review.order.currency} />}
    >
      <GroundPage
        title={title}
        hasBar={hasBar}
        leftComponent={{ icon: closes ? 'close' : 'chevronBack', onPress: onBack }}
      >
        {children(onReview)}
      </GroundPage>
      <KeyValueMenuModal
        cancelLabel={t('common.cta.cancel')}
        isVisible={sheet.isVisible && !submission.page}
        isLoading={submission.isSubmitting}
        onClose={sheet.hide}
        menuTitle={t('payment.pullFunds.confirm.title')}
        keyValues={keyValues}
        primaryButton={{ label: t('common.cta.confirm'), onPress: () => review && submission.submit(review.order) }}
      />
      {errorAlert}
    </SubmissionFrame>
  );
}
