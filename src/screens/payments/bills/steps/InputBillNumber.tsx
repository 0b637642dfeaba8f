import '../merchants/texts';
import { StepTemplate } from '#/components/flowController/StepTemplate';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { FieldGroup } from '#/designKit/inputFrame/FieldGroup';
import { BillNumberInput } from '#/domain/bills/merchants/BillNumberInput';
import { BillTypeDrawer } from '#/domain/bills/merchants/BillTypeDrawer';
import { lacksBillType } from '#/domain/bills/merchants/merchantTerms';
import { TransitionTypes } from '../flow/billPaymentFlow';
import { moveToNextStep, selectBillPayment, setData } from '../flow/billPaymentSlice';
import { BillCard } from '../merchants/BillCard';

export function InputBillNumber() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const { merchant, bill, toBillNumber } = useTypedSelector(selectBillPayment).data;

  if (!merchant) return null;
  return (
    <StepTemplate
      primaryBtn={{
        label: t('common.cta.next'),
        isDisabled: lacksBillType(merchant, bill) || !toBillNumber,
        onPress: () => dispatch(moveToNextStep(TransitionTypes.NEXT)),
      }}
    >
      <BillCard
        merchant={merchant}
        details={t('payment.billPayment.merchantNumber', { number: merchant.merchantNo })}
      />
      <FieldGroup>
        <BillTypeDrawer merchant={merchant} billType={bill} onSelect={(chosen) => dispatch(setData('bill', chosen))} />
        <BillNumberInput
          bill={bill}
          value={toBillNumber}
          onChange={(text) => dispatch(setData('toBillNumber', text))}
        />
      </FieldGroup>
    </StepTemplate>
  );
}
