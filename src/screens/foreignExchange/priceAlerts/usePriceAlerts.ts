/*
 * Loads the customer's price alerts and guards the way to a new one. The query state, the popup
 * and the create action are returned as one object.
 */
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { useQueryState } from '#/core/graphql/useQueryState';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useRefetchOnReturn } from '#/core/navigation/useRefetchOnReturn';
import { TOO_MANY_ALERTS } from './PriceAlertErrors';
import { useFxPriceAlertsQuery } from './priceAlerts.generated';

const MAX_ALERTS = 10;

/** The screen renders `errorAlert`, which also says when there is no room for another alert. */
export function usePriceAlerts() {
  const { data: alerts, ...status } = useQueryState(
    useFxPriceAlertsQuery({ fetchPolicy: 'cache-and-network' }),
    ({ fxPriceAlerts }) => fxPriceAlerts,
  );
  const popup = useErrorAlert();
  // An alert that has fired is gone.
  useRefetchOnReturn(status.refetch);

  function onNavigateToCreatePriceAlert() {
    // With 10 alerts the popup opens, with 9 the flow starts. While the list has not loaded,
    // alerts is undefined and the customer may go on.
    if (alerts && alerts.length >= MAX_ALERTS) return popup.openErrorAlert({ errorCodeToTranslate: TOO_MANY_ALERTS });
    NavigationService.navigateWithParams(Routes.ForeignExchangePriceAlertStack, {
      screen: 'ForeignExchangePriceAlertCurrency',
      params: { popToTopOnComplete: true },
    });
  }

  return { alerts, onNavigateToCreatePriceAlert, ...status, ...popup };
}
