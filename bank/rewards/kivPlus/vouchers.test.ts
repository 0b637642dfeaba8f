import assert from 'node:assert/strict';
import { test } from 'node:test';
import { startTestBank } from '../../testing/startTestBank.ts';

const VOUCHERS = 'query ($input: LoyaltyVouchersInput!) { loyaltyVouchers(input: $input) { id status redeemedAt } }';
const REDEEM = `mutation ($input: RedeemLoyaltyVoucherInput!) {
  redeemKivPlusLoyaltyVoucher(input: $input) { status redeemedAt }
}`;

test('a voucher is its member’s alone, is used once, and only in time', async (t) => {
  const { as, practice } = await startTestBank(t);
  const read = (name: 'ada' | 'carmen') =>
    as(name)
      .read(VOUCHERS, { input: { statuses: ['ASSIGNED'] } })
      .then(({ loyaltyVouchers }) => loyaltyVouchers);
  const [first, second] = await read('carmen');
  const redeem = (voucher: { id: string }) => [REDEEM, { input: { voucherId: voucher.id } }] as const;

  assert.deepEqual(await read('ada'), []);
  assert.equal(await as('ada').errorCode(...redeem(first)), 'FORBIDDEN');

  const { redeemKivPlusLoyaltyVoucher: used } = await as('carmen').read(...redeem(first));
  assert.equal(used.status, 'REDEEMED');
  await practice.advanceClock({ days: 1 });
  const again = await as('carmen').read(...redeem(first));
  assert.equal(again.redeemKivPlusLoyaltyVoucher.redeemedAt, used.redeemedAt);

  await practice.advanceClock({ days: 70 });
  assert.equal(await as('carmen').errorCode(...redeem(second)), 'FORBIDDEN');
});
