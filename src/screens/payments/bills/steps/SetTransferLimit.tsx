import './texts';
import { useTranslation } from '#/core/texts/useTranslation';
import { Illustration } from '#/designKit/emptyState/Illustration';
import { StepTemplate } from '#/screens/payments/transfer/flow/StepTemplate';

export function SetTransferLimit({ onPressNext }: { onPressNext: () => void }) {
  const t = useTranslation();
  return (
    <StepTemplate
      centerVertically
      imageComponent={<Illustration imageType="settingLimits" />}
      title={t('payment.billPayment.setTransferLimit.title')}
      titleFontType="H3MediumBlack"
      subtitle={t('payment.billPayment.setTransferLimit.subtitle')}
      subtitleFontType="BodyLightGrey700"
      primaryBtn={{ label: t('payment.billPayment.setTransferLimit.cta'), onPress: onPressNext }}
    />
  );
}
