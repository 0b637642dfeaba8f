/*
 * Exercises the choice of card reward and the benefits of a membership, from the page down to the
 * ledger. Fees and earnings are checked against the bank's balances and records, because a success
 * page alone would not reveal a double charge. Some journeys change the bank's state or ledger
 * halfway to create a situation that the page cannot produce by itself, such as a fee shown
 * elsewhere or an account that is almost empty. Such changes must come before the press whose
 * result they affect.
 */
import { expect } from '@playwright/test';
import { mainAccountOf } from '../../bank/accounts/accounts.ts';
import { BankAccounts, balanceOf, post } from '../../bank/activities/ledger.ts';
import { CAST } from '../../bank/customer/cast.ts';
import { button, press, readAndPress, see } from '../support/controls.ts';
import { openFromDrawer } from '../support/drawer.ts';
import { journey } from '../support/phone.ts';
import { logIn } from '../support/signIn.ts';

journey('a change costs the confirmed fee once', { customer: 'ada', expectedErrors: /ERR_CVP_003/ }, async (phone) => {
  const { page, practice, bank } = phone;
  // Reads the ledger anew at each call, so the same function gives the balance before and after
  // the change.
  const money = () => balanceOf(bank, mainAccountOf(bank, CAST.ada.id).id, 'HKD').toNumber();
  const before = money();

  await phone.open('CVP3Selection', {});
  await page.getByRole('radio', { name: /Zephyr miles/ }).click();
  await see(page, 'Changing costs 100.00 HKD');
  await press(page, 'Continue');
  await page.getByText('terms of card rewards').click();
  await see(page, /a change costs 100\sHKD/);
  await button(page, 'Close').click();
  // Another phone shows another fee.
  bank.state.shownSwitchingFees[CAST.ada.id] = '150';
  // This confirms 100 while the bank has 150 as the fee last shown, so the change is refused.
  // Going back to the selection shows 100 again, and the second confirmation then agrees with it.
  await press(page, 'Confirm');
  await see(page, 'The fee has changed');
  await press(page, 'OK');
  await see(page, 'Changing costs 100.00 HKD');
  await press(page, 'Continue');
  // Set only after the refused attempt, so that the loss hits the change that goes through.
  await practice.addFault({ kind: 'lost', operation: 'SetCvpPreference' });
  await press(page, 'Confirm');
  await see(page, 'From now on your card earns Zephyr miles');
  await press(page, 'Done');

  // Exactly one fee has gone: the refused attempt costs nothing, and the lost answer does not lead
  // to a second 100.
  expect(money()).toBe(before - 100);
  await practice.spend('ada', { kind: 'purchase', amount: '100', merchant: 'Lantern Books' });
  // The newest earning must hold a single entry: 100 HKD bring 25 in the new unit. This shows that
  // the change reached the card and not just the page.
  expect(Object.values(bank.state.cardEarnings).at(-1)).toMatchObject([{ unit: 'ZEPHYR', amount: '25' }]);
});

journey(
  'the offer to choose a reward leaves once Ada has chosen on a page above it',
  { customer: 'ada', prepare: ({ practice }) => practice.scenario('ada', 'no-programme') },
  async (phone) => {
    const { page } = phone;
    await see(page, 'Make every purchase count');
    await phone.open('CardHub');
    // Two pages in a row carry a button with these words, so it is pressed once on each.
    await press(page, 'Choose my reward');
    await press(page, 'Choose my reward');
    await page.getByRole('radio', { name: /Cashback/ }).click();
    await press(page, 'Continue');
    await press(page, 'Confirm');
    await press(page, 'Done');
    await button(page, 'Back').click();
    // The dashboard must be ready first. On a page that is still loading, the count of 0 below
    // would be met at once and prove nothing.
    await expect(page.getByTestId('DashboardReady')).toBeVisible();
    await expect(page.getByText('Make every purchase count')).toHaveCount(0);
  },
);

journey('a member turns the dark look on and uses one coffee voucher', { customer: 'carmen' }, async (phone) => {
  const { page } = phone;
  await press(page, 'Plus benefits');
  await page.getByRole('switch', { name: 'KivPlus look' }).click();
  await expect(page.getByRole('switch', { name: 'KivPlus look' })).toBeChecked();
  await button(page, 'Close').click();
  // Logging out and in again shows that the choice outlives the session and was not just held by
  // the open page.
  await openFromDrawer(page, 'Log out');
  await logIn(phone);
  await page.getByTestId('DashboardReady').waitFor();
  await press(page, 'Plus benefits');
  await expect(page.getByRole('switch', { name: 'KivPlus look' })).toBeChecked();

  await phone.open('DiscoverFeatured', { featuredPostMetadata: { slug: 'KIV_PLUS_COFFEE_VOUCHER' } });
  await press(page, 'Show my voucher');
  await press(page, 'Mark as used');
  await see(page, 'Used on');
  await expect(button(page, 'Mark as used')).toBeHidden();
  // The count covers the vouchers of the whole bank. One is used in this journey, so the other one
  // was redeemed before it.
  expect(phone.bank.state.loyaltyVouchers.filter(({ status }) => status === 'REDEEMED')).toHaveLength(2);
});

journey(
  'Grace links Zephyr on her way to the miles, and without the money for the fee she cannot leave them',
  { customer: 'grace', expectedErrors: /ERR_CVP_002/ },
  async (phone) => {
    const { page, bank } = phone;
    const { id } = CAST.grace;
    await phone.open('CVP3Selection', {});
    await page.getByRole('radio', { name: /Zephyr miles/ }).click();
    await page.getByText('Link my Zephyr membership').click();
    await page.getByLabel('Membership number').fill('1700550707');
    await page.getByLabel('Family name').fill('Ho');
    await press(page, 'Next');
    await readAndPress(page, 'I agree');
    await press(page, 'Confirm');
    await press(page, 'Done');
    // The detour to link the membership must return to the selection with the choice still made.
    await expect(page.getByRole('radio', { name: /Zephyr miles/ })).toBeChecked();
    await press(page, 'Continue');
    await press(page, 'Confirm');
    await see(page, 'From now on your card earns Zephyr miles');
    await press(page, 'Done');

    const account = mainAccountOf(bank, id).id;
    // Everything but 99.99 is moved away, one cent less than the fee of 100. With a balance of
    // 5,000.00, for example, 4,900.01 would go.
    const left = balanceOf(bank, account, 'HKD').minus('99.99').toFixed();
    post(bank, { from: account, to: BankAccounts.merchants, unit: 'HKD', amount: left });
    await phone.open('CVP3Selection', {});
    await page.getByRole('radio', { name: /Cashback/ }).click();
    await press(page, 'Continue');
    await press(page, 'Confirm');
    await see(page, 'Not enough money for the fee');
    // A refused change has to leave both sides alone: no part of the fee is taken, and the
    // programme stays as it was.
    expect(balanceOf(bank, account, 'HKD').toFixed()).toBe('99.99');
    expect(bank.state.memberships[id]?.programme).toBe('ZEPHYR');
  },
);
