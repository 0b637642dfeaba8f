/*
 * Plugs sign-up into the bank: seeds an application for each customer in the state and hands over
 * the resolvers, the scanner's route, the planned decisions and two scenarios that decide an
 * application by hand.
 */
import { legalSections } from '../credit/legalSections.ts';
import { CAST } from '../customer/cast.ts';
import type { Bank } from '../frame/bank.ts';
import type { Domain } from '../frame/domain.ts';
import { DAY, HOUR, later } from '../frame/time.ts';
import { newApplication } from './applications.ts';
import { askForIdvRetry, decideApplication, dueDecisions } from './decisions.ts';
import { scannerRoute } from './identityChecks.ts';
import { resolvers } from './resolvers.ts';

function seed(bank: Bank) {
  bank.state.applications = {};
  bank.state.identityChecks = [];
  for (const { id, onboardedAt } of Object.values(bank.state.customers)) {
    // Somebody onboarded on 5 March at 09:00 gets an application submitted on 4 March at 09:00;
    // without onboardedAt, the day is counted back from now.
    const submittedAt = later(onboardedAt ?? bank.clock.now(), -DAY);
    bank.state.applications[id] = { ...newApplication('DEFAULT'), submittedAt };
  }
  Object.assign(bank.state.applications[CAST.ben.id] ?? {}, { referralReward: 'ZEPHYR' });
  const iris = bank.state.customers[CAST.iris.id];
  // Comes after the loop, because askForIdvRetry does nothing without an application. Twenty hours
  // back still falls after a submission 24 hours back.
  if (iris) bank.clock.at(later(bank.clock.now(), -20 * HOUR), () => askForIdvRetry(bank, iris));
}

export const onboarding: Domain = {
  name: 'onboarding',
  schema: new URL('./schema.graphql', import.meta.url),
  seed,
  resolvers,
  content: { documentSections: legalSections },
  routes: [scannerRoute],
  dueWork: dueDecisions,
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
