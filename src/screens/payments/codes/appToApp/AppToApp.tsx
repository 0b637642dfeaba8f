/*
 * Decides once, from the isFromQRCode flag in the payment state, between reading the merchant's
 * code and giving up. Reading hands fetchQrCodeValue to readCode, and the try-again button does
 * the same, showing as busy while isReading holds. A refusal the customer has seen ends in the
 * same giveUp as a return from the details.
 */
import '../texts';
import { StepTemplate } from '#/components/flowController/StepTemplate';
import { useEffectOnce } from '#/components/hooks/useEffectOnce';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Illustration } from '#/designKit/emptyState/Illustration';
import { paymentDataSelector } from '#/domain/payments/transfers/paymentsSlice';
import type { PaymentStepProps } from '../../transfer/flow/PaymentStepProps';
import { completeAppToAppPayment } from '../../transfer/result/completeAppToAppPayment';
import { useReadCode } from '../useReadCode';
import { fetchQrCodeValue } from './fetchQrCodeValue';

/** Fetches what a merchant's app asks for. A customer who comes back here from the details has given up. */
export function AppToApp({ payees, fpsStatusColor, payObjUrl }: PaymentStepProps) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  // Both toFpsPaymentData and toUpiPaymentData set this flag, so it is on once a code's data has
  // reached the payment state.
  const { isFromQRCode: hasComeBack } = useTypedSelector(paymentDataSelector);

  function giveUp() {
    NavigationService.goBack();
    dispatch(completeAppToAppPayment(false));
  }

  const { readCode, isReading, modals } = useReadCode({
    payees,
    fpsStatusColor,
    isAppToApp: true,
    onRefusalSeen: giveUp,
  });
  // Passed as a function, so nothing is downloaded until readCode calls it.
  const read = () => void readCode(() => fetchQrCodeValue(payObjUrl));
  useEffectOnce(hasComeBack ? giveUp : read);

  return (
    <StepTemplate
      centerVertically
      imageComponent={<Illustration imageType="waiting2" />}
      subtitle={isReading ? t('payment.appToApp.loading') : undefined}
      primaryBtn={{ label: t('common.tryAgain'), isLoading: isReading, onPress: read }}
    >
      {modals}
    </StepTemplate>
  );
}
