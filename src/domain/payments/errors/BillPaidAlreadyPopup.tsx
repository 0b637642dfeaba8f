import './paymentsErrorTexts';
import { useTranslation } from '#/core/texts/useTranslation';
import { PopupAlert } from '#/designKit/popupAlert/PopupAlert';

type Props = { isVisible: boolean; isLoading: boolean; onPayAgain: () => void; onCancel: () => void };

/** Another phone or a rule has just paid the bill that was confirmed here. The customer may still mean it. */
export function BillPaidAlreadyPopup({ onPayAgain, ...popup }: Props) {
  const t = useTranslation();
  return (
    <PopupAlert
      {...popup}
      title={t('payment.errors.ERR_PAY_509.title')}
      description={t('payment.errors.ERR_PAY_509.description')}
      primaryButton={{ label: t('payment.errors.ERR_PAY_509.payAgain'), onPress: onPayAgain }}
      secondaryButton={{ label: t('common.cta.cancel'), onPress: popup.onCancel }}
    />
  );
}
