import './texts';
import { ExplanationPage } from '#/auth/factorPages/ExplanationPage';
import type { StepUpAdditionalData } from '#/core/state/authSlice';
import { useLocale } from '#/core/texts/useLocale';
import { useTranslation } from '#/core/texts/useTranslation';

type Props = { summary: StepUpAdditionalData['summary']; onNext: () => void };

export function StepUpAuthenticationScreen({ summary, onNext }: Props) {
  const t = useTranslation();
  const language = useLocale() === 'zh-Hant' ? 'zh' : 'en';

  return (
    <ExplanationPage
      picture="security"
      title={t('iam.stepUp.introduction.title')}
      description={t(summary ? 'iam.stepUp.introduction.confirm' : 'iam.stepUp.introduction.description')}
      tips={summary && [{ icon: 'lockOn', text: summary[language] }]}
      primaryBtn={{ label: t('common.cta.continue'), onPress: onNext }}
    />
  );
}
