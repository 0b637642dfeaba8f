/*
 * Plays a customer changing her settings, closing an account or confirming her addresses, and
 * compares what the page says with what the bank has on record. Page and bank are reached from the
 * same test, so each journey clicks, waits for the page to show the outcome, and only then reads
 * the record. Faults are laid just before the click whose request they should meet. A lost answer
 * means that the bank did the work but the page never heard so. Steps within a journey build on
 * each other and can't be reordered freely.
 */
import assert from 'node:assert/strict';
import { expect } from '@playwright/test';
import { isBlocked, ownCard } from '../../bank/cards/cards.ts';
import { CAST, CAST_PASSCODE, type CastName } from '../../bank/customer/cast.ts';
import { credentialsOf, isPasscodeOf } from '../../bank/identity/credentials.ts';
import { cancelOffboarding } from '../../bank/offboarding/offboardings.ts';
import { choose } from '../onboarding/answerQuestions.ts';
import { button, press, see } from '../support/controls.ts';
import { leaveSettings, openFromDrawer, openFromSettings } from '../support/drawer.ts';
import { journey, type Phone } from '../support/phone.ts';
import { chooseNewPasscode } from '../support/security.ts';
import { logIn, passcodeField } from '../support/signIn.ts';
import { passStepUpBySms } from '../support/stepUp.ts';

/**
 * Looks the customer up anew on each call, so a call after a save reads the record as it is then.
 * The assertion also spares callers a check for undefined.
 */
function onRecord({ bank }: Phone, name: CastName = 'ada') {
  const customer = bank.state.customers[CAST[name].id];
  assert.ok(customer);
  return customer;
}

/**
 * This clicks and so toggles: on a box that is already ticked, it takes the tick away. A plain
 * string matches part of a label, which is why some callers pass an anchored pattern.
 */
const tick = ({ page }: Phone, name: string | RegExp) => page.getByRole('checkbox', { name }).click();

/**
 * Returns as soon as Confirm is clicked, not when the bank has answered. Callers must wait for
 * something on the page, such as Done, before they read the record.
 */
async function saveAndConfirm({ page }: Phone) {
  await button(page, 'Save').click();
  await button(page, 'Confirm').click();
}

journey(
  'nickname, tax residencies and home address change, each after its confirmation',
  { customer: 'ada' },
  async (phone) => {
    const { page } = phone;
    await openFromSettings(page, 'personalDetails', 'Nickname');
    await page.getByRole('textbox').fill('  Addie ');
    await button(page, 'Save').click();
    // Once Confirm is there, Save has done its part, and the record must still hold the old
    // nickname: Save alone writes nothing.
    await button(page, 'Confirm').waitFor();
    assert.equal(onRecord(phone).nickname, 'Ada');
    await button(page, 'Confirm').click();
    await button(page, 'Done').click();
    await button(page, /Nickname\s*Addie/).waitFor();

    await press(page, 'Tax residency');
    const britain = page.getByRole('group', { name: 'Tax residency 2' });
    // Too short on purpose: the first Save must be refused, with the alert inside this group and
    // not just anywhere on the page.
    await britain.getByRole('textbox').fill('12');
    await page
      .getByRole('group', { name: 'Tax residency 3' })
      .getByRole('button', { name: /^Remove/ })
      .click();
    await button(page, 'Save').click();
    await britain.getByRole('alert').waitFor();
    await britain.getByRole('textbox').fill('9876543210');
    await saveAndConfirm(phone);
    await button(page, 'Done').click();
    // Order counts here, and the third residency must be gone. Picking out two fields keeps the
    // others from mattering.
    assert.deepEqual(
      onRecord(phone).taxInfo.map(({ country, taxId }) => [country, taxId]),
      [
        ['HK', CAST.ada.idCardNumber],
        ['GB', '9876543210'],
      ],
    );

    await press(page, 'Home address');
    await page.getByRole('textbox', { name: /^Flat/ }).fill('K');
    await tick(phone, 'Send my post here too');
    await saveAndConfirm(phone);
    await passStepUpBySms(phone);
    await button(page, 'Done').click();
    // Only the flat was typed, so the floor, 11/F, comes from the address as it was. The tick is
    // what carries the change over to the mailing address.
    await button(page, /Mailing address\s*Flat K, 11\/F/).waitFor();

    // From now on, her post follows her home.
    await press(page, 'Home address');
    // A new building drops the old flat and floor, so Save asks about them before it goes on.
    await choose(page, 'Building, estate or street', 'Lotus Building', 'lotus');
    await button(page, 'Save').click();
    await see(page, 'No flat or floor?');
    await button(page, 'Add them').click();
    await page.getByRole('textbox', { name: /^Flat/ }).fill('M');
    await saveAndConfirm(phone);
    await passStepUpBySms(phone);
    await button(page, 'Done').click();
    // Nothing was ticked this time, yet the mailing address moves too. It shows no floor, as 11/F
    // belonged to the old building.
    await button(page, /Mailing address\s*Flat M, Lotus Building/).waitFor();

    await press(page, 'Occupation');
    await page.getByRole('textbox', { name: /^Company/ }).fill('Harbour Press');
    await button(page, 'Save').click();
    // A locator looks for its text only when it is used, so this one serves both for the note's
    // absence and, later, for its presence.
    const coverNote = page.getByText(/Accident Cushion doesn’t cover work in construction/);
    // The confirmation has to be open before the note is counted, or a count of zero would prove
    // nothing.
    await see(page, /This may change the credit/);
    await expect(coverNote).toHaveCount(0);
    // Cancel leads back to the form with the company still filled in: it is not typed again, but
    // is saved in the end.
    await button(page, 'Cancel').click();
    await choose(page, 'Industry', 'Construction');
    await button(page, 'Save').click();
    await coverNote.waitFor();
    await button(page, 'Confirm').click();
    await button(page, 'Done').click();
    await button(page, /Harbour Press/).waitFor();
    assert.equal(onRecord(phone).occupation?.sector, 'CONSTRUCTION');
  },
);

journey(
  'consents stay withdrawn, and the passcode changes only with the old one',
  { customer: 'ada', expectedErrors: /ERR_APP_DAON/ },
  async (phone) => {
    const { page, bank } = phone;
    await openFromSettings(page, 'app', 'Marketing preferences');
    await tick(phone, 'SMS');
    await tick(phone, 'I get too many messages');
    // The first save goes through at the bank while its answer is lost. The page must still get to
    // Done.
    await phone.practice.addFault({ kind: 'lost', operation: 'UpdateCustomerMetadataPreferences' });
    await saveAndConfirm(phone);
    await button(page, 'Done').click();
    await press(page, 'Marketing preferences');
    // Anchored, so that no longer label containing the word can match.
    await tick(phone, /^Post$/);
    await saveAndConfirm(phone);
    await button(page, 'Done').click();
    // The second save changed only post. SMS must still be withdrawn and its reason kept, which
    // shows that a later save doesn't undo an earlier one.
    assert.partialDeepStrictEqual(onRecord(phone).preferences, {
      marketingConsents: { sms: false, directMail: true, email: true },
      marketingOptOutReasons: ['TOO_FREQUENT'],
    });

    await press(page, 'Offers outside Hong Kong');
    await page.getByRole('switch').click();
    await expect(button(page, 'Confirm')).toBeDisabled();
    await tick(phone, /^I understand/);
    await button(page, 'Confirm').click();
    await button(page, 'Done').click();
    assert.equal(onRecord(phone).reverseConsentVersion, null);

    await openFromSettings(page, 'security', 'Change passcode');
    await page.getByLabel('Current passcode').fill('135792');
    // The current passcode is judged only after a new one has been chosen, so the complaint
    // appears at the end and the customer starts again from the first field.
    await chooseNewPasscode(page, '481937');
    await see(page, 'Your current passcode was wrong. Tries left: 4');
    assert.ok(isPasscodeOf(credentialsOf(bank, CAST.ada.id), CAST_PASSCODE));
    await page.getByLabel('Current passcode').fill(CAST_PASSCODE);
    // Two lost answers leave the page unable to tell which passcode holds, so it names both
    // possibilities. After a single one it still reports success.
    const loseAnswers = (times: number) =>
      phone.practice.addFault({ kind: 'lost', operation: 'CompletePasscodeChange', times });
    await loseAnswers(2);
    await chooseNewPasscode(page, '481937');
    await see(page, 'If your old passcode no longer works, the new one does.');
    // The passcode from the uncertain attempt is accepted as the current one, which proves that
    // the change had gone through.
    await page.getByLabel('Current passcode').fill('481937');
    await loseAnswers(1);
    await chooseNewPasscode(page, '620485');
    await see(page, 'Your passcode is changed');
    assert.ok(isPasscodeOf(credentialsOf(bank, CAST.ada.id), '620485'));
  },
);

journey('the bell counts what the centre reads and deletes', { customer: 'ada' }, async ({ page, bank, practice }) => {
  const unread = page.getByRole('img', { name: 'Unread' });
  const bell = button(page, /^Notifications, \d+ unread$/);
  // Number reads the match through its text, so ['5'] gives 5. Without a match it gets null and
  // gives 0.
  const count = Number(/\d+/.exec((await bell.getAttribute('aria-label')) ?? ''));
  await bell.click();
  // Opening the centre marks nothing as read: there are as many marks as the bell counted.
  await expect(unread).toHaveCount(count);

  await button(page, 'Options for Beware of fake messages').click();
  await practice.addFault({ kind: 'lost', operation: 'DeleteNotification' });
  await button(page, 'Delete').click();
  await expect(page.getByText('Beware of fake messages')).toHaveCount(0);
  await page
    .getByRole('button', { name: /^Unread\s*Card transaction/ })
    .first()
    .click();
  // The centre must have made way for the transaction first. Going back any sooner could leave the
  // centre itself.
  await button(page, 'Notification settings').waitFor({ state: 'hidden' });
  await page.goBack();
  // One unread notification was deleted and one was opened, so a count of 5 would now be 3.
  await expect(unread).toHaveCount(count - 2);
  // Its label doesn't begin with Unread, so it has been read already and opening it leaves the
  // count alone.
  await press(page, /^Travelling soon/);
  await see(page, 'Overseas ATMs');
  await page.goBack();

  await button(page, 'Notification settings').click();
  await press(page, 'Other payments');
  await page.getByRole('radio', { name: /^Only above/ }).click();
  await page.getByRole('radio', { name: /^500\.00/ }).click();
  await button(page, 'Save').click();
  await button(page, /Other payments\s*Only above 500\.00/).waitFor();
  // The limit of 500.00 belongs to the other payments alone, so this field must read ALL.
  assert.equal(bank.state.cnpNotifications[CAST.ada.id]?.authenticated, 'ALL');

  await page.goBack();
  // Waits for the centre to be back before going back again, so that the two steps don't run into
  // each other.
  await button(page, 'Notification settings').waitFor();
  await page.goBack();
  await button(page, `Notifications, ${count - 2} unread`).waitFor();
});

journey('an account is closed over a logout and a lost answer', { customer: 'frankie' }, async (phone) => {
  const { page, practice } = phone;
  await openFromSettings(page, 'account', 'Close account');
  await button(page, 'Continue').click();
  // Continue is checked before each tick, so it must stay disabled with none, one and two of the
  // three items ticked.
  for (const item of [/Zephyr/, /Cashback/, /Daily interest/]) {
    await expect(button(page, 'Continue')).toBeDisabled();
    await tick(phone, item);
  }
  await button(page, 'Continue').click();
  await tick(phone, 'I don’t need Kiv any more');
  await button(page, 'Continue').click();
  // By now the closure has begun. The customer leaves at this step and later picks it up from
  // View, which stands where Close account was.
  await button(page, 'Lock card and continue').waitFor();

  await page.goBack();
  await leaveSettings(page);
  await openFromDrawer(page, 'Log out');
  await logIn(phone);
  await openFromSettings(page, 'account', /^View$/);
  await practice.addFault({ kind: 'lost', operation: 'BlockOffboardingCard' });
  await button(page, 'Lock card and continue').click();
  await see(page, 'Everything is settled');
  await button(page, 'Continue').click();
  await see(page, '38.60');
  await button(page, 'Continue').click();
  await button(page, 'Give them up').click();
  await tick(phone, /can’t be undone/);
  await practice.addFault({ kind: 'lost', operation: 'SubmitOffboarding' });
  // The submission's answer is lost, and dropping the status requests keeps the page from finding
  // out by asking. Only both together lead to the message that nothing was heard.
  await practice.addFault({ kind: 'drop', operation: 'OffboardingStatuses', times: 99 });
  await button(page, 'Close my account').click();
  await see(page, 'We haven’t heard back yet');
  await button(page, 'Check later').click();
  // Many of the 99 drops may be left, and they would keep the next visit from learning the
  // outcome.
  await practice.clearFaults();

  // It had gone through, so it is too late to stay.
  await button(page, /^View$/).click();
  await button(page, 'Keep my account').click();
  await button(page, 'Yes, stay').click();
  await see(page, 'Your account is closed');
  assert.equal(onRecord(phone, 'frankie').extendedStatus, 'CLOSED');
  await button(page, 'Done').click();
  await see(page, 'Goodbye for now');

  await page.reload();
  // Fills the field directly instead of using logIn, since this passcode leads to a notice and not
  // into the app. After OK, the phone offers to open an account.
  await passcodeField(page).fill(CAST_PASSCODE);
  await page.getByRole('dialog', { name: 'Your account is closed' }).waitFor();
  await button(page, 'OK').click();
  await button(page, 'Open an account').waitFor();
});

journey(
  'a customer with money and credit is told what stands in the way, and stays',
  { customer: 'ada', prepare: ({ practice }) => practice.scenario('ada', 'closing') },
  async ({ page, bank }) => {
    await openFromSettings(page, 'account', /^View$/);
    await button(page, 'Lock card and continue').click();
    await button(page, /Settle Kiv Credit/).waitFor();
    await expect(button(page, 'Continue')).toBeDisabled();
    const card = ownCard(bank, CAST.ada.id, 'card-ada');
    // Locking took effect although the open credit still bars the way to Continue.
    assert.ok(isBlocked(bank, card));

    await button(page, 'Keep my account').click();
    await button(page, 'Yes, stay').click();
    await button(page, 'Back to home').click();
    // Staying also unlocks the card that the closure had locked.
    assert.ok(!isBlocked(bank, card));
    await openFromSettings(page, 'account');
    await button(page, 'Close account').waitFor();
  },
);

journey(
  'a closure that was cancelled on another phone ends on this one',
  { customer: 'frankie', prepare: ({ practice }) => practice.scenario('frankie', 'closing') },
  async (phone) => {
    const { page } = phone;
    await openFromSettings(page, 'account', /^View$/);
    const customer = onRecord(phone, 'frankie');
    // Cancels at the bank itself while this page still shows the closure as open. It must come
    // after View and before the next click, or the page would not be out of date.
    cancelOffboarding(phone.bank, customer, customer.offboardings[0]?.id ?? '');
    await button(page, 'Lock card and continue').click();
    await button(page, 'Back to home').click();
    await openFromSettings(page, 'account');
    await button(page, 'Close account').waitFor();
  },
);

journey(
  'a dormant account is reactivated, and the next login asks for the old address',
  {
    customer: 'ada',
    async prepare({ practice }) {
      // One scenario after the other: the dormant account is dealt with first, and the address
      // question waits for the login after it.
      for (const name of ['dormant-with-phone', 'address-migration']) await practice.scenario('ada', name);
    },
  },
  async (phone) => {
    const { page } = phone;
    await button(page, 'Check my details').click();
    await button(page, 'Confirm and reactivate').click();
    await openFromDrawer(page, 'Log out');
    await logIn(phone);

    await see(page, /Flat 7, 23\/F, Block 2, Camellia Garden, 2 Tai Chung Kiu Road/);
    await tick(phone, 'Both addresses are correct.');
    await button(page, 'Confirm').click();
    await see(page, 'Your addresses are confirmed');
    assert.equal(onRecord(phone).residentialAddress?.sourceType, 'KIV_DATASET');
    assert.ok(onRecord(phone).personalDetailsConfirmations.every(({ confirmedAt }) => confirmedAt));
  },
);

journey(
  'a US nationality asks for a tax number and the US question, and all is saved at once',
  { customer: 'ada' },
  async (phone) => {
    const { page } = phone;
    await openFromSettings(page, 'personalDetails', 'Nationality');
    await press(page, 'Add another nationality');
    // The row that was just added comes last.
    await button(page, /^Other nationality/)
      .last()
      .click();
    await page.getByPlaceholder('Search').fill('United States');
    // The exact match passes over longer country names that contain this one.
    await page.getByRole('dialog').getByText('United States', { exact: true }).click();
    await saveAndConfirm(phone);
    await press(page, 'Add tax number');
    await page.getByRole('textbox').fill('900700001');
    await button(page, 'Continue').click();
    await button(page, 'Confirm').click();
    await button(page, 'Yes').waitFor();
    // Nationality and tax number have both been confirmed, yet nothing is on record until the US
    // question is answered too.
    assert.ok(!onRecord(phone).nationalities.includes('US'));
    await button(page, 'Yes').click();
    await button(page, 'Done').click();
    await button(page, /Nationality.*United States/).waitFor();
    assert.equal(onRecord(phone).taxInfo.find(({ country }) => country === 'US')?.taxId, '900700001');

    await button(page, /US citizen or green card\s*Yes/).click();
    await page.getByRole('radio', { name: 'No, I’m neither' }).click();
    await saveAndConfirm(phone);
    // Whoever is a US national is a US citizen.
    await see(page, /Are you a US citizen/);
    assert.equal(onRecord(phone).usCitizenOrGreenCardHolder, true);
  },
);

journey('pushes, tracking, icon and language are kept as chosen', { customer: 'ada' }, async (phone) => {
  const { page, practice } = phone;
  const option = (name: string) => page.getByRole('radio', { name });
  const back = () => button(page, 'Back').click();
  await openFromSettings(page, 'app', /^Notifications$/);
  await button(page, 'Turn on').click();
  await button(page, 'Allow').click();
  await expect(page.getByRole('switch')).toBeChecked();
  await expect.poll(() => onRecord(phone).preferences.pushEnabled).toBe(true);
  // The switch must take clicks again before the fault is laid, so that the fault meets the
  // switching off and not the save before it.
  await expect(page.getByRole('switch')).toBeEnabled();
  await practice.addFault({ kind: 'lost', operation: 'UpdateCustomerMetadataPreferences' });
  await page.getByRole('switch').click();
  await button(page, 'Turn on').waitFor();
  assert.equal(onRecord(phone).preferences.pushEnabled, false);
  await back();

  for (const [answer, state] of [
    ['Allow', 'On'],
    ['Don’t allow', 'Off'],
  ] as const) {
    await press(page, 'Ad tracking');
    await press(page, 'Change in phone settings');
    await button(page, answer).click();
    await back();
    // Leaving and reopening the page shows that the answer was kept and not merely displayed.
    await press(page, 'Ad tracking');
    await button(page, 'Change in phone settings').waitFor();
    // Without the exact match, On would also be found within the word phone.
    await page.getByText(state, { exact: true }).waitFor();
    await back();
  }

  await press(page, 'App icon');
  await press(page, 'Choose an icon');
  await option('Twilight').click();
  await expect(option('Twilight')).toBeChecked();
  await expect(page.locator('link[rel~="icon"]')).toHaveAttribute('href', /Purple/);
  await back();

  await press(page, 'Language');
  await option('繁體中文').click();
  await page.getByRole('heading', { name: '語言' }).waitFor();
  // The page changes its language before the bank has necessarily heard of it, hence the poll.
  await expect.poll(() => onRecord(phone).preferences.locale).toMatch(/^zh/);
});

journey(
  'an address that is corrected during the migration is not replaced by the bank’s suggestion',
  { customer: 'ada', prepare: ({ practice }) => practice.scenario('ada', 'address-migration') },
  async (phone) => {
    const { page } = phone;
    await page.getByRole('group', { name: 'Home address' }).getByRole('button').click();
    await page.getByRole('textbox', { name: /^Flat/ }).fill('8');
    await saveAndConfirm(phone);
    await passStepUpBySms(phone);
    await button(page, 'Done').click();
    await expect(page.getByRole('group', { name: 'Home address' })).toContainText('Flat 8, 23/F');
    await tick(phone, 'Both addresses are correct.');
    await button(page, 'Confirm').click();
    await see(page, 'Your addresses are confirmed');
    // Confirming sets the source as it does for an untouched address, but the flat must be the
    // corrected 8 and not the suggested 7.
    assert.partialDeepStrictEqual(onRecord(phone).residentialAddress, { flat: '8', sourceType: 'KIV_DATASET' });
  },
);

journey('the settings lead to the statements', { customer: 'ada' }, async ({ page }) => {
  await openFromSettings(page, 'account', 'Statements');
  await page.getByRole('heading', { name: 'Statements' }).waitFor();
});
