import assert from 'node:assert/strict';
import { test } from 'node:test';
import { fundFromOtherBank } from '../../accounts/transfers.ts';
import { CAST } from '../../customer/cast.ts';
import { printedAmount } from '../../documents/printed.ts';
import { addDays, DAY, firstOfMonth } from '../../frame/time.ts';
import { startTestBank } from '../../testing/startTestBank.ts';
import { holdingsOf, unitsBefore } from '../../trading/holdings/holdings.ts';
import { closeInvestmentAccount } from '../account/closing.ts';
import { cashAccountOf } from '../cash/cashAccount.ts';
import { investmentAccountOf } from '../signUp/investmentAccounts.ts';
import { investmentTables } from './investmentTables.ts';
import { investmentStatementsOf } from './papers.ts';

test('a statement lists each trade with its fee, and what was held on its last day', async (t) => {
  const { bank } = await startTestBank(t);
  const ada = bank.state.customers[CAST.ada.id] ?? assert.fail();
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
  assert.ok(holdings?.rows.some(([name, quantity]) => name?.startsWith('700 ') && quantity === '200'));
  const purchase = trades?.rows.find(([, what]) => what?.includes('WYVN') && what.startsWith('Buy'));
  const [quantity, price, fee, amount] = purchase?.slice(2) ?? [];
  assert.deepEqual([quantity, fee], ['12', '1.50']);
  assert.equal(amount, `${printedAmount(Number(price) * 12 + 1.5, 'USD')} USD`);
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
  const monthOfClosing = bank.clock.today().slice(0, 7);
  closeInvestmentAccount(bank, investmentAccountOf(bank, frankie.id) ?? assert.fail());
  bank.clock.advance(70 * DAY);
  assert.equal(investmentStatementsOf(bank, frankie)[0]?.date.slice(0, 7), monthOfClosing);
});
