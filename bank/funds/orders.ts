import { randomUUID } from 'node:crypto';
import { Decimal } from 'decimal.js';
import { ownAccount } from '../accounts/accounts.ts';
import {
  type Description,
  EVENT_DELAY,
  findActivity,
  fulfil,
  holdForOrder,
  note,
  restate,
  withdraw,
} from '../activities/activities.ts';
import { BankAccounts, canAfford, type Transfer } from '../activities/ledger.ts';
import type { Wording } from '../content/DomainContent.ts';
import { printedCount, printedMoney } from '../documents/printed.ts';
import { forbidden, refusalBy } from '../frame/BankError.ts';
import type { Bank } from '../frame/bank.ts';
import type { DueWork } from '../frame/domain.ts';
import { charged, credited } from '../frame/rounding.ts';
import { dayOf } from '../frame/time.ts';
import { cashAccountOf } from '../investments/cash/cashAccount.ts';
import { purchase } from '../investments/permissions/endOfBuying.ts';
import { fundFeeRateOf } from '../investments/tiers/tierFees.ts';
import { notify } from '../notifications/notify.ts';
import { reasonOf, withReason } from '../notifications/reasons.ts';
import type { Dependent } from '../offboarding/endings.ts';
import { planGoesOn } from '../trading/plans/planGoesOn.ts';
import { type Fund, findFund } from './catalogue.ts';
import { checkGates, checkOpenPurchase } from './gates.ts';
import { findFundHolding } from './holdings.ts';
import { latestNavDay, navOn } from './navs.ts';
import { type FundOrder, isOpen, ownFundOrder } from './orderBook.ts';
import { refusal } from './refusal.ts';
import { scheduleOf } from './schedule.ts';

declare module '../activities/kinds.ts' {
  interface ActivityKinds {
    ActivityMutualFundOrder: {
      fundOrderId: string;
      customFields?: { keyString: string; fieldValue: string }[];
    };
  }
}

/** By which a plan's page finds what the plan has bought. */
const PLAN_FIELD = 'MUTUAL_FUND_RECURRING_RULE_ID';

const UNIT_DIGITS = 4;
const MIN_UNITS = new Decimal(1);
const AMOUNTS = { HKD: { minimum: '100', maximum: '1000000' }, USD: { minimum: '15', maximum: '130000' } };

/** Fees are taken out of the amount of a purchase. */
export function orderTermsOf(bank: Bank, customerId: string, { currency }: Fund) {
  const feeRate = fundFeeRateOf(bank, customerId, 'subscription');
  return {
    minimumAmount: AMOUNTS[currency].minimum,
    maximumAmount: AMOUNTS[currency].maximum,
    minimumUnits: MIN_UNITS,
    subscriptionFee: feeRate.times(1000),
    subscriptionFeeRate: feeRate,
    planFeeRate: fundFeeRateOf(bank, customerId, 'plan'),
  };
}

const transferOf = ({ side, accountId, isin, amount }: FundOrder): Transfer => ({
  from: side === 'BUY' ? accountId : BankAccounts.markets,
  to: side === 'BUY' ? BankAccounts.markets : accountId,
  unit: findFund(isin).currency,
  amount,
});

type Draft = Pick<
  FundOrder,
  'customerId' | 'requestId' | 'side' | 'accountId' | 'amount' | 'units' | 'fee' | 'pending' | 'ruleId'
> & {
  fund: Fund;
};

function place(bank: Bank, { fund, ...draft }: Draft): FundOrder {
  const order: FundOrder = {
    ...draft,
    ...scheduleOf(bank, draft.side),
    id: randomUUID(),
    activityId: '',
    isin: fund.isin,
    status: draft.pending ? 'PENDING' : 'OPEN_ORDER',
  };
  const description: Description = {
    __typename: 'ActivityMutualFundOrder',
    fundOrderId: order.id,
    customerId: order.customerId,
    originalId: order.id,
    category: 'InvestMutualFundTrading',
    movement: order.side === 'BUY' ? 'DEBIT' : 'CREDIT',
    customFields: order.ruleId ? [{ keyString: PLAN_FIELD, fieldValue: order.ruleId }] : undefined,
    keywords: [fund.group.en, fund.group.zh, fund.isin],
  };
  const record = order.side === 'BUY' ? holdForOrder : note;
  const { id: activityId } = record(bank, transferOf(order), description, order.status);
  const placed = { ...order, activityId };
  bank.state.fundOrders.push(placed);
  if (!placed.pending) announceAccepted(bank, placed);
  return placed;
}

function announceAccepted(bank: Bank, { customerId }: FundOrder) {
  bank.publish(customerId, 'FxTransactionEvent', { status: 'ACCEPTED', type: 'INVESTMENT_FUND' }, EVENT_DELAY);
  bank.publish(customerId, 'InvestmentHoldingsUpdatedEvent', {});
}

/** Another day has another price. */
function checkReviewedDate(bank: Bank, side: FundOrder['side'], reviewed: string | null | undefined): void {
  if (reviewed && Date.parse(reviewed) !== Date.parse(scheduleOf(bank, side).executionDate)) {
    throw refusal('CUT_OFF_PASSED');
  }
}

interface Subscription {
  requestId?: string;
  isin: string;
  amount: Decimal;
  currency: string;
  accountId: string;
  /** A plan has none: it pays the fee of its day. */
  reviewedFeeRate?: Decimal;
  reviewedExecutionDate?: string | null;
  pending?: FundOrder['pending'];
  ruleId?: string;
}

function checkAmount(fund: Fund, amount: Decimal, currency: string): void {
  const { minimum, maximum } = AMOUNTS[fund.currency];
  const isInRange = amount.gte(minimum) && amount.lte(maximum) && amount.decimalPlaces() <= 2;
  if (currency !== fund.currency || !isInRange) throw refusal('AMOUNT_OUT_OF_RANGE');
}

/** Funds are paid from the investment cash alone. */
function checkPayer(bank: Bank, customerId: string, accountId: string): void {
  if (ownAccount(bank, customerId, accountId).kind !== 'investmentCash') throw forbidden('investment account');
}

export function subscribe(bank: Bank, customerId: string, order: Subscription): FundOrder {
  const { isin, amount, accountId, requestId, pending, ruleId, reviewedFeeRate } = order;
  const fund = findFund(isin);
  checkPayer(bank, customerId, accountId);
  checkGates(bank, customerId, fund, 'BUY');
  checkAmount(fund, amount, order.currency);
  if (!canAfford(bank, accountId, fund.currency, amount)) throw refusal('INSUFFICIENT_CASH');
  const feeRate = fundFeeRateOf(bank, customerId, ruleId ? 'plan' : 'subscription');
  if (reviewedFeeRate?.lt(feeRate)) throw refusal('FEE_ROSE');
  checkReviewedDate(bank, 'BUY', order.reviewedExecutionDate);
  return place(bank, {
    customerId,
    requestId,
    pending,
    ruleId,
    fund,
    accountId,
    side: 'BUY',
    amount: amount.toFixed(),
    fee: charged(feeRate.times(amount)).toFixed(),
  });
}

type FundPlan = { isin: string; amount: Decimal.Value; currency: string; accountId: string };

/** One purchase of a monthly plan. Throws the refusal that it meets. */
export const subscribeByPlan = (bank: Bank, customerId: string, plan: FundPlan & { ruleId: string }): FundOrder =>
  subscribe(bank, customerId, { ...plan, amount: new Decimal(plan.amount) });

/** Refuses a plan that could not run as things are, but for the cash. */
export function checkFundPlan(bank: Bank, customerId: string, plan: FundPlan): void {
  const fund = findFund(plan.isin);
  checkPayer(bank, customerId, plan.accountId);
  checkGates(bank, customerId, fund, 'BUY');
  checkAmount(fund, new Decimal(plan.amount), plan.currency);
}

const worthOfUnits = (fund: Fund, units: Decimal.Value, day: string) =>
  credited(navOn(fund, day).times(units)).toFixed();

interface Redemption {
  requestId?: string;
  isin: string;
  units: Decimal;
  reviewedExecutionDate?: string | null;
  pending?: FundOrder['pending'];
}

export function redeem(bank: Bank, customerId: string, order: Redemption): FundOrder {
  const { requestId, isin, units, pending, reviewedExecutionDate } = order;
  const fund = findFund(isin);
  const tradable = findFundHolding(bank, customerId, isin)?.tradableUnits ?? new Decimal(0);
  const isEnough = units.gte(Decimal.min(MIN_UNITS, tradable)) && units.gt(0);
  checkGates(bank, customerId, fund, 'SELL');
  if (!isEnough || units.gt(tradable) || units.decimalPlaces() > UNIT_DIGITS) throw refusal('UNITS_OUT_OF_RANGE');
  checkReviewedDate(bank, 'SELL', reviewedExecutionDate);
  return place(bank, {
    customerId,
    requestId,
    pending,
    fund,
    accountId: cashAccountOf(bank, customerId).id,
    side: 'SELL',
    amount: worthOfUnits(fund, units, latestNavDay(bank)),
    units: units.toFixed(),
    fee: '0',
  });
}

const activityOf = (bank: Bank, { activityId }: FundOrder) => {
  const activity = findActivity(bank, activityId);
  if (!activity) throw new Error(`The fund order's activity ${activityId} is gone.`);
  return activity;
};

type News = { title: Wording; en: (fund: string) => string; zh: (fund: string) => string };

function tell(bank: Bank, { customerId, activityId, isin }: FundOrder, { title, en, zh }: News, reason?: Wording) {
  const { group } = findFund(isin);
  const body = withReason({ en: en(group.en), zh: zh(group.zh) }, reason);
  notify(bank, customerId, 'INVEST_ORDER_ENDED', { title, body, data: { activityId } });
}

function end(bank: Bank, order: FundOrder, status: 'CANCELLED' | 'REJECTED') {
  Object.assign(order, { status, pending: undefined });
  withdraw(bank, activityOf(bank, order), status);
  bank.publish(order.customerId, 'InvestmentHoldingsUpdatedEvent', {});
}

/** Purchases that have no units yet, each to be withdrawn when the customer may no longer buy. */
export const openSubscriptionsOf = (bank: Bank, customerId: string): Dependent[] =>
  bank.state.fundOrders
    .filter((order) => order.customerId === customerId && order.side === 'BUY' && isOpen(order))
    .map((order) => {
      const { en, zh } = findFund(order.isin).group;
      return purchase(customerId, `Order to buy ${en}`, `買入${zh}的指示`, () => end(bank, order, 'CANCELLED'));
    });

export function cancelFundOrder(bank: Bank, customerId: string, activityId: string): FundOrder {
  const order = ownFundOrder(bank, customerId, (own) => own.activityId === activityId);
  if (order.status !== 'OPEN_ORDER' || bank.clock.now().toISOString() >= order.placementTime) {
    throw refusal('TOO_LATE_TO_CANCEL');
  }
  end(bank, order, 'CANCELLED');
  return order;
}

function decide(bank: Bank, order: FundOrder, isRejected: boolean) {
  if (isRejected) {
    end(bank, order, 'REJECTED');
    tell(bank, order, {
      title: { en: 'Fund order not accepted', zh: '基金指示未獲接納' },
      en: (fund) => `The fund house didn’t accept your order for ${fund}. Nothing has changed hands.`,
      zh: (fund) => `基金公司未有接納你就${fund}提交的指示，並無任何交易。`,
    });
    return;
  }
  Object.assign(order, { status: 'OPEN_ORDER', pending: undefined });
  restate(bank, activityOf(bank, order), 'OPEN_ORDER');
  announceAccepted(bank, order);
}

/** What suited the customer when they ordered it may not at the cut-off. */
function passOnPurchase(bank: Bank, order: FundOrder) {
  const obstacle = refusalBy(() => checkOpenPurchase(bank, order.customerId, findFund(order.isin)));
  if (!obstacle) {
    order.isWithFundHouse = true;
    return;
  }
  end(bank, order, 'REJECTED');
  const news = {
    title: { en: 'Fund order not carried out', zh: '基金指示未有執行' },
    en: (fund: string) => `We didn’t buy ${fund} for you. Nothing has changed hands.`,
    zh: (fund: string) => `我們未有為你買入${fund}，並無任何交易。`,
  };
  tell(bank, order, news, reasonOf(obstacle));
}

/** At the value of its day. A subscription is paid now, a sale when it settles. */
function execute(bank: Bank, order: FundOrder) {
  const fund = findFund(order.isin);
  const day = dayOf(order.executionDate);
  order.price = navOn(fund, day).toFixed();
  order.status = 'EXECUTED';
  if (order.side === 'SELL') {
    order.amount = worthOfUnits(fund, order.units ?? 0, day);
    restate(bank, activityOf(bank, order), 'EXECUTED', order.amount);
  } else {
    const invested = new Decimal(order.amount).minus(order.fee);
    order.units = credited(invested.div(order.price), UNIT_DIGITS).toFixed();
    fulfil(bank, activityOf(bank, order), 'EXECUTED');
    const [units, money] = [printedCount(order.units), printedMoney(order.amount, fund.currency)];
    tell(bank, order, {
      title: { en: 'Fund units bought', zh: '已買入基金' },
      en: (name) => `You bought ${units} units of ${name} for ${money}.`,
      zh: (name) => `你以 ${money} 買入 ${units} 個${name}單位。`,
    });
  }
  bank.publish(order.customerId, 'InvestmentHoldingsUpdatedEvent', {});
}

function complete(bank: Bank, order: FundOrder) {
  order.status = 'COMPLETED';
  if (order.side === 'SELL') {
    fulfil(bank, activityOf(bank, order), 'COMPLETED');
    const { customerId, isin } = order;
    const money = printedMoney(order.amount, findFund(isin).currency);
    const news = {
      title: { en: 'Fund units sold', zh: '已賣出基金' },
      en: (name: string) => `The ${money} from ${name} is now investment cash, which earns no interest.`,
      zh: (name: string) => `賣出${name}所得的 ${money} 已存入投資現金，不會賺取利息。`,
    };
    tell(bank, order, news, findFundHolding(bank, customerId, isin) ? undefined : planGoesOn(bank, customerId, isin));
  } else restate(bank, activityOf(bank, order), 'COMPLETED');
  bank.publish(order.customerId, 'InvestmentHoldingsUpdatedEvent', {});
}

function dueStepOf(bank: Bank, order: FundOrder): DueWork | undefined {
  const { status, pending } = order;
  if (pending) return { at: pending.until, run: () => decide(bank, order, pending.isRejected) };
  if (isOpen(order)) {
    return order.side === 'SELL' || order.isWithFundHouse
      ? { at: order.executionDate, run: () => execute(bank, order) }
      : { at: order.placementTime, run: () => passOnPurchase(bank, order) };
  }
  return status === 'EXECUTED' ? { at: order.settlementDate, run: () => complete(bank, order) } : undefined;
}

/** Takes an order that was seeded in the past to where it stands now. */
export function catchUpOrder(bank: Bank, order: FundOrder): void {
  const now = bank.clock.now().toISOString();
  for (let step = dueStepOf(bank, order); step && step.at <= now; step = dueStepOf(bank, order)) {
    bank.clock.at(step.at, step.run);
  }
}

export const dueFundOrders = (bank: Bank): DueWork[] =>
  bank.state.fundOrders.flatMap((order) => dueStepOf(bank, order) ?? []);
