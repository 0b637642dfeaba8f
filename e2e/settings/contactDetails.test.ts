/*
 * Changes contact details, address and nickname, both as tasks that stand in the way after login
 * and from the settings. A contact change runs in a fixed order: enter the contact, enter the code
 * sent to it, confirm, pass a step-up where one is asked for, and finish. The helpers cover these
 * steps, and onRecord reads what the bank holds, so that the journeys can tell a page that claims
 * success from a stored change. Faults and clock moves are placed between the steps that they are
 * meant to hit.
 */
import assert from 'node:assert/strict';
import type { Page } from '@playwright/test';
import { CAST } from '../../bank/customer/cast.ts';
import { findCustomerAt, takeContacts } from '../../bank/customer/contacts.ts';
import { createPracticeClient } from '../../bank/practice/client.ts';
import { button, press } from '../support/controls.ts';
import { leaveSettings, openFromDrawer, openFromSettings } from '../support/drawer.ts';
import { journey, type Phone } from '../support/phone.ts';
import { agentsCodeField, getAgentsCode, otherThan, passStepUpByNewSelfie } from '../support/security.ts';
import { logIn } from '../support/signIn.ts';
import { cancelStepUp, chooseStepUpFactor, passStepUpBySms } from '../support/stepUp.ts';

const codeField = (page: Page) => page.getByRole('textbox', { name: 'Verification code' });
/**
 * Stands for the home screen: waiting for this button shows that no task is blocking the way any
 * more.
 */
const home = (page: Page) => button(page, 'Actions');

function onRecord({ bank }: Phone) {
  const customer = bank.state.customers[CAST.ada.id];
  return { number: customer?.phoneNumber?.number, email: customer?.email };
}
/**
 * What the bank holds for Ada at the start. Expected results are built on top of it, so a change
 * to the contact that was left alone is noticed too.
 */
const SEEDED = { number: '55500101', email: 'ada.chan@example.com' };

/** Without `contact`, the one that the form already holds. */
async function sendCode(page: Page, contact?: string) {
  if (contact) await page.getByRole('textbox').fill(contact);
  await button(page, 'Send code').click();
}

async function enterRightCode({ page, url }: Phone) {
  // The argument of fill is worked out before fill itself waits for the field. Without this wait,
  // the latest code could be read before the new one has been sent.
  await codeField(page).waitFor();
  await codeField(page).fill(await createPracticeClient(url).latestCode());
}

async function logInAgain(phone: Phone) {
  await openFromDrawer(phone.page, 'Log out');
  await logIn(phone);
}

/** A customer without a valid phone number cannot be sent an SMS code. */
async function passStepUpByVideo(phone: Phone) {
  await chooseStepUpFactor(phone.page, 'video');
  await button(phone.page, 'Call now').click();
  await agentsCodeField(phone.page).fill(await getAgentsCode(phone));
}

/** At night nobody answers video calls, and the home screen waits for the new number. */
async function setUpSelfieInStepUp({ page }: Phone) {
  await press(page, 'Continue');
  await passStepUpByNewSelfie(page);
}

/**
 * A row with a contact, a stepUp and a change enters something new. A row without them verifies
 * the contact on record, which asks for no step-up and must leave the record as it was. The email
 * with spaces around it is expected to be stored without them.
 */
const TASKS = [
  {
    scenario: 'no-phone',
    start: 'Add mobile number',
    contact: '91234567',
    stepUp: passStepUpByVideo,
    change: { number: '91234567' },
  },
  {
    scenario: 'bad-phone',
    start: 'Verify mobile number',
    contact: '61234567',
    stepUp: setUpSelfieInStepUp,
    change: { number: '61234567' },
  },
  { scenario: 'bad-phone', start: 'Verify mobile number' },
  {
    scenario: 'bad-email',
    start: 'Update email address',
    contact: ' ada@example.org ',
    stepUp: passStepUpBySms,
    change: { email: 'ada@example.org' },
  },
  { scenario: 'unverified-email', start: 'Verify email address' },
];

for (const { scenario, start, contact, stepUp, change } of TASKS) {
  const way = stepUp ? 'a new contact and a step-up' : 'the contact on record';

  journey(`the task ${scenario} is done with ${way}, and stays done`, { customer: 'ada' }, async (phone) => {
    const { page, url } = phone;
    await createPracticeClient(url).scenario('ada', scenario);
    // The scenario is set while the customer is already logged in, so a new login is needed for
    // the app to start with the task.
    await logInAgain(phone);

    await button(page, start).click();
    await sendCode(page, contact);
    await enterRightCode(phone);
    await button(page, 'Confirm').click();
    await stepUp?.(phone);
    await button(page, 'Done').click();
    await home(page).waitFor();
    // Spreading an undefined change adds nothing, so the rows that only verify expect exactly the
    // seeded contacts. For the first row the result is the number 91234567 with the seeded email.
    assert.deepEqual(onRecord(phone), { ...SEEDED, ...change });

    // A task that was only hidden for the session would come back here and keep the home screen
    // away.
    await logInAgain(phone);
    await home(page).waitFor();
  });
}

journey(
  'whoever’s payments by email go to somebody else gets them back by verifying it again',
  { customer: 'ada' },
  async (phone) => {
    const { page, bank } = phone;
    const { [CAST.ada.id]: ada, [CAST.ben.id]: ben } = bank.state.customers;
    const { email } = SEEDED;
    // Hands Ada's address to Ben as verified, which is the conflict that her page has to explain.
    // assert.fail() never returns, so the call gets a customer or the journey stops.
    takeContacts(bank, ben ?? assert.fail(), { email, emailVerified: true });
    await openFromSettings(page, 'personalDetails', 'Email');
    await page.getByText(/Someone else has verified it too/).waitFor();
    await sendCode(page);
    await enterRightCode(phone);
    await button(page, 'Confirm').click();
    await button(page, 'Done').click();
    // Strict equality on objects compares identity, so the lookup must return the very customer
    // object that was taken from the state above.
    assert.equal(findCustomerAt(bank, { email }), ada);
  },
);

journey(
  'mistakes are named, and a cancelled step-up changes nothing',
  { customer: 'ada', config: { enableKeycloak: true } },
  async (phone) => {
    const { page, url } = phone;
    const practice = createPracticeClient(url);
    // Makes the first load of the form fail, so that "Try again" has to bring it up.
    await practice.addFault({ kind: 'code', operation: 'EditPhoneNumberScreen', code: 'ERR_UNKNOWN' });
    await openFromSettings(page, 'personalDetails', 'Mobile number');
    await button(page, 'Try again').click();

    await sendCode(page, '123');
    await page.getByText('Enter a mobile number, and check its country code.').waitFor();
    await sendCode(page, SEEDED.number);
    await page.getByText('That’s the number we already have.').waitFor();

    await sendCode(page, '91234567');
    await codeField(page).waitFor();
    await page.goBack();
    // A different number right after a code was sent is held back, while asking again for the
    // first number leads back to its code field.
    await sendCode(page, '91234568');
    await page.getByText(/We’ve just sent a code/).waitFor();
    await sendCode(page, '91234567');

    // The wrong code is derived from the right one, so it can never match by chance.
    await codeField(page).fill(otherThan(await practice.latestCode()));
    await page.getByText('That code isn’t right. Check it and try again.').waitFor();
    await enterRightCode(phone);
    await page.getByRole('dialog').getByText('+852 9123 4567').waitFor();

    await button(page, 'Confirm').click();
    await cancelStepUp(phone);
    // A trial click waits until the button could be pressed but does not press it. It shows that
    // the confirmation is usable again after the cancelled step-up.
    await button(page, 'Confirm').click({ trial: true });
    assert.equal(await page.getByRole('dialog').count(), 1);
    assert.deepEqual(onRecord(phone), SEEDED);

    // Closing the confirmation keeps the verified code: Continue opens it again without another
    // code being sent.
    await page.goBack();
    await button(page, 'Continue').click();
    await button(page, 'Confirm').click();
    await passStepUpBySms(phone);
    await button(page, 'Done').waitFor();
    await page.goBack();
    await page.getByText('+852 9123 4567').first().waitFor();
    await page.getByText(/^Mobile number changed on/).waitFor();
    assert.equal(onRecord(phone).number, '91234567');
  },
);

journey(
  'an expired code is replaced, and a failed refresh is still a success',
  { customer: 'ada', expectedErrors: /profile change failed|ERR_UNKNOWN/ },
  async (phone) => {
    const { page, url } = phone;
    const practice = createPracticeClient(url);
    await openFromSettings(page, 'personalDetails', 'Email');
    await sendCode(page, 'ada@example.org');
    await codeField(page).waitFor();

    // Eleven minutes are enough to outdate the code. No new one has been sent since, so
    // enterRightCode fills in the correct but expired one.
    await practice.advanceClock({ minutes: 11 });
    await enterRightCode(phone);
    await page.getByText('That code has expired. Ask for a new one.').waitFor();
    await page.goBack();
    // No contact is passed, because the form must still hold the new address after going back.
    await sendCode(page);
    await enterRightCode(phone);

    // Set just before the confirmation, so that the change itself goes through and only reading
    // the customer again fails. The new address must be shown all the same.
    await practice.addFault({ kind: 'code', operation: 'GetCustomer', code: 'ERR_UNKNOWN' });
    await button(page, 'Confirm').click();
    await passStepUpBySms(phone);
    await button(page, 'Done').click();
    await page.getByText('ada@example.org').waitFor();
    await leaveSettings(page);
    assert.equal(onRecord(phone).email, 'ada@example.org');
    // An empty list shows that the fault was used up. Otherwise the journey could pass without the
    // failed refresh ever having happened.
    assert.deepEqual(await practice.faults(), []);
  },
);

journey('a new number gets through although both answers are lost', { customer: 'ada' }, async (phone) => {
  const { page, practice } = phone;
  await practice.addFault({ kind: 'lost', operation: 'SendContactOtp' });
  await openFromSettings(page, 'personalDetails', 'Mobile number');
  await sendCode(page, '91234567');
  // Closes the message about the lost answer. The number stays in the form, so the next sendCode
  // needs no contact.
  await page.getByRole('dialog').getByRole('button').first().click();
  await sendCode(page);
  await enterRightCode(phone);

  // The wait is created before the click, because a response that came in earlier would be missed.
  const stepUpAsked = page.waitForResponse((response) =>
    /CommitCustomerStaging/.test(response.request().postData() ?? ''),
  );
  await button(page, 'Confirm').click();
  await stepUpAsked;
  // The first commit is answered with the demand for a step-up. Setting the fault only after that
  // answer makes it hit the commit that follows the step-up, the one that stores the number.
  await practice.addFault({ kind: 'lost', operation: 'CommitCustomerStagingProfile' });
  await passStepUpBySms(phone);
  await button(page, 'Done').click();
  assert.equal(onRecord(phone).number, '91234567');
  assert.deepEqual(await practice.faults(), []);
});

journey(
  'the bank’s tax questions come before a new home abroad, and before no nickname',
  { customer: 'ada' },
  async (phone) => {
    const { page, bank, practice } = phone;
    // Both scenarios are applied together, so the new address brings up the question about a tax
    // number and the one about US status.
    await practice.scenario('ada', 'us-national');
    await practice.scenario('ada', 'lives-abroad');
    await openFromSettings(page, 'personalDetails', 'Nickname');
    await page.getByRole('textbox').fill('Addie');
    await button(page, 'Save').click();
    await button(page, 'Confirm').click();
    // The nickname goes from Confirm straight to Done, although the same customer has tax
    // questions open.
    await button(page, 'Done').click();

    await press(page, 'Home address');
    await page.getByRole('textbox', { name: 'Address' }).fill('7 Lantern Road');
    await button(page, 'Save').click();
    await button(page, 'Confirm').click();
    await button(page, 'I have no tax number').click();
    await page.getByRole('textbox', { name: 'Reason' }).fill('I only moved there last month');
    await button(page, 'Continue').click();
    await page.getByText('With tax residency Singapore: no tax number').waitFor();
    await button(page, 'Confirm').click();
    await page.getByRole('heading', { name: 'Are you a US citizen or green card holder?' }).waitFor();
    // Going back from the second question returns to the confirmation, and confirming again must
    // bring the question up once more instead of skipping it.
    await page.goBack();
    await button(page, 'Confirm').click();
    await button(page, 'Yes').click();
    const ada = bank.state.customers[CAST.ada.id];
    // The answers alone store nothing: until the step-up is passed, the old address stays. The
    // same object is checked again after it, so the bank has to update this customer in place.
    assert.notEqual(ada?.residentialAddress?.unstructuredAddress, '7 Lantern Road');
    await passStepUpBySms(phone);
    await button(page, 'Done').click();
    assert.partialDeepStrictEqual(ada, {
      residentialAddress: { unstructuredAddress: '7 Lantern Road' },
      usCitizenOrGreenCardHolder: true,
    });
  },
);
