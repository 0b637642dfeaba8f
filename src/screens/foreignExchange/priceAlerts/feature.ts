/*
 * Registers the price alert pages: their parameters by extending `RouteParams`, their routes and
 * their error messages through the feature object. Screens and errors are behind dynamic imports,
 * so they load on demand.
 */
import type { Feature } from '#/core/features/feature';
import type { StackParams } from '#/core/navigation/routes';
import { routesOf } from '#/core/navigation/routesOf';
import type { SavedRate } from '#/domain/accounts/depositsSlice';
import type { AlertTerms } from './describeCondition';
import type { PriceAlertTypes } from './PriceAlertTypes';

/**
 * Handed from step to step, so that the end of the flow knows what its opener wants to happen.
 */
type Completion = { popToTopOnComplete?: boolean; onCompleteFlow?: () => void };
type Target = SavedRate & Completion & { priceAlertType: PriceAlertTypes };

declare module '#/core/navigation/routes' {
  interface RouteParams {
    ForeignExchangePriceAlerts: undefined;
    ForeignExchangePriceAlertTriggers: undefined;
    ForeignExchangePriceAlertStack: StackParams<
      'ForeignExchangePriceAlertCurrency' | 'ForeignExchangePriceAlertTarget'
    >;
    /**
     * May be undefined, so the flow can be opened without parameters.
     */
    ForeignExchangePriceAlertCurrency: Completion | undefined;
    ForeignExchangePriceAlertTarget: Target;
    ForeignExchangePriceAlertType: Target;
    /**
     * Carries the terms themselves and no id, so the page can show them without reading the alert.
     */
    ForeignExchangePriceAlertConfirmation: AlertTerms & { decimalPlaces: number; onCompleteFlow?: () => void };
  }
}

/**
 * `as const` keeps the route name a literal type where a plain array would widen it to `string`.
 */
const stacks = ['ForeignExchangePriceAlertStack'] as const;

export const priceAlertsFeature: Feature = {
  name: 'priceAlerts',
  routes: routesOf(async () => (await import('./screens')).screens, {
    ForeignExchangePriceAlerts: {},
    ForeignExchangePriceAlertTriggers: {},
    ForeignExchangePriceAlertStack: {},
    ForeignExchangePriceAlertCurrency: { stacks },
    ForeignExchangePriceAlertTarget: { stacks },
    ForeignExchangePriceAlertType: { stacks },
    ForeignExchangePriceAlertConfirmation: { stacks, options: { animation: 'fade' } },
  }),
  errors: async () => (await import('./PriceAlertErrors')).PriceAlertErrors,
};
