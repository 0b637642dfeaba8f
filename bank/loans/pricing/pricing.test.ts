import assert from 'node:assert/strict';
import { test } from 'node:test';
import { Decimal } from 'decimal.js';
import { sum } from '../../activities/ledger.ts';
import { dayOf } from '../../frame/time.ts';
import { priceLoan, scheduleTermsOf } from './priceLoan.ts';
import { datedScheduleOf, scheduleOf } from './schedule.ts';
import { type LoanKind, TARIFFS } from './tariffs.ts';

function aprByBisection(paidOut: number, payments: { month: number; total: string }[]) {
  let [low, high] = [0, 2];
  while (high - low > 1e-9) {
    const rate = (low + high) / 2;
    const value = payments.reduce((all, { month, total }) => all + Number(total) / (1 + rate) ** (month / 12), 0);
    [low, high] = value > paidOut ? [rate, high] : [low, rate];
  }
  return low;
}

for (const [kind, amount, tenor] of [
  ['CASH', '5000', 3],
  ['CASH', '49000', 59],
  ['CASH', '800000', 60],
  ['SPLIT_PURCHASE', '500.01', 36],
  ['PAYMENT_HOLIDAYS', '12345.67', 2],
  ['PAYMENT_HOLIDAYS', '12345.67', 6],
  ['MERCHANT_INSTALMENT', '1000', 3],
  ['BALANCE_CONSOLIDATION', '99000', 72],
] as const) {
  test(`${kind} of ${amount} over ${tenor}: the instalments add up, and discount to the principal at the APR`, () => {
    const pricing = priceLoan(kind, amount, tenor);
    const schedule = scheduleOf(scheduleTermsOf(kind, amount, pricing));

    assert.equal(sum(schedule.map(({ principal }) => principal)).toFixed(), amount);
    const cost = sum([pricing.monthlyFee]).times(tenor).plus(pricing.initialFee);
    assert.equal(cost.plus(amount).toFixed(), pricing.totalRepaymentAmount);
    for (const { total } of schedule.slice(1, -1)) assert.equal(total, pricing.monthlyRepaymentAmount);
    // Or whoever repays the same each month would be a cent short in the end, and pay a late fee.
    assert.ok(Number(schedule.at(-1)?.total) <= Number(pricing.monthlyRepaymentAmount));
    for (const { principal, interest } of schedule) assert.ok(Number(principal) > 0 && Number(interest) >= 0);
    assert.ok(Math.abs(aprByBisection(Number(amount), schedule) - Number(pricing.apr)) <= 0.00005);
  });
}

test('a larger loan has a lower rate, and none costs more interest than one from the next amount of the tariff', () => {
  for (const [kind, amount, rate, monthlyFee] of [
    ['CASH', '39000', '0.0028', '109.2'],
    ['CASH', '49999.99', '0.0022', '110'],
    ['CASH', '50000', '0.0022', '110'],
    ['CASH', '200000', '0.0016', '320'],
    ['INSTALMENT_LOAN', '190000', '0.001684', '319.96'],
    ['INSTALMENT_LOAN', '390000', '0.001333', '519.87'],
    ['INSTALMENT_LOAN', '400000', '0.0013', '520'],
    ['SPLIT_PURCHASE', '19500', '0.002051', '39.99'],
    ['BALANCE_CONSOLIDATION', '49000', '0.001836', '89.96'],
  ] as const) {
    const { interestRate, monthlyFee: fee } = priceLoan(kind, amount, 36);
    assert.deepEqual([interestRate, fee], [rate, monthlyFee], `${kind} of ${amount}`);
  }
});

test('whoever clears other debts, or spreads what they have spent, pays no more than for cash, whichever loan they take', () => {
  for (const amount of [10_000, 49_000, 90_000, 190_000, 300_000, 700_000]) {
    const costOf = (kind: LoanKind) => Number(priceLoan(kind, amount, 36).totalRepaymentAmount);
    assert.equal(costOf('INSTALMENT_LOAN'), costOf('CASH'));
    assert.equal(costOf('BALANCE_CONSOLIDATION'), costOf('BALANCE_TRANSFER'));
    for (const kind of ['BALANCE_CONSOLIDATION', 'SPLIT_PURCHASE', 'SPLIT_STATEMENT'] as const) {
      assert.ok(costOf(kind) <= costOf('CASH'), `${kind} of ${amount}`);
    }
  }
});

test('whoever keeps a loan and takes another pays less than for a top-up, as its first page says', () => {
  for (const [owed, tenor, paid, wanted] of [
    [50_000, 24, 3, 10_000],
    [100_000, 24, 6, 20_000],
    [100_000, 12, 6, 50_000],
    [300_000, 36, 12, 100_000],
  ] as const) {
    const interestOn = (kind: LoanKind, amount: Decimal.Value) =>
      Decimal.sub(priceLoan(kind, amount, tenor).totalRepaymentAmount, amount);
    const rest = scheduleOf(scheduleTermsOf('CASH', owed, priceLoan('CASH', owed, tenor))).slice(paid);
    const left = sum(rest.map(({ principal }) => principal));
    const topUp = interestOn('TOP_UP', left.plus(wanted)).plus(left.times(TARIFFS.CASH.earlyRepaymentFeeRate));
    const separate = interestOn('CASH', wanted).plus(sum(rest.map(({ interest }) => interest)));
    assert.ok(separate.lt(topUp), `${wanted} beside ${left}`);
  }
});

test('a loan worked out by hand', () => {
  const pricing = priceLoan('CASH', '12000', 12);
  assert.equal(pricing.monthlyRepaymentAmount, '1033.6');
  assert.equal(pricing.totalRepaymentAmount, '12403.2');
  // 12/78 of the interest of 403.20.
  assert.equal(scheduleOf(scheduleTermsOf('CASH', '12000', pricing))[0]?.interest, '62.03');
});

test('a loan from the 31st falls due on the last day of shorter months', () => {
  const terms = scheduleTermsOf('CASH', '9000', priceLoan('CASH', '9000', 3));
  const days = datedScheduleOf(terms, '2027-01-31').map(({ dueAt }) => dayOf(dueAt));
  assert.deepEqual(days, ['2027-02-28', '2027-03-31', '2027-04-30']);
});

test('terms outside the table have no price', () => {
  for (const [amount, tenor] of [
    ['4999.99', 12],
    ['800000.01', 12],
    ['5000.001', 12],
    ['5000', 2],
    ['5000', 61],
  ] as const) {
    assert.throws(() => priceLoan('CASH', amount, tenor), { errorCode: 'ERR_LOC_102_001' });
  }
});
