import '../texts';
import { useTranslation } from '#/core/texts/useTranslation';
import { Illustration } from '#/designKit/emptyState/Illustration';
import { StepTemplate } from '#/screens/payments/transfer/flow/StepTemplate';

export function SetTransferLimit({ onPressNext }: { onPressNext: () => void }) {
  const t = useTranslation();
  return (
    <StepTemplate
      centerVertically
      imageComponent={<Illustration imageType="settingLimits" />}
      title={t('remit.setTransferLimit.title')}
      subtitle={t('remit.setTransferLimit.subtitle')}
      subtitleFontType="BodyLightGrey700"
      primaryBtn={{ label: t('remit.setTransferLimit.cta'), onPress: onPressNext }}
    />
  );
}
