import assert from 'node:assert/strict';
import { expect, type Page } from '@playwright/test';
import { activateCard, setPin } from '../../bank/cards/activation.ts';
import { latestCardOf, retireCard } from '../../bank/cards/cards.ts';
import { postCard } from '../../bank/cards/delivery.ts';
import { CAST } from '../../bank/customer/cast.ts';
import { DAY, later } from '../../bank/frame/time.ts';
import { button, press, see } from '../support/controls.ts';
import { openFromDrawer } from '../support/drawer.ts';
import { leaveAndReturn } from '../support/foreground.ts';
import { journey } from '../support/phone.ts';
import { passStepUpBySms } from '../support/stepUp.ts';

journey(
  'Ada confirms one payment, reports another, and gets one new card although the answers are lost',
  {
    customer: 'ada',
    clock: true,
    expectedErrors: /ERR_|Failed to|[Nn]etwork/,
    async prepare({ practice }) {
      await practice.scenario('ada', 'fraud-alert');
      await practice.scenario('ada', 'fraud-alert-severe');
    },
  },
  async (phone) => {
    const { page, practice } = phone;
    const balance = async () => Number((await practice.balances('ada')).main.HKD);
    const start = await balance();

    await see(page, 'Goldcrest Watches');
    await button(page, 'Yes').click();
    await see(page, 'Your card is unlocked. If the payment was declined, please make it again.');
    await button(page, 'Check the next payment').click();
    await see(page, 'Nightjar Games');
    await button(page, 'No').click();
    await practice.addFault({ kind: 'lost', operation: 'UpdateTransactionFraudStatus', times: 1 });
    await button(page, 'Report and call me later').click();
    await see(page, 'Order a new card');
    const answers = phone.bank.state.fraudCases.map(({ tranMerchantName, isFraud }) => [tranMerchantName, isFraud]);
    expect(Object.fromEntries(answers)).toEqual({ 'Goldcrest Watches': false, 'Nightjar Games': true });
    await button(page, 'Order a new card').click();

    await page.getByRole('radio', { name: /stolen/ }).click();
    await button(page, 'Next').click();
    await page.getByRole('radio', { name: /Metal card/ }).click();
    await button(page, 'Next').click();
    await page.getByRole('radio', { name: /Given name first/ }).click();
    await button(page, 'Next').click();
    await see(page, 'We’ll take 300.00 HKD from your main account when you confirm.');
    await button(page, 'Next').click();
    await see(page, 'We’ll send it to this address');
    await button(page, 'Next').click();
    await see(page, 'Your current card no longer works.');
    await button(page, 'Review order').click();
    await practice.addFault({ kind: 'lost', operation: 'ReplaceCard' });
    await button(page, 'Confirm').dblclick();
    await phone.passTimeUntil(page.getByText('Your new card is ordered'));
    await see(page, 'Seen a payment you don’t know?');
    expect(start - (await balance())).toBeCloseTo(300);

    await page.goBack();
    await expect(page.getByTestId('DashboardReady')).toBeVisible();
    await phone.open('CardReplacement');
    await see(page, 'A new card is already on its way');
  },
);

/** From the choice of a reason to the last page before the order. */
async function reorderLostInThePost(page: Page) {
  await page.getByRole('radio', { name: /never arrived/ }).click();
  const next = button(page, 'Next');
  const review = button(page, 'Review order');
  while (await next.or(review).first().isVisible()) {
    if (await review.isVisible()) break;
    const plastic = page.getByRole('radio', { name: /Plastic card/ });
    if (await plastic.isVisible()) await plastic.click();
    await next.click();
    await page.waitForTimeout(800);
  }
}

journey(
  'Ben, whose first card never arrived, reads what becomes of it, and then follows the new one',
  {
    customer: 'ben',
    prepare({ bank }) {
      const createdAt = later(bank.clock.now(), -14 * DAY);
      Object.assign(latestCardOf(bank, CAST.ben.id) ?? assert.fail(), { createdAt });
    },
  },
  async ({ page }) => {
    await openFromDrawer(page, 'Kiv card');
    await press(page, /Your card should have arrived/);
    await press(page, 'Not arrived?');
    await reorderLostInThePost(page);
    await see(page, 'won’t work any more, even if it still arrives');
    await expect(page.getByText('Once you’ve activated the new card, add it to your phone’s wallet.')).toHaveCount(0);
    await button(page, 'Review order').click();
    await button(page, 'Confirm').click();
    await see(page, 'Your new card is ordered');
    await button(page, 'Done').click();
    await see(page, 'We’re making your card');
    await expect(button(page, 'Not arrived?')).toHaveCount(0);
  },
);

journey(
  'whoever lost their card, and orders another while the new one is in the post, reads that the new one stops working',
  {
    customer: 'ada',
    prepare({ bank }) {
      retireCard(latestCardOf(bank, CAST.ada.id) ?? assert.fail());
      const createdAt = later(bank.clock.now(), -2 * DAY);
      postCard(bank, bank.state.customers[CAST.ada.id] ?? assert.fail(), { createdAt });
    },
  },
  async ({ page }) => {
    await openFromDrawer(page, 'Kiv card');
    await button(page, 'Card settings').click();
    await button(page, 'Replace').click();
    await reorderLostInThePost(page);
    await see(page, 'won’t work any more, even if it still arrives');
    await see(page, 'Once you’ve activated the new card, add it to your phone’s wallet.');
  },
);

journey(
  'whoever reports a payment of a card that they have replaced keeps the new one',
  {
    customer: 'ada',
    async prepare({ bank, practice }) {
      await practice.scenario('ada', 'fraud-alert-severe');
      const card = postCard(bank, bank.state.customers[CAST.ada.id] ?? assert.fail(), {});
      setPin(card, '739154');
      activateCard(bank, card, card.secrets.activationCode);
    },
  },
  async ({ page }) => {
    await see(page, 'Goldcrest Watches');
    await see(page, 'This payment looks unusual for your card');
    await button(page, 'No').click();
    await button(page, 'I’ve already reported it').click();
    await see(page, 'The card you use now isn’t affected.');
    await expect(button(page, 'Order a new card')).toHaveCount(0);
    await button(page, 'Done').click();
  },
);

journey(
  'Ada approves an online purchase, one on her locked card, lets a third run out, and finds an alert on her return',
  { customer: 'ada', clock: true },
  async (phone) => {
    const { page, practice } = phone;
    const actionsMenu = page.getByRole('dialog', { name: 'Actions' });
    await button(page, 'Actions').click();
    await actionsMenu.waitFor();
    await practice.scenario('ada', 'card-verification');
    await button(page, 'Approve').click();
    await see(page, 'Purchase approved');
    await button(page, 'Done').click();
    // The menu made way, and is back.
    await button(actionsMenu, 'Close').click();
    await actionsMenu.waitFor({ state: 'detached' });

    // It comes to the front, also over an open sheet.
    await openFromDrawer(page, 'Kiv card');
    await button(page, 'Card settings').click();
    await button(page, 'Lock').click();
    await see(page, 'Lock your card?');
    await practice.scenario('ada', 'card-verification');
    await practice.scenario('ada', 'card-blocked');
    await button(page, 'Approve').click();
    await see(page, 'Your card was declined');
    await button(page, 'Done').click();

    await practice.scenario('ada', 'card-verification');
    await see(page, 'Time left');
    await phone.passTime(121_000);
    await see(page, 'Time ran out');
    await button(page, 'Done').click();
    await button(page, 'Cancel').click();
    await button(page, 'Back').click();
    await see(page, 'Card locked');
    await button(page, 'Back').click();
    await expect(page.getByTestId('DashboardReady')).toBeVisible();

    await practice.scenario('ada', 'fraud-alert');
    await leaveAndReturn(page);
    await button(page, 'No').click();
    await button(page, 'Report and talk now').click();
    await button(page, 'Close').click();
    await see(page, 'Order a new card');
  },
);

journey(
  'a sum that is being typed is still there after a purchase was approved',
  { customer: 'ada' },
  async (phone) => {
    const { page, practice } = phone;
    await phone.open('OwnAccountTransferStack');
    await page.getByRole('button', { name: /^USD account/ }).click();
    await page.getByRole('button', { name: /USD investment account/ }).click();
    await button(page, 'Amount').click();
    const calculator = page.getByRole('dialog', { name: 'Amount' });
    await button(calculator, '7').click();

    await practice.scenario('ada', 'card-verification');
    await button(page, 'Approve').click();
    await expect(calculator).toBeHidden();
    await button(page, 'Done').click();
    await button(calculator, '5').click();
    await expect(calculator.getByTestId('CalculatorResult')).toContainText('75');
  },
);

journey(
  'Ada moves one of two bills with the same number, invites a cardholder, and removes them over a lost answer',
  { customer: 'ada', expectedErrors: /ERR_EMPTY_RESPONSE|ERR_CONNECTION|Failed to fetch/ },
  async (phone) => {
    const { page, practice } = phone;
    await openFromDrawer(page, 'Kiv card');
    await button(page, 'Card settings').click();
    await page.getByRole('button', { name: /Switch bills/ }).click();
    await button(page, 'Next').click();
    await button(page, 'I agree').click();
    await page.getByRole('checkbox', { name: /0101/ }).last().click();
    await button(page, 'Next').click();
    await button(page, 'Confirm').click();
    await see(page, 'Your bills are switched');
    await expect(page.getByText('Skylark Mobile')).toHaveCount(0);
    await button(page, 'Done').click();

    await page.getByRole('button', { name: /Supplementary cards/ }).click();
    await button(page, 'Invite a cardholder').click();
    await button(page, 'Allow access to contacts').click();
    await button(page, 'Continue').click();
    await button(page, 'Allow').click();
    await page.getByRole('button', { name: /Daniel Ho/ }).click();
    await button(page, 'Next').click();
    await page.getByRole('checkbox', { name: 'I accept these terms' }).click();
    await button(page, 'Send invitation').click();
    await passStepUpBySms(phone);
    await see(page, 'Invitation sent');
    await practice.scenario('emily', 'cardholder-accepts');
    await button(page, 'Done').click();
    const invited = page.getByText('Pending', { exact: true }).filter({ visible: true });
    await expect(invited).toHaveCount(1);

    await page.getByRole('button', { name: /^Remove Daniel/ }).click();
    await practice.addFault({ kind: 'lost', operation: 'RemoveCardholder' });
    await button(page, 'Remove').click();
    await expect(invited).toHaveCount(0);
    await expect(button(page, 'OK')).toHaveCount(0);
  },
);

journey(
  'Grace confirms her address, joins a fee waiver, and is not asked again after an interrupted renewal',
  { customer: 'grace', expectedErrors: /ERR_CARD_101/ },
  async (phone) => {
    const { page, practice } = phone;
    const notice = page.getByText('Your card expires soon');
    await notice.click();
    await button(page, 'Confirm address').click();
    await button(page, 'Done').click();
    await expect(page.getByTestId('DashboardReady')).toBeVisible();
    await expect(notice).toHaveCount(0);

    await openFromDrawer(page, 'Kiv card');
    await page.getByRole('button', { name: /Spend abroad/ }).click();
    await button(page, 'Join now').click();
    await button(page, 'Done').click();
    await expect(button(page, 'You’ve joined')).toBeDisabled();

    await practice.scenario('grace', 'card-replacement-interrupted');
    await button(page, 'Back').click();
    await button(page, 'Card settings').click();
    await button(page, 'Replace').click();
    await page.getByRole('radio', { name: 'It expires soon' }).click();
    for (const title of [
      'Choose your card',
      'How should we print your name?',
      'This one’s on us',
      'We’ll send it to this address',
      'Before you order',
    ]) {
      await button(page, 'Next').click();
      await see(page, title);
    }
    await button(page, 'Review order').click();
    await button(page, 'Confirm').click();
    await see(page, 'We’re finishing your order');
    await expect(button(page, 'Confirm')).toHaveCount(0);
  },
);
