import '#/domain/activities/detail/texts';
import type { ReactNode } from 'react';
import type { KeyValueItemType } from '#/components/keyValueMenu/KeyValueItems';
import { SubmissionFrame } from '#/components/submission/SubmissionFrame';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useTranslation } from '#/core/texts/useTranslation';
import { FullScreenLoadingOverlay } from '#/designKit/loadingOverlay/FullScreenLoadingOverlay';
import { SuccessMenuModal } from '#/designKit/successMenu/SuccessMenuModal';
import { OrderConfirmationModal } from '#/domain/investments/orders/OrderConfirmationModal';
import type { OrderCancellation } from './useOrderCancellation';

type Props = {
  cancellation: OrderCancellation;
  /** What is cancelled. */
  keyValueItems: readonly KeyValueItemType[];
  onConfirm: () => void;
  children: ReactNode;
};

/** Stands around the page of an order that can be cancelled. */
export function CancelOrderFrame({ cancellation, keyValueItems, onConfirm, children }: Props) {
  const t = useTranslation();
  const { confirmation, success, errorAlert, submission } = cancellation;
  const { isSubmitting, page } = submission;

  return (
    <SubmissionFrame submission={submission} onLeave={() => NavigationService.goBack()}>
      {children}
      <OrderConfirmationModal
        isVisible={confirmation.isVisible && !isSubmitting && !page}
        title={t('transactions.activityDetail.order.cancel.title')}
        keyValueItems={keyValueItems}
        primaryBtn={{ label: t('transactions.activityDetail.order.cancel.confirm'), onPress: onConfirm }}
        closeModal={confirmation.hide}
      />
      <FullScreenLoadingOverlay isVisible={isSubmitting} />
      <SuccessMenuModal
        isVisible={success.isVisible}
        onClose={success.hide}
        menuTitle={t('transactions.activityDetail.order.cancel.success.title')}
        menuDescription={t('transactions.activityDetail.order.cancel.success.description')}
        primaryButton={{ label: t('common.cta.done'), onPress: success.hide }}
      />
      {errorAlert}
    </SubmissionFrame>
  );
}
