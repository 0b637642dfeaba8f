/*
 * Checks investment statements, cash lines and the US tax form against a bank started anew for
 * each test, often by setting printed rows beside the state they come from. The month by month
 * test goes furthest: it replays the printed transactions and compares the result with the printed
 * holdings. Where time has to pass, the tests move the bank's clock.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { fundFromOtherBank } from '../../accounts/transfers.ts';
import { CAST } from '../../customer/cast.ts';
import { printedAmount } from '../../documents/printed.ts';
import type { Table } from '../../documents/writePdf.ts';
import type { StockTransferOutInput } from '../../frame/schema.generated.ts';
import { addDays, addMonths, DAY, firstOfMonth } from '../../frame/time.ts';
import { tableOf } from '../../statements/lines.ts';
import { startTestBank } from '../../testing/startTestBank.ts';
import { holdingsOf, unitsBefore } from '../../trading/holdings/holdings.ts';
import { BROKERS } from '../../trading/transferOut/brokers.ts';
import { transferableOf, transferOut } from '../../trading/transferOut/transfers.ts';
import { closeInvestmentAccount } from '../account/closing.ts';
import { cashAccountOf } from '../cash/cashAccount.ts';
import { investmentAccountOf } from '../signUp/investmentAccounts.ts';
import { investmentTables } from './investmentTables.ts';
import { investmentStatementsOf, w8BenOf } from './papers.ts';

test('a statement lists each trade with its fee, and what was held on its last day', async (t) => {
  const { bank } = await startTestBank(t);
  const ada = bank.state.customers[CAST.ada.id] ?? assert.fail();
  // The cut-off lies one millisecond after now, so an entry stamped with the present instant still
  // lies before it.
  const now = new Date(bank.clock.now().getTime() + 1).toISOString();
  assert.deepEqual(
    unitsBefore(bank, ada.id, now)
      .map(({ ric, quantity }) => [ric, quantity.toFixed()])
      .sort(),
    holdingsOf(bank, ada.id)
      .map(({ ric, quantity }) => [ric, quantity.toFixed()])
      .sort(),
  );

  const { first, last } = { first: addDays(firstOfMonth(bank.clock.today()), -200), last: bank.clock.today() };
  const [holdings, trades] = investmentTables(bank, ada, { first, last });
  // The name column starts with the code. The space after 700 keeps it from matching a longer code
  // such as 7001.
  assert.ok(holdings?.rows.some(([name, quantity]) => name?.startsWith('700 ') && quantity === '200'));
  const purchase = trades?.rows.find(([, what]) => what?.includes('WYVN') && what.startsWith('Buy'));
  const [quantity, price, fee, amount] = purchase?.slice(2) ?? [];
  assert.deepEqual([quantity, fee], ['12', '1.50']);
  // The fee comes on top of a purchase: at a price of 20 the amount is 12 × 20 + 1.50 = 241.50
  // USD.
  assert.equal(amount, `${printedAmount(Number(price) * 12 + 1.5, 'USD')} USD`);
});

test('each line of the investment cash says what was traded or paid, by its name', async (t) => {
  const { bank } = await startTestBank(t);
  const customerId = CAST.ada.id;
  const accountId = cashAccountOf(bank, customerId).id;
  const period = { first: addDays(bank.clock.today(), -400), last: bank.clock.today() };
  // Each currency is printed as a table of its own, and one without a table adds no lines.
  const details = (['HKD', 'USD'] as const).flatMap((unit) => {
    const printed = tableOf(bank, { customerId, accountId, unit, name: '' }, period);
    return printed?.rows.map(([, what = '']) => what) ?? [];
  });
  for (const line of [
    'Buy 買入 · WYVN Wyvern Electric 飛龍電動車',
    'Sell 賣出 · 2800 Fernhill Hong Kong 40 蕨嶺香港40',
    'IPO refund 新股退款 · 9254 Saltmarsh Shipping 鹽沼航運',
    'Dividend 派息 · Pellwyn Asian High Yield Bond Fund 珀雲亞洲高收益債券基金 KVASIHYBHD01',
  ]) {
    assert.ok(details.includes(line), line);
  }
  assert.ok(!details.some((line) => line.startsWith('Investments')));
});

/** Of shares and virtual assets; funds keep to their orders. */
const quantitiesIn = (rows: Table['rows'] = []) =>
  rows.flatMap(([name = '', quantity = '']) => (/^KV/.test(name) ? [] : [[name, Number(quantity)] as const]));

test('what came and went in a month explains what is held after it, at prices that were traded', async (t) => {
  const { bank } = await startTestBank(t);
  const ada = bank.state.customers[CAST.ada.id] ?? assert.fail();
  const [stock] = transferableOf(bank, ada.id, 'HK');
  const { instrument, available } = stock ?? assert.fail();
  // Rounds down to whole lots: 250 available in lots of 100 gives 250 − 50 = 200.
  const quantity = available.minus(available.mod(instrument.lotSize));
  const contact = { contactPersonName: '', contactPersonPhone: '', contactPersonEmail: '' };
  const broker = { brokerId: BROKERS.HK[0]?.id ?? '', accountName: 'Ada Chan', accountNumber: '12345678' };
  const order: StockTransferOutInput = {
    exchangeCountryCode: 'HK',
    stocks: [{ ric: instrument.ric, quantity }],
    brokerDetails: { ...broker, ...contact },
  };
  transferOut(bank, ada.id, 'moving', order, () => {});
  // Gives the transfer time to go through, so that it shows among the transactions replayed below.
  bank.clock.advance(100 * DAY);

  const [seen, lines] = [new Set<string>(), new Set<string>()];
  const first = addMonths(firstOfMonth(bank.clock.today()), -14);
  // held carries over from month to month and starts empty, so the replay only adds up if the
  // customer held no shares or virtual assets before the first month, which lies fourteen months
  // before the current one.
  for (let month = first, held = new Map<string, number>(); month < bank.clock.today(); month = addMonths(month, 1)) {
    const tables = investmentTables(bank, ada, { first: month, last: addDays(addMonths(month, 1), -1) });
    const rowsOf = (title: string) => tables.find((table) => table.title?.startsWith(title))?.rows;
    for (const [, what = '', units, price] of rowsOf('Transactions') ?? []) {
      // In “Buy 買入 · WYVN Wyvern Electric 飛龍電動車” the part before the dot decides the sign, and the
      // part after it is the key, which must equal the name in the holdings table.
      const [kind = '', name = ''] = what.split(' · ');
      if (/^KV/.test(name)) continue;
      seen.add(kind);
      lines.add(`${units} at ${price}`);
      const sign = /^(Sell|Transferred|Corporate action: given)/.test(kind) ? -1 : 1;
      // Rounding to eight places removes float noise such as 0.1 + 0.2 = 0.30000000000000004,
      // which would break the exact comparison.
      held.set(name, Number(((held.get(name) ?? 0) + sign * Number(units)).toFixed(8)));
    }
    // The holdings table has no row for a position that is used up, so zeros must go before the
    // comparison.
    held = new Map([...held].filter(([, units]) => units > 0));
    assert.deepEqual(new Map([...held].sort()), new Map([...quantitiesIn(rowsOf('Holdings'))].sort()));
  }
  // Without these two kinds the replay could pass and yet cover neither allotments nor transfers.
  assert.ok(
    ['Allotted 獲配新股', 'Transferred out 轉出'].every((kind) => seen.has(kind)),
    [...seen].join(),
  );

  // An order that traded in one part has one line, with the price of its page.
  const orders = bank.state.investmentOrders.filter((one) => one.customerId === ada.id && one.status === 'FILLED');
  const lineOf = ({ quantity: units, averagePrice = '' }: { quantity: string; averagePrice?: string }) =>
    `${units} at ${averagePrice}`;
  // Comparing what is left over with an empty list makes a failure name the orders that lack a
  // line.
  assert.deepEqual(
    orders.map(lineOf).filter((line) => !lines.has(line)),
    [],
  );
});

test('the tax form of an account that has been closed stays as it was signed', async (t) => {
  const { as, bank } = await startTestBank(t);
  const type = async () => (await as('ada').read('{ investmentW8BenForm { type } }')).investmentW8BenForm.type;
  assert.equal(await type(), 'SIGNED');
  closeInvestmentAccount(bank, investmentAccountOf(bank, CAST.ada.id) ?? assert.fail());
  assert.equal(await type(), 'SIGNED');
});

test('the month in which an account closes has its last statement', async (t) => {
  const { bank } = await startTestBank(t);
  const frankie = bank.state.customers[CAST.frankie.id] ?? assert.fail();
  fundFromOtherBank(bank, cashAccountOf(bank, frankie.id), 'HKD', '500');
  // Read before the clock moves. Seventy days cross at least two month ends, so a statement for a
  // later month would have had time to appear.
  const monthOfClosing = bank.clock.today().slice(0, 7);
  closeInvestmentAccount(bank, investmentAccountOf(bank, frankie.id) ?? assert.fail());
  bank.clock.advance(70 * DAY);
  assert.equal(investmentStatementsOf(bank, frankie)[0]?.date.slice(0, 7), monthOfClosing);
});

test('the US tax form bears the day on which it was signed, not that of the account', async (t) => {
  const { bank } = await startTestBank(t);
  const customer = bank.state.customers[CAST.ada.id] ?? assert.fail();
  const account = investmentAccountOf(bank, customer.id) ?? assert.fail();
  // A changed copy leaves the account in the bank's state as it was. The instant falls on the
  // first of February both in UTC and in Hong Kong, so the time zone doesn't decide the result.
  const signed = { ...account, usTrading: true, usTradingSince: '2027-02-01T04:00:00.000Z' };
  assert.ok(w8BenOf(customer, signed).facts?.some(([, value]) => value === '2027-02-01'));
});
