/*
 * Takes an application under review to its outcome, and an accepted customer on to an account and
 * a card. The application holds at most one planned stage in next, with the time it falls due;
 * dueDecisions offers it as work, and running it leads from review through decideApplication to
 * openAccount and sendCard. For story '01' the later stages are planned through next again,
 * otherwise they follow at once. A request for new photos empties next, and completeIdvRetry fills
 * it again.
 */
import { randomUUID } from 'node:crypto';
import { findMainAccount, openMainAccount } from '../accounts/accounts.ts';

import { postCard } from '../cards/delivery.ts';
import { decideSignUpCredit } from '../credit/applying/signUp.ts';
import type { Customer } from '../customer/customer.ts';
import type { Bank } from '../frame/bank.ts';
import type { DueWork } from '../frame/domain.ts';
import { later, SECOND } from '../frame/time.ts';
import { tellOfNewHolder } from '../payments/payees/holders.ts';
import { type Application, findApplication, type IdvRetry, storyOf } from './applications.ts';
import { rewardReferral } from './invitations.ts';
import { tellOfApplication, tellOfOpenedAccount } from './notifications.ts';

type Stage = 'decision' | 'account' | 'card';

declare module './applications.ts' {
  interface Application {
    /** What the bank does next by itself. */
    next?: { stage: Stage; at: string };
  }
}

declare module '../frame/events.ts' {
  interface EventPayloads {
    CustomerProfileUpdatedEvent: Pick<Customer, 'extendedStatus'>;
    WorkflowRequestUpdatedEvent: IdvRetry & { type: 'IDV_RETRY' };
    DepositMainAccountCreatedEvent: { id: string };
    PhysicalCardCreatedEvent: { id: string };
  }
}

const TIME_TO_DECIDE = 8 * SECOND;
/**
 * Spaces out account and card for story '01': with the decision at 8 seconds, the account falls
 * due at 28 and the card at 48.
 */
const SLOW_STAGE = 20 * SECOND;

const plan = (bank: Bank, application: Application, stage: Stage, wait: number) => {
  application.next = { stage, at: later(bank.clock.now(), wait) };
};

export const planDecision = (bank: Bank, application: Application) =>
  plan(bank, application, 'decision', TIME_TO_DECIDE);

export const pendingRetryOf = (bank: Bank, customer: Customer) =>
  findApplication(bank, customer)?.idvRetries.find(({ status }) => status === 'PENDING');

function updateRetry(bank: Bank, customer: Customer, retry: IdvRetry, status: IdvRetry['status']) {
  Object.assign(retry, { status, updatedAt: bank.clock.now().toISOString() });
  bank.publish(customer.id, 'WorkflowRequestUpdatedEvent', { ...retry, type: 'IDV_RETRY' });
}

export function askForIdvRetry(bank: Bank, customer: Customer): void {
  const application = findApplication(bank, customer);
  // One retry at most is open at a time, so pendingRetryOf need not choose among several.
  if (!application || customer.extendedStatus !== 'SUBMITTED' || pendingRetryOf(bank, customer)) return;
  const now = bank.clock.now().toISOString();
  const retry: IdvRetry = {
    id: randomUUID(),
    identityVerificationId: randomUUID(),
    rejectionReasons: ['BLURRED'],
    status: 'PENDING',
    createdAt: now,
    updatedAt: now,
  };
  application.idvRetries.push(retry);
  // Nothing stays planned while the customer owes new photos, or the bank would decide without
  // them.
  application.next = undefined;
  updateRetry(bank, customer, retry, 'PENDING');
  tellOfApplication(bank, customer.id);
}

/**
 * judge calls this after a passed check whether or not a retry is open, so finding none is an
 * ordinary case.
 */
export function completeIdvRetry(bank: Bank, customer: Customer): void {
  const application = findApplication(bank, customer);
  const retry = pendingRetryOf(bank, customer);
  if (!application || !retry) return;
  updateRetry(bank, customer, retry, 'COMPLETED');
  planDecision(bank, application);
}

function sendCard(bank: Bank, customer: Customer) {
  const { id } = postCard(bank, customer, {});
  bank.publish(customer.id, 'PhysicalCardCreatedEvent', { id });
}

function openAccount(bank: Bank, customer: Customer, application: Application) {
  const { id } = openMainAccount(bank, customer.id);
  if (application.creditConsent) decideSignUpCredit(bank, customer, application);
  bank.publish(customer.id, 'DepositMainAccountCreatedEvent', { id });
  tellOfOpenedAccount(bank, customer.id);
  tellOfNewHolder(bank, customer, { phoneNumber: customer.phoneNumber });
  if (storyOf(customer) === '01') plan(bank, application, 'card', SLOW_STAGE);
  else sendCard(bank, customer);
}

/** Does nothing to a customer who is not under review. */
export function decideApplication(bank: Bank, customer: Customer, outcome: 'ACTIVE' | 'DENIED') {
  const application = findApplication(bank, customer);
  if (!application || customer.extendedStatus !== 'SUBMITTED') return;
  // Drops a decision that is still planned, so that one made early through a scenario is not
  // followed by another.
  application.next = undefined;
  customer.extendedStatus = outcome;
  bank.publish(customer.id, 'CustomerProfileUpdatedEvent', { extendedStatus: outcome });
  const retry = pendingRetryOf(bank, customer);
  if (retry) updateRetry(bank, customer, retry, 'CANCELLED');
  if (outcome === 'DENIED') return void tellOfApplication(bank, customer.id);

  customer.onboardedAt = bank.clock.now().toISOString();
  // Whoever has a main account already gets no second one here, and no card or referral reward
  // either.
  if (findMainAccount(bank, customer.id)) return;
  rewardReferral(bank, customer, application);
  if (storyOf(customer) === '01') plan(bank, application, 'account', SLOW_STAGE);
  else openAccount(bank, customer, application);
}

function review(bank: Bank, customer: Customer, application: Application) {
  const story = storyOf(customer);
  // Story '03' is asked for photos once: at the second review idvRetries has an entry, and the
  // outcome is ACTIVE. Story '04' matches neither branch and stays SUBMITTED, with nothing
  // planned, until decideApplication is called for it.
  if (story === '03' && application.idvRetries.length === 0) askForIdvRetry(bank, customer);
  else if (story !== '04') decideApplication(bank, customer, story === '02' ? 'DENIED' : 'ACTIVE');
}

const STAGES = { decision: review, account: openAccount, card: sendCard };

export function* dueDecisions(bank: Bank): Iterable<DueWork> {
  for (const [customerId, application] of Object.entries(bank.state.applications)) {
    const customer = bank.state.customers[customerId];
    const { next } = application;
    if (customer && next) {
      yield {
        at: next.at,
        run() {
          // Has to come before the stage, which may plan its successor in the same field; clearing
          // it afterwards would erase that plan.
          application.next = undefined;
          STAGES[next.stage](bank, customer, application);
        },
      };
    }
  }
}
