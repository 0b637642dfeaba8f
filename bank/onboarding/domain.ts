import { randomUUID } from 'node:crypto';
import { CAST } from '../customer/cast.ts';
import { currentCustomer } from '../customer/customer.ts';
import type { Bank } from '../frame/bank.ts';
import type { Domain } from '../frame/domain.ts';
import { DAY, HOUR, later } from '../frame/time.ts';
import { decideApplication, findApplication, newApplication, openApplication } from './applications.ts';

function seed(bank: Bank) {
  bank.state.applications = {};
  for (const { id, onboardedAt } of Object.values(bank.state.customers)) {
    const submittedAt = later(onboardedAt ?? bank.clock.now(), -DAY);
    bank.state.applications[id] = { ...newApplication('DEFAULT'), submittedAt };
  }
  const askedAt = later(bank.clock.now(), -20 * HOUR);
  bank.state.applications[CAST.iris.id]?.idvRetries.push({
    id: randomUUID(),
    identityVerificationId: randomUUID(),
    rejectionReasons: ['BLURRED'],
    status: 'PENDING',
    createdAt: askedAt,
    updatedAt: askedAt,
  });
}

export const onboarding: Domain = {
  name: 'onboarding',
  schema: new URL('./schema.graphql', import.meta.url),
  seed,
  resolvers: {
    Query: {
      getIdvRetries: (_, __, context) => findApplication(context.bank, currentCustomer(context))?.idvRetries ?? [],
      findLatestLoanOnboardingApplicationV3: (_, __, context) =>
        findApplication(context.bank, currentCustomer(context))?.loan,
    },
    Mutation: {
      setOnboardingAccountType(_, { input }, context) {
        const { customer, application } = openApplication(context);
        application.creditConsent = input.accountWithCredit;
        return customer;
      },
    },
    Customer: {
      creditConsent: (customer, _, { bank }) => findApplication(bank, customer)?.creditConsent,
      submittedAt: (customer, _, { bank }) => findApplication(bank, customer)?.submittedAt,
    },
  },
  scenarios: [
    {
      name: 'application-accepted',
      group: 'Application',
      description: 'Accepts an application under review, such as that of Iris.',
      apply: (bank, customer) => decideApplication(bank, customer, 'ACTIVE'),
    },
    {
      name: 'application-denied',
      group: 'Application',
      description: 'Denies an application under review.',
      apply: (bank, customer) => decideApplication(bank, customer, 'DENIED'),
    },
  ],
};
