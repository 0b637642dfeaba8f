import './texts';
import { ExplanationPage } from '#/auth/factorPages/ExplanationPage';
import { useTranslation } from '#/core/texts/useTranslation';

export function StepUpAuthenticationScreen({ onNext }: { onNext: () => void }) {
  const t = useTranslation();

  return (
    <ExplanationPage
      picture="security"
      title={t('iam.stepUp.introduction.title')}
      description={t('iam.stepUp.introduction.description')}
      primaryBtn={{ label: t('common.continue'), onPress: onNext }}
    />
  );
}
