import { expect, type Page } from '@playwright/test';
import { activitiesOf } from '../../bank/activities/activities.ts';
import { applicantOf } from '../onboarding/applying.ts';
import { button, press, see } from '../support/controls.ts';
import { leaveSettings, openFromSettings } from '../support/drawer.ts';
import { findExchangeEntrance, openTransferHub } from '../support/hubs.ts';
import { moveMoney } from '../support/ownAccounts.ts';
import type { Phone } from '../support/phone.ts';
import { amountField, chooseAccount, confirmLimit, payByPhone, send } from '../support/transferSteps.ts';
import { letDaysPass } from './afterThreeMonths.ts';

const DAYS_TO_SETTLE_A_SALE = 7;

const CHECKLIST = 'A few things to settle first';

/** One step back for each title. */
async function goBackTo(page: Page, ...titles: string[]) {
  for (const title of titles) {
    await button(page, 'Back').filter({ visible: true }).last().click();
    await page.getByRole('heading', { name: title, exact: true }).filter({ visible: true }).waitFor();
  }
}

async function sellShares(phone: Phone) {
  const { page, practice } = phone;
  await press(page, /Sell or move your investments/);
  await press(page, /^Nine Bays Railway/);
  await button(page, 'Sell').click();
  await button(page, 'Max').click();
  await phone.passTimeUntil(page.getByRole('button', { name: 'Review order', disabled: false }));
  await button(page, 'Review order').click();
  await button(page, 'Confirm').click();
  await phone.passTimeUntil(page.getByText('Your order is with the market'));
  await practice.advanceClock({ seconds: 5 });
  await button(page, 'Got it').click();
  await goBackTo(page, 'Invest', CHECKLIST);
}

async function repayLoan(phone: Phone) {
  const { page, bank } = phone;
  await press(page, /Repay your loans/);
  await press(page, /^New laptop/);
  await button(page, 'Repay early').click();
  await button(page, 'Next').click();
  await button(page, 'Repay now').click();
  await see(page, 'All paid off');
  // Two per cent of what was left.
  const fees = activitiesOf(bank, applicantOf(phone).id).filter(({ category }) => category === 'FeesCharges');
  expect(fees.map(({ amount }) => amount)).toEqual(['200']);
  await button(page, 'Done').click();
  await goBackTo(page, 'Your loans', CHECKLIST);
}

async function repayCredit({ page }: Phone) {
  await press(page, /Settle Kiv Credit/);
  await button(page, 'Repay').click();
  await press(page, /^Outstanding balance/);
  await button(page, 'Repay now').click();
  await button(page, 'Confirm').click();
  await see(page, 'Repayment made');
  await button(page, 'Done').click();
  await goBackTo(page, 'Kiv Credit', CHECKLIST);
}

async function cancelInsurance({ page }: Phone) {
  await press(page, /End your insurance payments/);
  await press(page, /^Accident Cushion/);
  await button(page, 'Cancel policy').click();
  await page.getByRole('radio', { name: 'I no longer need it' }).click();
  await button(page, 'Continue').click();
  await button(page, 'Yes, cancel policy').click();
  await see(page, 'Your policy is cancelled');
  await button(page, 'Done').click();
  await goBackTo(page, 'Kiv Insure', CHECKLIST);
}

async function closeGoal({ page, practice }: Phone) {
  await press(page, /Empty your other accounts/);
  await press(page, /^Iceland/);
  await button(page, 'More').click();
  await button(page, 'Close goal').click();
  await button(page, 'Close goal').last().click();
  await button(page, 'Confirm').click();
  await see(page, 'We’re closing your goal');
  await practice.advanceClock({ seconds: 5 });
  await button(page, 'Done').click();
  await goBackTo(page, CHECKLIST);
}

/** Settles what the closure's list names, each from there. */
export async function endProducts(phone: Phone) {
  const { page } = phone;
  await openFromSettings(page, 'account', 'Close account');
  await button(page, 'Continue').click();
  for (const item of await page.getByRole('checkbox').all()) await item.click();
  await button(page, 'Continue').click();
  await page.getByRole('checkbox', { name: 'I don’t need Kiv any more' }).click();
  await button(page, 'Continue').click();
  await button(page, 'Lock card and continue').click();
  await see(page, CHECKLIST);

  for (const settle of [sellShares, repayLoan, repayCredit, cancelInsurance, closeGoal]) await settle(phone);
  await button(page, 'Close').click();
  await leaveSettings(page);
}

async function sellDollars({ page }: Phone) {
  await (await findExchangeEntrance(page)).click();
  await button(page, 'Exchange').first().click();
  await press(page, /Currency to sell/);
  await page
    .getByRole('radio', { name: /US dollar/ })
    .first()
    .click();
  const held = /([\d,.]+)\sUSD/.exec((await page.getByText(/USD account\s·/).textContent()) ?? '')?.[1] ?? '';
  await page.getByRole('textbox', { name: 'You sell' }).fill(held.replace(',', ''));
  await button(page, 'Review').click();
  await button(page, 'Confirm').click();
  await see(page, 'Money exchanged');
  await button(page, 'Done').click();
  await button(page, 'Back').click();
}

/** To Ada, for which the limit has to be raised. */
async function sendEverything(phone: Phone) {
  const { page, practice } = phone;
  await openTransferHub(page);
  await button(page, 'Move money').click();
  await press(page, /^HKD investment account/);
  await press(page, /^Main account/);
  await moveMoney(page);

  const { HKD: everything = '' } = (await practice.balances(applicantOf(phone).shortName)).main;
  await payByPhone(page, '55500101');
  await chooseAccount(page);
  await amountField(page).fill(everything);
  await button(page, 'Raise limit').click();
  await confirmLimit(phone);
  await send(page, everything);
  await see(page, 'Money sent');
  await button(page, 'Done').click();
  await button(page, 'Not now').click();
  await button(page, 'Back').click();
}

/** Once the sale of the shares has settled. */
export async function takeMoneyOut(phone: Phone) {
  await letDaysPass(phone, DAYS_TO_SETTLE_A_SALE);
  await sellDollars(phone);
  await sendEverything(phone);
}

/** The account stays closed: months later nothing has been tried there, though the gas bill was to be paid monthly. */
export async function closeAccount(phone: Phone) {
  const { page, bank, practice } = phone;
  const { id } = applicantOf(phone);
  await openFromSettings(page, 'account', /^View$/);
  await see(page, 'Everything is settled');
  await button(page, 'Continue').click();
  await see(page, 'Ready to close your account?');
  await page.getByRole('checkbox', { name: /can’t be undone/ }).click();
  await button(page, 'Close my account').click();
  await see(page, 'Your account is closed');
  await button(page, 'Done').click();
  await see(page, 'Goodbye for now');

  const story = activitiesOf(bank, id);
  await practice.advanceClock({ days: 60 });
  expect(activitiesOf(bank, id)).toEqual(story);
  await button(page, 'Log out').click();
  await button(page, 'Open an account').waitFor();
}
