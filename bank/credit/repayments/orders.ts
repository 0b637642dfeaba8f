import { randomUUID } from 'node:crypto';
import { AccountStatus, isDepositAccount, ownOpenAccount } from '../../accounts/accounts.ts';
import { type Execution, executePayment } from '../../activities/executePayment.ts';
import { BankError, forbidden } from '../../frame/BankError.ts';
import type { Bank } from '../../frame/bank.ts';
import type { Context } from '../../frame/domain.ts';
import { nothingLeftOf } from '../../frame/executeOnce.ts';
import type { RecurringRepaymentInput } from '../../frame/schema.generated.ts';
import { addMonths, dayOf } from '../../frame/time.ts';
import { bookOrHold } from '../../payments/ownAccounts/ownTransfers.ts';
import { refusal } from '../../payments/refusal.ts';
import { tooLate } from '../../payments/rules/changes.ts';
import { dueDayFrom } from '../billing.ts';
import { type CreditAccount, ownCreditAccount } from '../creditAccounts.ts';
import { reviewArrears } from '../dayEnd.ts';
import { activeRulesOf, MAX_ACTIVE_RULES, type RepaymentRule, type RepaymentTerms, runTimeOn } from './rules.ts';
import { amountOf, describeRepayment, findFailure, transferOf } from './runs.ts';

const tooManyRules = () => new BankError('ERR_LEND_REP_201_002', 'The account has as many repayment rules as it may.');
const tooMuch = () =>
  new BankError('ERR_LEND_REP_201_003', 'The line would hold more of the customer’s money than its limit.');
const figureChanged = () =>
  new BankError('ERR_LEND_REP_201_004', 'Less is left of this figure than the customer reviewed.');

export function ownRule(bank: Bank, customerId: string, id: string): RepaymentRule {
  const rule = bank.state.repaymentRules.find((each) => each.id === id && each.customerId === customerId);
  if (!rule) throw forbidden('repayment rule');
  return rule;
}

const isInstant = (bank: Bank, { frequency, startDateType, startDate }: RecurringRepaymentInput) =>
  frequency === 'ONCE' && startDateType === 'SPECIFIC_DATE' && dayOf(startDate) <= bank.clock.today();

function checkedAccount(bank: Bank, customerId: string, input: RecurringRepaymentInput): CreditAccount {
  const account = ownCreditAccount(bank, customerId, input.toAccount);
  const source = ownOpenAccount(bank, customerId, input.fromAccount);
  if (account.status !== AccountStatus.Open) throw forbidden('credit account');
  const canPay = isDepositAccount(source) && source.currencies.includes('HKD');
  const { amount, amountType } = input;
  const isNothing = amountType === 'CUSTOM_AMOUNT' && amount.isZero();
  if (!canPay || isNothing || amount.lt(0) || amount.decimalPlaces() > 2) {
    throw refusal('Invalid');
  }
  return account;
}

const termsOf = (input: RecurringRepaymentInput, startDate: string): RepaymentTerms => ({
  fromAccount: input.fromAccount,
  amountType: input.amountType,
  amount: input.amount.toFixed(),
  frequency: input.frequency,
  startDateType: input.startDateType,
  startDate,
});

/** The day that the customer has confirmed. A date that is not a due day stands for the first one after it. */
function scheduleOf(bank: Bank, account: CreditAccount, input: RecurringRepaymentInput) {
  const today = bank.clock.today();
  const confirmed = dayOf(input.startDate);
  if (confirmed < today) throw refusal('PastStart');
  const day = input.startDateType === 'PAYMENT_DUE_DATE' ? dueDayFrom(bank, account, confirmed) : confirmed;
  if (day > addMonths(today, 12)) throw refusal('StartTooFar');
  const startDate = new Date(Math.max(Date.parse(runTimeOn(day)), bank.clock.now().getTime())).toISOString();
  return { ...termsOf(input, startDate), nextRunDate: startDate };
}

function repayNow(execution: Execution, account: CreditAccount, rule: RepaymentRule, input: RecurringRepaymentInput) {
  const { bank } = execution;
  if (input.amount.isZero()) throw refusal('Invalid');
  // A rule or another phone may have repaid it since.
  if (input.amount.gt(amountOf(bank, account, rule))) throw figureChanged();
  const failure = findFailure(bank, account, input.fromAccount, input.amount);
  if (failure) throw failure === 'EXCEEDS_LIMIT' ? tooMuch() : refusal('InsufficientBalance');
  const activity = bookOrHold(execution, input.requestId, transferOf(rule, input.amount), describeRepayment(rule));
  rule.lastRun = { activityId: activity.id };
  reviewArrears(bank, account);
}

function createRule(execution: Execution, input: RecurringRepaymentInput): RepaymentRule {
  const { bank, customer } = execution;
  const account = checkedAccount(bank, customer.id, input);
  const createdAt = bank.clock.now().toISOString();
  const base = {
    id: randomUUID(),
    customerId: customer.id,
    toAccount: account.id,
    requestId: input.requestId,
    createdAt,
  };
  if (isInstant(bank, input)) {
    const rule = { ...base, ...termsOf(input, createdAt) };
    repayNow(execution, account, rule, input);
    return rule;
  }
  if (activeRulesOf(bank, account.id).length >= MAX_ACTIVE_RULES) throw tooManyRules();
  return { ...base, ...scheduleOf(bank, account, input) };
}

export async function addRule(context: Context, input: RecurringRepaymentInput) {
  const { id } = await executePayment(context, {
    operation: 'addRecurringRepayment',
    requestId: input.requestId,
    amount: isInstant(context.bank, input) ? input.amount : null,
    knownRefusal: () => refusal('InsufficientBalance'),
    execute(execution) {
      const rule = createRule(execution, input);
      execution.bank.state.repaymentRules.push(rule);
      return { id: rule.id };
    },
  });
  const rule = context.bank.state.repaymentRules.find((each) => each.id === id);
  if (!rule) throw nothingLeftOf(input.requestId);
  return rule;
}

export function updateRule(bank: Bank, rule: RepaymentRule, input: RecurringRepaymentInput): RepaymentRule {
  const account = checkedAccount(bank, rule.customerId, input);
  if (!rule.nextRunDate) throw tooLate();
  const isForNextRun = dayOf(input.startDate) === dayOf(rule.nextRunDate);
  // The form may have been open while the rule ran.
  const isForLastRun = dayOf(input.startDate) === rule.ranOn;
  // A rule that keeps its dates keeps its run: it must not pay twice on one day, nor lose the 31st.
  const keepsDates =
    rule.frequency === input.frequency &&
    rule.startDateType === input.startDateType &&
    (input.startDateType === 'PAYMENT_DUE_DATE' || isForNextRun || isForLastRun);
  // Today, only what is still to run can be changed.
  if (!isForNextRun && (isInstant(bank, input) || (isForLastRun && !keepsDates))) throw refusal('PastDate');
  return Object.assign(rule, keepsDates ? termsOf(input, rule.startDate) : scheduleOf(bank, account, input));
}

export function deleteRule(bank: Bank, rule: RepaymentRule): void {
  if (!rule.nextRunDate) throw tooLate();
  bank.state.repaymentRules = bank.state.repaymentRules.filter(({ id }) => id !== rule.id);
}
