/*
 * Follows savings goals from their creation to their closing, and the payroll offer before and
 * after a salary arrives. Each goal is made through the form, then looked up in the bank, whose
 * record and saving rules are compared with what the page says. Lost answers are placed on
 * creating, changing and closing, to show that a retry does not act twice and that a deliberate
 * repetition is not mistaken for a retry. The bank's clock is moved by hand wherever a rule has to
 * run or a closing has to finish.
 */
import assert from 'node:assert/strict';
import { readFileSync } from 'node:fs';
import { expect, type Page } from '@playwright/test';
import { accountsOf } from '../../bank/accounts/accounts.ts';
import { savingRulesOf } from '../../bank/accounts/savingRules.ts';
import { balanceOf } from '../../bank/activities/ledger.ts';
import { CAST } from '../../bank/customer/cast.ts';
import { button, press, see } from '../support/controls.ts';
import { journey, type Phone } from '../support/phone.ts';
import { logIn } from '../support/signIn.ts';

const PHOTO = new URL('../../bank/content/static/goals/mountain.png', import.meta.url);

const field = (page: Page, name: string) => page.getByRole('textbox', { name });
const next = (page: Page) => button(page, 'Next').click();
const header = (page: Page) => page.getByTestId('AccountHeader').filter({ visible: true });
/**
 * A blob: address is made by the page from data that it holds, which sets the customer's own photo
 * apart from pictures loaded by path.
 */
const photo = (page: Page) => page.locator('img[src^="blob:"]').last();

/**
 * Fails unless the customer has exactly one goal, so it also proves that a lost answer did not
 * create a second. What it returns is the bank's own record: later changes to the goal show in it
 * without another lookup.
 */
function onlyGoal({ bank }: Phone) {
  const [goal, ...others] = accountsOf(bank, CAST.ben.id, 'goal');
  assert.ok(goal?.kind === 'goal');
  assert.equal(others.length, 0);
  return goal;
}

journey(
  'a goal from the simulator is opened once over a lost answer, fills up by its rule, and is closed',
  { customer: 'ben' },
  async (phone) => {
    const { page, practice, bank } = phone;
    await phone.open('CreateSubAccount', { flowType: 'SAVING_SIMULATOR' });
    await field(page, 'Amount each time').fill('1000');
    // 1,000 a month for 12 months. One step of the slider adds three months, giving 15,000, and
    // the step back restores the 12,000 that becomes the target.
    await see(page, '12,000.00 HKD');
    await page.getByRole('slider').press('ArrowRight');
    await see(page, '15,000.00 HKD');
    await page.getByRole('slider').press('ArrowLeft');
    await press(page, 'Save this way');
    await see(page, 'Set up your saving rule');
    await next(page);
    await field(page, 'Name').fill('A name that is far too long');
    await expect(button(page, 'Next')).toBeDisabled();
    await field(page, 'Name').fill('Iceland');
    await next(page);
    // Three tries: a chooser that is left without a file, a file that is no picture, and the real
    // photo. The button must work again after each of the first two.
    for (const buffer of [undefined, Buffer.from('damaged'), readFileSync(PHOTO)]) {
      const chooser = page.waitForEvent('filechooser');
      await press(page, 'Choose a photo');
      const opened = await chooser;
      // Not every browser says that it was closed.
      if (!buffer) continue;
      await opened.setFiles({ name: 'mountain.png', mimeType: 'image/png', buffer });
      // Tells the photo from the damaged file, which has 7 bytes. Only the damaged one brings up
      // the message that has to be dismissed.
      if (buffer.length > 10) continue;
      await see(page, 'We couldn’t read this file');
      await press(page, 'OK');
    }
    await page.getByLabel('Your photo').waitFor();
    await next(page);

    await practice.addFault({ kind: 'lost', operation: 'CreateGoal' });
    await press(page, 'Create goal');
    await see(page, 'Iceland is ready');
    // A goal with a saving rule is not offered money by hand at this point; the goal without a
    // rule in the next journey is.
    await expect(button(page, 'Add money')).toHaveCount(0);
    const goal = onlyGoal(phone);
    assert.equal(goal.targetAmount, '12000');

    await press(page, 'View my goal');
    await expect(header(page)).toContainText('Target 12,000.00');
    await expect(photo(page)).toBeAttached();
    // Two days are enough for the first run of the rule, which puts 1,000 into the goal.
    await practice.advanceClock({ days: 2 });
    // Reloading discards what the page held in memory, so the photo seen after logging in has to
    // come from the bank.
    await page.reload();
    await logIn(phone);
    await press(page, /^Iceland/);
    // With its first cents of interest, if a month has ended meanwhile.
    await expect(header(page)).toContainText(/1,000\.0\d/);
    await expect(photo(page)).toBeAttached();

    // The dot before HKD stands for any one character, so the kind of space used there does not
    // matter.
    await press(page, /1,000.00.HKD\s· Monthly/);
    await field(page, 'Amount each time').fill('1500');
    await next(page);
    await button(page, 'Confirm').click();
    await see(page, /1,500.00.HKD\s· Monthly.*/);
    await expect(header(page)).toBeVisible();
    // There is still one rule, with the new amount and its single run. The change neither added a
    // second rule nor paid in again.
    assert.deepEqual(
      savingRulesOf(bank, goal.id).map(({ amount, runs }) => [amount, runs]),
      [['1500', 1]],
    );

    await phone.open('DeleteGoalAccount', { id: goal.id });
    await button(page, 'Close goal').click();
    await practice.addFault({ kind: 'lost', operation: 'CloseGoal' });
    await button(page, 'Confirm').click();
    await see(page, 'We’re closing your goal');
    // Closing takes a moment of the bank's time, and the transfer to the main account is shown
    // after it.
    await practice.advanceClock({ seconds: 5 });
    await see(page, 'Iceland to Main account');
    assert.equal(balanceOf(bank, goal.id, 'HKD').toNumber(), 0);
    assert.deepEqual(savingRulesOf(bank, goal.id), []);
    await button(page, 'Done').click();
    await expect(header(page)).toHaveCount(0);
  },
);

journey(
  'a plan that the customer backs out of moves no money; the goal is then filled and edited by hand',
  { customer: 'ben' },
  async (phone) => {
    const { page, bank } = phone;
    await phone.open('AccountHome');
    await press(page, 'Create a goal');
    await field(page, 'Name').fill('Sofa');
    await next(page);
    await see(page, 'Give it a look');
    await next(page);
    await field(page, 'Amount each time').fill('500');
    await press(page, 'Save this way');
    await see(page, 'Set up your saving rule');
    await next(page);
    await see(page, 'Set a target');
    // The first step back leaves the target, the second leaves the rule, and the choice of how to
    // save is on the screen again.
    await button(page, 'Back').click();
    await button(page, 'Back').click();
    await press(page, 'I’ll add money myself');
    await field(page, 'Target amount').fill('8000');
    await press(page, /^Target date/);
    await page.getByRole('tab', { name: 'Duration' }).click();
    await field(page, 'Months from today').fill('6');
    await button(page, 'Confirm').click();
    await next(page);
    await press(page, 'Create goal');
    await see(page, 'Sofa is ready');
    const goal = onlyGoal(phone);
    // The plan of 500 got as far as the step after its rule, yet nothing of it may have reached
    // the bank.
    assert.deepEqual(savingRulesOf(bank, goal.id), []);

    await button(page.getByRole('dialog'), 'Add money').click();
    await see(page, 'Move money from');
    await button(page, /^(Back|Close)$/).click();

    await button(page, 'Edit').click();
    await field(page, 'Name').fill('Armchair');
    // An emptied field removes the target: the bank's record then holds undefined, not zero.
    await field(page, 'Target amount').fill('');
    await button(page, 'Save').click();
    await expect(header(page)).toBeVisible();
    await expect(header(page)).not.toContainText('Target');
    assert.deepEqual([goal.name, goal.targetAmount], ['Armchair', undefined]);

    await button(page, 'Add a rule').first().click();
    await field(page, 'Amount each time').fill('250');
    await next(page);
    await phone.practice.addFault({ kind: 'lost', operation: 'CreateSavingRule' });
    await button(page, 'Confirm').click();
    await button(page, 'Try again').click();
    await see(page, 'Your saving rule is set');
    // The lost request had already made the rule, so the retry must be recognised as the same one
    // and not add another.
    assert.equal(savingRulesOf(bank, goal.id).length, 1);
    await button(page, 'Done').click();

    // A change whose answer was lost, taken back and made again, is a new one.
    await phone.practice.addFault({ kind: 'lost', operation: 'UpdateSavingRule' });
    // The rule starts at 250. The first 300 is carried out but its answer is lost, 250 takes it
    // back, and the second 300 must take effect although it equals the first.
    for (const amount of ['300', '250', '300']) {
      // Matches the rule at any of these amounts, as they all end in 00 before the currency.
      await press(page, /00.HKD\s· Monthly/);
      await field(page, 'Amount each time').fill(amount);
      await next(page);
      await button(page, 'Confirm').click();
      const isSaved = page.getByRole('button', { name: new RegExp(`${amount}.00.HKD.· Monthly`) });
      // Either the new amount shows by itself or the page offers to check later. isVisible does
      // not wait, so one of the two must be on the screen before it is asked.
      await expect(isSaved.or(button(page, 'Check later'))).toBeVisible();
      if (!(await isSaved.isVisible())) await button(page, 'Check later').click();
      await expect(isSaved).toBeVisible();
    }
    // Leads from the account page to the removal, and checks in the bank that no rule remains. It
    // needs the rule's row to be visible, which also proves that the rule was made.
    async function removeRule(text: RegExp) {
      await press(page, text);
      await press(page, 'Remove this rule');
      await button(page, 'Confirm').click();
      await see(page, 'No saving rules or direct debits on this account.');
      assert.deepEqual(savingRulesOf(bank, goal.id), []);
    }
    await removeRule(/300.00.HKD\s· Monthly/);

    // So is a rule that is added again after it was removed.
    await phone.practice.addFault({ kind: 'lost', operation: 'CreateSavingRule' });
    // In the first round the answer is lost and the page offers to check later; in the second it
    // arrives. Both ask for 400 a month, and the second must not be taken for a repeat of the
    // first.
    for (const answer of ['Check later', 'Done']) {
      await button(page, 'Add a rule').first().click();
      await field(page, 'Amount each time').fill('400');
      await next(page);
      await button(page, 'Confirm').click();
      await button(page, answer).click();
      await removeRule(/400.00.HKD\s· Monthly/);
    }
  },
);

journey(
  'a goal that the bank refuses, or has not decided on, is said to be so',
  { customer: 'ben', clock: true },
  async (phone) => {
    const { page, bank } = phone;
    // The order matters, because the goals are counted over both rounds. The refused one leaves
    // none, and the undecided one already exists in the bank while the page says that it is being
    // set up.
    for (const [target, outcome, goals] of [
      ['5555', 'We couldn’t create your goal', 0],
      ['4444', 'We’re setting up your goal', 1],
    ] as const) {
      await phone.open('CreateSubAccount');
      await field(page, 'Name').fill('Bike');
      await next(page);
      await see(page, 'Give it a look');
      await next(page);
      await press(page, 'I’ll add money myself');
      await field(page, 'Target amount').fill(target);
      await next(page);
      await press(page, 'Create goal');
      // The outcome may take a while to appear, so time is passed until it does.
      await phone.passTimeUntil(page.getByText(outcome));
      assert.equal(accountsOf(bank, CAST.ben.id, 'goal').length, goals);
      await button(page, 'Done').click();
    }
  },
);

journey(
  'the payroll banner leads to the offer, and to the hub and its bonus once a salary has come',
  { customer: 'ben' },
  async (phone) => {
    const { page, practice } = phone;
    await phone.open('MainAccountDetail');
    await press(page, 'Get paid into Kiv and earn more');
    await press(page, 'Get my account details');
    await see(page, 'Branch code');

    // From here on the same customer has a salary, so the banner on the home page leads to the hub
    // and no longer to the account details.
    await practice.scenario('ben', 'salary');
    await phone.open('AccountHome');
    await press(page, 'Make more of your salary');
    await see(page, /32,000.00.HKD/);
    // The rate that is promised is the one of the currency in which the deposit opens.
    await press(page, /Lock in up to 4% a year in USD/);
    await page.getByRole('tab', { name: 'USD', selected: true }).waitFor();
    await button(page, 'Close').click();
    await press(page, /missions done/);
    await see(page, 'Your salary earns you 0.75% more');

    await phone.open('CasaBaseRateDetail', { source: 'MainAccountDetail' });
    await see(page, 'Missions add up to 1.5% a year');
    // The mission opens the hub with the salary that has arrived, not the offer.
    await press(page, /^Get paid into Kiv/);
    await see(page, /32,000.00.HKD/);
  },
);
