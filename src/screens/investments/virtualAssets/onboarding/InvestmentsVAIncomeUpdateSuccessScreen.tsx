/*
 * Confirms that the income was saved and offers one button out. It pops to the screen named by
 * `originRoute`, or goes one step back when none was given.
 */
import './texts';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { ConfirmationTemplate } from '#/designKit/confirmationTemplate/ConfirmationTemplate';

export function InvestmentsVAIncomeUpdateSuccessScreen({
  route,
}: ScreenProps<'InvestmentsVAIncomeUpdateSuccessScreen'>) {
  const t = useTranslation();
  // The income screen passes an empty object when it had no params itself, so a missing origin is
  // an ordinary case.
  const originRoute = route.params?.originRoute;

  return (
    <ConfirmationTemplate
      isFooterBlurred
      headerDisplay={{
        iconName: 'tick',
        title: t('investments.va.monthlyIncome.updateSuccess.title'),
      }}
      primaryBtn={{
        label: t('common.cta.done'),
        onPress: () => (originRoute ? NavigationService.popTo(originRoute) : NavigationService.goBack()),
      }}
    />
  );
}
