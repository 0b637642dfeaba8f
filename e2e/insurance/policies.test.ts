/*
 * Takes Ada through the policies she holds: paying, cancelling, claiming and following a push
 * message. The journeys act through the page, and where a payment or a cancellation is at stake
 * they also look the policy up in the bank by its number. Cancelling runs from the policy page
 * through a questionnaire, if it is switched on, to a confirming dialog. Steps build on one
 * another inside a journey, since a step starts from the page the one before it left open.
 */
import { expect, type Page } from '@playwright/test';
import { CAST } from '../../bank/customer/cast.ts';
import { lastDayOfYearFrom } from '../../bank/insurance/lifecycle.ts';
import { ownPolicy } from '../../bank/insurance/policies.ts';
import { seedPolicy } from '../../bank/insurance/seed.ts';
import { button, press, see } from '../support/controls.ts';
import { findInsuranceEntrance } from '../support/hubs.ts';
import { journey } from '../support/phone.ts';

const [ACCIDENT, ANNUAL, LIFE] = ['PA-2204-8831', 'TR-3310-4172', 'LI-7741-2093'];

const back = (page: Page) => button(page, 'Back').click();

journey(
  'Ada settles an overdue premium by credit, and cancels two policies, although answers are lost',
  {
    customer: 'ada',
    expectedErrors: /ERR_|Failed to|[Nn]etwork/,
    prepare: ({ practice }) => practice.scenario('ada', 'premium-failed'),
  },
  async ({ page, practice, bank }) => {
    // Looks the policy up again at each call, so an expectation reads the bank as it stands after
    // the latest press.
    const policy = (id: string) => ownPolicy(bank, CAST.ada.id, id);
    await (await findInsuranceEntrance(page)).click();
    await press(page, 'View policy');
    await press(page, 'Change how you pay');
    await page.getByRole('checkbox').click();
    await page.getByRole('radio', { name: /Credit/ }).click();
    await expect(button(page, 'Confirm')).toBeDisabled();
    // The tick made before the choice no longer counts once the method changes, so Confirm is
    // disabled and the box needs ticking again.
    await page.getByRole('checkbox').click();
    await practice.addFault({ kind: 'lost', operation: 'BancassuranceSelectPaymentMethod' });
    await button(page, 'Confirm').click();
    await see(page, 'Payment method changed');
    await expect(page.getByText('We couldn’t take your premium')).toHaveCount(0);
    expect(policy(ACCIDENT).status).toBe('IN_FORCE');

    await button(page, 'Cancel policy').click();
    await page.getByRole('radio', { name: 'Another reason' }).click();
    // Blanks alone don't count as a reason, so Continue has to stay disabled until real text is
    // there.
    await page.getByRole('textbox').fill('  ');
    await expect(button(page, 'Continue')).toBeDisabled();
    await page.getByRole('textbox').fill('My employer covers me');
    await button(page, 'Continue').click();
    await practice.addFault({ kind: 'lost', operation: 'CancelInsurancePolicy' });
    await button(page, 'Yes, cancel policy').click();
    await see(page, 'Your policy is cancelled');
    await button(page, 'Done').click();
    await see(page, 'This policy is ending');
    expect(bank.state.cancellationReasons[ACCIDENT]).toMatchObject({
      questionnaireAnswerId: 'OTHER',
      questionnaireAnswerFreeText: 'My employer covers me',
    });

    await back(page);
    await expect(page.getByRole('button', { name: /Accident Cushion.*Ending/ })).toBeVisible();
    await press(page, /Travel Pick & Go.*Active/);
    await button(page, 'Cancel policy').click();
    await page.getByRole('radio', { name: 'I bought it by mistake' }).click();
    await button(page, 'Continue').click();
    await see(page, 'travel@ostrel.example');
    await button(page, 'Yes, cancel policy').click();
    await see(page, 'Your policy is cancelled');
    // For the annual cover the cancellation is checked by renews turning false, not by the status.
    expect(policy(ANNUAL).renews).toBe(false);
  },
);

journey(
  'Ada claims on the insurer’s page and finds the claim beside those of her other policies',
  { customer: 'ada', clock: true },
  async (phone) => {
    const { page, bank, practice } = phone;
    await (await findInsuranceEntrance(page)).click();
    await button(page, 'Claims').click();
    await expect(page.getByRole('button', { name: /\d HKD|\d\sHKD/ })).toHaveCount(6);
    await button(page, 'Make a claim').click();
    await press(page, /Home Cover/);

    // The wait starts before the press and is awaited after it. Started later, it could miss a tab
    // that had already opened.
    const opened = page.context().waitForEvent('page');
    await button(page, 'Continue to Ostrel').click();
    const insurer = await opened;
    await insurer.getByLabel('Date of loss').fill(bank.clock.today());
    await insurer.getByLabel('Amount claimed').fill('3150.50');
    await insurer.getByLabel('What happened?').fill('A pipe burst in the kitchen.');
    await button(insurer, 'Submit claim').click();
    await see(insurer, 'Thank you');
    await insurer.close();

    await phone.passTimeUntil(page.getByText('Ostrel is on it'));
    await button(page, 'Done').click();
    await button(page, 'Claims').click();
    await press(page, /Home Cover.*3,150\.50.*Submitted/);
    await see(page, 'HO-5127-9046');

    // The message of the decision opens the list above the claim.
    await practice.scenario('ada', 'claim-paid');
    await phone.open('InsuranceClaimsHubScreen');
    await see(page, /Home Cover.*3,150\.50.*Paid/);
    await button(page, 'Back').click();
    await see(page, 'Ostrel has sent a cheque to your address.');
  },
);

journey(
  'without the questionnaire Ada cancels life and accident cover at once, and the push leads back to the product',
  {
    customer: 'ada',
    pushes: true,
    async prepare({ practice, bank }) {
      // Setting this flag's scenario takes the questionnaire out, so the cancel button leads
      // straight to the confirming dialog.
      await practice.scenario('ada', 'flag:insurance_cancellation_questionnaire');
      const startDay = bank.clock.today();
      const terms = { planId: 'L2', startDay, endDay: lastDayOfYearFrom(startDay), premium: '78', renews: false };
      const details = { sumInsured: '1000000', isSmoker: false };
      seedPolicy(bank, CAST.ada.id, { ...terms, productId: 'LIFE', details, frequency: 'MONTHLY' }, LIFE);
    },
  },
  async ({ page, context, bank }) => {
    // Assigning only a fragment doesn't reload the page, so the running app itself has to act on
    // the link.
    await page.evaluate(() => location.assign(`#link=${encodeURIComponent('kivbank://insurance-hub')}`));

    for (const [row, policyId] of [
      [/Life Cover.*Value.*Active/, LIFE],
      [/Accident Cushion.*Active/, ACCIDENT],
    ] as const) {
      await press(page, row);
      await button(page, 'Cancel policy').click();
      // Backing out comes first: the dialog must close and the policy stay in force before the
      // real cancellation is tried.
      await button(page, 'Keep my policy').click();
      await expect(page.getByRole('dialog')).toHaveCount(0);
      const policy = ownPolicy(bank, CAST.ada.id, policyId);
      expect(policy.status).toBe('IN_FORCE');

      await button(page, 'Cancel policy').click();
      // The promise is read before confirming, to be held against the end day the bank has
      // afterwards. Filtering by number makes sure that the dialog speaks of this policy.
      const promised = await page.getByRole('dialog').filter({ hasText: policyId }).innerText();
      await button(page, 'Yes, cancel policy').click();
      await see(page, 'Your policy is cancelled');
      // An entry is there but empty, as no question was asked.
      expect(bank.state.cancellationReasons[policyId]).toEqual({});
      // A day without a time is parsed as midnight UTC, so day, month and year are read in UTC
      // too; a zone west of it would give the day before. An end on the 9th of March must read 9
      // Mar and the year, and the space in front keeps 19 Mar from matching.
      const lastDay = new Date(ownPolicy(bank, CAST.ada.id, policyId).endDay);
      const month = lastDay.toLocaleString('en-US', { month: 'short', timeZone: 'UTC' });
      expect(promised.replace(/\s/g, ' ')).toContain(` ${lastDay.getUTCDate()} ${month} ${lastDay.getUTCFullYear()}`);
      await button(page, 'Done').click();
      await back(page);
    }

    const practicePage = await context.newPage();
    await practicePage.goto('/practice');
    await practicePage.getByRole('button', { name: 'Open in the app' }).first().click();
    // The practice tab was opened later and may be in front, so the app's tab is brought back
    // before its page is checked.
    await page.bringToFront();
    await expect(page.getByRole('heading', { name: /Accident Cushion/ }).first()).toBeVisible();
  },
);
