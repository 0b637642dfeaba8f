/*
 * Shows that an order or plan went through and repeats its rows, taken from the route parameters.
 * The kind picks the title, so each kind needs a text under investments.va.order.success.
 */
import './texts';
import { KeyValueItems } from '#/components/keyValueMenu/KeyValueItems';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes, type ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { ConfirmationTemplate } from '#/designKit/confirmationTemplate/ConfirmationTemplate';

export function InvestmentsVAOrderSuccessScreen({ route }: ScreenProps<'InvestmentsVAOrderSuccessScreen'>) {
  const { kind, isLimitOrder, keyValueItems } = route.params;
  const t = useTranslation();
  // Plans, new or changed, get no description, as those texts are about limit and market orders.
  // Just a new plan gets the second button.
  const isPlan = kind === 'plan' || kind === 'planChanged';
  const type = isLimitOrder ? 'limit' : 'market';

  return (
    <ConfirmationTemplate
      headerDisplay={{
        iconName: 'tick',
        title: t(`investments.va.order.success.${kind}`),
        description: isPlan ? undefined : t(`investments.va.order.success.${type}.description`),
      }}
      primaryBtn={{ label: t('common.cta.done'), onPress: () => NavigationService.goBack() }}
      secondaryBtn={
        kind === 'plan'
          ? {
              label: t('investments.va.order.success.plans'),
              // Replaces this screen, so going back from the plans doesn't return to it.
              onPress: () => NavigationService.replace(Routes.InvestmentRulesV2),
            }
          : undefined
      }
    >
      <KeyValueItems keyValues={keyValueItems} hasMargin={false} />
    </ConfirmationTemplate>
  );
}
