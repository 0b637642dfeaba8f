import { expect } from '@playwright/test';
import { mainAccountOf } from '../../bank/accounts/accounts.ts';
import { balanceOf } from '../../bank/activities/ledger.ts';
import { CAST } from '../../bank/customer/cast.ts';
import type { Bank } from '../../bank/frame/bank.ts';
import { earlyRepaymentQuoteOf } from '../../bank/loans/accounts/earlyRepayment.ts';
import { loansOf } from '../../bank/loans/accounts/loans.ts';
import { button, press, see } from '../support/controls.ts';
import { findBorrowingEntrance } from '../support/hubs.ts';
import { journey } from '../support/phone.ts';

function loanNamed(bank: Bank, customerId: string, name: string) {
  const loan = loansOf(bank, customerId).find((own) => own.name === name);
  if (!loan) throw new Error(`No loan is named ${name}`);
  return loan;
}

journey('Ada repays a loan early, and a lost answer repays once', { customer: 'ada', clock: true }, async (phone) => {
  const { page, bank, practice } = phone;
  const cash = () => balanceOf(bank, mainAccountOf(bank, CAST.ada.id).id, 'HKD');
  const before = cash();
  const piano = loanNamed(bank, CAST.ada.id, 'Piano');
  const total = () => earlyRepaymentQuoteOf(bank, piano).totalAmount;
  async function review() {
    await expect(page.getByTestId('EarlyRepaymentTotal')).toContainText(Number(total()).toLocaleString('en'));
    await press(page, 'Next');
  }
  async function confirm() {
    await press(page, 'Repay early');
    await review();
    await button(page, 'Repay now').dblclick();
  }

  await (await findBorrowingEntrance(page)).click();
  await page.getByTestId('YourLoans').click();
  await button(page, /Piano/).click();

  // An amount that has changed is refused, and the new one is there for the second go.
  await press(page, 'Repay early');
  await review();
  Object.assign(piano.instalments.at(-1) ?? {}, { fee: '10' });
  await button(page, 'Repay now').click();
  await see(page, 'The amount has changed');
  await press(page, 'OK');
  await review();
  await practice.scenario('ada', 'early-repayment-rejected');
  await button(page, 'Repay now').dblclick();
  await press(page, 'Got it');
  expect(cash().eq(before)).toBe(true);
  await phone.passTime(3000);

  const totalAmount = total();
  await practice.addFault({ kind: 'lost', operation: 'RepayLoanEarly' });
  await confirm();
  await phone.passTimeUntil(page.getByText('All paid off'));
  // The first attempt's rejection may arrive this late, and must not turn the repayment into a failure.
  await practice.sendEvent('ada', 'CashLoanEarlyRepaymentRejectedEvent', { loanId: piano.id });
  await phone.passTime(1000);
  await see(page, 'All paid off');
  expect(before.minus(cash()).toFixed()).toBe(totalAmount);
  await press(page, 'Done');
  await see(page, 'Originally borrowed');
  await press(page, 'Back');
  await see(page, 'No loans right now');
  await press(page, 'Closed loans');
  await expect(button(page, /Piano/)).toBeVisible();
});

journey('The hub opens with one request, and its tiles lead into their flows', { customer: 'ada' }, async (phone) => {
  const { page } = phone;
  const entrance = await findBorrowingEntrance(page);
  const operations: string[] = [];
  page.on('request', (request) => operations.push(...(request.postData()?.match(/(?<="operationName":")\w+/) ?? [])));

  await entrance.click();
  await expect(page.getByTestId('YourLoans')).toBeVisible();
  await expect(button(page, 'See my rate')).toBeVisible();
  // The stories of the home screen, which may still load, ask about the credit line too.
  const ofStories = ['CreditAccountApplications', 'CreditLimitManagementScreen'];
  const ofHub = operations.filter((name) => /Loan|Loc|Credit|Split|Borrow/.test(name) && !ofStories.includes(name));
  expect(ofHub).toEqual(['BorrowingHubOverview']);

  for (const tile of [/^Cash loan/, /^Split a purchase/, /^Split your/, /^Balance transfer/, /^Instalment loan/]) {
    await button(page, tile).click();
    await see(page, 'Borrow only if you can repay');
    await button(page, 'Close').click();
  }
  await see(page, 'Ways to borrow');
});

journey(
  'A hub that could not be read recovers, and does not call a failure a refusal',
  { customer: 'ada' },
  async (phone) => {
    const { page, practice } = phone;
    const entrance = await findBorrowingEntrance(page);
    for (const operation of [
      'BorrowingHubOverview',
      'PersonalLoanEligibilityCheck',
      'CheckSplitStatementEligibility',
    ]) {
      await practice.addFault({ kind: 'code', code: 'UNKNOWN_ERROR', operation, times: 100 });
    }
    await entrance.click();
    await see(page, 'We couldn’t load this');

    await practice.clearFaults();
    await practice.addFault({
      kind: 'code',
      code: 'UNKNOWN_ERROR',
      operation: 'CheckSplitStatementEligibility',
      times: 100,
    });
    // As a push does, which opens a screen above the failed hub.
    await phone.open('LoanOnCardListV2');
    await expect(button(page, /Piano/)).toBeVisible();
    await button(page, 'Back').click();
    await see(page, 'We couldn’t load all of them.');

    await practice.clearFaults();
    await press(page, 'Try again');
    await expect(button(page, /^Cash loan/)).toBeVisible();
    await expect(button(page, 'See my rate')).toBeVisible();
  },
);

journey('A hub that failed comes back by itself', { customer: 'ada', clock: true }, async (phone) => {
  const { page, practice } = phone;
  const entrance = await findBorrowingEntrance(page);
  for (const operation of ['BorrowingHubOverview', 'PersonalLoanEligibilityCheck']) {
    await practice.addFault({ kind: 'code', code: 'UNKNOWN_ERROR', operation, times: 100 });
  }
  await entrance.click();
  await see(page, 'We couldn’t load this');

  await practice.clearFaults();
  await phone.passTimeUntil(page.getByText('Ways to borrow'));
});

journey(
  'Daniel cancels an application, ends a payment holiday and allows calls, in the older hub',
  {
    customer: 'daniel',
    clock: true,
    prepare: ({ practice }) => practice.scenario('daniel', 'flag:lending_borrow_hub_v2'),
  },
  async (phone) => {
    const { page, bank, practice } = phone;
    const statusOf = (name: string) => loanNamed(bank, CAST.daniel.id, name).status;
    const consents = bank.state.customers[CAST.daniel.id]?.preferences.marketingConsents;
    Object.assign(consents ?? {}, { email: false, sms: false });

    await (await findBorrowingEntrance(page)).click();
    await see(page, 'the most that you can apply for');
    // The bank would refuse him another one.
    await see(page, /^0\.00\sHKD$/);
    await press(page, 'Tell me more');
    await press(page, 'Continue');
    await press(page, 'Allow');
    await press(page, 'Done');
    await expect(button(page, 'Tell me more')).toBeHidden();
    expect(consents).toEqual({ email: false, directMail: false, push: true, sms: true, phoneCalls: true });

    await press(page, 'Your loans');
    await button(page, /Home office/).click();
    await press(page, 'Cancel application');
    await press(page, 'Yes, cancel it');
    await see(page, 'This application has ended. Nothing was borrowed.');
    expect(statusOf('Home office')).toBe('REJECTED');
    await press(page, 'Back');
    await expect(button(page, /Home office/)).toBeHidden();

    await button(page, /Salaries tax/).click();
    await press(page, 'Repay early');
    await expect(button(page, 'Repay now')).toBeEnabled();
    await press(page, 'Cancel');
    await press(page, 'Repay early');
    await practice.addFault({ kind: 'drop', operation: 'RepayLoanEarly' });
    await press(page, 'Repay now');
    await phone.passTimeUntil(button(page, 'Try again'));
    expect(statusOf('Salaries tax')).toBe('ACTIVE');
    await press(page, 'Try again');
    await see(page, 'We’re processing your repayment');
    await press(page, 'Done');
    await see(page, 'Originally borrowed');
    await press(page, 'Back');

    const transfer = loanNamed(bank, CAST.daniel.id, 'Summit Card');
    const accountIds = [transfer.creditAccountId ?? '', mainAccountOf(bank, CAST.daniel.id).id];
    const before = accountIds.map((id) => balanceOf(bank, id, 'HKD'));
    const { totalAmount } = earlyRepaymentQuoteOf(bank, transfer);
    await button(page, /Summit Card/).click();
    await press(page, 'Repay early');
    await page.getByRole('radio', { name: /Kiv Credit/ }).click();
    await press(page, 'Next');
    await press(page, 'Repay now');
    await phone.passTimeUntil(page.getByText('All paid off'));
    const paid = accountIds.map((id, place) => before[place]?.minus(balanceOf(bank, id, 'HKD')).toFixed());
    expect(paid).toEqual([totalAmount, '0']);
  },
);
