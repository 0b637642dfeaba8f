/*
 * Switches a payment between an ordinary transfer and a laisee, and shows nothing if the payment
 * cannot be one. Whether the data holds a laisee is the switch's only state.
 */
import '../texts';
import { ToggleItem } from '#/components/toggle/ToggleItem';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Card } from '#/designKit/card/Card';
import { paymentDataSelector, setDataBatch } from '#/domain/payments/transfers/paymentsSlice';
import { asLaisee, asTransfer, canBeLaisee } from '../laiseeRules';

export function LaiseeToggle() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const data = useTypedSelector(paymentDataSelector);
  // The hooks stand above this return so that their order stays the same when a payment starts or
  // stops qualifying.
  if (!canBeLaisee(data)) return null;

  return (
    <Card disableShadow px="M">
      <ToggleItem
        title={t('payment.sendLaisee.toggle')}
        subtitle={t('payment.sendLaisee.toggle.subtitle')}
        value={data.laisee !== undefined}
        onToggle={() => dispatch(setDataBatch(data.laisee ? asTransfer(data) : asLaisee(data)))}
      />
    </Card>
  );
}
