import '../texts';
import { ToggleItem } from '#/components/toggle/ToggleItem';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Card } from '#/designKit/card/Card';
import { paymentDataSelector, setDataBatch } from '#/domain/payments/transfers/paymentsSlice';
import { canBeLaisee, NEW_LAISEE } from '../laiseeRules';

/** A laisee is sent at once, with its greeting as the only message. */
const AS_LAISEE = {
  laisee: NEW_LAISEE,
  description: '',
  dateToTransfer: undefined,
  frequency: undefined,
  recurringEndCondition: undefined,
};

export function LaiseeToggle() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const data = useTypedSelector(paymentDataSelector);
  if (!canBeLaisee(data)) return null;

  return (
    <Card disableShadow px="M">
      <ToggleItem
        title={t('payment.sendLaisee.toggle')}
        subtitle={t('payment.sendLaisee.toggle.subtitle')}
        value={data.laisee !== undefined}
        onToggle={() => dispatch(setDataBatch(data.laisee ? { laisee: undefined } : AS_LAISEE))}
      />
    </Card>
  );
}
