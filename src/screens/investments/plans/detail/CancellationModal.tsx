/*
 * Asks the customer to confirm a cancellation, listing the given items, and leaves the request
 * itself to `onConfirm`.
 */
import './texts';
import type { KeyValueItemType } from '#/components/keyValueMenu/KeyValueItems';
import { useTranslation } from '#/core/texts/useTranslation';
import {
  OrderConfirmationModal,
  type OrderConfirmationModalProps,
} from '#/domain/investments/orders/OrderConfirmationModal';

type Props = Omit<OrderConfirmationModalProps, 'keyValueItems' | 'primaryBtn'> & {
  items: readonly KeyValueItemType[];
  onConfirm: () => void;
  /**
   * While true, the confirm button is marked as loading and calls to close are dropped, so the
   * modal cannot disappear before the request has ended.
   */
  isLoading: boolean;
};

/** Stays while the cancellation is on its way. */
export function CancellationModal({ items, onConfirm, isLoading, closeModal, ...modal }: Props) {
  const t = useTranslation();

  return (
    <OrderConfirmationModal
      {...modal}
      keyValueItems={items}
      primaryBtn={{ label: t('common.cta.confirm'), isLoading, onPress: onConfirm }}
      closeModal={() => !isLoading && closeModal()}
    />
  );
}
