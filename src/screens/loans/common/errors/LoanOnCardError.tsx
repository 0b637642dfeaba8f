import './texts';
import { ErrorScreenWithFooterTemplate } from '#/components/errorPages/ErrorScreenWithFooterTemplate';
import { useTranslation } from '#/core/texts/useTranslation';
import { ImageType } from '#/designKit/theme/ImageType';

export function LoanOnCardError({ onPressClose }: { onPressClose: () => void }) {
  const t = useTranslation();
  return (
    <ErrorScreenWithFooterTemplate
      image={ImageType.error}
      title={t('common.errors.fullscreenError.serverError.title')}
      description={t('loanOnCard.loanOnCardError.subtitle')}
      primaryButtonLabel={t('common.cta.gotIt')}
      onDismiss={onPressClose}
    />
  );
}
