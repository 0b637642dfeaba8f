import assert from 'node:assert/strict';
import { test } from 'node:test';
import { CAST } from '../../customer/cast.ts';
import { DAY } from '../../frame/time.ts';
import { startTestBank } from '../../testing/startTestBank.ts';
import { addUnits, holdingOf } from '../holdings/holdings.ts';

const SUBMIT = `mutation ($input: StockTransferOutInput!) { submitStockTransferOut(input: $input) { status } }`;
const ric = '00016.HK';
const WHOLE_SHARES = 'PLMB.O';
const frankie = CAST.frankie.id;

const orderFor = (quantity: number, accountNumber = '778-1', accountName = 'Frankie Ng', market = 'HK') => ({
  input: {
    exchangeCountryCode: market,
    stocks: [{ ric: market === 'HK' ? ric : WHOLE_SHARES, quantity }],
    brokerDetails: {
      brokerId: `${market.toLowerCase()}-2`,
      accountName,
      accountNumber,
      contactPersonName: '',
      contactPersonPhone: '',
      contactPersonEmail: '',
    },
  },
});

test('stocks are set aside at once, and gone or back after a few trading days', async (t) => {
  const bank = await startTestBank(t);
  const holding = () => holdingOf(bank.bank, frankie, ric);
  const send = (...order: Parameters<typeof orderFor>) => bank.as('frankie').refusalOf(SUBMIT, orderFor(...order));
  addUnits(bank.bank, frankie, ric, 1500, 115_000);

  assert.equal(await send(700), 'ERR_INVEST_STO_003');
  for (const quantity of [2000, -500]) assert.equal(await send(quantity), 'ERR_INVEST_STO_001');
  assert.equal(await send(500, 'a.b'), 'ERR_INVEST_STO_002');
  for (const name of ['Mallory Ng', 'Frankie Ng 陳雅妍', ' ']) {
    assert.equal(await send(500, undefined, name), 'ERR_INVEST_STO_004', name);
  }
  addUnits(bank.bank, frankie, WHOLE_SHARES, 2, 94);
  assert.equal(await send(0.5, undefined, undefined, 'US'), 'ERR_INVEST_STO_001');
  for (const _ of [1, 2]) await bank.as('frankie').confirm(SUBMIT, orderFor(500), 'one-request');
  assert.equal(await send(1000, '990000', 'NG Frankie 吳家豪'), undefined);
  assert.deepEqual([holding()?.quantity.toNumber(), holding()?.available.toNumber()], [1500, 0]);

  bank.bank.clock.advance(14 * DAY);
  assert.deepEqual([holding()?.quantity.toNumber(), holding()?.available.toNumber()], [1000, 1000]);
});
