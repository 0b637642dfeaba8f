/*
 * Sends UnionPay payments through the API as Ada, starting from one valid order and changing a
 * little of it each time. The refusals come first, then the payment that succeeds, then the same
 * order after its quote has expired. The last check counts the stored payments, so it also proves
 * that no refusal left one behind.
 */
import assert from 'node:assert/strict';
import { randomUUID } from 'node:crypto';
import { test } from 'node:test';
import { mainAccountOf } from '../../accounts/accounts.ts';
import { CAST } from '../../customer/cast.ts';
import { startTestBank } from '../../testing/startTestBank.ts';
import { writeCode } from './emv.ts';
import { sampleCodes } from './sampleCodes.ts';
import { quoteUnionPayRate, readUnionPayCode } from './unionPay.ts';

const PAY = 'mutation ($input: UnionPayPaymentInput!) { payUnionPay(input: $input) { state } }';

test('a UnionPay payment must be what the code and the customer’s own quote say', async (t) => {
  const { bank, as, practice } = await startTestBank(t);
  const codes = sampleCodes(bank);
  // A valid order: 10 % of 388 is 38.8, together 426.8. The code is in Hong Kong dollars, so
  // nothing is converted, yet a quote is still required.
  const order = {
    fromAccountId: mainAccountOf(bank, CAST.ada.id).id,
    qrInfo: codes['unionpay-percent'][1],
    quoteId: quoteUnionPayRate(bank, CAST.ada.id).fxInfo.quoteId,
    orderAmount: 388,
    tipAmount: 38.8,
    amount: 426.8,
    reviewedFee: 0,
  };
  // A fresh request id for each call keeps one from passing as the repeat of another. Gives
  // undefined when the payment goes through.
  const pay = async (changes: object) =>
    (await as('ada').send(PAY, { input: { ...order, requestId: randomUUID(), ...changes } })).error?.errorCode;

  // Carries the restaurant's name whatever the id, so that a name taken from the code would show.
  const named = (id: string) =>
    writeCode([
      ['00', '01'],
      ['15', `2600034400520446${id}`],
      ['53', '344'],
      ['59', 'Jade Garden Kitchen'],
    ]);
  const { merchantInfo } = readUnionPayCode(named('156594200000042'));
  assert.equal(merchantInfo.merchantName, 'Nanshan Books', 'the bank’s own name, whatever the code says');

  // In turn: an unknown merchant, a wrong checksum, a quote of Ben's, a missing tip, an order
  // amount other than the 388 in the code, and a renminbi sum passed off as the same number of
  // Hong Kong dollars.
  const refusals: [object, string][] = [
    [{ qrInfo: named('344581200000666') }, 'ERR_PAY_104'],
    [{ qrInfo: codes['unionpay-damaged'][1] }, 'ERR_PAY_701'],
    [{ quoteId: quoteUnionPayRate(bank, CAST.ben.id).fxInfo.quoteId }, 'ERR_PAY_702'],
    [{ tipAmount: 0, amount: 388 }, 'ERR_PAY_001'],
    [{ orderAmount: 10, tipAmount: 1, amount: 11 }, 'ERR_PAY_001'],
    [{ qrInfo: codes['unionpay-open'][1], tipAmount: 0, amount: 388 }, 'ERR_PAY_001'],
  ];
  for (const [changes, code] of refusals) assert.equal(await pay(changes), code, JSON.stringify(changes));
  await practice.scenario('ada', 'rail-black');
  assert.equal(await pay({}), undefined);
  // 120 seconds, beyond the 90 shown to the customer and the 10 of grace.
  await practice.advanceClock({ minutes: 2 });
  assert.equal(await pay({}), 'ERR_PAY_702');
  assert.deepEqual(
    bank.state.payments.map((payment) => payment.order.amount),
    ['426.8'],
  );
});
