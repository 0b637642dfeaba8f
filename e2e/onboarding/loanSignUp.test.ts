import { expect } from '@playwright/test';
import { mainAccountOf } from '../../bank/accounts/accounts.ts';
import { balanceOf } from '../../bank/activities/ledger.ts';
import { CAST } from '../../bank/customer/cast.ts';
import { press, see } from '../support/controls.ts';
import { waitForHome } from '../support/loginChecks.ts';
import { journey, type Phone } from '../support/phone.ts';
import { reviewAsIris } from './applicant.ts';
import { acceptTerms, applicantOf, fillContact, secureApplication } from './applying.ts';
import { agreeToCreditTerms, goOnToReview } from './roads.ts';
import { takeSignUpLoan } from './takeSignUpLoan.ts';

const asIris = { customer: 'iris', loggedIn: false, clock: true, pushes: true } as const;

async function submit(phone: Phone, outcome: string) {
  await agreeToCreditTerms(phone);
  await press(phone.page, 'Submit application');
  await phone.passTimeUntil(phone.page.getByText(outcome));
}

async function submitAsIris(phone: Phone, ending: string, outcome: string) {
  const loan = { status: 'PENDING', tenor: 12, principalAmount: '30000' } as const;
  const iris = await reviewAsIris(phone, ending, { journeyType: 'LOAN', creditConsent: true, loan });
  // She is past the step that registers the phone for pushes.
  iris.pushNotification = { token: 'iris', channel: 'GCM' };
  iris.preferences.pushEnabled = true;
  await submit(phone, outcome);
}

async function goHome({ page }: Phone, label: string) {
  await press(page, label);
  await press(page, 'Not now');
  await press(page, 'Close');
  await press(page, 'No, thanks');
  await waitForHome(page);
}

const loanOfIris = ({ bank }: Phone) => bank.state.applications[CAST.iris.id]?.loan?.status;

journey('a newcomer opens an account with a loan, and is paid what they asked for', { clock: true }, async (phone) => {
  const { page, bank } = phone;
  await press(page, 'Open with a loan');
  await see(page, '1,067.20 HKD');
  await press(page, 'Continue');
  await acceptTerms(page, 'Hong Kong ID card');
  // This number would get only 20,000 before the card is activated, which is less than the loan.
  await fillContact(page, '61234508');
  await secureApplication(phone);
  await goOnToReview(phone);
  await submit(phone, 'Your account and credit are ready');
  await see(page, '24,000.00 HKD');

  await takeSignUpLoan(phone, () => see(page, '1,067.20'));
  expect(balanceOf(bank, mainAccountOf(bank, applicantOf(phone).id).id, 'HKD').toFixed()).toBe('24000');
  await goHome(phone, 'Continue');
});

journey('an applicant whose credit is declined gets the account without the loan', asIris, async (phone) => {
  await submitAsIris(phone, '06', 'We can’t offer you credit or a loan');
  await see(phone.page, /\d{3}-\d{3}-\d{3}/);
  expect(loanOfIris(phone)).toBe('REJECTED');
  await goHome(phone, 'Done');
});

journey('an applicant whose credit needs documents is led to them from home', asIris, async (phone) => {
  await submitAsIris(phone, '10', 'we need a few documents');
  await goHome(phone, 'Done');
  await press(phone.page, 'Upload documents');
  await see(phone.page, 'Upload your documents');
});

journey('credit that is decided later is announced by a push, and the loan can be put off', asIris, async (phone) => {
  const { page, context } = phone;
  await submitAsIris(phone, '07', 'We’re still checking your credit and loan');
  await see(page, '30,000.00 HKD');
  await goHome(phone, 'Done');

  await phone.practice.advanceClock({ minutes: 3 });
  const practicePage = await context.newPage();
  await practicePage.goto('/practice');
  await practicePage.getByRole('button', { name: 'Open in the app' }).first().click();
  await page.bringToFront();
  await see(page, 'Your account and credit are ready');
  await see(page, '30,000.00 HKD');
  await press(page, 'Get the loan later');
  await press(page, 'Confirm');
  await waitForHome(page);
  await expect.poll(() => loanOfIris(phone)).toBe('POSTPONED');
});
