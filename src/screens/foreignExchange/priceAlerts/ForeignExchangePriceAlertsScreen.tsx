/*
 * Shows the first few price alerts on a card, with a row leading to the full list and a button for
 * setting a new one. One call of `usePriceAlerts` feeds the rows, the placeholder, the button and
 * the error alert.
 */
import './texts';
import { GroundPage } from '#/components/groundPage/GroundPage';
import { DividedRows } from '#/components/listingCard/DividedRows';
import { ListingCard } from '#/components/listingCard/ListingCard';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { CardColumn } from '../hub/CardColumn';
import { ViewAllRow } from '../hub/ViewAllRow';
import { NoAlerts } from './NoAlerts';
import { PriceAlertTrigger } from './PriceAlertTrigger';
import { usePriceAlerts } from './usePriceAlerts';

/**
 * `slice` takes them in list order: of 7 alerts the first 5 are shown, of 3 all of them.
 */
const SHOWN_ALERTS = 5;

/**
 * The row to the full list appears from the first alert on, not just beyond five, because it leads
 * to the page where alerts are removed.
 */
export function ForeignExchangePriceAlertsScreen() {
  const t = useTranslation();
  const list = usePriceAlerts();
  // Empty both before the list is read and when there are no alerts, so the button below checks
  // `list.alerts` itself.
  const alerts = list.alerts ?? [];

  return (
    <GroundPage title={t('accounts.fx.priceAlert.title')}>
      <CardColumn>
        <ListingCard title={t('accounts.fx.priceAlert.triggers')}>
          <NoAlerts {...list} />
          <DividedRows>
            {alerts.slice(0, SHOWN_ALERTS).map((alert) => (
              <PriceAlertTrigger key={alert.id} {...alert} />
            ))}
            {alerts.length > 0 && (
              <ViewAllRow
                icon="chevronForward"
                onPress={() => NavigationService.navigateWithParams(Routes.ForeignExchangePriceAlertTriggers)}
              />
            )}
          </DividedRows>
        </ListingCard>
        {/* Below a placeholder of another height it would move away from the finger. */}
        {(list.alerts || list.hasError) && (
          <Button label={t('accounts.fx.priceAlert.new')} onPress={list.onNavigateToCreatePriceAlert} />
        )}
      </CardColumn>
      {list.errorAlert}
    </GroundPage>
  );
}
