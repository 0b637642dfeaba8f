import assert from 'node:assert/strict';
import { test } from 'node:test';
import { Decimal } from 'decimal.js';
import { mainAccountOf } from '../accounts/accounts.ts';
import { mainCardOf } from '../cards/cards.ts';
import { keptPurchases } from '../cards/keptPurchases.ts';
import { refund, spend } from '../cards/spend.ts';
import { CAST } from '../customer/cast.ts';
import { SECOND } from '../frame/time.ts';
import { amountsOf, exchangeLimitsOf, priceOf } from '../fx/pricing.ts';
import { CURRENCIES } from '../fx/rates.ts';
import { cashAccountOf } from '../investments/cash/cashAccount.ts';
import { setPrice } from '../investments/instruments/prices.ts';
import { checklistOf } from '../offboarding/DomainClosure.ts';
import { startTestBank } from '../testing/startTestBank.ts';
import { addUnits } from '../trading/holdings/holdings.ts';
import { setMarketHours } from '../trading/market/hours.ts';
import { draftOrder, openOrder } from '../trading/orders/placeOrder.ts';
import { BankAccounts, balanceOf, post } from './ledger.ts';

/** The same every time, so that a failure can be looked into. */
function createDice(seed = 7) {
  let state = seed;
  return (sides: number) => {
    state = (state * 48_271) % 2_147_483_647;
    return state % sides;
  };
}

test('a thousand small exchanges out and back leave nobody richer', async (t) => {
  const { bank } = await startTestBank(t);
  const roll = createDice();
  for (let round = 0; round < 1000; round++) {
    const home = CURRENCIES[roll(CURRENCIES.length)] ?? 'HKD';
    const away = CURRENCIES.filter((one) => one !== home)[roll(CURRENCIES.length - 1)] ?? 'USD';
    const terms = {
      pricingMode: (['FEE', 'MARKUP'] as const)[roll(2)],
      markupCategory: (['STANDARD', 'TIME_DEPOSIT'] as const)[roll(2)],
    };
    const [out, back] = [
      { sellCurrency: home, buyCurrency: away },
      { sellCurrency: away, buyCurrency: home },
    ];
    const price = (pair: typeof out) => priceOf(bank, CAST.carmen.id, pair, terms);
    const least = exchangeLimitsOf(home).minExchangeLimit;
    const amount = home === 'JPY' ? least.plus(roll(900)) : least.plus(roll(3000) / 100);

    const first = amountsOf(price(out), out, 'SELL', amount);
    const named = amountsOf(price(out), out, 'BUY', first.buyAmount);
    const sold = Decimal.min(first.sellAmount, named.sellAmount);
    const returned = amountsOf(price(back), back, 'SELL', first.buyAmount).buyAmount;
    assert.ok(returned.lte(sold), `${sold} ${home} by ${away} to ${returned}, ${JSON.stringify(terms)}`);
  }
});

test('shares in crumbs cost no less than they are worth, and bring no more', async (t) => {
  const { bank } = await startTestBank(t);
  const { id } = CAST.ada;
  const roll = createDice();
  const cash = () => balanceOf(bank, cashAccountOf(bank, id).id, 'USD');
  setMarketHours(bank, false);
  setPrice(bank, 'CHAL.N', 52.6);
  addUnits(bank, id, 'CHAL.N', 1, 52.6);

  for (let trade = 0; trade < 500; trade++) {
    const before = cash();
    const direction = (['BUY', 'SELL'] as const)[roll(2)] ?? 'SELL';
    const quantity = new Decimal(1 + roll(20)).dividedBy(10_000);
    openOrder(bank, draftOrder(bank, id, { ric: 'CHAL.N', direction, type: 'MARKET', quantity }));
    bank.clock.advance(4 * SECOND);
    const worth = quantity.times(direction === 'BUY' ? -52.6 : 52.6);
    assert.ok(cash().minus(before).lte(worth), `${direction} ${quantity}: ${before} has become ${cash()}`);
  }
});

test('purchases that are given back in parts leave nobody richer', async (t) => {
  const { bank } = await startTestBank(t);
  const { id } = CAST.carmen;
  const roll = createDice();
  const card = mainCardOf(bank, id);
  assert.ok(card);
  const worth = () => balanceOf(bank, mainAccountOf(bank, id).id, 'HKD');

  for (let round = 0; round < 300; round++) {
    const before = worth();
    const cents = 1 + roll(20_000);
    const { transactionId, declined } = spend(bank, card, {
      kind: 'purchase',
      amount: new Decimal(cents).dividedBy(100).toFixed(),
      merchant: 'Harbour Grocer',
    });
    assert.equal(declined, undefined);
    const { purchase } = keptPurchases(bank, id).find((kept) => kept.purchase.originalId === transactionId) ?? {};
    assert.ok(purchase);
    const first = roll(cents);
    for (const part of [first, cents - first]) {
      if (part > 0) refund(bank, card, purchase, new Decimal(part).dividedBy(100).toFixed());
    }
    assert.ok(worth().lte(before), `${cents} and ${first} cents: ${before} has become ${worth()}`);
  }
});

test('cashback that is moved away before the refund is owed, holds up a closure, and is taken from what comes in', async (t) => {
  const { bank, practice } = await startTestBank(t);
  const { id } = CAST.ada;
  const main = mainAccountOf(bank, id).id;
  const balance = () => balanceOf(bank, main, 'HKD');
  const owes = () => checklistOf(bank, id).items.some(({ key }) => key === 'owedCashback');

  // The purchase earns 20 HKD. Her card spends on the credit line, so nothing of the refund comes to this account.
  await practice.spend('ada', { kind: 'purchase', amount: '2000' });
  post(bank, { from: main, to: BankAccounts.otherBanks, unit: 'HKD', amount: balance().minus('0.01') });
  await practice.spend('ada', { kind: 'refund', amount: '2000' });
  assert.deepEqual([balance().toFixed(), owes()], ['0', true]);

  post(bank, { from: BankAccounts.otherBanks, to: main, unit: 'HKD', amount: '100' });
  bank.clock.advance(SECOND);
  assert.deepEqual([balance().toFixed(), owes()], ['80.01', false]);
});
