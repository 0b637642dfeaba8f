import { StepTemplate } from '#/components/flowController/StepTemplate';
import './texts';
import { useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { FieldGroup } from '#/designKit/inputFrame/FieldGroup';
import { TYPED } from '#/domain/payments/payees/choose/usePayeeChoice';
import { IdentifierInputFields } from '#/domain/payments/payees/identifier/IdentifierInputFields';
import { FLOW_TYPE, useIdentifierInputState } from '#/domain/payments/payees/identifier/useIdentifierInputState';
import { INITIAL_FPS_ID } from '#/domain/payments/payees/model/initialPayee';
import { paymentDataSelector } from '#/domain/payments/transfers/paymentsSlice';
import { SavedPayeesSection } from './SavedPayeesSection';
import { type ProxyStepProps, useProxyPayeeStep } from './useProxyPayeeStep';

export function ChoosePayeeFps(props: ProxyStepProps) {
  const t = useTranslation();
  const { payee } = useTypedSelector(paymentDataSelector);
  const input = useIdentifierInputState(
    payee.fpsId && !payee.id ? { fpsId: payee.fpsId } : INITIAL_FPS_ID,
    FLOW_TYPE.PAYMENT,
  );
  const { payAdHoc, navigateToInputPaymentDetails, busyWith, modals } = useProxyPayeeStep(props);
  const goOn = () => input.value && payAdHoc(input.value);

  return (
    <StepTemplate
      primaryBtn={{
        label: t('common.cta.continue'),
        isDisabled: !input.value,
        isLoading: busyWith === TYPED,
        onPress: goOn,
      }}
    >
      <FieldGroup>
        <IdentifierInputFields
          state={input}
          banks={[]}
          flowType={FLOW_TYPE.PAYMENT}
          isDisabled={busyWith !== undefined}
          onSubmit={goOn}
        />
      </FieldGroup>
      <SavedPayeesSection
        payees={props.payees.filter(({ fpsId }) => fpsId)}
        busyWith={busyWith}
        onPressPayee={navigateToInputPaymentDetails}
      />
      {modals}
    </StepTemplate>
  );
}
