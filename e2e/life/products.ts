import { expect } from '@playwright/test';
import { ordersOf } from '../../bank/trading/orders/orders.ts';
import { applicantOf } from '../onboarding/applying.ts';
import { button, pick, press, see } from '../support/controls.ts';
import { findBorrowingEntrance, findExchangeEntrance } from '../support/hubs.ts';
import { agreeToInvesting, answerInvestorQuestions, sign } from '../support/investingSignUp.ts';
import { confirmLoan, fillIn } from '../support/loanSteps.ts';
import { moveMoney } from '../support/ownAccounts.ts';
import type { Phone } from '../support/phone.ts';
import { nameMyself, pickDay } from '../support/travelCover.ts';

/** A goal with a monthly rule, and a deposit that matures within three months. */
export async function save({ page }: Phone) {
  await button(page.getByRole('region', { name: 'Accounts' }), /^See all/).click();
  await button(page, 'Create a goal').click();
  await page.getByRole('textbox', { name: 'Name' }).fill('Iceland');
  await button(page, 'Next').click();
  await see(page, 'Give it a look');
  await button(page, 'Next').click();
  await page.getByRole('textbox', { name: 'Amount each time' }).fill('1000');
  await button(page, 'Save this way').click();
  await see(page, 'Set up your saving rule');
  await button(page, 'Next').click();
  await see(page, 'Set a target');
  await button(page, 'Next').click();
  await button(page, 'Create goal').click();
  await see(page, 'Iceland is ready');
  await button(page, 'View my goal').click();
  await see(page, /1,000.00.HKD\s· Monthly/);
  await button(page, 'Back').click();

  await button(page, 'Open a deposit').last().click();
  await page.getByRole('textbox', { name: 'Deposit amount' }).fill('10000');
  await page.getByRole('radio', { name: /^3-month/ }).click();
  await button(page, 'Review').click();
  await button(page, 'Open deposit').click();
  await see(page, 'Your deposit is open');
  await button(page, 'Done').click();
  await button(page, 'Home').click();
}

/** A first currency, which nobody has saved a rate of yet. */
export async function exchange({ page }: Phone) {
  await (await findExchangeEntrance(page)).click();
  await see(page, 'Keep the rates that you follow in one place.');
  await button(page, 'Exchange').first().click();
  await page.getByRole('textbox', { name: 'You sell' }).fill('5000');
  await button(page, 'Review').click();
  await button(page, 'Confirm').click();
  await see(page, 'Money exchanged');
  await button(page, 'Done').click();
  await see(page, '641.44');
  await button(page, 'Back').click();
}

/** Opens the account, moves money in, and buys the first shares. */
export async function invest(phone: Phone) {
  const { page, practice, bank } = phone;
  await press(page, 'Start investing');
  await button(page, 'Take a look').click();
  await button(page, 'Open an investment account').click();
  await answerInvestorQuestions(page);
  await button(page, 'Next').click();
  await agreeToInvesting(page);
  await button(page, 'Continue to signature').click();
  await button(page, 'Next').click();
  await sign(page);
  await button(page, 'Open my account').click();
  await see(page, 'Your investment account is open');
  await button(page, 'Start investing').click();

  await page.getByTestId('InvestmentPortfolio').waitFor();
  await button(page, 'Move money').click();
  await button(page, 'HKD cash').last().click();
  await button(page, 'Money in').click();
  await press(page, 'Move HKD in from another account');
  await press(page, /^Main account/);
  await moveMoney(page, '15000');
  await button(page, 'Back').click();

  await button(page, 'Trade').click();
  await page.getByRole('searchbox').or(page.getByRole('textbox')).last().fill('00066');
  await press(page, /Nine Bays Railway/);
  await button(page, 'Buy').click();
  await page.getByRole('textbox', { name: /Number of shares/ }).fill('500');
  await phone.passTimeUntil(page.getByRole('button', { name: 'Review order', disabled: false }));
  await button(page, 'Review order').click();
  await button(page, 'Confirm').click();
  await phone.passTimeUntil(page.getByText('Your order is with the market'));
  await practice.advanceClock({ seconds: 5 });
  expect(ordersOf(bank, applicantOf(phone).id)[0]?.fees[0]).toEqual({ name: 'KIV_COMMISSION', amount: '18' });
  await button(page, 'Got it').click();
  await see(page, 'You own this');
  await button(page, 'Back').click();
  await see(page, 'Find stocks and ETFs');
  await button(page, 'Back').click();
  await button(page, 'Home').click();
}

export async function borrow(phone: Phone) {
  const { page } = phone;
  await (await findBorrowingEntrance(page)).click();
  await press(page, /^Cash loan/);
  await button(page, 'See my rate').click();
  for (const kind of ['secured', 'unsecured']) {
    await page.getByTestId(`debt-${kind}`).getByText('No', { exact: true }).click();
  }
  await button(page, 'Next').click();
  const amount = page.getByRole('textbox', { name: 'How much would you like?' });
  await phone.passTimeUntil(amount);
  await amount.fill('10000');
  await button(page, 'Next').click();
  await fillIn(page, 'New laptop');
  await confirmLoan(phone);
  await phone.passTimeUntil(page.getByText('The money is in your account'));
  await button(page, 'Done').click();
  await see(page, 'Total monthly repayment');
  await button(page, 'Home').click();
}

/** Paid by credit. */
export async function insureTrip({ page }: Phone) {
  await button(page, 'More').click();
  await button(page, 'Travel').click();
  await press(page, 'Next month');
  await pickDay(page, 10);
  await pickDay(page, 16);
  await pick(page, /^Asia/);
  await button(page, 'Continue').click();
  await nameMyself(page);
  await button(page, 'Continue').click();
  await button(page, 'Review').click();
  await press(page, /Pay from/);
  await page.getByRole('dialog').getByText('Kiv Credit').click();
  await page.getByRole('dialog').getByRole('checkbox').click();
  await press(page, /^Pay 190\.59/);
  await see(page, 'You’re covered');
  await button(page, 'Done').click();
  await button(page, 'Home').click();
}

/** So that no statement is forgotten. */
export async function repayAutomatically({ page }: Phone) {
  await button(page, 'More').click();
  await button(page, 'Kiv Credit').click();
  await button(page, 'Explore Kiv Credit').click();
  await button(page, 'Repay').click();
  await page.getByRole('tab', { name: 'Schedule' }).click();
  await button(page, 'Add a repayment rule').click();
  await button(page, 'Review').click();
  await button(page, 'Confirm').click();
  await see(page, 'Repayment scheduled');
  await button(page, 'Done').click();
  await button(page, 'Back').click();
  await button(page, 'Home').click();
}
