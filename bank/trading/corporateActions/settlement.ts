import { type Activity, book, type Description, findActivity, note, settle } from '../../activities/activities.ts';
import { BankAccounts, sum } from '../../activities/ledger.ts';
import type { Bank } from '../../frame/bank.ts';
import type { DueWork } from '../../frame/domain.ts';
import { addDays, dayOf, HOUR, later, startOfDay } from '../../frame/time.ts';
import { cashAccountOf, findCashAccount } from '../../investments/cash/cashAccount.ts';
import { searchWordsOf } from '../../investments/instruments/catalogue.ts';
import { addUnits, releaseUnits, removeUnits } from '../holdings/holdings.ts';
import { recordTrade } from '../holdings/trade.ts';
import {
  type Choice,
  type CorporateAction,
  cashFrom,
  electableChoicesOf,
  electedAmountOf,
  isRightsIssue,
  sharesFrom,
  subscriptionCostOf,
  takenFor,
} from './corporateActions.ts';
import { canSubscribe, currencyOf, releaseElection, takeConfirmedAgain } from './elections.ts';
import { remindOfRights, tellOfDecision, tellOfLapse, tellOfSettlement } from './notifications.ts';

declare module '../../activities/kinds.ts' {
  interface ActivityKinds {
    ActivityInvestmentChoiceDividendIssue: {
      voluntaryCorporateAction: { choiceDividendIssue: { ric: string; amount?: string; obtainedShares?: number } };
    };
    ActivityInvestmentRightsIssue: {
      voluntaryCorporateAction: {
        rightsIssue: { ric: string; receivedShares: number; subscriptionPrice: string; netAmount: string };
      };
    };
    ActivityInvestmentTenderIssue: {
      voluntaryCorporateAction: {
        tenderIssue: { preTenderRic: string; postTenderSharesGained: number; netAmount: string };
      };
    };
  }
}

function decide(bank: Bank, action: CorporateAction) {
  const isRejected = action.decision?.isRejected;
  action.decision = undefined;
  if (isRejected) releaseElection(bank, action, 'FAILED');
  const isUnchanged = isRejected && takeConfirmedAgain(bank, action);
  action.status = isRejected && !isUnchanged ? 'REJECTED' : 'SUCCESS';
  tellOfDecision(bank, action, isUnchanged ? 'UNCHANGED' : action.status);
}

/** What makes up no whole new share is paid in cash if it is a dividend; else the shares stay with the customer. */
function leaveOutFractions(action: CorporateAction) {
  for (const choice of electableChoicesOf(action)) choice.amount = takenFor(choice);
  const [first] = action.choices;
  if (action.type === 'CHOICE_DIVIDEND_ISSUE' && first) first.amount += action.entitledAmount - electedAmountOf(action);
}

/** Without an election that stands, a dividend is paid in cash and any other offer passes by. */
function expire(bank: Bank, action: CorporateAction) {
  if (action.status === 'REJECTED') for (const choice of electableChoicesOf(action)) choice.amount = 0;
  leaveOutFractions(action);
  action.status = electedAmountOf(action) > 0 ? 'PENDING_SETTLEMENT' : 'EXPIRED';
  if (action.status === 'PENDING_SETTLEMENT') return;
  releaseElection(bank, action, 'CANCELLED');
  // Whoever has closed their account has given the rights up.
  if (isRightsIssue(action) && findCashAccount(bank, action.customerId)) tellOfLapse(bank, action);
}

function receiveShares(bank: Bank, action: CorporateAction, choice: Choice, cost: string) {
  const shares = sharesFrom(choice);
  if (choice.shares && shares.gt(0)) addUnits(bank, action.customerId, choice.shares.ric, shares, cost);
  return shares.toNumber();
}

/** The record of what came of an action. One that brought shares alone moves no money. */
function record(bank: Bank, action: CorporateAction, description: Description): Activity {
  const amount = sum(action.choices.map(cashFrom));
  const to = cashAccountOf(bank, action.customerId).id;
  const transfer = { from: BankAccounts.markets, to, unit: currencyOf(action.ric), amount };
  return amount.gt(0) ? book(bank, transfer, description) : note(bank, transfer, description, 'COMPLETED');
}

function payDividend(bank: Bank, action: CorporateAction): Activity {
  const amount = sum(action.choices.map(cashFrom));
  const shares = action.choices.reduce(
    // New shares cost what the dividend would have paid.
    (total, choice) =>
      total +
      receiveShares(
        bank,
        action,
        choice,
        sum([action.dividendPerShare ?? 0])
          .times(choice.amount)
          .toFixed(2),
      ),
    0,
  );
  const choiceDividendIssue = {
    ric: action.ric,
    amount: amount.gt(0) ? amount.toFixed() : undefined,
    obtainedShares: shares || undefined,
  };
  return record(bank, action, {
    __typename: 'ActivityInvestmentChoiceDividendIssue',
    customerId: action.customerId,
    category: 'InvestCorporateAction',
    movement: 'CREDIT',
    voluntaryCorporateAction: { choiceDividendIssue },
    keywords: searchWordsOf(action.ric),
  });
}

function issueShares(bank: Bank, action: CorporateAction): Activity | undefined {
  const activity = findActivity(bank, action.activityId);
  if (activity?.hold) settle(bank, activity, 'COMPLETED');
  const { shares, amount } = subscriptionCostOf(action, electedAmountOf(action));
  if (shares.gt(0)) addUnits(bank, action.customerId, action.ric, shares, amount);
  return activity;
}

function takeTender(bank: Bank, action: CorporateAction): Activity {
  if (action.holdId) releaseUnits(bank, action.holdId);
  const { customerId, ric } = action;
  let gained = 0;
  for (const choice of action.choices.filter((one) => one.amount > 0)) {
    const { amount: quantity, cash: price } = choice;
    const cost = removeUnits(bank, customerId, ric, quantity, price ? 'TRADE' : 'CORPORATE_ACTION');
    if (price) {
      const amount = cashFrom(choice);
      const sale = { customerId, side: 'SELL', ric, quantity, price, currency: currencyOf(ric) } as const;
      recordTrade(bank, { ...sale, amount, fees: 0, gain: amount.minus(cost) });
    } else gained += receiveShares(bank, action, choice, cost.toFixed());
  }
  return record(bank, action, {
    __typename: 'ActivityInvestmentTenderIssue',
    customerId: action.customerId,
    category: 'InvestCorporateAction',
    movement: 'CREDIT',
    voluntaryCorporateAction: {
      tenderIssue: {
        preTenderRic: action.ric,
        postTenderSharesGained: gained,
        netAmount: sum(action.choices.map(cashFrom)).toFixed(),
      },
    },
    keywords: searchWordsOf(action.ric),
  });
}

const CARRY_OUT: Record<CorporateAction['type'], (bank: Bank, action: CorporateAction) => Activity | undefined> = {
  CHOICE_DIVIDEND_ISSUE: payDividend,
  RIGHTS_ISSUE: issueShares,
  TENDER_ISSUE: takeTender,
};

function carryOut(bank: Bank, action: CorporateAction) {
  action.status = 'CLOSED';
  const activity = CARRY_OUT[action.type](bank, action);
  bank.publish(action.customerId, 'InvestmentHoldingsUpdatedEvent', {});
  if (activity) tellOfSettlement(bank, action, activity.id);
}

const DAYS_OF_NOTICE = 3;

function remind(bank: Bank, action: CorporateAction) {
  action.isReminded = true;
  const isUndecided = action.status === 'PENDING_CHOICE_SELECTION' || action.status === 'REJECTED';
  if (isUndecided && canSubscribe(bank, action.customerId, action.ric)) remindOfRights(bank, action);
}

export function* dueCorporateActions(bank: Bank): Iterable<DueWork> {
  for (const action of bank.state.corporateActions) {
    if (action.status === 'EXPIRED' || action.status === 'CLOSED') continue;
    if (isRightsIssue(action) && !action.isReminded) {
      const day = addDays(dayOf(action.expiryDate), -DAYS_OF_NOTICE);
      yield { at: later(startOfDay(day), 9 * HOUR), run: () => remind(bank, action) };
    }
    if (action.decision) yield { at: action.decision.at, run: () => decide(bank, action) };
    else if (action.status === 'PENDING_SETTLEMENT') {
      yield { at: action.paymentDate, run: () => carryOut(bank, action) };
    } else yield { at: action.expiryDate, run: () => expire(bank, action) };
  }
}
