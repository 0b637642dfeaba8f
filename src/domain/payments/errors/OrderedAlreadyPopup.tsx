import '#/core/errors/codes/texts';
import '../transfers/errors/texts';
import './paymentsErrorTexts';
import { useState } from 'react';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { fromHongKongDay } from '#/components/dates/hongKongTime';
import { useTranslation } from '#/core/texts/useTranslation';
import { PopupAlert } from '#/designKit/popupAlert/PopupAlert';
import { PaymentsErrorCodes } from './PaymentsErrors';
import type { OrderedAlready } from './useOrderedAlready';

type Props = { question: OrderedAlready | undefined; isLoading: boolean; onRepeat: () => void; onCancel: () => void };

/** Another phone, or a rule, has already done what was confirmed here. The customer may still mean it. */
export function OrderedAlreadyPopup({ question, onRepeat, ...popup }: Props) {
  const t = useTranslation();
  const dates = useDayjsi18n();
  // It keeps its words while it fades away.
  const [shown, setShown] = useState<OrderedAlready>({ reason: PaymentsErrorCodes.BillPaidAlready });
  if (question && question !== shown) setShown(question);
  const { reason, day } = shown;
  return (
    <PopupAlert
      {...popup}
      isVisible={question !== undefined}
      title={t(`payment.errors.${reason}.title`)}
      description={t(`payment.errors.${reason}.description`, {
        day: day && dates.getLocalisedFormat('dayMonthYear', fromHongKongDay(day)),
      })}
      primaryButton={{ label: t(`payment.errors.${reason}.again`), onPress: onRepeat }}
      secondaryButton={{ label: t('common.cta.cancel'), onPress: popup.onCancel }}
    />
  );
}
