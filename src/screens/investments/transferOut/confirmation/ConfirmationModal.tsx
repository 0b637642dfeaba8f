/*
 * Asks once more, naming the broker, before a transfer is sent. The caller owns the popup's
 * visibility; both ways of cancelling only hide it and leave `onConfirm` uncalled.
 */
import '../texts';
import { useTranslation } from '#/core/texts/useTranslation';
import { PopupAlert } from '#/designKit/popupAlert/PopupAlert';
import type { Visibility } from '#/designKit/popupAlert/useIsVisible';

type Props = { popup: Visibility; brokerName: string; onConfirm: () => void };

export function ConfirmationModal({ popup, brokerName, onConfirm }: Props) {
  const t = useTranslation();

  return (
    <PopupAlert
      isVisible={popup.isVisible}
      title={t('investments.stockTransferFlow.confirmationModal.title')}
      description={t('investments.stockTransferFlow.confirmationModal.description', { broker: brokerName })}
      primaryButton={{
        label: t('investments.stockTransferFlow.confirmation.send'),
        onPress() {
          // Hidden first, so the question does not stay up while the caller is sending.
          popup.hide();
          onConfirm();
        },
      }}
      secondaryButton={{ label: t('common.cta.cancel'), onPress: popup.hide }}
      onCancel={popup.hide}
    />
  );
}
