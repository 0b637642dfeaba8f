import './texts';
import { use } from 'react';
import { useBackHandler } from '#/core/navigation/useBackHandler';
import { useTranslation } from '#/core/texts/useTranslation';
import { PostOnboardingContext } from '#/domain/onboarding/success/PostOnboardingContext';
import { ChecklistLine, LoanOnboardingContentTemplate } from './LoanOnboardingContentTemplate';

export function LoanOnboardingSuccessScreen() {
  const t = useTranslation();
  const { onNextPostOnboardingStep } = use(PostOnboardingContext);
  useBackHandler({ backHandler: onNextPostOnboardingStep });
  return (
    <LoanOnboardingContentTemplate
      theme="withFooter"
      image="success"
      title={t('loanOnCard.loanOnboarding.success.title')}
      primaryBtn={{ label: t('common.cta.continue'), onPress: onNextPostOnboardingStep }}
    >
      {(['account', 'credit', 'loan'] as const).map((item) => (
        <ChecklistLine key={item} label={t(`loanOnCard.loanOnboarding.success.${item}`)} />
      ))}
    </LoanOnboardingContentTemplate>
  );
}
