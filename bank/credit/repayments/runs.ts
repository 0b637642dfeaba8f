import { Decimal } from 'decimal.js';
import { AccountStatus, findDepositAccount } from '../../accounts/accounts.ts';
import { book, type Description, recordFailure } from '../../activities/activities.ts';
import { balanceOf, canAfford, sum, type Transfer } from '../../activities/ledger.ts';
import type { Outlook } from '../../activities/outlook.ts';
import type { Wording } from '../../content/DomainContent.ts';
import { mayCollectFrom, mayMoveMoney } from '../../customer/mayMoveMoney.ts';
import { printedMoney } from '../../documents/printed.ts';
import type { Bank } from '../../frame/bank.ts';
import type { DueWork } from '../../frame/domain.ts';
import type { RepaymentFailure } from '../../frame/schema.generated.ts';
import { dayOf } from '../../frame/time.ts';
import { REASONS, withReason } from '../../notifications/reasons.ts';
import { pastDueOf, statementOf } from '../billing.ts';
import { type CreditAccount, isLive, owedOn } from '../creditAccounts.ts';
import { reviewArrears } from '../dayEnd.ts';
import { notifyFailedRepayment, timeLeft } from '../notifications.ts';
import { activeRulesOf, type RepaymentRule, runAfterToday } from './rules.ts';

export const transferOf = (rule: RepaymentRule, amount: Decimal): Transfer => ({
  from: rule.fromAccount,
  to: rule.toAccount,
  unit: 'HKD',
  amount,
});

/** A rule's first repayment is found by the rule's id. */
export const describeRepayment = (rule: RepaymentRule, errorCodes: string[] = []): Description => ({
  __typename: 'ActivityInternalTransferTransaction',
  customerId: rule.customerId,
  category: 'CreditPayment',
  movement: 'OWN_ACCOUNT_TRANSFER',
  originalId: rule.lastRun ? undefined : rule.id,
  errorCodes,
});

/** The line keeps no more of the customer's own money than its limit. */
export function findFailure(
  bank: Bank,
  account: CreditAccount,
  from: string,
  amount: Decimal,
): RepaymentFailure | undefined {
  const isUsable =
    findDepositAccount(bank, from)?.status === AccountStatus.Open && account.status === AccountStatus.Open;
  if (!isUsable || !mayCollectFrom(bank, account.customerId)) return 'OTHER';
  if (!canAfford(bank, from, 'HKD', amount)) return 'INSUFFICIENT_FUNDS';
  return balanceOf(bank, account.id, 'HKD').plus(amount).gt(account.creditLimit) ? 'EXCEEDS_LIMIT' : undefined;
}

function reasonFor(failure: RepaymentFailure): Wording {
  if (failure === 'INSUFFICIENT_FUNDS') return REASONS.funds;
  if (failure === 'EXCEEDS_LIMIT') {
    return { en: 'It was more than Kiv Credit can take.', zh: '金額超出 Kiv 信貸可接受的還款額。' };
  }
  return REASONS.account;
}

const isFixedMonthly = ({ amountType, frequency }: RepaymentRule) =>
  amountType === 'CUSTOM_AMOUNT' && frequency === 'MONTHLY';

const leftOnStatement = (bank: Bank, account: CreditAccount, figure: 'remaining' | 'remainingMinimum') =>
  Decimal.max(statementOf(bank, account)?.[figure] ?? 0, pastDueOf(bank, account));

/**
 * Quiet months pay for busy ones, but no more than two are paid ahead, or it would go on for ever with nothing owed. Nor
 * does the account take more than its limit. What begins later isn’t in it yet.
 */
function fixedAmountOf(bank: Bank, account: CreditAccount, { amount }: RepaymentRule): Decimal {
  const begun = activeRulesOf(bank, account.id).filter(({ startDate }) => dayOf(startDate) <= bank.clock.today());
  const twoMonths = sum(begun.filter(isFixedMonthly).map((rule) => rule.amount)).times(2);
  const room = Decimal.min(twoMonths, account.creditLimit).minus(balanceOf(bank, account.id, 'HKD'));
  return Decimal.max(Decimal.min(amount, room), 0);
}

export function amountOf(bank: Bank, account: CreditAccount, rule: RepaymentRule): Decimal {
  if (isFixedMonthly(rule)) return fixedAmountOf(bank, account, rule);
  switch (rule.amountType) {
    case 'CUSTOM_AMOUNT':
      return new Decimal(rule.amount);
    case 'OUTSTANDING_BALANCE':
      return owedOn(bank, account);
    case 'STATEMENT_BALANCE':
      return leftOnStatement(bank, account, 'remaining');
    case 'MINIMUM_AMOUNT_DUE':
      return leftOnStatement(bank, account, 'remainingMinimum');
  }
}

/** Whoever hasn’t enough for all that a monthly rule repays still repays what is due. */
function amountToday(bank: Bank, account: CreditAccount, rule: RepaymentRule): Decimal {
  const whole = amountOf(bank, account, rule);
  if (rule.frequency === 'ONCE' || canAfford(bank, rule.fromAccount, 'HKD', whole)) return whole;
  const due = leftOnStatement(bank, account, 'remaining');
  return Decimal.min(whole, due.isZero() ? owedOn(bank, account) : due);
}

/** A monthly repayment that fails for want of money still saves the late fee, if the account holds enough for that. */
const minimumOf = (bank: Bank, account: CreditAccount, { frequency }: RepaymentRule) =>
  frequency === 'ONCE' ? new Decimal(0) : leftOnStatement(bank, account, 'remainingMinimum');

/** What was repaid before it runs is no longer owed then. */
function movesOf(bank: Bank, account: CreditAccount, rule: RepaymentRule, before: Outlook): Transfer[] {
  const repaid = before.changeOf(account.id, 'HKD');
  const asked = amountToday(bank, account, rule);
  const amount = rule.amountType === 'CUSTOM_AMOUNT' ? asked : Decimal.max(asked.minus(repaid), 0);
  const failure = findFailure(bank, account, rule.fromAccount, repaid.plus(amount));
  if (failure && failure !== 'INSUFFICIENT_FUNDS') return [];
  // Without enough for the rest, only the minimum is paid.
  const minimum = Decimal.min(Decimal.max(minimumOf(bank, account, rule).minus(repaid), 0), amount);
  return [minimum, amount.minus(minimum)].map((part) => transferOf(rule, part));
}

function repayMinimum(bank: Bank, account: CreditAccount, rule: RepaymentRule): Wording | undefined {
  const minimum = minimumOf(bank, account, rule);
  if (minimum.isZero() || !canAfford(bank, rule.fromAccount, 'HKD', minimum)) return undefined;
  book(bank, transferOf(rule, minimum), describeRepayment(rule));
  const amount = printedMoney(minimum, 'HKD');
  return { en: `The minimum payment of ${amount} went through.`, zh: `最低還款額 ${amount} 則已償還。` };
}

export function runRule(bank: Bank, account: CreditAccount, rule: RepaymentRule): void {
  rule.nextRunDate = runAfterToday(bank, account, rule);
  rule.ranOn = bank.clock.today();
  const asked = amountToday(bank, account, rule);
  // Whoever may not move money still repays what they owe, and no more.
  const amount = mayMoveMoney(bank, account.customerId) ? asked : Decimal.min(asked, owedOn(bank, account));
  if (amount.isZero()) return;

  const transfer = transferOf(rule, amount);
  const failure = findFailure(bank, account, rule.fromAccount, amount);
  const activity = failure
    ? recordFailure(
        bank,
        transfer,
        describeRepayment(rule, failure === 'INSUFFICIENT_FUNDS' ? ['ERR_DEP_TRANS_001'] : []),
        reasonFor(failure),
      )
    : book(bank, transfer, describeRepayment(rule));
  rule.lastRun = { activityId: activity.id, failure };
  if (failure) {
    const repaid = failure === 'INSUFFICIENT_FUNDS' ? repayMinimum(bank, account, rule) : undefined;
    notifyFailedRepayment(bank, account, amount, withReason(reasonFor(failure), repaid, timeLeft(bank, account)));
  }
  reviewArrears(bank, account);
}

/** Fixed amounts go first, so that a rule for a figure only takes what they have left of it. */
function inTurn(rules: RepaymentRule[]): RepaymentRule[] {
  const isFixed = ({ amountType }: RepaymentRule) => amountType === 'CUSTOM_AMOUNT';
  return [...rules.filter(isFixed), ...rules.filter((rule) => !isFixed(rule))];
}

export function* dueRepayments(bank: Bank): Iterable<DueWork> {
  for (const account of bank.state.creditAccounts.filter(isLive)) {
    for (const rule of inTurn(activeRulesOf(bank, account.id))) {
      if (!rule.nextRunDate) continue;
      yield {
        at: rule.nextRunDate,
        run: () => runRule(bank, account, rule),
        moves: (before) => movesOf(bank, account, rule, before),
      };
    }
  }
}
