import { applicantOf, enterHome, seeHeading } from '../onboarding/applying.ts';
import { agreeToCreditTerms, beginWithHongKongCard, goOnToReview } from '../onboarding/roads.ts';
import { choosePin } from '../support/cardPin.ts';
import { button, press, see } from '../support/controls.ts';
import { openFromDrawer } from '../support/drawer.ts';
import { findBillsEntrance, openTransferHub } from '../support/hubs.ts';
import type { Phone } from '../support/phone.ts';
import { chooseAccount, confirmLimit, payByPhone, send } from '../support/transferSteps.ts';

/** The last two digits choose an applicant whose credit is granted. */
const PHONE_NUMBER = '61234508';

async function chooseCashback({ page }: Phone) {
  await button(page, 'Next').click();
  await see(page, 'Cashback you can spend');
  await button(page, 'Next').click();
  await button(page, 'Choose my reward').click();
  await page.getByRole('radio', { name: /Cashback/ }).click();
  await button(page, 'Continue').click();
  await button(page, 'Confirm').click();
  await see(page, 'From now on your card earns cashback');
  await button(page, 'Done').click();
}

/** With a friend's code, credit, FPS, free accident cover and a campaign for the first purchases. */
export async function openAccount(phone: Phone) {
  const { page } = phone;
  await beginWithHongKongCard(phone, { number: PHONE_NUMBER, withCredit: true, invitationCode: 'friend' });
  await page.getByRole('radio', { name: /Cash/ }).click();
  await button(page, 'Continue').click();
  await goOnToReview(phone);
  await agreeToCreditTerms(phone);
  await press(page, 'Submit application');
  await phone.passTimeUntil(page.getByText('50,000.00 HKD once you activate your card'));
  await enterHome(phone);

  await button(page, 'Register').click();
  await chooseCashback(phone);
  await button(page, 'Get covered').click();
  await page.getByRole('checkbox', { name: /I accept both/ }).click();
  await button(page, 'Confirm and apply').click();
  await see(page, 'You’re covered');
  await button(page, 'Done').click();
  await seeHeading(page, 'A welcome from your friend');
  await button(page, 'Join').click();
  await see(page, 'You’re in');
  await button(page, 'Got it').click();
  await seeHeading(page, 'A friend brought you. Who will you bring?');
  await button(page, 'Not now').click();
}

/** Ada's gift reaches a home screen that is open, and so does the first salary. */
export async function receiveMoney(phone: Phone) {
  const { page, practice } = phone;
  const ada = await phone.otherPhone({ customer: 'ada' });
  await openTransferHub(ada.page);
  await payByPhone(ada.page, PHONE_NUMBER);
  await chooseAccount(ada.page);
  await send(ada.page, '20000');
  await see(ada.page, 'Money sent');
  await ada.context.close();
  await see(page, 'Ada Chan');
  await button(page, 'Notifications, 3 unread').waitFor();

  await practice.scenario(applicantOf(phone).shortName, 'salary');
  await see(page, 'Paper Lantern Studio');
}

/** With the code that came by letter. */
export async function activateCard(phone: Phone) {
  const { page, bank } = phone;
  const { id } = applicantOf(phone);
  const card = bank.state.cards.findLast(({ customerId }) => customerId === id);
  await openFromDrawer(page, 'Kiv card');
  await button(page, 'Activate card').click();
  await page.getByLabel('Activation code').fill(card?.secrets.activationCode ?? '');
  await button(page, 'Next').click();
  await choosePin(page, '739154');
}

export async function activateCardAndSpend(phone: Phone) {
  const { page, practice } = phone;
  await activateCard(phone);
  await practice.spend(applicantOf(phone).shortName, {
    kind: 'purchase',
    amount: '2150.50',
    merchant: 'Harbour Fresh Market',
  });
  await see(page, 'Harbour Fresh Market');
  // One per cent, beside the shop's own five and the friend's gift of 200 for the first 2,000.
  await see(page, '21.50');
  await button(page, 'Home').click();
}

/** Now and each month from now on. */
export async function payBill(phone: Phone) {
  const { page } = phone;
  await (await findBillsEntrance(page)).click();
  await button(page, 'Pay a bill').click();
  await button(page, 'Set my limit').click();
  await page.getByRole('textbox', { name: /^Daily limit/ }).fill('100000');
  await confirmLimit(phone);
  await page.getByRole('button', { name: /Lantern Gas/ }).click();
  await page.getByRole('textbox', { name: 'Account number' }).fill('55102288');
  await button(page, 'Next').click();
  await see(page, 'Pay from');
  await button(page, 'Next').click();
  await page.getByRole('textbox', { name: /^Amount/ }).fill('320.5');
  await press(page, /^How often/);
  await page.getByRole('dialog').getByText('Monthly').click();
  await button(page, 'Review').click();
  await button(page, 'Confirm').click();
  await see(page, 'Bill paid');
  await button(page, 'Done').click();
  await see(page, /Monthly from/);
  await button(page, 'Back').click();
}
