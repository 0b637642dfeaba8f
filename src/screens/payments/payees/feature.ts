import type { Feature } from '#/core/features/feature';
import type { PaymentCurrency } from '#/core/graphql/schema.generated';
import { routesOf } from '#/core/navigation/routesOf';
import type { PayeeIdentifier } from '#/domain/payments/payees/model/Payee';

declare module '#/core/navigation/routes' {
  interface RouteParams {
    /** `entryPoint` is where a deletion returns to. */
    ContactDetail: { contactId: string; entryPoint: RouteName };
    /** With `register`, the form opens with the registration switched on. */
    EditContactScreen: { contactId: string; entryPoint?: RouteName; register?: boolean };
    AddContact: {
      identifierType: 'PHONE' | 'EMAIL' | 'BANK' | 'FPSID';
      prefill?: { name?: string; identifier: PayeeIdentifier; currency?: PaymentCurrency };
    };
  }
}

export const payeesFeature: Feature = {
  name: 'payees',
  routes: routesOf(async () => (await import('./screens')).screens, {
    ContactDetail: {},
    AddContact: {},
    EditContactScreen: {},
  }),
  errors: async () => (await import('./PayeeErrors')).PayeeErrors,
};
