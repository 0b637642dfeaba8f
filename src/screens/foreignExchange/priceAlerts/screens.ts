/*
 * Gathers the components behind the price alert routes in one object, which the feature imports on
 * demand, so the first use of one loads them all.
 */
import { ForeignExchangePriceAlertsScreen } from './ForeignExchangePriceAlertsScreen';
import { ForeignExchangePriceAlertTriggersScreen } from './ForeignExchangePriceAlertTriggersScreen';
import { ForeignExchangePriceAlertConfirmationScreen } from './setUp/ForeignExchangePriceAlertConfirmationScreen';
import { ForeignExchangePriceAlertCurrencyScreen } from './setUp/ForeignExchangePriceAlertCurrencyScreen';
import { ForeignExchangePriceAlertStack } from './setUp/ForeignExchangePriceAlertStack';
import { ForeignExchangePriceAlertTargetScreen } from './setUp/ForeignExchangePriceAlertTargetScreen';
import { ForeignExchangePriceAlertTypeScreen } from './setUp/ForeignExchangePriceAlertTypeScreen';

/**
 * The keys are the route names from `feature.ts`, not the component names, most of which end in
 * `Screen`. A new route needs an entry in both places.
 */
export const screens = {
  ForeignExchangePriceAlerts: ForeignExchangePriceAlertsScreen,
  ForeignExchangePriceAlertTriggers: ForeignExchangePriceAlertTriggersScreen,
  ForeignExchangePriceAlertStack,
  ForeignExchangePriceAlertCurrency: ForeignExchangePriceAlertCurrencyScreen,
  ForeignExchangePriceAlertTarget: ForeignExchangePriceAlertTargetScreen,
  ForeignExchangePriceAlertType: ForeignExchangePriceAlertTypeScreen,
  ForeignExchangePriceAlertConfirmation: ForeignExchangePriceAlertConfirmationScreen,
};
