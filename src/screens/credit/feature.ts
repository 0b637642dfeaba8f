import type { Feature } from '#/core/features/feature';
import { Event } from '#/core/graphql/schema.generated';
import { creditRoutes } from './routes';

const pushes = () => import('./push/billingPushHandlers');
const changes = () => import('./account/creditAccountMetadataChangeHandler');

export const creditFeature: Feature = {
  name: 'credit',
  routes: creditRoutes,
  errors: async () => (await import('#/domain/credit/LendingErrors')).LendingErrors,
  push: {
    CREDIT_STATEMENT_READY: async () => (await pushes()).openCreditHome,
    CREDIT_PAYMENT_OVERDUE: async () => (await pushes()).openRepaymentHome,
    CREDIT_REPAYMENT_FAILED: async () => (await pushes()).openRepaymentHome,
  },
  events: async () => ({
    [Event.CreditAccountMetadataUpdatedEvent]: [(await changes()).creditAccountMetadataChangeHandler],
  }),
  catchUp: async () => (await changes()).catchUpOnCredit(),
};
