/*
 * Opens the credit application that comes with a new account and lets the customer's story pick
 * its outcome.
 */
import type { Customer } from '../../customer/customer.ts';
import type { Bank } from '../../frame/bank.ts';
import { later, MINUTE } from '../../frame/time.ts';
import { type Application, storyOf } from '../../onboarding/applications.ts';
import { openApplication } from './applyForCredit.ts';
import { askForProof, decide, decline, grantCredit } from './decisions.ts';

const SLOW_DECISION = 3 * MINUTE;

/** The credit that was asked for with the account. The first page after the opening tells of it. */
export function decideSignUpCredit(bank: Bank, customer: Customer, { submittedAt }: Application): void {
  const application = openApplication(bank, customer.id);
  // Set before the outcome is chosen, so that the decision already sees the time of submission.
  if (submittedAt) application.applicationTimestamp = submittedAt;

  const story = storyOf(customer);
  // Stories without a branch of their own get the ordinary decision; '08' goes there too, but its
  // grant waits for the card.
  if (story === '06') decline(bank, application);
  else if (story === '07') application.decideAt = later(bank.clock.now(), SLOW_DECISION);
  else if (story === '10') askForProof(bank, application);
  else decide(bank, application, () => grantCredit(bank, application, { waitsForCard: story === '08' }));
}
