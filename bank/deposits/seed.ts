import { randomUUID } from 'node:crypto';
import { Decimal } from 'decimal.js';
import { mainAccountOf } from '../accounts/accounts.ts';
import { payToOtherBank, receiveFromOtherBank } from '../accounts/transfers.ts';
import { balanceOf } from '../activities/ledger.ts';
import { CAST, type CastName } from '../customer/cast.ts';
import type { Bank } from '../frame/bank.ts';
import { daysAgo, seededSettlement } from '../frame/seeding.ts';
import { daysBetween } from '../frame/time.ts';
import { earlyClosureFee } from './earlyClosureFee.ts';
import { findProduct } from './products.ts';
import { CAMPAIGNS, completeEnrolment, enrol } from './ramplet.ts';
import { type Order, placeDeposit } from './timeDeposits.ts';

// Every seed brings its own money, so that the main accounts keep the balances that they were given.

function seedDeposit(
  bank: Bank,
  name: CastName,
  productId: string,
  amount: string,
  age: number,
  extras: Partial<Order> = {},
) {
  const product = findProduct(productId);
  if (!product) throw new Error(`There is no product ${productId}.`);
  const main = mainAccountOf(bank, CAST[name].id);

  return daysAgo(bank, age, () => {
    receiveFromOtherBank(bank, main, { amount, currency: product.denomination });
    return placeDeposit(bank, {
      customerId: main.customerId,
      requestId: randomUUID(),
      fromAccountId: main.id,
      product,
      amount: new Decimal(amount),
      rewardType: 'CASH',
      renewalStrategy: 'NO_RENEWAL',
      hasNewFundsRate: extras.rewardType !== 'ZEPHYR',
      ...extras,
    });
  });
}

function seedEnrolment(bank: Bank, name: CastName, currency: 'HKD' | 'USD', amount: string, age: number) {
  const main = mainAccountOf(bank, CAST[name].id);
  const enrolment = daysAgo(bank, age, () => {
    receiveFromOtherBank(bank, main, { amount, currency });
    return enrol(bank, main.customerId, CAMPAIGNS[currency], amount);
  });
  if (new Date(enrolment.expiresAt) > bank.clock.now()) return;

  bank.clock.at(enrolment.expiresAt, () => {
    const before = balanceOf(bank, main.id, currency);
    completeEnrolment(bank, enrolment);
    payToOtherBank(bank, main, { amount: balanceOf(bank, main.id, currency).minus(before), currency });
  });
}

function seedAda(bank: Bank) {
  const until = seededSettlement(bank);
  seedDeposit(bank, 'ada', 'HKD-3-MONTH', '50000', 62, { renewalStrategy: 'RENEW_PRINCIPAL_WITH_INTERESTS' });
  seedDeposit(bank, 'ada', 'HKD-12-MONTH', '40000', 200, { rewardType: 'ZEPHYR' });
  seedDeposit(bank, 'ada', 'USD-6-MONTH', '5000', 45);
  seedDeposit(bank, 'ada', 'HKD-1-MONTH', '10000', 0, { pending: { until, outcome: 'OPENED' } });
  // From the days of a lower minimum.
  seedDeposit(bank, 'ada', 'HKD-12-MONTH', '500', 300);

  const closing = seedDeposit(bank, 'ada', 'HKD-6-MONTH', '20000', 110);
  closing.status = 'PENDING_CLOSURE';
  const daysLeft = daysBetween(bank.clock.today(), closing.maturityDay);
  closing.closure = { requestId: randomUUID(), fee: earlyClosureFee('20000', 'HKD', daysLeft).toFixed() };
  closing.pending = { until, outcome: 'CLOSED' };

  seedEnrolment(bank, 'ada', 'HKD', '20000', 260);
  seedEnrolment(bank, 'ada', 'HKD', '25000', 10);
}

function seedCarmen(bank: Bank) {
  const deposits: [productId: string, amount: string, age: number, extras?: Partial<Order>][] = [
    ['HKD-12-MONTH', '1000000', 310, { renewalStrategy: 'RENEW_PRINCIPAL' }],
    ['HKD-12-MONTH', '400000', 250, { rewardType: 'ZEPHYR' }],
    ['HKD-12-MONTH', '250000', 190],
    ['HKD-6-MONTH', '500000', 150],
    ['HKD-6-MONTH', '120000', 95, { rewardType: 'ZEPHYR' }],
    ['HKD-3-MONTH', '80000', 70, { renewalStrategy: 'RENEW_PRINCIPAL_WITH_INTERESTS' }],
    ['USD-12-MONTH', '60000', 280],
    ['USD-3-MONTH', '25000', 40],
    ['USD-14-DAY', '10000', 3],
    ['GBP-6-MONTH', '15000', 120],
  ];
  for (const deposit of deposits) seedDeposit(bank, 'carmen', ...deposit);
  seedEnrolment(bank, 'carmen', 'HKD', '200000', 22);
  seedEnrolment(bank, 'carmen', 'HKD', '150000', 4);
  seedEnrolment(bank, 'carmen', 'USD', '20000', 15);
}

export function seed(bank: Bank): void {
  bank.state.timeDeposits = [];
  bank.state.enrolments = [];
  bank.state.newFundsPlacements = [];
  seedAda(bank);
  seedCarmen(bank);
}
