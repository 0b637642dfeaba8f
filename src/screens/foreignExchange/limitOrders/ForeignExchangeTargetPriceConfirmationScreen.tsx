/*
 * Shows that a target price order was placed, with the order's facts below. The order and the
 * onClose callback arrive together in the route params, so nothing is fetched here. Done runs the
 * callback through useCloseResult, while View details goes to the order's own screen.
 */
import './texts';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { ScreenProps } from '#/core/navigation/routes';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { ConfirmationTemplate } from '#/designKit/confirmationTemplate/ConfirmationTemplate';
import { useCloseResult } from '../exchange/useCloseResult';
import { LimitOrderFacts } from './LimitOrderFacts';

export function ForeignExchangeTargetPriceConfirmationScreen({
  route,
}: ScreenProps<'ForeignExchangeTargetPriceConfirmation'>) {
  // The rest of the params is the order itself; onClose is split off so that it does not travel
  // into LimitOrderFacts.
  const { onClose, ...order } = route.params;
  const t = useTranslation();
  const close = useCloseResult(onClose);

  return (
    <ConfirmationTemplate
      headerDisplay={{
        iconName: 'tick',
        title: t('accounts.fx.targetPrice.placed.title'),
        description: t('accounts.fx.targetPrice.hint'),
      }}
      viewDetails={{
        // Replaces this screen, so going back from the detail does not return to the confirmation.
        onPress: () => NavigationService.replace(Routes.ForeignExchangeLimitOrderDetail, { id: order.id }),
      }}
      primaryBtn={{ label: t('common.cta.done'), onPress: close }}
    >
      <LimitOrderFacts order={order} />
    </ConfirmationTemplate>
  );
}
