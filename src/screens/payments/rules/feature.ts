/*
 * Registers both rule screens and the types of their parameters; the screens' code is imported
 * only when the routes ask for it.
 */
import type { Feature } from '#/core/features/feature';
import { routesOf } from '#/core/navigation/routesOf';

declare module '#/core/navigation/routes' {
  interface RouteParams {
    PaymentRules: undefined;
    EditPaymentScreen: { ruleId: string };
  }
}

export const paymentRulesFeature: Feature = {
  name: 'paymentRules',
  routes: routesOf(async () => (await import('./screens')).screens, { PaymentRules: {}, EditPaymentScreen: {} }),
};
