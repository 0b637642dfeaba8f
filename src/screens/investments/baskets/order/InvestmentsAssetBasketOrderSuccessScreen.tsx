/*
 * Ends the basket order flow with a tick, a title and a summary of what was ordered. The route
 * params serve as the order summary and go whole to the row hook, so the rows here are built as in
 * the confirmation drawer. The button goes back in the navigation.
 */
import '#/domain/investments/baskets/texts';
import { ConfirmationFieldGroup } from '#/components/confirmationFieldGroup/ConfirmationFieldGroup';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { ConfirmationTemplate } from '#/designKit/confirmationTemplate/ConfirmationTemplate';
import { useAssetBasketOrderConfirmationKeyValueItems } from './useAssetBasketOrderConfirmationKeyValueItems';

export function InvestmentsAssetBasketOrderSuccessScreen({
  route,
}: ScreenProps<'InvestmentsAssetBasketOrderSuccessScreen'>) {
  const { isRecurring, isEditMode } = route.params;
  const t = useTranslation();
  const keyValues = useAssetBasketOrderConfirmationKeyValueItems(route.params);
  // The base key is the title for a plan, and a single order adds `.oneTime`, so both bases need
  // both entries in the texts. A new single order reads
  // `investments.assetBasket.order.success.title.oneTime`.
  const title = isEditMode
    ? 'investments.assetBasket.editOrder.success.title'
    : 'investments.assetBasket.order.success.title';

  return (
    <ConfirmationTemplate
      headerDisplay={{ iconName: 'tick', title: t(isRecurring ? title : `${title}.oneTime`) }}
      primaryBtn={{ label: t('common.cta.gotIt'), onPress: () => NavigationService.goBack() }}
    >
      <ConfirmationFieldGroup>
        <ConfirmationFieldGroup.Category categories={keyValues} spacingStyle="compact" />
      </ConfirmationFieldGroup>
    </ConfirmationTemplate>
  );
}
