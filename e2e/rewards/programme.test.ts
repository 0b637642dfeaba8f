import { expect } from 'playwright/test';
import { mainAccountOf } from '../../bank/accounts/accounts.ts';
import { balanceOf } from '../../bank/activities/ledger.ts';
import { CAST } from '../../bank/customer/cast.ts';
import { button, press, see } from '../support/controls.ts';
import { journey } from '../support/phone.ts';

journey('a change of programme whose answer is lost costs its fee once', { customer: 'ada' }, async (phone) => {
  const { page, practice, bank } = phone;
  const money = () => balanceOf(bank, mainAccountOf(bank, CAST.ada.id).id, 'HKD').toNumber();
  const before = money();

  await phone.open('CVP3Selection', {});
  await page.getByRole('radio', { name: /Zephyr miles/ }).click();
  await see(page, 'Changing costs 100.00 HKD');
  await press(page, 'Continue');
  await practice.addFault({ kind: 'lost', operation: 'SetCvpPreference' });
  await press(page, 'Confirm');
  await see(page, 'From now on your card earns Zephyr miles');
  await press(page, 'Done');

  expect(money()).toBe(before - 100);
  await practice.spend('ada', { kind: 'purchase', amount: '100', merchant: 'Lantern Books' });
  expect(Object.values(bank.state.cardEarnings)).toMatchObject([{ unit: 'ZEPHYR', amount: '25' }]);
});

journey('a member turns the dark look on and uses one coffee voucher', { customer: 'carmen' }, async (phone) => {
  const { page } = phone;
  await press(page, 'KivPlus benefits');
  await page.getByRole('switch', { name: 'KivPlus look' }).click();
  await expect(page.getByRole('switch', { name: 'KivPlus look' })).toBeChecked();

  await phone.open('DiscoverFeatured', { featuredPostMetadata: { slug: 'KIV_PLUS_COFFEE_VOUCHER' } });
  await press(page, 'Show my voucher');
  await press(page, 'Mark as used');
  await see(page, 'Used on');
  await expect(button(page, 'Mark as used')).toBeHidden();
  expect(phone.bank.state.loyaltyVouchers.filter(({ status }) => status === 'REDEEMED')).toHaveLength(2);
});
