import '#/core/errors/codes/texts';
import '../transfers/errors/texts';
import './paymentsErrorTexts';
import { useState } from 'react';
import { useTranslation } from '#/core/texts/useTranslation';
import { PopupAlert } from '#/designKit/popupAlert/PopupAlert';
import { PaymentsErrorCodes } from './PaymentsErrors';
import type { OrderedAlready } from './useOrderedAlready';

type Props = { reason: OrderedAlready | undefined; isLoading: boolean; onRepeat: () => void; onCancel: () => void };

/** Another phone, or a rule, has already done what was confirmed here. The customer may still mean it. */
export function OrderedAlreadyPopup({ reason, onRepeat, ...popup }: Props) {
  const t = useTranslation();
  // It keeps its words while it fades away.
  const [code, setCode] = useState<OrderedAlready>(PaymentsErrorCodes.BillPaidAlready);
  if (reason && reason !== code) setCode(reason);
  return (
    <PopupAlert
      {...popup}
      isVisible={reason !== undefined}
      title={t(`payment.errors.${code}.title`)}
      description={t(`payment.errors.${code}.description`)}
      primaryButton={{ label: t(`payment.errors.${code}.again`), onPress: onRepeat }}
      secondaryButton={{ label: t('common.cta.cancel'), onPress: popup.onCancel }}
    />
  );
}
