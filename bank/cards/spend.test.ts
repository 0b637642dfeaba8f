import assert from 'node:assert/strict';
import { test } from 'node:test';
import { mainAccountOf } from '../accounts/accounts.ts';
import { BankAccounts, balanceOf, post } from '../activities/ledger.ts';
import { availableCredit, findCreditAccount } from '../credit/creditAccounts.ts';
import { CAST } from '../customer/cast.ts';
import { setLimits } from '../payments/limits/limits.ts';
import { startTestBank } from '../testing/startTestBank.ts';

test('a card pays from its account within its limits, and a refund goes back to the account that paid', async (t) => {
  const { bank, practice, as } = await startTestBank(t);
  const { id } = CAST.emily;
  const credit = findCreditAccount(bank, id) ?? assert.fail();
  credit.creditLimit = '100';
  setLimits(bank, id, { posEcomDebit: '500', posEcomDebitNonRecurringCardNotPresent: '50', atm: '200' });
  const balances = () => [mainAccountOf(bank, id).id, credit.id].map((account) => balanceOf(bank, account, 'HKD'));

  async function check(
    kind: Parameters<typeof practice.spend>[1]['kind'],
    amount: string,
    expected: string | number[],
  ) {
    const before = balances();
    const { declined } = await practice.spend('emily', { kind, amount });
    const moved = balances().map((balance, index) => balance.minus(before[index] ?? 0).toNumber());
    assert.deepEqual([declined, moved], Array.isArray(expected) ? [undefined, expected] : [expected, [0, 0]]);
  }

  await check('online', '50.01', 'onlineLimit');
  await check('online', '50', [-50, 0]);
  await check('purchase', '450.01', 'purchaseLimit');
  await check('online', '450.01', 'purchaseLimits');
  // It opens the page that has both limits.
  assert.equal(bank.state.notifications.at(-1)?.messageCode, 'TRANSACTION_DECLINED_INSUFFICIENT_DAILY_LIMIT');
  await check('overseasWithdrawal', '200.01', 'cashLimits');
  await check('overseasWithdrawal', '100', 'overseasCashLimit');
  await check('withdrawal', '200', [-200, 0]);
  await check('withdrawal', '0.01', 'cashLimit');

  await as('emily').read('mutation { switchAccountLinkage(input: { targetAccountType: CREDIT }) { id } }');
  await check('purchase', '100.01', 'creditLimit');
  credit.currentDpd = 14;
  await check('purchase', '1', 'lineOnHold');
  // It opens the repayment, where the hold ends.
  assert.equal(bank.state.notifications.at(-1)?.messageCode, 'CREDIT_PAYMENT_OVERDUE');
  credit.currentDpd = 0;
  await check('purchase', '100', [0, -100]);
  await as('emily').read('mutation { setCardFallback(isEnabled: true) { id } }');
  await check('purchase', '20', [-20, 0]);

  await as('emily').read('mutation { blockCard(cardId: "card-emily") { blockId } }');
  await check('purchase', '1', 'blocked');
  await check('refund', '100', [0, 100]);
  await check('refund', '50', [50, 0]);
  assert.equal((await practice.spend('ben', { kind: 'purchase', amount: '1' })).declined, 'notActivated');
});

test('a declined payment keeps its reason, as its message gave it', async (t) => {
  const { bank, practice, as } = await startTestBank(t);
  const reasonOf = async (amount: string) => {
    const { transactionId } = await practice.spend('emily', { kind: 'purchase', amount });
    const { customer } = await as('emily').read(`{ customer { activityByOriginalId(originalId: "${transactionId}") {
      ... on ActivityMerchantCardTransaction { failureReason { en zh } }
    } } }`);
    return customer.activityByOriginalId.failureReason;
  };
  assert.equal(await reasonOf('1'), null);
  setLimits(bank, CAST.emily.id, { posEcomDebit: '10' });
  const reason = await reasonOf('20');
  assert.deepEqual(reason, { en: 'It was over your daily purchase limit.', zh: '超出每日簽賬限額。' });
  const message = bank.state.notifications.at(-1)?.body ?? assert.fail();
  assert.ok(message.en.endsWith(reason.en) && message.zh.endsWith(reason.zh));
});

test('cash abroad needs its fee too, which a KivPlus member is spared', async (t) => {
  const { bank, practice } = await startTestBank(t);
  const { id } = CAST.emily;
  const main = mainAccountOf(bank, id).id;
  setLimits(bank, id, { atm: '1000', atmOverseas: '1000' });
  const balance = () => balanceOf(bank, main, 'HKD');
  const receive = (amount: string) => post(bank, { from: BankAccounts.otherBanks, to: main, unit: 'HKD', amount });
  const withdraw = async () => (await practice.spend('emily', { kind: 'overseasWithdrawal', amount: '100' })).declined;

  post(bank, { from: main, to: BankAccounts.otherBanks, unit: 'HKD', amount: balance().minus('119.99') });
  assert.equal(await withdraw(), 'funds');
  receive('0.01');
  assert.deepEqual([await withdraw(), balance().toNumber()], [undefined, 0]);
  await practice.scenario('emily', 'kivplus-trial');
  receive('100');
  assert.deepEqual([await withdraw(), balance().toNumber()], [undefined, 0]);
});

test('a card pays abroad in Hong Kong dollars alone, whatever yen its customer has bought for the trip', async (t) => {
  const { bank, practice } = await startTestBank(t);
  const { id: main } = mainAccountOf(bank, CAST.emily.id);
  post(bank, { from: main, to: BankAccounts.otherBanks, unit: 'HKD', amount: balanceOf(bank, main, 'HKD') });
  post(bank, { from: BankAccounts.otherBanks, to: main, unit: 'JPY', amount: 300_000 });
  assert.equal((await practice.spend('emily', { kind: 'overseasPurchase', amount: '10' })).declined, 'funds');
});

test('a card that spends from credit keeps its own limits, and those of its line', async (t) => {
  const { bank, practice } = await startTestBank(t);
  const credit = findCreditAccount(bank, CAST.carmen.id) ?? assert.fail();
  const left = availableCredit(bank, credit);
  const buy = async (amount: string) => (await practice.spend('carmen', { kind: 'online', amount })).declined;
  assert.ok(left.gt(50_000));
  setLimits(bank, CAST.carmen.id, { posEcomDebit: '0' });
  assert.equal(await buy('1'), 'purchaseLimit');
  const most = left.plus(1).toFixed();
  setLimits(bank, CAST.carmen.id, { posEcomDebit: most, posEcomDebitNonRecurringCardNotPresent: most });
  assert.deepEqual([await buy(left.plus('0.01').toFixed(2)), await buy(left.toFixed(2))], ['creditLimit', undefined]);
});

test('the bank refuses the cards of others, and what a card cannot do', async (t) => {
  const { as } = await startTestBank(t);
  const activate = (code: string) =>
    `mutation { activateCardV2(input: { cardId: "card-ben", activationCode: "${code}" }) { id } }`;

  for (const [customer, operation, code] of [
    ['ben', '{ card(cardId: "card-ada") { expiry } }', 'FORBIDDEN'],
    ['ben', '{ getOPC(cardId: "card-ada") }', 'FORBIDDEN'],
    ['ben', 'mutation { unblockCard(cardId: "card-ada") { status } }', 'FORBIDDEN'],
    ['ben', activate('1'), 'ERR_CARD_102'],
    ['ben', 'mutation { switchAccountLinkage(input: { targetAccountType: CREDIT }) { id } }', 'ERR_CARD_105'],
    ['ada', '{ card(cardId: "card-ada") { kivedPan(encryptedPassword: "AAAA") { iv } } }', 'ERR_CARD_106'],
    ['ada', 'mutation { updateSecurePinV2(cardId: "card-ada", encryptedPIN: "AAAA") }', 'STEP_UP_REQUIRED'],
  ] as const) {
    assert.equal(await as(customer).errorCode(operation), code, operation);
  }
});
