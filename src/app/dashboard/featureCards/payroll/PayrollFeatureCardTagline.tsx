import { useTranslation } from '#/core/texts/useTranslation';
import { Gradients } from '#/designKit/colors/Gradients';
import { CardTagline } from '../CardTagline';
import './texts';

const PAYROLL_ICON_GRADIENT = Gradients.Main.S5PurpleBlue;

export function PayrollFeatureCardTagline({ isKivPlus }: { isKivPlus: boolean }) {
  const t = useTranslation();
  return (
    <CardTagline
      icon="salary"
      label={t('discover.dashboard.payrollCard.salary')}
      isKivPlus={isKivPlus}
      paleCardGradient={PAYROLL_ICON_GRADIENT}
    />
  );
}
