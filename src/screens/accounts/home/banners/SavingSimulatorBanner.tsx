/*
 * Fills GradientBanner with the saving simulator's texts, gradient and image, leaving the press
 * action to the caller.
 */
import '../texts';
import { memo } from 'react';
import { useTranslation } from '#/core/texts/useTranslation';
import { GradientsTextTypes } from '#/designKit/colors/Gradients';
import { ImageType } from '#/designKit/theme/ImageType';
import { GradientBanner } from './GradientBanner';

export function SavingSimulatorBannerComponent({ onPress }: { onPress: () => void }) {
  const t = useTranslation();
  return (
    <GradientBanner
      title={t('accounts.banner.savingSimulator.title')}
      subtitle={t('accounts.banner.savingSimulator.subtitle')}
      gradient={GradientsTextTypes.Debit}
      imageType={ImageType.savingSimulatorBannerLogo}
      onPress={onPress}
    />
  );
}

/**
 * The comparison is shallow, so a parent that passes a new onPress function on each render gets no
 * benefit from the memo.
 */
export const SavingSimulatorBanner = memo(SavingSimulatorBannerComponent);
