import { randomUUID } from 'node:crypto';
import { Decimal } from 'decimal.js';
import { accountsOf, mainAccountOf } from '../../accounts/accounts.ts';
import { announceFunds, findActivity, restate } from '../../activities/activities.ts';
import { BankAccounts, canAfford, placeHold, releaseHold } from '../../activities/ledger.ts';
import type { Wording } from '../../content/DomainContent.ts';
import type { Customer } from '../../customer/customer.ts';
import { checkMayMoveMoney } from '../../customer/mayMoveMoney.ts';
import { BankError, forbidden, invalidInput } from '../../frame/BankError.ts';
import type { Bank } from '../../frame/bank.ts';
import type { DueWork } from '../../frame/domain.ts';
import type {
  CreateInvestmentRuleInput,
  InvestmentRuleFrequency,
  InvestmentRuleProductType,
  InvestmentRuleStatus,
} from '../../frame/schema.generated.ts';
import { dayOf } from '../../frame/time.ts';
import type { Currency } from '../../fx/rates.ts';
import { type Tier, tierOf } from '../../investments/tiers/tierFees.ts';
import { notify } from '../../notifications/notify.ts';
import { reasonIn, withReason } from '../../notifications/reasons.ts';
import { orderRefusal } from '../orders/orders.ts';
import { nameOf, type PlanProduct, planProducts } from './products.ts';
import { nextRunOf, purchasesAt, type RunDays, singleRunOf } from './runDays.ts';

export interface Plan {
  readonly id: string;
  readonly customerId: string;
  readonly productType: InvestmentRuleProductType;
  readonly frequency: InvestmentRuleFrequency;
  readonly currency: Currency;
  readonly createdAt: string;
  readonly requestId?: string;
  /** Pays: the investment cash account or the main account. */
  readonly accountId: string;
  readonly orderValuationId?: string;
  status: InvestmentRuleStatus;
  productCode: string;
  amount: string;
  daysOfMonth: number[];
  chosenOn?: RunDays['chosenOn'];
  /** The next purchase, or the last one of a plan that has ended. */
  runsAt: string;
  executions: { at: string; failure?: string }[];
  /** The cash that waits for an order which buys once. A monthly plan is paid on its days. */
  hold?: { id: string; amount: string };
  /** By which its customer has agreed to the fees of such an order. A monthly plan pays those of its days. */
  agreedTier?: Tier;
  /** The record of such an order. */
  activityId?: string;
}

declare module '../../frame/domain.ts' {
  interface BankState {
    investmentPlans: Plan[];
  }
}

declare module '../../notifications/notify.ts' {
  interface NotificationData {
    INVESTMENT_PLAN_MISSED: { id: string };
  }
}

/** A second plan for the same one would be a mistake: the first can be changed. */
const ONE_PLAN_EACH: readonly InvestmentRuleProductType[] = ['DIGITAL_ASSET', 'FUND_EXCLUSIVE'];

export const plansOf = (bank: Bank, customerId: string): Plan[] =>
  bank.state.investmentPlans.filter((plan) => plan.customerId === customerId).reverse();

export function ownPlan(bank: Bank, customerId: string, planId: string): Plan {
  const plan = plansOf(bank, customerId).find(({ id }) => id === planId);
  if (!plan) throw forbidden('plan');
  return plan;
}

function productOf({ productType }: Pick<Plan, 'productType'>): PlanProduct {
  const product = planProducts[productType];
  if (!product) throw invalidInput('There are no plans for this kind of product.');
  return product;
}

function checkDays(days: readonly number[]): void {
  const areValid = days.every((day) => Number.isInteger(day) && day >= 1 && day <= 31);
  if (days.length === 0 || !areValid) throw invalidInput('A plan needs days of the month.');
}

/** Each day once. One that the plan had before keeps a purchase that still waits for the market. */
function chooseDays(bank: Bank, chosen: readonly number[], before?: Plan): Pick<Plan, 'daysOfMonth' | 'chosenOn'> {
  const daysOfMonth = [...new Set(chosen)].sort((a, b) => a - b);
  const since = (day: number) => (before?.daysOfMonth.includes(day) ? before.chosenOn?.[day] : bank.clock.today());
  return { daysOfMonth, chosenOn: Object.fromEntries(daysOfMonth.map((day) => [day, since(day)])) };
}

function check(bank: Bank, customer: Customer, plan: Plan): void {
  const amount = new Decimal(plan.amount);
  if (!amount.isFinite() || amount.lte(0) || amount.decimalPlaces() > 2) throw invalidInput('The amount is invalid.');
  if (plan.frequency === 'MONTHLY') checkDays(plan.daysOfMonth);
  const account = accountsOf(bank, customer.id).find(({ id }) => id === plan.accountId);
  if (!account || !['investmentCash', 'main'].includes(account.kind)) throw forbidden('account');
  productOf(plan).check(bank, customer, plan);
}

const nextRun = (bank: Bank, plan: Plan): string => {
  const { market } = productOf(plan);
  const now = bank.clock.now().toISOString();
  return plan.frequency === 'MONTHLY' ? nextRunOf(market, plan, now) : singleRunOf(market, now);
};

/** Refuses what cannot be paid before it gives back what an earlier version of the order held. */
function setCashAside(bank: Bank, customer: Customer, plan: Plan): void {
  if (plan.frequency === 'MONTHLY') return;
  const amount = productOf(plan).costOf(bank, customer, plan);
  if (!canAfford(bank, plan.accountId, plan.currency, amount.minus(plan.hold?.amount ?? 0))) {
    throw orderRefusal('INSUFFICIENT_CASH');
  }
  releaseCash(bank, plan);
  const cost = { from: plan.accountId, to: BankAccounts.markets, unit: plan.currency, amount };
  plan.hold = { id: placeHold(bank, cost), amount: amount.toFixed() };
  plan.agreedTier = tierOf(bank, customer.id);
  const record = findActivity(bank, plan.activityId);
  if (record) restate(bank, record, 'PENDING', plan.hold.amount);
  else plan.activityId = productOf(plan).note?.(bank, plan, cost).id;
}

/** Nothing was bought. */
function withdrawRecord(bank: Bank, { activityId }: Plan): void {
  const record = findActivity(bank, activityId);
  if (record?.status === 'PENDING') restate(bank, record, 'CANCELLED');
}

function releaseCash(bank: Bank, plan: Plan): void {
  if (!plan.hold) return;
  releaseHold(bank, plan.hold.id);
  plan.hold = undefined;
  announceFunds(bank, plan.customerId);
}

export function createPlan(bank: Bank, customer: Customer, input: CreateInvestmentRuleInput): { id: string } {
  if (input.orderSide !== 'BUY') throw invalidInput('Plans only buy.');
  const plan: Plan = {
    id: randomUUID(),
    customerId: customer.id,
    productType: input.productType,
    productCode: input.productCode,
    frequency: input.frequency,
    currency: input.currency,
    createdAt: bank.clock.now().toISOString(),
    requestId: input.requestId,
    accountId: input.tmAccountId,
    orderValuationId: input.orderValuationId ?? undefined,
    status: 'ACTIVE',
    amount: input.amount.toFixed(),
    ...chooseDays(bank, input.daysOfMonth ?? []),
    runsAt: '',
    executions: [],
  };
  check(bank, customer, plan);
  const isDouble = plansOf(bank, customer.id).some(
    ({ status, productType, productCode }) =>
      status === 'ACTIVE' && ONE_PLAN_EACH.includes(productType) && productCode === plan.productCode,
  );
  if (isDouble) throw new BankError('ERR_IAMS_099', 'There is a plan for this already.');
  plan.runsAt = nextRun(bank, plan);
  setCashAside(bank, customer, plan);
  bank.state.investmentPlans.push(plan);
  return { id: plan.id };
}

type Change = { amount: Decimal; daysOfMonth?: readonly number[] | null; productCode?: string | null };

export function changePlan(bank: Bank, customer: Customer, plan: Plan, change: Change): void {
  const isRunDay = dayOf(plan.runsAt) === bank.clock.today();
  if (plan.status !== 'ACTIVE') throw orderRefusal('PLAN_ENDED');
  if (plan.productType === 'DIGITAL_ASSET' && isRunDay) {
    throw new BankError('ERR_IAMS_098', 'The plan cannot be changed now.');
  }
  const changed: Plan = {
    ...plan,
    amount: change.amount.toFixed(),
    ...chooseDays(bank, change.daysOfMonth ?? plan.daysOfMonth, plan),
    productCode: change.productCode ?? plan.productCode,
  };
  check(bank, customer, changed);
  setCashAside(bank, customer, changed);
  Object.assign(plan, changed, { runsAt: nextRun(bank, changed) });
}

export function cancelPlan(bank: Bank, plan: Plan): Plan {
  if (plan.status === 'COMPLETED') throw orderRefusal('NOT_OPEN');
  if (plan.status === 'ACTIVE') {
    plan.status = 'CANCELLED';
    withdrawRecord(bank, plan);
  }
  releaseCash(bank, plan);
  return plan;
}

const missedPlan = ({ en, zh }: Wording) => ({
  title: { en: 'Investment plan not carried out', zh: '投資計劃未能執行' },
  body: {
    en: `Today’s purchase for your plan “${en}” wasn’t made. The plan goes on as usual.`,
    zh: `今日未能為「${zh}」計劃執行買入，計劃將如常繼續。`,
  },
});

/** Of a basket that was ordered once. */
const missedOrder = ({ en, zh }: Wording) => ({
  title: { en: 'Basket order not carried out', zh: '組合指示未能執行' },
  body: {
    en: `“${en}” wasn’t bought. You can order it again.`,
    zh: `未能買入「${zh}」，你可再次提交指示。`,
  },
});

function run(bank: Bank, plan: Plan): void {
  const isMonthly = plan.frequency === 'MONTHLY';
  const purchases = isMonthly ? purchasesAt(productOf(plan).market, plan, plan.runsAt) : 1;
  try {
    const failures = Array.from({ length: Math.max(purchases, 1) }, () => buy(bank, plan));
    const [failure] = failures.flatMap((error) => error ?? []);
    if (failure) tellOfFailure(bank, plan, failure);
  } finally {
    if (isMonthly) plan.runsAt = nextRun(bank, plan);
    else plan.status = plan.executions.at(-1)?.failure ? 'CANCELLED' : 'COMPLETED';
  }
}

function tellOfFailure(bank: Bank, plan: Plan, error: BankError): void {
  const { title, body } = (plan.frequency === 'MONTHLY' ? missedPlan : missedOrder)(nameOf(bank, plan));
  const isInvestmentCash = plan.accountId !== mainAccountOf(bank, plan.customerId).id;
  notify(bank, plan.customerId, 'INVESTMENT_PLAN_MISSED', {
    title,
    body: withReason(body, reasonIn(plan.currency, error, isInvestmentCash)),
    data: { id: plan.id },
  });
}

/** One purchase. Gives the refusal that it met. */
function buy(bank: Bank, plan: Plan): BankError | undefined {
  const at = bank.clock.now().toISOString();
  const customer = bank.state.customers[plan.customerId];
  let failure: BankError | undefined;
  releaseCash(bank, plan);
  try {
    if (!customer) throw forbidden('customer');
    checkMayMoveMoney(bank, plan.customerId);
    productOf(plan).run(bank, customer, plan);
  } catch (error) {
    if (!(error instanceof BankError)) throw error;
    failure = error;
    withdrawRecord(bank, plan);
  } finally {
    plan.executions.push({ at, failure: failure?.errorCode });
  }
  return failure;
}

export function* duePlans(bank: Bank): Iterable<DueWork> {
  for (const plan of bank.state.investmentPlans) {
    if (plan.status === 'ACTIVE') yield { at: plan.runsAt, run: () => run(bank, plan) };
  }
}
