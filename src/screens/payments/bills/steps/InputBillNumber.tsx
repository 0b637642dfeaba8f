import '../merchants/texts';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { BoxedFields } from '#/designKit/inputFrame/BoxedFields';
import { StepTemplate } from '#/screens/payments/transfer/flow/StepTemplate';
import { TransitionTypes } from '#/store/billPayment/billPaymentFlow';
import { moveToNextStep, selectBillPayment, setData } from '#/store/billPayment/billPaymentSlice';
import { BillCard } from '../merchants/BillCard';
import { BillNumberInput } from '../merchants/BillNumberInput';
import { BillTypeDrawer } from '../merchants/BillTypeDrawer';

export function InputBillNumber() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const { merchant, bill, toBillNumber } = useTypedSelector(selectBillPayment).data;

  if (!merchant) return null;
  return (
    <StepTemplate
      primaryBtn={{
        label: t('common.next'),
        isDisabled: !bill || !toBillNumber,
        onPress: () => dispatch(moveToNextStep(TransitionTypes.NEXT)),
      }}
    >
      <BillCard
        merchant={merchant}
        details={t('payment.billPayment.merchantNumber', { number: merchant.merchantNo })}
      />
      <BoxedFields>
        <BillTypeDrawer merchant={merchant} billType={bill} onSelect={(chosen) => dispatch(setData('bill', chosen))} />
        <BillNumberInput
          bill={bill}
          value={toBillNumber}
          onChange={(text) => dispatch(setData('toBillNumber', text))}
        />
      </BoxedFields>
    </StepTemplate>
  );
}
