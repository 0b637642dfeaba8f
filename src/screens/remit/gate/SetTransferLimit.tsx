/*
 * Lays out the page that asks for a transfer limit, with an illustration, a title, a subtitle and
 * one button. It decides nothing itself: what the press does is up to `onPressNext`.
 */
import '../texts';
import { StepTemplate } from '#/components/flowController/StepTemplate';
import { useTranslation } from '#/core/texts/useTranslation';
import { Illustration } from '#/designKit/emptyState/Illustration';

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
