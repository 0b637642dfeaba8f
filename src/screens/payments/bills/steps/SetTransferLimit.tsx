import './texts';
import { StepTemplate } from '#/components/flowController/StepTemplate';
import { useTranslation } from '#/core/texts/useTranslation';
import { Illustration } from '#/designKit/emptyState/Illustration';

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
