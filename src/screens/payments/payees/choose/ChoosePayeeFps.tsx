import { StepTemplate } from '#/screens/payments/transfer/flow/StepTemplate';
import './texts';
import { useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { BoxedFields } from '#/designKit/inputFrame/BoxedFields';
import { INITIAL_FPS_ID } from '#/store/payments/initialPayee';
import { paymentDataSelector } from '#/store/payments/paymentsSlice';
import { IdentifierInputFields } from '../identifier/IdentifierInputFields';
import { FLOW_TYPE, useIdentifierInputState } from '../identifier/useIdentifierInputState';
import { SavedPayeesSection } from './SavedPayeesSection';
import { TYPED } from './usePayeeChoice';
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
        label: t('common.continue'),
        isDisabled: !input.value,
        isLoading: busyWith === TYPED,
        onPress: goOn,
      }}
    >
      <BoxedFields>
        <IdentifierInputFields
          state={input}
          banks={[]}
          flowType={FLOW_TYPE.PAYMENT}
          isDisabled={busyWith !== undefined}
          onSubmit={goOn}
        />
      </BoxedFields>
      <SavedPayeesSection
        payees={props.payees.filter(({ fpsId }) => fpsId)}
        busyWith={busyWith}
        onPressPayee={navigateToInputPaymentDetails}
      />
      {modals}
    </StepTemplate>
  );
}
