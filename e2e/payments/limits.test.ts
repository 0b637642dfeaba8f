import assert from 'node:assert/strict';
import { expect, type Page } from '@playwright/test';
import { CAST, type CastName } from '../../bank/customer/cast.ts';
import { limitsOf, spendLimits } from '../../bank/payments/limits/limits.ts';
import { button, press, see } from '../support/controls.ts';
import { openTransferHub } from '../support/hubs.ts';
import { journey, type Phone } from '../support/phone.ts';
import { cancelStepUp, passStepUpBySms } from '../support/stepUp.ts';
import { send } from '../support/transferSteps.ts';

const field = (page: Page, name: string) => page.getByRole('textbox', { name }).filter({ visible: true });
const tap = (page: Page, name: string | RegExp) => button(page, name).filter({ visible: true }).last().click();
const mainBalance = async ({ practice }: Phone, name: CastName) => Number((await practice.balances(name)).main.HKD);

async function tickAll(page: Page, count: number) {
  const boxes = page.getByRole('checkbox');
  await expect(boxes).toHaveCount(count);
  for (const box of await boxes.all()) await box.click();
}

journey(
  'Ada raises a limit on the way to a payment, then locks and unlocks her limits',
  { customer: 'ada' },
  async (phone) => {
    const { page, bank, practice } = phone;
    const limit = () => limitsOf(bank, CAST.ada.id).nonRegisteredPayee;
    const localLimit = () => limitsOf(bank, CAST.ada.id).localTransfer;
    const earlier = { id: 'earlier', customerId: CAST.ada.id, amountInHkd: '2000' };
    spendLimits(bank, { ...earlier, categories: ['localTransfer'] });
    await openTransferHub(page);
    await tap(page, 'Mobile or email');
    await page.getByRole('textbox').filter({ visible: true }).fill('55500102');
    await tap(page, 'Continue');
    await page.getByRole('radio', { name: /Main account/ }).click();
    await tap(page, 'Next');
    await field(page, 'Amount').fill('25000');
    await tap(page, 'Raise limit');
    await see(page, /This transfer needs at least 25,000.00\sHKD/);
    await tap(page, 'Review');
    await tap(page, 'Confirm');
    await cancelStepUp(phone);
    assert.equal(limit(), '20000');
    await tap(page, 'Confirm');
    await passStepUpBySms(phone);
    await tap(page, 'Done');
    await expect(field(page, 'Amount')).toHaveValue(/25,?000/);
    await expect(button(page, 'Raise limit')).toHaveCount(0);
    assert.equal(limit(), '25000');

    // A payment that two limits hold back needs one security check for both.
    await field(page, 'Amount').fill('90000');
    await tap(page, 'Raise limit');
    await tap(page, 'Review');
    await see(page, /Non-registered payees\s*90,000.00\sHKD/);
    await tap(page, 'Confirm');
    await passStepUpBySms(phone);
    await tap(page, 'Done');
    await expect(button(page, 'Raise limit')).toHaveCount(0);
    assert.deepEqual([localLimit(), limit()], ['92000', '90000']);

    await phone.open('SettingsLimits');
    await tap(page, /^ATMs/);
    await field(page, 'Daily limit').fill('8000');
    await tap(page, 'Review');
    await practice.addFault({ kind: 'lost', operation: 'UpdateTransactionLimitV3' });
    await practice.addFault({ kind: 'drop', operation: 'GetTransactionLimitsV3' });
    await tap(page, 'Confirm');
    await tap(page, 'Done');
    await tap(page, /^Overseas ATMs/);
    await page.getByRole('switch', { name: /Only for a trip/ }).click();
    await expect(field(page, 'Daily limit')).toHaveValue(/^0/);
    await tap(page, 'Review');
    await see(page, /Current limit\s*5,000.00\sHKD/);
    await see(page, 'Every day');
    await tap(page, 'Close');
    await tap(page, 'Back');
    await tap(page, 'Payment controls');
    await press(page, /Transfer limit lock/);
    await tap(page, 'Switch on lock');
    await expect(button(page, 'Next')).toBeDisabled();
    await tickAll(page, 3);
    await tap(page, 'Next');
    await practice.addFault({ kind: 'lost', operation: 'SetLimitSettingLock' });
    await tap(page, 'Lock now');
    await tap(page, 'Done');
    await see(page, /Locked. Your transfer limits/);
    await phone.open('SetLocalTransferLimit');
    await tap(page, 'Manage lock');
    await tap(page, 'Unlock');
    await tap(page, 'It’s my own decision');
    await tap(page, 'Confirm');
    await passStepUpBySms(phone);
    await tap(page, 'Done');
    await see(page, /Your transfer limits can be changed/);
  },
);

journey('Ben locks money once over a lost answer, and releases some', { customer: 'ben' }, async (phone) => {
  const { page, practice } = phone;
  await phone.open('PaymentFeatureSettingEntry', { type: 'zuzuvOvuv' });
  await tap(page, 'Lock money');
  for (const title of ['Nothing can leave', 'Keep enough for your bills', 'Releasing it needs a check']) {
    await see(page, title);
    await tickAll(page, 1);
    await tap(page, 'Next');
  }
  await field(page, 'Amount').fill('999.99');
  await expect(button(page, 'Next')).toBeDisabled();
  await field(page, 'Amount').fill('3000');
  await tap(page, 'Next');
  await tickAll(page, 1);
  await practice.addFault({ kind: 'lost', operation: 'OpenZuzuvOvuvAccount' });
  await tap(page, 'Confirm');
  await see(page, 'Your money is locked');
  await tap(page, 'Done');
  assert.equal(await mainBalance(phone, 'ben'), 22_000);

  await press(page, /3,000.00\sHKD/);
  await tap(page, 'Release money');
  await field(page, 'Amount').fill('500');
  await tap(page, 'Next');
  await tap(page, 'Confirm');
  await passStepUpBySms(phone);
  await see(page, 'Your money is released');
  await tap(page, 'Done');
  await see(page, /2,500.00\sHKD/);
  assert.equal(await mainBalance(phone, 'ben'), 22_500);
});

journey(
  'Henry unlocks his same-name limit on the way to his other account, links a bank and pulls money in twice',
  { customer: 'henry' },
  async (phone) => {
    const { page, practice } = phone;
    await phone.open('PullFundsFlow');
    await see(page, /a limit that you unlock first/);
    await page.goBack();
    await openTransferHub(page);
    await tap(page, 'Bank account');
    await tap(page, /^Bank/);
    await page.getByRole('radio', { name: 'Harbour Bank' }).click();
    await field(page, 'Account number').fill('338120667');
    await field(page, 'Account holder’s name').fill('Zhang Henry');
    await tap(page, 'Continue');
    await tap(page, 'Next');
    await send(page, '100');
    await tap(page, 'See my limit');
    await button(page, 'Unlock').first().click();
    await tickAll(page, 2);
    await tap(page, 'Unlock');
    await tap(page, 'Confirm');
    await passStepUpBySms(phone);
    await tap(page, 'Done');
    await see(page, /^Unlocked$/);
    await page.goBack();
    await tap(page, 'Review');
    await tap(page, 'Send now');
    await see(page, 'Money sent');

    const had = await mainBalance(phone, 'henry');
    await phone.open('SettingsLimits');
    await tap(page, 'Same-name transfer limit');
    await see(page, /^Unlocked$/);

    await phone.open('PullFundsFlow', { syncData: [{ key: 'amount', value: 500 }] });
    await tap(page, 'Link a bank account');
    await tap(page, /^Bank/);
    await page.getByRole('radio', { name: 'Harbour Bank' }).click();
    await field(page, 'Account number').fill('123456789');
    await tap(page, 'Next');
    await tickAll(page, 1);
    await tap(page, 'Link account');
    await see(page, 'From Harbour Bank');
    await tap(page, /^How often/);
    await page.getByRole('radio', { name: 'Monthly' }).click();
    await tap(page, 'Review');
    await practice.addFault({ kind: 'lost', operation: 'PullFunds' });
    await tap(page, 'Confirm');
    await see(page, 'Money added, and your rule is set');
    assert.equal(await mainBalance(phone, 'henry'), had + 500);

    // Once, while the rule goes on by itself.
    await tap(page, 'Repeat this transfer');
    await tap(page, 'Review');
    await tap(page, 'Confirm');
    await see(page, /^Money added$/);
    assert.equal(await mainBalance(phone, 'henry'), had + 1000);
    await page.goBack();
    await see(page, 'Same-name transfers');

    // As a push about a declined card does, above a flow that is already open.
    await phone.open('PullFundsFlow');
    await tap(page, /Harbour Bank/);
    await see(page, 'From Harbour Bank');
    await phone.open('PullFundsFlowModal');
    await see(page, 'Choose one of your linked accounts.');
    await page.goBack();
    await see(page, 'Same-name transfers');
  },
);
