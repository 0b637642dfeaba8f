import { book, recordFailure } from '../activities/activities.ts';
import { canAfford, type Transfer } from '../activities/ledger.ts';
import { shortLast } from '../activities/shortLast.ts';
import type { Wording } from '../content/DomainContent.ts';
import { mayMoveMoney } from '../customer/mayMoveMoney.ts';
import type { Bank } from '../frame/bank.ts';
import type { DueWork } from '../frame/domain.ts';
import { addDays, addMonthsKeepingMonthEnd, HOUR, later, startOfDay } from '../frame/time.ts';
import { REASONS } from '../notifications/reasons.ts';
import type { KnownName } from '../payments/payees/knownNames.ts';
import { findDepositAccount } from './accounts.ts';
import { notifyMissedSaving } from './notifications.ts';
import { ownTransfer } from './transfers.ts';

const RUN_DAY = {
  DAILY: (start: string, runs: number) => addDays(start, runs),
  WEEKLY: (start: string, runs: number) => addDays(start, 7 * runs),
  FORTNIGHTLY: (start: string, runs: number) => addDays(start, 14 * runs),
  MONTHLY: (start: string, runs: number) => addMonthsKeepingMonthEnd(start, runs),
  YEARLY: (start: string, runs: number) => addMonthsKeepingMonthEnd(start, 12 * runs),
};

const RUN_TIME = 6 * HOUR;

export interface SavingRule {
  readonly id: string;
  readonly customerId: string;
  readonly fromAccountId: string;
  readonly toAccountId: string;
  readonly amount: string;
  readonly currency: 'HKD';
  readonly frequency: keyof typeof RUN_DAY;
  readonly startDate: string;
  endDate?: string;
  status: 'ACTIVE' | 'PAUSED';
  /** Counted from the start, so that a rule for the 31st returns to it after a short month. */
  runs: number;
}

declare module '../frame/domain.ts' {
  interface BankState {
    savingRules: SavingRule[];
  }
}

export const nextRunDate = (rule: SavingRule) => RUN_DAY[rule.frequency](rule.startDate, rule.runs);

const touches = (rule: SavingRule, accountId: string) =>
  rule.fromAccountId === accountId || rule.toAccountId === accountId;

export const savingRulesOf = (bank: Bank, accountId: string) =>
  bank.state.savingRules.filter((rule) => touches(rule, accountId));

export function removeSavingRulesOf(bank: Bank, accountId: string): void {
  bank.state.savingRules = bank.state.savingRules.filter((rule) => !touches(rule, accountId));
}

const isOver = (rule: SavingRule) => rule.endDate !== undefined && nextRunDate(rule) > rule.endDate;

/** A rule that was to save until the goal's target date follows it, and is over at once when nothing is left to save. */
export function saveUntil({ state }: Bank, goalId: string, targetDay: string | undefined): void {
  const savesForIt = ({ toAccountId, endDate }: SavingRule) => toAccountId === goalId && endDate !== undefined;
  for (const rule of state.savingRules.filter(savesForIt)) rule.endDate = targetDay;
  state.savingRules = state.savingRules.filter((rule) => !savesForIt(rule) || !isOver(rule));
}

const transferOf = ({ fromAccountId, toAccountId, currency, amount }: SavingRule): Transfer => ({
  from: fromAccountId,
  to: toAccountId,
  unit: currency,
  amount,
});

function goalNameOf(bank: Bank, accountId: string): string | undefined {
  const account = findDepositAccount(bank, accountId);
  return account?.kind === 'goal' ? account.name : undefined;
}

export const listedGoals = (bank: Bank, customerId: string): KnownName[] =>
  bank.state.savingRules
    .filter((rule) => rule.customerId === customerId)
    .map(({ toAccountId }) => ({ name: goalNameOf(bank, toAccountId) ?? '', addressKey: toAccountId }));

export function runSavingRule(bank: Bank, rule: SavingRule): void {
  const { customerId } = rule;
  const transfer = transferOf(rule);
  const { from, to, unit, amount } = transfer;
  rule.runs += 1;
  if (isOver(rule)) bank.state.savingRules = bank.state.savingRules.filter((other) => other !== rule);
  const miss = (code: string, reason: Wording) => {
    recordFailure(bank, transfer, ownTransfer(customerId, [code], rule.id), reason);
    notifyMissedSaving(bank, rule, { from: goalNameOf(bank, from), to: goalNameOf(bank, to) }, reason);
  };
  if (!mayMoveMoney(bank, customerId)) miss('DETAILS_UNCONFIRMED', REASONS.details);
  else if (!canAfford(bank, from, unit, amount)) miss('ERR_DEP_TRANS_001', REASONS.funds);
  else book(bank, transfer, ownTransfer(customerId, [], rule.id));
}

export const dueSavingRules = (bank: Bank): DueWork[] =>
  shortLast(
    bank,
    bank.state.savingRules
      .filter(({ status }) => status === 'ACTIVE')
      .map((rule) => ({
        at: later(startOfDay(nextRunDate(rule)), RUN_TIME),
        run: () => runSavingRule(bank, rule),
        moves: () => [transferOf(rule)],
        debit: transferOf(rule),
      })),
  );
