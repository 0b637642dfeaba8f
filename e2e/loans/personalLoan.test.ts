import { expect } from '@playwright/test';
import { mainAccountOf } from '../../bank/accounts/accounts.ts';
import { balanceOf } from '../../bank/activities/ledger.ts';
import { CAST } from '../../bank/customer/cast.ts';
import { type Loan, loansOf } from '../../bank/loans/accounts/loans.ts';
import { agreeToDocument } from '../onboarding/applying.ts';
import { button, press, see } from '../support/controls.ts';
import { addDocument, submitDocuments } from '../support/documents.ts';
import { findBorrowingEntrance } from '../support/hubs.ts';
import { confirmLoan } from '../support/loanSteps.ts';
import { journey, type Phone } from '../support/phone.ts';
import { cancelStepUp } from '../support/stepUp.ts';

const amountField = ({ page }: Phone) => page.getByRole('textbox', { name: 'Loan amount (HKD)' });
const next = ({ page }: Phone) => button(page, 'Next').click();

async function openCalculator(phone: Phone) {
  await button(phone.page, /^Instalment loan A personal/).click();
  await next(phone);
  await agreeToDocument(phone.page);
  await see(phone.page, 'Personal loan terms');
  await agreeToDocument(phone.page);
}

async function fillIn(phone: Phone, amount: string) {
  const { page } = phone;
  await amountField(phone).fill(amount);
  await page.getByRole('radio', { name: '12 months' }).click();
  await next(phone);
  await page.getByText('Studies').click();
  await next(phone);
  await see(page, 'Do you repay other debts?');
  await expect(button(page, 'Next')).toBeDisabled();
  await page.getByTestId('debt-secured').getByText('No', { exact: true }).click();
  await page.getByTestId('debt-unsecured').getByText('Yes', { exact: true }).click();
  await page.getByRole('textbox', { name: 'Monthly repayment' }).fill('800');
  await expect(button(page, 'Next')).toBeDisabled();
  await page.getByRole('textbox', { name: 'Total outstanding' }).fill('9000');
  await next(phone);
}

journey(
  'an instalment loan is taken and repaid once each, over lost answers',
  { customer: 'ada', clock: true },
  async (phone) => {
    const { page, bank, practice } = phone;
    const cash = () => balanceOf(bank, mainAccountOf(bank, CAST.ada.id).id, 'HKD');
    const personalLoans = () => loansOf(bank, CAST.ada.id).filter(({ kind }) => kind === 'INSTALMENT_LOAN');
    const before = cash();

    await (await findBorrowingEntrance(page)).click();
    await openCalculator(phone);
    await amountField(phone).fill('4');
    // What the field says once it is left moves nothing away from the press.
    const term = page.getByRole('radio', { name: '12 months' });
    await term.click();
    await expect(term).toBeChecked();
    await expect(page.getByRole('alert')).toHaveText('From 5,000 to 1,000,000 HKD, in thousands: type 50 for 50,000.');
    await expect(button(page, 'Next')).toBeDisabled();
    await fillIn(phone, '60');
    await see(page, /5,132.00\sHKD a month, for 12 months/);

    const operation = 'CreatePersonalLoanApplication';
    await practice.addFault({ kind: 'code', code: 'ERR_LOC_102_002', operation, times: 1 });
    await press(page, 'Confirm and apply');
    await see(page, 'These terms no longer hold');
    await press(page, 'Close');
    // What has been entered is still there.
    await expect(amountField(phone)).toBeVisible();
    await next(phone);
    await see(page, 'Studies');
    await next(phone);
    await see(page, 'Do you repay other debts?');
    await next(phone);
    await see(page, /5,132.00\sHKD a month, for 12 months/);

    // A refused check leaves the form as it was, and borrows nothing.
    await press(page, 'Confirm and apply');
    await cancelStepUp(phone);
    await see(page, /5,132.00\sHKD a month, for 12 months/);
    expect(personalLoans()).toEqual([]);
    await confirmLoan(phone, { kind: 'lost', operation });
    await phone.passTimeUntil(page.getByText('Your loan is in your account'));
    expect(personalLoans().map(({ pricing }) => pricing.totalRepaymentAmount)).toEqual(['61584']);
    expect(cash().minus(before).toFixed()).toBe('60000');
    await button(page, 'Done').click();
    await expect(button(page, 'Confirm and apply')).toHaveCount(0);

    await page.getByTestId('YourLoans').click();
    await button(page, /Instalment loan/).click();
    await see(page, '0 of 12 instalments paid');
    await button(page, 'Repay early').click();
    await see(page, 'Seven days to change your mind');
    await button(page, 'Contact us').click();
    await see(page, 'Kiv support');
    await page.goBack();
    await button(page, 'Repay in full').click();
    await practice.addFault({ kind: 'lost', operation: 'PerformPersonalLoanEarlyRepayment' });
    await button(page, 'Yes, repay').click();
    await phone.passTimeUntil(page.getByText('Your loan is repaid'));
    expect(before.minus(cash()).toFixed()).toBe('1200');
    await button(page, 'Done').click();
    await see(page, 'Repaid in full');
    await expect(button(page, 'Repay early')).toHaveCount(0);
  },
);

journey(
  'each hard case of an instalment loan ends on its own page',
  { customer: 'ada', clock: true },
  async (phone) => {
    const { page, bank } = phone;
    await (await findBorrowingEntrance(page)).click();
    for (const [amount, outcome, way] of [
      ['44', 'Your application didn’t go through', 'Close'],
      ['11', 'We can’t offer you this loan', 'Done'],
      ['33', 'Your loan is in your account', 'Done'],
      ['55', 'We have your application', 'Done'],
      ['22', 'We need to check a few things', 'Next'],
    ] as const) {
      await openCalculator(phone);
      await fillIn(phone, amount);
      // What is refused at once needs no step-up.
      await (amount === '44' ? press(page, 'Confirm and apply') : confirmLoan(phone));
      await phone.passTimeUntil(page.getByText(outcome));
      await button(page, way).click();
    }
    await addDocument(page, 'Proof of income', 'Latest payslip', 'pay.pdf');
    await addDocument(page, 'Proof of address', 'Latest utility bill', 'bill.pdf');
    await submitDocuments(page);
    await press(page, 'Got it');
    await phone.passTime(60_000);
    expect(loansOf(bank, CAST.ada.id)).toContainEqual(
      expect.objectContaining({ principal: '22000', status: 'ACTIVE' }),
    );
  },
);

journey('a loan that cannot be repaid early says why', { customer: 'daniel' }, async (phone) => {
  const { page, bank, practice } = phone;
  async function open(fits: (loan: Loan) => unknown) {
    const loan = loansOf(bank, CAST.daniel.id).find((each) => !each.creditAccountId && fits(each));
    await phone.open('PersonalLoanEarlyRepaymentScreen', { loanId: loan?.id ?? '' });
  }

  await open(({ isEarlyRepaymentBarred }) => isEarlyRepaymentBarred);
  await see(page, /can’t be repaid early/);
  await expect(button(page, 'Contact us')).toBeEnabled();
  await expect(button(page, 'Repay in full')).toBeDisabled();
  await button(page, 'Back').click();

  await open(({ kind }) => kind === 'BALANCE_CONSOLIDATION');
  await see(page, /doesn’t have enough/);
  await expect(button(page, 'Repay in full')).toBeDisabled();
  await button(page, 'Back').click();

  await practice.scenario('daniel', 'low-balance');
  await open(({ principal }) => principal === '12000');
  await see(page, /doesn’t have enough/);
  // Money that comes in meanwhile counts at once.
  await practice.scenario('daniel', 'salary');
  await button(page, 'Repay in full').click();
  await practice.scenario('daniel', 'early-repayment-rejected');
  await button(page, 'Yes, repay').click();
  await see(page, 'The repayment didn’t go through');
  await button(page, 'See the latest amount').click();
  await button(page, 'Repay in full').click();
  await button(page, 'Yes, repay').click();
  await see(page, 'Your loan is repaid');
});
