import { Steps } from '#/components/steps/Steps';
import '../texts';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useBackHandler } from '#/core/navigation/useBackHandler';
import { useTranslation } from '#/core/texts/useTranslation';
import { ConfirmationTemplate } from '#/designKit/confirmationTemplate/ConfirmationTemplate';

const NEXT_STEPS = [1, 2, 3] as const;

export function ClaimsProcessingScreen() {
  const t = useTranslation();
  const toHub = () => NavigationService.popTo(Routes.InsuranceHub);
  useBackHandler({ backHandler: toHub });

  return (
    <ConfirmationTemplate
      headerDisplay={{
        title: t('insurance.claims.processingClaim.title'),
        description: t('insurance.claims.processingClaim.description'),
        iconName: 'tick',
      }}
      primaryBtn={{ label: t('common.cta.done'), onPress: toHub }}
    >
      <Steps
        items={NEXT_STEPS.map((step) => ({ title: t(`insurance.claims.processingClaim.step.${step}`) }))}
        ordered
      />
    </ConfirmationTemplate>
  );
}
