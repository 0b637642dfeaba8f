import './texts';
import { useTranslation } from '#/core/texts/useTranslation';
import { PopupAlert } from '#/designKit/popupAlert/PopupAlert';

export function RtgsMaintenanceAlert({ isVisible, onCancel }: { isVisible: boolean; onCancel: () => void }) {
  const t = useTranslation();
  return (
    <PopupAlert
      isVisible={isVisible}
      title={t('payment.rtgsPayment.maintenance.popUp.title')}
      description={t('payment.rtgsPayment.maintenance.popUp.description')}
      primaryButton={{ label: t('common.cta.close'), onPress: onCancel }}
      onCancel={onCancel}
    />
  );
}
