import { expect, type Page } from '@playwright/test';
import { mainAccountOf } from '../../bank/accounts/accounts.ts';
import { BankAccounts, balanceOf, post } from '../../bank/activities/ledger.ts';
import { availableCredit, ownCreditAccount } from '../../bank/credit/creditAccounts.ts';
import { CAST } from '../../bank/customer/cast.ts';
import { loansOf } from '../../bank/loans/accounts/loans.ts';
import { button, press, see } from '../support/controls.ts';
import { findBorrowingEntrance } from '../support/hubs.ts';
import { confirmLoan, fillIn } from '../support/loanSteps.ts';
import { journey } from '../support/phone.ts';

const amountField = (page: Page) => page.getByRole('textbox', { name: 'How much would you like?' });

journey(
  'Emily goes through every step, and a lost answer borrows once',
  { customer: 'emily', clock: true },
  async (phone) => {
    const { page, bank } = phone;
    const cash = () => balanceOf(bank, mainAccountOf(bank, CAST.emily.id).id, 'HKD');
    const before = cash();
    await phone.open('CashLoc');
    await press(page, 'See my rate');
    await expect(page.getByRole('heading', { name: 'Do you repay other debts?' })).toBeFocused();
    await page.getByTestId('debt-secured').getByText('No', { exact: true }).click();
    await page.getByTestId('debt-unsecured').getByText('Yes', { exact: true }).click();
    await page.getByRole('textbox', { name: 'Monthly repayment' }).fill('2000');
    await press(page, 'Next');
    await phone.passTimeUntil(amountField(page));
    await press(page, 'Back');
    await expect(page.getByRole('textbox', { name: 'Monthly repayment' })).toHaveValue('2000');
    await press(page, 'Next');
    await phone.passTimeUntil(amountField(page));

    await amountField(page).fill('4999');
    await expect(page.getByText(/^Enter an amount from 5,000/)).toBeVisible();
    await expect(button(page, 'Next')).toBeDisabled();
    await amountField(page).fill('72000');
    await page.getByRole('radio', { name: /^24 months/ }).click();
    await expect(page.getByTestId('loanIllustration')).toContainText('3,158.40');
    await press(page, 'Next');
    await press(page, 'Yes, it’s right');
    await fillIn(page, 'Master’s degree');
    await expect(page.getByText(/you turn on your credit boost/)).toBeVisible();

    await confirmLoan(phone, { kind: 'lost', operation: 'SubmitCashLoanApplication' });
    await phone.passTimeUntil(page.getByText('The money is in your account'));
    expect(loansOf(bank, CAST.emily.id).map(({ pricing }) => pricing.totalRepaymentAmount)).toEqual(['75801.6']);
    expect(cash().minus(before).toFixed()).toBe('72600');
    await phone.open('CreditAccountDetails');
    await see(page, /^15,801.60\sHKD from a credit boost/);
  },
);

journey(
  'who applies again after a lost answer, under another name, is shown the first loan',
  { customer: 'carmen', clock: true },
  async (phone) => {
    const { page, bank, practice } = phone;
    async function fillInAll(name: string) {
      await phone.open('CashLoc');
      await press(page, 'See my rate');
      await press(page, 'Next');
      await fillIn(page, name);
    }

    await practice.addFault({ kind: 'drop', operation: 'LoanOfRequest', times: 3 });
    await fillInAll('Trip');
    await confirmLoan(phone, { kind: 'lost', operation: 'SubmitCashLoanApplication' });
    await press(page, 'Check later');
    await phone.passTime(3000);
    await fillInAll('Holiday');
    await press(page, 'Confirm and apply');
    await see(page, 'You’ve already applied for this');
    await press(page, 'See the details');
    await see(page, 'The money is in your account');
    expect(loansOf(bank, CAST.carmen.id).map(({ name }) => name)).toEqual(['Trip']);
  },
);

journey('each hard case of a cash loan ends on its own page', { customer: 'carmen', clock: true }, async (phone) => {
  const { page, bank } = phone;
  async function apply(amount: string, outcome: string) {
    await phone.open('CashLoc');
    await press(page, 'See my rate');
    await amountField(page).fill(amount);
    await press(page, 'Next');
    await fillIn(page, `Loan ${amount}`);
    // What is refused at once needs no step-up.
    await (amount === '44000' ? press(page, 'Confirm and apply') : confirmLoan(phone));
    await phone.passTimeUntil(page.getByText(outcome));
  }

  // The consents outlast a refusal, and the amount can be changed.
  await apply('44000', 'You have too many loans');
  await press(page, 'Close');
  await press(page, 'Back');
  await expect(button(page, 'Next')).toBeEnabled();
  for (const title of ['Give your loan a name', 'What is the loan for?', 'Repay over', 'Cash in minutes']) {
    await press(page, 'Back');
    await see(page, title);
  }
  await press(page, 'Close');

  await apply('11000', 'We can’t approve this loan');
  await press(page, 'Close');
  await apply('55000', 'We’re working on your loan');
  await press(page, 'Done');

  await apply('66000', 'We can offer you a different amount');
  await press(page, 'See the offer');
  await press(page, 'Accept offer');
  await fillIn(page, 'Less');
  await confirmLoan(phone);
  await phone.passTimeUntil(page.getByText('The money is in your account'));
  expect(loansOf(bank, CAST.carmen.id).at(-1)?.principal).toBe('39000');
  await press(page, 'Done');

  await apply('22000', 'We need a little more');
  await press(page, 'Next');
  await press(page, 'Not now');
  await phone.open('CashLoc');
  await see(page, 'You have an application under way');
});

journey('who has spent all their credit meanwhile is told so', { customer: 'carmen', clock: true }, async (phone) => {
  const { page, bank } = phone;
  await phone.open('CashLoc');
  await press(page, 'See my rate');
  await press(page, 'Next');
  await fillIn(page, 'Trip');
  const line = ownCreditAccount(bank, CAST.carmen.id);
  post(bank, { from: line.id, to: BankAccounts.merchants, unit: 'HKD', amount: availableCredit(bank, line) });
  await press(page, 'Confirm and apply');
  await see(page, 'These terms no longer hold');
  await press(page, 'Close');
  await see(page, 'We can’t lend you more right now');
  await press(page, 'Got it');
  await see(page, 'Carmen');
});

journey(
  'a sales offer opens from its push and from the hub, and is gone once taken',
  { customer: 'ada', clock: true, pushes: true, prepare: ({ practice }) => practice.scenario('ada', 'loan-offered') },
  async (phone) => {
    const { page, context, bank, practice } = phone;
    const cash = () => balanceOf(bank, mainAccountOf(bank, CAST.ada.id).id, 'HKD');
    const before = cash();
    await practice.scenario('ada', 'loan-offered');
    const practicePage = await context.newPage();
    await practicePage.goto('/practice');
    await practicePage.getByRole('button', { name: 'Open in the app' }).first().click();
    await page.bringToFront();
    await press(page, 'This loan earns you a 200 HKD cash reward');
    await see(page, 'Your reward');
    await press(page, 'Close');
    await press(page, 'Close');

    await (await findBorrowingEntrance(page)).click();
    await press(page, 'View offer');
    await press(page, 'Accept offer');
    await fillIn(page, 'Trip');
    await confirmLoan(phone);
    await phone.passTimeUntil(page.getByText('The money is in your account'));
    expect(cash().minus(before).toFixed()).toBe('20200');
    await press(page, 'Done');
    await see(page, 'Ways to borrow');
    await expect(button(page, 'View offer')).toHaveCount(0);
  },
);
