/*
 * Carries out the openings and closings of goals once their time has come. dueGoals turns a goal
 * with a settlesAt into work due at that moment, and running it calls settle, which either closes
 * the goal or makes it Open. Closing moves the goal's interest and balances to the customer's main
 * account before the status changes, so that account must still exist.
 */
import { balanceOf } from '../activities/ledger.ts';
import type { Bank } from '../frame/bank.ts';
import type { DueWork } from '../frame/domain.ts';
import type { Ending } from '../offboarding/endings.ts';
import { type Account, AccountStatus, type Goal, mainAccountOf } from './accounts.ts';
import { payInterest } from './interest.ts';
import { notifyGoalNotOpened } from './notifications.ts';
import { removeSavingRulesOf } from './savingRules.ts';
import { moveBetweenOwn } from './transfers.ts';

declare module '../frame/events.ts' {
  interface EventPayloads {
    SubAccountCreatedEvent: { id: string };
    SubAccountClosedEvent: { id: string };
  }
}

/** What was paid from there goes on from the main account, as the money does. */
export const endingOf = (bank: Bank, { id, customerId }: Pick<Account, 'id' | 'customerId'>): Ending => ({
  kind: 'account',
  id,
  customerId,
  successorId: mainAccountOf(bank, customerId).id,
});

function close(bank: Bank, goal: Account) {
  // Interest comes before the balances are read, so that the loop below moves it along with the
  // rest.
  payInterest(bank, goal);
  const main = mainAccountOf(bank, goal.customerId);
  for (const currency of goal.currencies) {
    const balance = balanceOf(bank, goal.id, currency);
    if (balance.gt(0)) moveBetweenOwn(bank, goal, main, currency, balance);
  }
  removeSavingRulesOf(bank, goal.id);
  goal.status = AccountStatus.Closed;
  bank.publish(goal.customerId, 'SubAccountClosedEvent', { id: goal.id });
}

function settle(bank: Bank, goal: Account & Goal) {
  // Clearing the time keeps dueGoals from yielding this goal again.
  goal.settlesAt = undefined;
  if (goal.status === AccountStatus.PendingClosure) return close(bank, goal);
  // A rejected goal goes through close too, so money already in it returns to the main account.
  if (goal.isRejected) {
    close(bank, goal);
    notifyGoalNotOpened(bank, goal.customerId, goal.name);
    return;
  }
  goal.status = AccountStatus.Open;
  bank.publish(goal.customerId, 'SubAccountCreatedEvent', { id: goal.id });
}

/** The openings and closings that are under way among some accounts. */
export const dueGoals = (bank: Bank, accounts: readonly Account[]): DueWork[] =>
  accounts.flatMap((goal) =>
    goal.kind === 'goal' && goal.settlesAt ? { at: goal.settlesAt, run: () => settle(bank, goal) } : [],
  );
