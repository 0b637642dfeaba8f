import type { Decimal } from 'decimal.js';
import { authorise, findActivity, restate, settle } from '../../activities/activities.ts';
import type { Execution } from '../../activities/executePayment.ts';
import { BankAccounts, balanceOf } from '../../activities/ledger.ts';
import { refusalBy } from '../../frame/BankError.ts';
import type { Bank } from '../../frame/bank.ts';
import type { CorporateActionElectionInput } from '../../frame/schema.generated.ts';
import { later, SECOND } from '../../frame/time.ts';
import { cashAccountOf } from '../../investments/cash/cashAccount.ts';
import { findInstrument, searchWordsOf } from '../../investments/instruments/catalogue.ts';
import { purchaseOf } from '../../investments/permissions/endOfBuying.ts';
import { blocksAgainst, checkMayTrade } from '../../investments/permissions/permissions.ts';
import type { Dependent } from '../../offboarding/endings.ts';
import { availableOf, holdUnits, releaseUnits } from '../holdings/holdings.ts';
import {
  type CorporateAction,
  electableChoicesOf,
  electedAmountOf,
  isRightsIssue,
  refusalOf,
  subscriptionCostOf,
} from './corporateActions.ts';

const TIME_TO_DECIDE = 5 * SECOND;

const OPEN_STATUSES: readonly string[] = ['PENDING_CHOICE_SELECTION', 'OPEN', 'SUCCESS', 'REJECTED'];
const OPEN_TO_LAPSE: readonly string[] = [...OPEN_STATUSES, 'PENDING_CUSTODIAN'];

export const currencyOf = (ric: string) => findInstrument(ric)?.currency ?? 'HKD';

/** Rights are for those who may buy. */
export function canSubscribe(bank: Bank, customerId: string, ric: string): boolean {
  const customer = bank.state.customers[customerId];
  return customer !== undefined && blocksAgainst(bank, customer, { side: 'BUY', ric }).length === 0;
}

/** The rights that an election takes up, which picks what it costs. */
export function readElection(action: CorporateAction, { choices }: CorporateActionElectionInput): Map<string, number> {
  const amounts = new Map(choices.map(({ id, amount }) => [id, amount]));
  const isKnown = choices.every(({ id }) => action.choices.some((choice) => choice.id === id));
  if (!isKnown || choices.some(({ amount }) => amount < 0)) throw refusalOf('INVALID');
  return amounts;
}

/** An election replaces the earlier one, which must be the one that the customer saw. */
export function checkReviewedChoices(
  { choices }: CorporateAction,
  { reviewedChoices }: CorporateActionElectionInput,
): void {
  const isAsReviewed = ({ id, amount }: { id: string; amount: number }) =>
    choices.some((choice) => choice.id === id && choice.amount === amount);
  if (reviewedChoices && !reviewedChoices.every(isAsReviewed)) throw refusalOf('CHANGED');
}

export const totalOf = (action: CorporateAction, amounts: ReadonlyMap<string, number>) =>
  electableChoicesOf(action).reduce((total, { id }) => total + (amounts.get(id) ?? 0), 0);

const activityOf = (bank: Bank, { activityId }: CorporateAction) => findActivity(bank, activityId);

/** What an earlier election set aside. */
export function releaseElection(bank: Bank, action: CorporateAction, status: 'FAILED' | 'CANCELLED'): void {
  const activity = activityOf(bank, action);
  if (activity?.hold) {
    settle(bank, activity, 'FAILED');
    if (status === 'CANCELLED') restate(bank, activity, status);
  }
  if (action.holdId) releaseUnits(bank, action.holdId);
  action.activityId = undefined;
  action.holdId = undefined;
}

/** Rights that the customer takes up, each to lapse when they may no longer buy. */
export const subscriptionsOf = (bank: Bank, customerId: string): Dependent[] =>
  bank.state.corporateActions
    .filter((action) => action.customerId === customerId && action.activityId && OPEN_TO_LAPSE.includes(action.status))
    .map((action) =>
      purchaseOf(customerId, action.ric, () => {
        releaseElection(bank, action, 'CANCELLED');
        for (const choice of action.choices) choice.amount = 0;
        action.decision = undefined;
        action.status = 'PENDING_CHOICE_SELECTION';
      }),
    );

function subscribe(bank: Bank, action: CorporateAction, rights: number) {
  const { shares, total } = subscriptionCostOf(action, rights);
  const from = cashAccountOf(bank, action.customerId).id;
  const unit = currencyOf(action.ric);
  action.activityId = authorise(
    bank,
    { from, to: BankAccounts.markets, unit, amount: total },
    {
      __typename: 'ActivityInvestmentRightsIssue',
      customerId: action.customerId,
      category: 'InvestCorporateAction',
      movement: 'DEBIT',
      voluntaryCorporateAction: {
        rightsIssue: {
          ric: action.ric,
          receivedShares: shares.toNumber(),
          subscriptionPrice: action.subscriptionPrice ?? '0',
          netAmount: total.toFixed(),
        },
      },
      keywords: searchWordsOf(action.ric),
    },
    action.paymentDate,
  ).id;
}

/** The money that is there once an earlier subscription to the same rights has been given up. */
function cashFor(bank: Bank, action: CorporateAction): Decimal {
  const balance = balanceOf(bank, cashAccountOf(bank, action.customerId).id, currencyOf(action.ric));
  const earlier = activityOf(bank, action);
  return earlier?.hold ? balance.plus(earlier.amount) : balance;
}

function sharesFor(bank: Bank, action: CorporateAction): Decimal {
  const earlier = bank.state.unitHolds.find(({ id }) => id === action.holdId);
  return availableOf(bank, action.customerId, action.ric).plus(earlier?.quantity ?? 0);
}

/** With the earlier election given up, there must be enough for this one. */
function checkCover(bank: Bank, action: CorporateAction, total: number): void {
  if (isRightsIssue(action) && total > 0 && subscriptionCostOf(action, total).total.gt(cashFor(bank, action)))
    throw refusalOf('CASH');
  if (action.type === 'TENDER_ISSUE' && sharesFor(bank, action).lt(total)) throw refusalOf('SHARES');
}

function take(bank: Bank, action: CorporateAction, amounts: ReadonlyMap<string, number>): void {
  const total = totalOf(action, amounts);
  if (total > 0 && isRightsIssue(action)) subscribe(bank, action, total);
  if (total > 0 && action.type === 'TENDER_ISSUE')
    action.holdId = holdUnits(bank, action.customerId, action.ric, total);
  for (const choice of electableChoicesOf(action)) choice.amount = amounts.get(choice.id) ?? 0;
}

/** The custodian refused a change, so what it had confirmed before stands again. False if that can't be paid any more. */
export function takeConfirmedAgain(bank: Bank, action: CorporateAction): boolean {
  if (!action.confirmed) return false;
  const amounts = new Map(action.confirmed.map(({ id, amount }) => [id, amount]));
  if (refusalBy(() => checkCover(bank, action, totalOf(action, amounts)))) return false;
  take(bank, action, amounts);
  return true;
}

/** Checks first, so that a refusal leaves the earlier election as it was. */
export function elect(
  { bank, customer, pending }: Execution,
  action: CorporateAction,
  amounts: ReadonlyMap<string, number>,
  requestId: string,
) {
  const now = bank.clock.now();
  const total = totalOf(action, amounts);
  // Whoever may no longer buy can still give up what they asked for, but not ask again for what was refused.
  const standing = action.activityId ? electedAmountOf(action) : 0;
  if (isRightsIssue(action) && total > standing) {
    checkMayTrade(bank, customer, { side: 'BUY', ric: action.ric });
  }
  if (!OPEN_STATUSES.includes(action.status) || action.expiryDate <= now.toISOString()) throw refusalOf('EXPIRED');
  if (total > action.entitledAmount) throw refusalOf('EXCEEDS_ENTITLEMENT');
  checkCover(bank, action, total);

  action.confirmed =
    action.status === 'SUCCESS' ? electableChoicesOf(action).map(({ id, amount }) => ({ id, amount })) : undefined;
  releaseElection(bank, action, 'CANCELLED');
  take(bank, action, amounts);
  action.requestIds.push(requestId);
  action.status = 'PENDING_CUSTODIAN';
  action.decision = {
    at: pending?.until ?? later(now, TIME_TO_DECIDE),
    isRejected: pending?.isRejected ?? false,
  };
  return { id: action.id };
}
