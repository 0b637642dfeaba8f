import assert from 'node:assert/strict';
import { randomUUID } from 'node:crypto';
import type { TestContext } from 'node:test';
import { mainAccountOf } from '../accounts/accounts.ts';
import { balanceOf } from '../activities/ledger.ts';
import { findCreditAccount } from '../credit/creditAccounts.ts';
import { CAST, type CastName } from '../customer/cast.ts';
import { addDays } from '../frame/time.ts';
import { startTestBank } from './startTestBank.ts';

export const PAY = `mutation ($input: PaymentInput!) { makePayment(input: $input) { state debitTransactionTmId } }`;
const LOOK_UP = `mutation ($input: PreparePaymentInput!) { preparePayment(input: $input) { proxyLookupId } }`;

export const LANDLORD = { account: { bankCode: '803', accountNumber: '335204871' } };

/** A bank in which Ada pays her landlord, unless told otherwise. */
export async function startTransfers(t: TestContext) {
  const testBank = await startTestBank(t);
  const { bank, as } = testBank;
  const mainOf = (name: CastName) => mainAccountOf(bank, CAST[name].id).id;
  const credit = findCreditAccount(bank, CAST.ada.id);
  assert.ok(credit);

  return {
    ...testBank,
    mainOf,
    credit,
    balance: (name: CastName) => balanceOf(bank, mainOf(name), 'HKD').toNumber(),
    inDays: (days: number) => addDays(bank.clock.today(), days),
    async toProxy(identifier: object, payer: CastName = 'ada') {
      const { preparePayment } = await as(payer).read(LOOK_UP, { input: { identifier } });
      return { identifier, proxyLookupId: preparePayment.proxyLookupId };
    },
    pay(order: object) {
      const usual = {
        fromAccountId: mainOf('ada'),
        identifier: LANDLORD,
        amount: 100,
        currency: 'HKD',
        reviewedFee: 0,
      };
      return as('ada').send(PAY, { input: { ...usual, requestId: randomUUID(), ...order } });
    },
  };
}
