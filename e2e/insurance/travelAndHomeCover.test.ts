/*
 * Buys travel and home cover through the app while quotes fail, answers get lost and the insurer
 * closes for maintenance. Each journey chooses a product, names people or an address, accepts the
 * declarations and pays. It then compares the stored policy, and mostly the main account too, with
 * what the page had shown. Faults and scenarios are set just before the press that should meet
 * them, so moving such a line changes what is tested. Expected start days are worked out from the
 * bank's clock and not from the real one.
 */
import assert from 'node:assert/strict';
import { expect, type Page } from '@playwright/test';
import { mainAccountOf } from '../../bank/accounts/accounts.ts';
import { balanceOf } from '../../bank/activities/ledger.ts';
import { CAST, type CastName } from '../../bank/customer/cast.ts';
import type { Bank } from '../../bank/frame/bank.ts';
import { addMonths, firstOfMonth } from '../../bank/frame/time.ts';
import { policiesOf } from '../../bank/insurance/policies.ts';
import { savedPersonsOf } from '../../bank/insurance/travel/savedPersons.ts';
import { choose } from '../onboarding/answerQuestions.ts';
import { button, pick, press, see } from '../support/controls.ts';
import { journey } from '../support/phone.ts';
import { nameMyself, pickDay } from '../support/travelCover.ts';

/**
 * Looks the account up at each call, so calls before and after a purchase can be subtracted to
 * find what was paid.
 */
const balance = (bank: Bank, name: CastName) => balanceOf(bank, mainAccountOf(bank, CAST[name].id).id, 'HKD');
const tick = (page: Page, name: string | RegExp) => page.getByRole('checkbox', { name }).click();
/**
 * The amount may stand in several places, some of them not in view, so the first visible match
 * will do. hasText matches part of the text, and the wait doubles as the check that the price has
 * arrived.
 */
const seePrice = (page: Page, amount: string) =>
  page.getByTestId('travelQuoteAmount').filter({ visible: true, hasText: amount }).first().waitFor();
const accept = (page: Page) => page.getByRole('dialog').getByRole('checkbox').click();

journey(
  'Ada insures a trip for three, changes her mind on the way, and a lost answer buys one policy',
  { customer: 'ada', expectedErrors: /ERR_EMPTY_RESPONSE|ERR_CONNECTION|Failed to fetch/ },
  async (phone) => {
    const { page, bank, practice } = phone;
    // Policies held before the journey are counted, so that the end can ask for one more and not
    // for a fixed number.
    const held = policiesOf(bank, CAST.ada.id).length;
    await phone.open('TravelInsuranceProductDetailStack');
    await press(page, 'Next month');
    await pickDay(page, 10);
    await pickDay(page, 16);
    await press(page, 'Adults: one more');
    await see(page, 'Choose a region to see the price.');
    await pick(page, /^Asia/);
    await seePrice(page, '381.18');
    await button(page, 'Continue').click();

    await nameMyself(page);
    await button(page, 'Add traveller').click();
    await tick(page, 'Marcus Lam');
    await press(page, 'Add someone new');
    await page.getByLabel('Full name in English').fill('Toby Lam');
    // A press beside the sheet closes it.
    await page.keyboard.press('Escape');
    await button(page, 'Add traveller').click();
    await press(page, 'Add someone new');
    // The half-filled form must survive the closed sheet: the name typed before Escape is still
    // there and isn't typed again.
    await expect(page.getByLabel('Full name in English')).toHaveValue('Toby Lam');
    await press(page, 'Date of birth');
    await pickDay(page, 1);
    await page.getByRole('radio', { name: /Passport/ }).press('Space');
    await page.getByLabel('Passport number').fill('H20394857');
    await tick(page, 'Save this traveller');
    await button(page, 'Confirm').click();
    await seePrice(page, '476.48');
    assert.equal(savedPersonsOf(bank, CAST.ada.id).at(-1)?.fullName, 'Toby Lam');

    await button(page, 'Add traveller').click();
    await press(page, 'Edit Chloe Lam');
    await press(page, 'Delete saved traveller');
    // The answer to the deletion is lost, yet the name must leave the list.
    await practice.addFault({ kind: 'lost', operation: 'DeleteInsuredSavedPerson' });
    await button(page, 'Delete').click();
    await see(page, 'Saved travellers');
    await expect(page.getByText('Chloe Lam')).toHaveCount(0);
    await press(page, 'Done');
    await button(page, 'Continue').click();

    await tick(page, /Double delay/);
    await tick(page, /Phones and cameras/);
    await tick(page, /Rental car/);
    await see(page, /saving 120.00/);
    await seePrice(page, '571.57');

    // A year has no add-ons, and the basic plan no rental car.
    await button(page, 'Back').click();
    await see(page, 'Who’s covered?');
    await button(page, 'Back').click();
    await pick(page, /Annual plan/);
    await seePrice(page, '3,003.00');
    await pick(page, /Single trip/);
    await practice.addFault({ kind: 'code', code: 'ERR_INS_001', operation: 'TravelAddOns' });
    // Only the last day is picked again; the 10th is kept as the first day, as the stored policy
    // confirms at the end. The fault is set before this press because the choice sets off the
    // request for the price.
    await pickDay(page, 16);
    await see(page, 'We couldn’t get the price');
    await page.getByRole('link', { name: 'Try again' }).click();
    await pick(page, /^Basic/);
    await seePrice(page, '365.37');
    await button(page, 'Continue').click();
    await see(page, 'Who’s covered?');
    await button(page, 'Continue').click();
    await button(page, 'Review').click();

    await see(page, 'You would pay twice for the same days');
    await page.getByRole('link', { name: 'declarations' }).click();
    await see(page, 'The trip starts in Hong Kong');
    await page.getByRole('button', { name: /^(Back|Close)$/ }).click();
    await accept(page);
    await practice.addFault({ kind: 'lost', operation: 'ApplyForTravel' });
    await press(page, /Pay 365.37/);
    // Either page may come after a lost answer, so both are accepted here. isVisible answers at
    // once without waiting, which is why one of the two must already be showing before it is
    // asked.
    await see(page, /You’re covered|We haven’t heard back yet/);
    if (await button(page, 'Try again').isVisible()) await button(page, 'Try again').click();
    await see(page, 'You’re covered');

    // The newest comes first, so the bought policy is split off and the rest must number as many
    // as before. A second purchase would leave one too many.
    const [policy, ...older] = policiesOf(bank, CAST.ada.id);
    assert.equal(older.length, held);
    assert.ok(policy?.productId === 'TRAVEL');
    // The 10th of next month, built as text: from any day in May, the first of May moves on to the
    // first of June, and the trailing 01 becomes 10.
    assert.equal(policy.startDay, addMonths(firstOfMonth(bank.clock.today()), 1).replace(/01$/, '10'));
    assert.equal(policy.details.insuredPersons.length, 3);
    // Assistance is listed although no step here ticked it, and the rental car is gone with the
    // change to the basic plan. The two other extras outlasted the detour over the annual plan.
    assert.deepEqual(
      policy.details.addOns.map(({ id }) => id),
      ['delay-boost', 'gadgets', 'assistance'],
    );
    assert.deepEqual(
      policy.premiums.map(({ amount, status }) => [amount, status]),
      [['365.37', 'PAID']],
    );
  },
);

journey(
  'Ben insures his home at a corrected address, and gets his money back before the cover begins',
  { customer: 'ben', expectedErrors: /ERR_INS_001/ },
  async (phone) => {
    const { page, bank, practice } = phone;
    const before = balance(bank, 'ben');
    await phone.open('HomeInsuranceStack', { screen: 'HomeInsuranceProductDetailScreen' });
    await pick(page, /Tenant/);
    // Set to fail 99 times so that the quote goes on failing if the page asks repeatedly, until
    // clearFaults ends it.
    await practice.addFault({ kind: 'code', code: 'ERR_INS_001', operation: 'InsuranceHomeFastQuote', times: 99 });
    await page.getByRole('radio', { name: /401–560/ }).click();
    await pick(page, /^Value/);
    await see(page, 'We couldn’t get the price');
    await practice.clearFaults();
    await page.getByRole('link', { name: 'Try again' }).click();
    await page.getByText(/^580\.00/).waitFor({ state: 'attached' });
    await see(page, '880.88');
    await button(page, 'Continue').click();

    await press(page, 'First day of cover');
    await press(page, 'Next month');
    await pickDay(page, 10);
    await button(page, 'Continue').click();

    await choose(page, 'Type of building', 'Multi-storey building');
    await choose(page, 'Building, estate or street', 'Lotus Building', 'lotus');
    await page.getByLabel('Flat').fill('C');
    await see(page, 'Add the floor');
    await expect(button(page, 'Continue')).toBeDisabled();
    await page.getByLabel('Floor').fill('9');
    await button(page, 'Continue').click();
    await see(page, 'Flat C, 9/F, Lotus Building');
    // The address is confirmed once and then corrected from flat C to D, and the stored policy
    // must carry D.
    await button(page, 'Back').click();
    await page.getByLabel('Flat').fill('D');
    await button(page, 'Continue').click();

    // With this quote failed, accepting the declarations isn't enough: the button stays disabled
    // until the price has been fetched again, and then carries the amount.
    await practice.addFault({ kind: 'code', code: 'ERR_INS_001', operation: 'InsuranceHomeDetailQuote' });
    await button(page, 'Review').click();
    await page.getByRole('button', { name: /^(OK|Got it)$/ }).click();
    await accept(page);
    await expect(button(page, 'Confirm and apply')).toBeDisabled();
    await page.getByRole('link', { name: 'Try again' }).click();
    await press(page, /Pay 880.88/);
    await see(page, 'You’re covered');
    const [policy] = policiesOf(bank, CAST.ben.id);
    assert.ok(policy?.productId === 'HOME');
    assert.equal(policy.details.insuredAddress.address, 'Lotus Building, 86 Argyle Street');
    assert.equal(policy.details.clientAddress.flat, 'D');
    assert.equal(before.minus(balance(bank, 'ben')).toFixed(), '880.88');
    await button(page, 'Done').click();
    await page.getByRole('dialog').waitFor({ state: 'detached' });

    // The cover begins next month, so cancelling now comes before its first day and returns the
    // whole 880.88. The balance must end where it began.
    await phone.open('HomeInsurancePolicyDetailsScreen', { policyId: policy.id });
    await button(page, 'Cancel policy').click();
    await see(page, /we give back the 880.88.HKD/);
    await button(page, 'Yes, cancel policy').click();
    await see(page, /We’ve given back the 880.88.HKD/);
    assert.equal(balance(bank, 'ben').toFixed(), before.toFixed());
  },
);

journey('Ben buys a year of travel cover, after a failed quote and maintenance', { customer: 'ben' }, async (phone) => {
  const { page, bank, practice } = phone;
  const before = balance(bank, 'ben');
  await phone.open('InsuranceHub');
  await button(page, 'Travel').click();
  await pick(page, /Annual plan/);
  await pick(page, /^Asia/);
  await press(page, 'Next month');
  // Set before the day is picked, since that pick completes the choices and sets off the quote.
  await practice.addFault({ kind: 'code', code: 'ERR_INS_001', operation: 'TravelQuote', times: 99 });
  await pickDay(page, 10);
  await see(page, 'We couldn’t get the price');
  await expect(button(page, 'Continue')).toBeDisabled();
  await practice.clearFaults();
  await page.getByRole('link', { name: 'Try again' }).click();
  // The pattern demands an amount with two decimals in the name, so the click waits until the
  // price is there.
  await page.getByRole('radio', { name: /^Max.* [\d,]+\.\d\d/ }).click();

  // It begins while the page is open, so its notice comes over the next one.
  await practice.scenario('ben', 'insurer-maintenance');
  await button(page, 'Continue').click();
  await see(page, 'Ostrel is updating its systems');
  await button(page, 'Got it').click();

  await nameMyself(page);
  await button(page, 'Review').click();
  await see(page, 'Ostrel is updating its systems');
  await button(page, 'Got it').click();
  // The press that follows its end goes on.
  await practice.scenario('ben', 'insurer-maintenance');
  await button(page, 'Review').click();
  await see(page, /renews/);
  await accept(page);
  const pay = page.getByRole('button', { name: /^Pay [\d,.]+/ });
  // Leaves only digits and the point, so "Pay 1,234.50" becomes "1234.50" and can be compared with
  // the fall in the balance. It is read before the press that leads away from the button.
  const shown = (await pay.innerText()).replace(/[^\d.]/g, '');
  await pay.dblclick();
  await see(page, 'You’re covered');

  const startDay = addMonths(firstOfMonth(bank.clock.today()), 1).replace(/01$/, '10');
  // The last day is the one before the anniversary: twelve months from 10 June lead to 10 June a
  // year later, and the trailing 10 becomes 09. The single entry expected next also shows that the
  // double press bought once.
  const endDay = addMonths(startDay, 12).replace(/10$/, '09');
  expect(policiesOf(bank, CAST.ben.id)).toMatchObject([{ planId: 'T6', renews: true, startDay, endDay }]);
  assert.equal(before.minus(balance(bank, 'ben')).toFixed(2), shown);
  await button(page, 'Done').click();
  await see(page, /Covered from 10/);
});
