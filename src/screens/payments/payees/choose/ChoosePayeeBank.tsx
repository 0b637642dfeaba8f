/*
 * Lets the customer type a payee's bank account or pick a saved payee. The field's state lives in
 * useIdentifierInputState, while useBankPayeeStep supplies both ways onward, the busy state and
 * the modals. Only payees with an account are listed, but the hook receives them all.
 */
import { StepTemplate } from '#/components/flowController/StepTemplate';
import './texts';
import { useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { FieldGroup } from '#/designKit/inputFrame/FieldGroup';
import { TYPED } from '#/domain/payments/payees/choose/usePayeeChoice';
import { BankIdentifierInput } from '#/domain/payments/payees/identifier/BankIdentifierInput';
import { FLOW_TYPE, useIdentifierInputState } from '#/domain/payments/payees/identifier/useIdentifierInputState';
import { INITIAL_ACCOUNT } from '#/domain/payments/payees/model/initialPayee';
import { paymentDataSelector } from '#/domain/payments/transfers/paymentsSlice';
import { SavedPayeesSection } from './SavedPayeesSection';
import { type BankStepProps, useBankPayeeStep } from './useBankPayeeStep';

export function ChoosePayeeBank({ banks, payees }: BankStepProps) {
  const t = useTranslation();
  const { payee } = useTypedSelector(paymentDataSelector);
  // Coming back to correct a typed account, the customer finds it as it was.
  const input = useIdentifierInputState(
    payee.account && !payee.id ? { account: payee.account } : INITIAL_ACCOUNT,
    FLOW_TYPE.PAYMENT,
  );
  // `busyWith` tells what is being worked on: TYPED puts the loading state on the button, and any
  // value locks the field. The modals must be rendered below, or the hook couldn't show them.
  const { nextForAdHoc, nextForPayee, busyWith, modals } = useBankPayeeStep({ banks, payees });

  return (
    <StepTemplate
      primaryBtn={{
        label: t('common.cta.continue'),
        isDisabled: !input.value,
        isLoading: busyWith === TYPED,
        // The button is disabled while there is no value, so the optional access matters only to
        // the types.
        onPress: () => nextForAdHoc(input.value?.account, input.kivCustomerName),
      }}
    >
      <FieldGroup>
        <BankIdentifierInput
          state={input}
          banks={banks}
          flowType={FLOW_TYPE.PAYMENT}
          isDisabled={busyWith !== undefined}
        />
      </FieldGroup>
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
