import { StepTemplate } from '#/screens/payments/transfer/flow/StepTemplate';
import './texts';
import { useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { BoxedFields } from '#/designKit/inputFrame/BoxedFields';
import { INITIAL_ACCOUNT } from '#/store/payments/initialPayee';
import { paymentDataSelector } from '#/store/payments/paymentsSlice';
import { BankIdentifierInput } from '../identifier/BankIdentifierInput';
import { FLOW_TYPE, useIdentifierInputState } from '../identifier/useIdentifierInputState';
import { SavedPayeesSection } from './SavedPayeesSection';
import { type BankStepProps, useBankPayeeStep } from './useBankPayeeStep';
import { TYPED } from './usePayeeChoice';

export function ChoosePayeeBank({ banks, payees }: BankStepProps) {
  const t = useTranslation();
  const { payee } = useTypedSelector(paymentDataSelector);
  // Coming back to correct a typed account, the customer finds it as it was.
  const input = useIdentifierInputState(
    payee.account && !payee.id ? { account: payee.account } : INITIAL_ACCOUNT,
    FLOW_TYPE.PAYMENT,
  );
  const { nextForAdHoc, nextForPayee, busyWith, modals } = useBankPayeeStep({ banks, payees });

  return (
    <StepTemplate
      primaryBtn={{
        label: t('common.continue'),
        isDisabled: !input.value,
        isLoading: busyWith === TYPED,
        onPress: () => nextForAdHoc(input.value?.account, input.kivCustomerName),
      }}
    >
      <BoxedFields>
        <BankIdentifierInput
          state={input}
          banks={banks}
          flowType={FLOW_TYPE.PAYMENT}
          isDisabled={busyWith !== undefined}
        />
      </BoxedFields>
      <SavedPayeesSection
        payees={payees.filter(({ account }) => account)}
        banks={banks}
        busyWith={busyWith}
        onPressPayee={nextForPayee}
      />
      {modals}
    </StepTemplate>
  );
}
