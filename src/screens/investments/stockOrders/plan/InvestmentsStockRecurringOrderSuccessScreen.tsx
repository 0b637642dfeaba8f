/*
 * Confirms that a plan was set, lists the details passed in the route and leads on from there. It
 * asks for nothing itself, so the screen before it must supply the rows and say whether a plan was
 * changed.
 */
import './texts';
import { ConfirmationFieldGroup } from '#/components/confirmationFieldGroup/ConfirmationFieldGroup';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes, type ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { ConfirmationTemplate } from '#/designKit/confirmationTemplate/ConfirmationTemplate';

/** After a change it leads back to where the change began, and after a new plan to the list of plans. */
export function InvestmentsStockRecurringOrderSuccessScreen({
  route,
}: ScreenProps<'InvestmentsStockRecurringOrderSuccess'>) {
  const t = useTranslation();
  const { keyValues, isEditMode } = route.params;

  // For a new plan the stack is first popped to the investments, so the list of plans opens on top
  // of them and going back does not return to the finished form.
  function goOn() {
    if (isEditMode) return NavigationService.goBack();
    NavigationService.popTo(Routes.InvestmentsStack);
    NavigationService.navigateWithParams(Routes.InvestmentRulesV2);
  }

  return (
    <ConfirmationTemplate
      headerDisplay={{ iconName: 'tick', title: t('investments.stockRecurringOrder.success.title') }}
      primaryBtn={{ label: t('common.cta.gotIt'), onPress: goOn }}
    >
      <ConfirmationFieldGroup>
        <ConfirmationFieldGroup.Category categories={keyValues} spacingStyle="compact" />
      </ConfirmationFieldGroup>
    </ConfirmationTemplate>
  );
}
