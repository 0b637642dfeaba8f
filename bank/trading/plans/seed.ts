import { CAST, type CastName } from '../../customer/cast.ts';
import type { Bank } from '../../frame/bank.ts';
import type { InvestmentRuleProductType, InvestmentRuleStatus } from '../../frame/schema.generated.ts';
import { DAY, later } from '../../frame/time.ts';
import type { Currency } from '../../fx/rates.ts';
import { cashAccountOf } from '../../investments/cash/cashAccount.ts';
import type { Market } from '../../investments/instruments/catalogue.ts';
import { ADA_BASKET } from '../baskets/baskets.ts';
import { ADA_PLAN, planIdOf } from '../orders/seed.ts';
import type { Plan } from './plans.ts';
import { nextRunOf } from './runDays.ts';

type Row = readonly [
  age: number,
  productType: InvestmentRuleProductType,
  productCode: string,
  market: Market,
  amount: string,
  currency: Currency,
  daysOfMonth: number[],
  status?: InvestmentRuleStatus,
];

const ADA: readonly Row[] = [
  [200, 'SECURITIES_US', 'HAZL.O', 'US', '50', 'USD', [5], 'CANCELLED'],
  // Its purchases so far are among the seeded orders.
  [75, 'SECURITIES_US', ADA_PLAN.ric, 'US', ADA_PLAN.amount, 'USD', ADA_PLAN.daysOfMonth],
  [40, 'DIGITAL_ASSET', 'BTCUSD.DA', 'DA', '50', 'USD', [12]],
  [30, 'BASKET', ADA_BASKET, 'US', '200', 'USD', [20]],
];

const CARMEN: readonly Row[] = [[150, 'SECURITIES_US', 'FRNT.O', 'US', '500', 'USD', [10]]];

function addPlans(bank: Bank, name: CastName, rows: readonly Row[]) {
  const now = bank.clock.now().toISOString();
  for (const [age, productType, productCode, market, amount, currency, daysOfMonth, status = 'ACTIVE'] of rows) {
    const plan: Plan = {
      id: planIdOf(name, productCode),
      customerId: CAST[name].id,
      productType,
      productCode,
      frequency: 'MONTHLY',
      currency,
      createdAt: later(now, -age * DAY),
      accountId: cashAccountOf(bank, CAST[name].id).id,
      status,
      amount,
      daysOfMonth,
      runsAt: nextRunOf(market, { daysOfMonth }, now),
      executions: [],
    };
    bank.state.investmentPlans.push(plan);
  }
}

export function seedPlans(bank: Bank): void {
  bank.state.investmentPlans = [];
  addPlans(bank, 'ada', ADA);
  addPlans(bank, 'carmen', CARMEN);
}
