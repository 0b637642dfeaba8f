import '../texts';
import { useEffectOnce } from '#/components/hooks/useEffectOnce';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Illustration } from '#/designKit/emptyState/Illustration';
import type { PaymentStepProps } from '#/screens/payments/transfer/flow/PaymentStepProps';
import { StepTemplate } from '#/screens/payments/transfer/flow/StepTemplate';
import { completeAppToAppPayment } from '#/screens/payments/transfer/result/completeAppToAppPayment';
import { paymentDataSelector } from '#/store/payments/paymentsSlice';
import { useReadCode } from '../useReadCode';
import { fetchQrCodeValue } from './fetchQrCodeValue';

/** Fetches what a merchant's app asks for. A customer who comes back here from the details has given up. */
export function AppToApp({ payees, fpsStatusColor, payObjUrl }: PaymentStepProps) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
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
