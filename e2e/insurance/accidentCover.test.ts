/*
 * Drives accident and life cover through the app in a browser, then checks the outcome in the
 * bank's own state. A journey gets the page, a practice handle that injects faults and scenarios,
 * and the bank object itself. A fault has to be set before the press that triggers its operation.
 * The path runs from the product page to a confirmation dialog and the purchase, and ends by
 * comparing policies, and balances too, with what was chosen.
 */
import { expect, type Page } from '@playwright/test';
import { balanceOf } from '../../bank/activities/ledger.ts';
import { CAST } from '../../bank/customer/cast.ts';
import { addDays } from '../../bank/frame/time.ts';
import { accidentTerms } from '../../bank/insurance/accident/accidentCover.ts';
import { closePolicy, policiesOf } from '../../bank/insurance/policies.ts';
import { INSURER_ACCOUNT } from '../../bank/insurance/premiums.ts';
import { seedPolicy } from '../../bank/insurance/seed.ts';
import { choose } from '../onboarding/answerQuestions.ts';
import { button, press, see } from '../support/controls.ts';
import { journey } from '../support/phone.ts';

/**
 * The click toggles, so it belongs once to each fresh confirmation; a second call on the same one
 * would take the acceptance back.
 */
const accept = (page: Page) => page.getByRole('checkbox', { name: /I accept both/ }).click();

journey('a lost answer buys one accident policy, paid as chosen', { customer: 'emily' }, async (phone) => {
  const { page, practice, bank } = phone;
  // Kept because the policy is to be paid by credit: the main account must hold the same sum at
  // the end.
  const before = Number((await practice.balances('emily')).main.HKD);
  await phone.open('InsuranceProductDetailsScreen');
  await page.getByRole('radio', { name: /^Value.* 48\.00.*Medical bills 8,000/ }).click();
  await button(page, 'Continue').click();
  await see(page, /96\.00.HKD back/);
  await expect(button(page, 'Confirm and apply')).toBeDisabled();

  await expect(page.getByRole('dialog').getByText('Main account')).toBeVisible();
  await practice.addFault({ kind: 'code', code: 'UNKNOWN_ERROR', operation: 'BancassuranceSelectPaymentMethod' });
  // The injected fault is used up by the first attempt. The first pass therefore expects one
  // failure message, and the second, which makes the same choice, expects none.
  for (const isRefused of [true, false]) {
    await press(page, /Pay from/);
    await page.getByRole('dialog').getByText('Kiv Credit').click();
    await expect(page.getByText('We couldn’t confirm the change')).toHaveCount(isRefused ? 1 : 0);
  }
  await page.getByRole('link', { name: 'declarations' }).click();
  await see(page, /My answers are true/);
  await practice.addFault({ kind: 'code', code: 'UNKNOWN_ERROR', operation: 'BancassuranceCustomerEligibility' });
  await button(page, 'Back').filter({ visible: true }).first().click();

  // What was accepted counts for one confirmation.
  await accept(page);
  await button(page, 'Cancel').click();
  await button(page, 'Continue').click();
  await expect(button(page, 'Confirm and apply')).toBeDisabled();

  // Whoever has held a policy meanwhile gets no welcome offer, and sees the new terms before the second go.
  await accept(page);
  // Written straight into the bank while the confirmation is open, so the page still shows the old
  // offer. The seeded policy began nine days ago and is cancelled at once; having held it is
  // enough to end the welcome offer.
  closePolicy(seedPolicy(bank, CAST.emily.id, accidentTerms('B1', addDays(bank.clock.today(), -9), false)), 'CANCELED');
  await button(page, 'Confirm and apply').click();
  await see(page, /The price has changed/);
  await expect(page.getByText(/96\.00.HKD back/)).toHaveCount(0);
  // The first press only brought the new terms, so this second one buys. Its answer is lost, yet
  // the journey must still reach the covered page with a single purchase made.
  await practice.addFault({ kind: 'lost', operation: 'ApplyForPersonalAccident' });
  await button(page, 'Confirm and apply').click();
  await see(page, 'You’re covered');

  const policies = policiesOf(bank, CAST.emily.id);
  // An array given to toMatchObject must match in length too, so this proves that just one policy
  // was bought beside the cancelled one. The newest comes first, which lets policies[0] supply the
  // number looked for on the page.
  expect(policies).toMatchObject([
    { planId: 'B2', status: 'IN_FORCE', paymentMethod: 'CREDIT' },
    { status: 'CANCELED' },
  ]);
  await see(page, policies[0]?.id ?? '');
  expect(Number((await practice.balances('emily')).main.HKD)).toBeCloseTo(before);
  await button(page, 'Done').click();
  await expect(page.getByText('Get covered today')).toHaveCount(0);
});

journey('an uncovered occupation stops accident cover, but not life cover', { customer: 'ben' }, async (phone) => {
  const { page, practice, bank } = phone;
  await practice.scenario('ben', 'hazardous-occupation');
  await phone.open('InsuranceProductDetailsScreen');
  await page.getByRole('radio', { name: /^Value.* 48\.00/ }).click();
  await button(page, 'Continue').click();
  await see(page, /doesn’t cover the occupation/);

  // It may have been corrected since. Whether it was can't be told without the bank.
  await practice.addFault({ kind: 'code', code: 'UNKNOWN_ERROR', operation: 'BancassuranceCustomerEligibility' });
  await button(page, 'Not now').click();
  await button(page, 'Continue').click();
  await see(page, /couldn’t check whether this cover is open/);
  await button(page, 'Got it').click();

  await phone.open('LifeInsuranceBuyJourneyStack');
  // A locator is looked up anew at each use, so this one serves both presses, before and after the
  // switch to smoker. The visible filter passes over Continue buttons that are in the document but
  // not in view.
  const next = button(page, 'Continue').filter({ visible: true }).last();
  await next.click();
  await page.getByRole('checkbox', { name: /^I have not smoked or vaped/ }).waitFor();
  await button(page, 'Cancel').click();
  await page.getByRole('switch', { name: 'I smoke' }).click();
  await next.click();
  await page.getByRole('checkbox', { name: /^In the last 5 years/ }).click();
  await accept(page);
  // Read before the purchase leads on to another page. Going two parents up from the label takes
  // in the amount that stands with it, to be compared with what the insurer's account receives.
  const shown = await page.getByText('Today, then monthly').locator('../..').innerText();
  await button(page, 'Confirm and apply').click();
  await see(page, 'You’re covered');

  // One entry only, so the refused accident cover left no policy behind.
  expect(policiesOf(bank, CAST.ben.id)).toMatchObject([{ productId: 'LIFE', details: { isSmoker: true } }]);
  expect(shown).toContain(balanceOf(bank, INSURER_ACCOUNT, 'HKD').toFixed(2));
});

journey(
  'the first page version gets over failed quotes, a new occupation and the insurer’s maintenance',
  {
    customer: 'ben',
    async prepare({ practice }) {
      await practice.scenario('ben', 'flag:insurance_accident_product_details_page_v2');
      await practice.scenario('ben', 'typhoon-alert');
      await practice.scenario('ben', 'insurer-maintenance');
      // The quote fails three times, so the page first has to show that Continue stays disabled
      // without a price.
      await practice.addFault({ kind: 'code', code: 'ERR_INS_001', operation: 'BancassuranceQuote', times: 3 });
    },
  },
  async ({ page, practice, bank, open }) => {
    await open('InsuranceProductDetailsScreen');
    await see(page, /typhoon/i);
    await expect(button(page, 'Continue')).toBeDisabled();
    await press(page, /Try again|Retry/);
    await press(page, /Compare/);
    await press(page, /: Max$/);
    await button(page, 'Continue').click();
    await button(page, 'Got it').click();
    // Setting the scenario a second time ends the maintenance that the first call began, so the
    // same press now goes through.
    await practice.scenario('ben', 'insurer-maintenance');

    await button(page, 'Continue').click();
    await see(page, 'Check your cover');
    await page
      .getByRole('dialog')
      .getByRole('button', { name: /Occupation/ })
      .click();
    await choose(page, 'Employment status', 'Retired');
    await button(page, 'Save').click();
    await button(page, 'Confirm').click();
    await button(page, 'Done').click();
    await button(page, 'Continue').click();
    await expect(page.getByRole('dialog')).toContainText('Retired');
    await accept(page);
    // A double press must not buy twice: the list below may hold one policy, and the insurer's
    // account one premium of 88.50.
    await button(page, 'Confirm and apply').dblclick();
    await see(page, 'You’re covered');
    expect(policiesOf(bank, CAST.ben.id)).toMatchObject([{ planId: 'B3' }]);
    expect(balanceOf(bank, INSURER_ACCOUNT, 'HKD').toFixed(2)).toBe('88.50');
  },
);
