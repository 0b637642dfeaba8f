import { expect, type Page } from '@playwright/test';
import { mainAccountOf } from '../../bank/accounts/accounts.ts';
import { activitiesOf } from '../../bank/activities/activities.ts';
import { balanceOf } from '../../bank/activities/ledger.ts';
import { referenceNumberOf } from '../../bank/activities/listing.ts';
import { statementOf } from '../../bank/credit/billing.ts';
import { findLiveCreditAccount } from '../../bank/credit/creditAccounts.ts';
import { CAST } from '../../bank/customer/cast.ts';
import { loansOf, outstandingPrincipalOf } from '../../bank/loans/accounts/loans.ts';
import { loansToTopUp } from '../../bank/loans/borrowing/mayBorrow.ts';
import { borrowerOf } from '../../bank/loans/card/borrowers.ts';
import { eligiblePurchasesOf } from '../../bank/loans/splits/purchases.ts';
import { button, press, see } from '../support/controls.ts';
import { findBorrowingEntrance } from '../support/hubs.ts';
import { confirmLoan, fillIn, nameAndAgree } from '../support/loanSteps.ts';
import { journey } from '../support/phone.ts';

const field = (page: Page, name: string) => page.getByRole('textbox', { name });
const price = (page: Page) => page.getByTestId('loanIllustration');

journey(
  'Ada splits a promoted purchase and her statement, each once',
  { customer: 'ada', clock: true },
  async (phone) => {
    const { page, bank, practice } = phone;
    const newLoans = () => loansOf(bank, CAST.ada.id).slice(1);
    const laptop = eligiblePurchasesOf(bank, CAST.ada.id).find((purchase) => 'enrichment' in purchase);
    await phone.open('SplitPurchaseLoc', {
      transactionReferenceNumber: laptop && referenceNumberOf(laptop),
      promotionId: 'CIRCUIT_T1',
    });
    await press(page, 'Next');
    await see(page, 'We’ll pay 3,680.00 HKD back into your main account.');
    await page.getByRole('radio', { name: /6 months/ }).click();
    await press(page, 'Next');
    await see(page, 'Give your loan a name');
    await press(page, 'Back');
    await see(page, 'No interest, no one-time fee');
    await press(page, 'Next');
    await nameAndAgree(page);
    await confirmLoan(phone, { kind: 'lost', operation: 'SubmitApplicationForSplitPurchaseLoan' });
    await phone.passTimeUntil(page.getByText('You can split another 12,000.00 HKD'));
    expect(newLoans()).toMatchObject([{ name: 'Circuit Lane', pricing: { tenor: 6, totalRepaymentAmount: '3680' } }]);
    await press(page, 'Done');

    await phone.open('SplitStatementLoc');
    await press(page, 'Next');
    await see(page, 'You can split up to');
    await press(page, 'Next');
    await field(page, 'Amount to split').fill('11000.01');
    await see(page, 'Enter an amount from 1,000 HKD to 11,000 HKD.');
    await expect(button(page, 'Next')).toBeDisabled();
    await field(page, 'Amount to split').fill('9000');
    await expect(price(page)).toContainText('772.50');
    await press(page, 'Next');
    await nameAndAgree(page, 'Sofa');
    await practice.addFault({ kind: 'lost', operation: 'SubmitApplicationForSplitStatementLoan' });
    await press(page, 'Confirm and apply');
    await phone.passTimeUntil(page.getByText('Your statement is split'));
    await see(page, '2,000.00 HKD of this statement is still to pay');
    const line = findLiveCreditAccount(bank, CAST.ada.id);
    expect(line && statementOf(bank, line)?.remaining.toFixed()).toBe('2000');
    expect(newLoans()).toHaveLength(2);
    await press(page, 'Done');
    // Her rule pays the minimum, of which nothing is left.
    await see(page, 'Repay the rest later?');

    const record = activitiesOf(bank, CAST.ada.id).find(
      (activity) => 'loanName' in activity && activity.loanName === 'Sofa',
    );
    await phone.open('ActivityDetail', { activityId: record?.id ?? '' });
    await see(page, 'View loan');
    await expect(page.getByText(/^-9,000\.00/)).toHaveCount(0);
  },
);

journey(
  'each hard case of a split purchase ends on its own page',
  { customer: 'carmen', clock: true },
  async (phone) => {
    const { page, practice } = phone;
    await practice.scenario('carmen', 'purchases-to-split');
    async function split(merchant: string, outcome: string) {
      await page.getByRole('checkbox', { name: merchant }).click();
      await press(page, 'Next');
      await see(page, 'Repay over');
      await press(page, 'Next');
      await nameAndAgree(page);
      await press(page, 'Confirm and apply');
      await phone.passTimeUntil(page.getByText(outcome));
    }
    async function start() {
      await phone.open('SplitPurchaseLoc');
      await press(page, 'Next');
    }

    await start();
    await split('Canton Cycles', 'Split into instalments');
    await press(page, 'Explore');
    await expect(async () => {
      await page.getByRole('checkbox').last().scrollIntoViewIfNeeded();
      await expect(page.getByRole('checkbox')).toHaveCount(24, { timeout: 500 });
    }).toPass();
    await split('Peak Optical', 'We can’t split this right now');
    await press(page, 'Got it');
    await start();
    await split('Seaview Hotel', 'Waiting for the merchant');
    await press(page, 'Done');
    await start();
    await split('Tram Stop Cameras', 'We’re setting up your instalments');
    await press(page, 'Done');
    await start();
    await split('Pebble Audio', 'You have too many loans');
  },
);

for (const [route, operation, total] of [
  ['CreditBalanceTransfer', 'SubmitBalanceTransferApplication', '9259.2'],
  ['PaymentHolidaysForBalanceTransfer', 'SubmitPaymentHolidaysApplication', '9225'],
] as const) {
  journey(`${route}: a rejected bill is corrected, then paid once`, { customer: 'ada', clock: true }, async (phone) => {
    const { page, bank } = phone;
    async function enterAccount(billAccount: string) {
      await field(page, 'Shroff account number').fill(billAccount);
      await page.getByText('I have checked this number').click();
      await press(page, 'Next');
    }

    await phone.open(route);
    await press(page, 'Next');
    await expect(page.getByRole('radio', { name: /^Summit Card/ }).first()).toBeDisabled();
    await page.getByRole('radio', { name: 'Inland Revenue', exact: true }).click();
    await press(page, 'Next');
    await press(page, 'Bill type');
    await page.getByText('Property tax').click();
    await press(page, 'Next');
    await field(page, 'Amount to pay').fill('90000');
    await see(page, /Enter up to 2\d,000\sHKD/);
    await field(page, 'Amount to pay').fill('9000');
    await press(page, 'Next');
    await see(page, 'Repay over');
    await press(page, 'Next');
    await enterAccount('77001201');
    await see(page, 'The merchant didn’t accept this account');
    await press(page, 'OK');
    await enterAccount('77001203');
    await nameAndAgree(page);
    await press(page, 'Confirm and apply');
    await press(page, 'Go back');

    await enterAccount('77001234');
    await see(page, 'Give your loan a name');
    await press(page, 'Next');
    await see(page, 'Before you borrow');
    await press(page, 'Next');
    await confirmLoan(phone, { kind: 'lost', operation });
    await phone.passTimeUntil(page.getByText('Your bill is paid'));
    expect(loansOf(bank, CAST.ada.id).slice(1)).toMatchObject([
      { bill: { billAccount: '77001234', billTypeCode: '02' }, pricing: { totalRepaymentAmount: total } },
    ]);
  });
}

journey(
  'a top-up pays off Daniel’s cash loans and gives him the rest',
  { customer: 'daniel', clock: true, prepare: ({ practice }) => practice.scenario('daniel', 'loans-paid') },
  async (phone) => {
    const { page, bank } = phone;
    const cash = () => balanceOf(bank, mainAccountOf(bank, CAST.daniel.id).id, 'HKD');
    const old = loansToTopUp(bank, CAST.daniel.id);
    const expected = old.reduce((rest, loan) => rest.minus(outstandingPrincipalOf(loan)), cash().plus(90_000));
    const paidOut = expected.minus(cash()).toNumber().toLocaleString('en', { minimumFractionDigits: 2 });

    await phone.open('TopUpLoc');
    await press(page, 'Next');
    await press(page, 'My other debts have changed');
    await see(page, 'Do you repay other debts?');
    await press(page, 'Back');
    await field(page, 'New loan amount').fill('90000');
    await expect(price(page)).toContainText(paidOut);
    await press(page, 'Next');
    await see(page, `${paidOut} HKD goes into your main account.`);
    await press(page, 'Next');
    await fillIn(page, 'Bigger kitchen');
    await confirmLoan(phone, { kind: 'lost', operation: 'SubmitTopUpLoanApplication' });
    await phone.passTimeUntil(page.getByText('Your top-up is done'));
    await see(page, `${paidOut} HKD`);
    expect(old.map(({ status }) => status)).toEqual(['CLOSED', 'CLOSED']);
    expect(cash().toFixed()).toBe(expected.toFixed());
  },
);

journey(
  'a top-up from the hub asks for debts and job, and the old loans stay while it is not granted',
  { customer: 'daniel', clock: true, prepare: ({ practice }) => practice.scenario('daniel', 'loans-paid') },
  async (phone) => {
    const { page, bank } = phone;
    Object.assign(borrowerOf(bank, CAST.daniel.id), { debts: undefined, isEmploymentOutdated: true });
    const old = loansToTopUp(bank, CAST.daniel.id);
    const start = () => page.getByText('Borrow more, with one monthly payment').click();
    async function choose(amount: string) {
      await press(page, 'Next');
      await field(page, 'New loan amount').fill(amount);
      await press(page, 'Next');
    }
    async function apply(outcome: string) {
      await see(page, 'goes into your main account');
      await press(page, 'Next');
      await fillIn(page, 'More');
      await confirmLoan(phone);
      await phone.passTimeUntil(page.getByText(outcome));
    }

    await (await findBorrowingEntrance(page)).click();
    await start();
    for (const kind of ['secured', 'unsecured']) await page.getByTestId(`debt-${kind}-no`).click();
    await press(page, 'Next');
    await phone.passTimeUntil(page.getByText('More cash, one loan'));
    await choose('166000');
    await press(page, 'Yes, it’s right');
    await apply('Paying on time helps');
    await press(page, 'Got it');

    await start();
    await choose('122000');
    await apply('We need a little more');
    await press(page, 'Next');
    await press(page, 'Not now');
    await see(page, 'Ways to borrow');
    expect(old.map(({ status }) => status)).toEqual(['ACTIVE', 'ACTIVE']);
  },
);
