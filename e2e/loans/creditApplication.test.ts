/*
 * Takes customers through applying for credit, sending documents, changing the limit and going on
 * to a loan. The helper apply brings a phone up to the point where the application is sent and
 * confirmed by SMS; what the bank decides is left to the journey. Decisions come with time, so the
 * journeys move the clock on until the expected text shows. Some reach into the bank's live
 * account object to change its state between two presses, and have to put it back before they go
 * on.
 */
import assert from 'node:assert/strict';
import { expect, type Page } from '@playwright/test';
import { mainAccountOf } from '../../bank/accounts/accounts.ts';
import { balanceOf } from '../../bank/activities/ledger.ts';
import { applicationsOf } from '../../bank/credit/applications.ts';
import { findLiveCreditAccount } from '../../bank/credit/creditAccounts.ts';
import { CAST } from '../../bank/customer/cast.ts';
import type { FaultInput } from '../../bank/frame/faults.ts';
import { takeSignUpLoan } from '../onboarding/takeSignUpLoan.ts';
import { button, press, see } from '../support/controls.ts';
import { addDocument, submitDocuments } from '../support/documents.ts';
import { journey, type Phone } from '../support/phone.ts';
import { passNextStepUpBySms, passStepUpBySms, stepUpDialog } from '../support/stepUp.ts';

/**
 * Gives back a locator without waiting for it, so that passTimeUntil can move the clock until it
 * shows. Text on hidden screens does not count.
 */
const shown = (page: Page, text: string) => page.getByText(text).filter({ visible: true }).first();

/**
 * Ends as soon as the SMS code is passed, with the decision still open. A fault is added after the
 * dialog has appeared, so it cannot fall on a request made before that.
 */
async function apply(phone: Phone, income: string, fault?: FaultInput) {
  const { page } = phone;
  await phone.open('CreditAccountCreationHome');
  await press(page, 'Apply now');
  await page.getByRole('textbox', { name: 'Monthly income' }).fill(income);
  await page.getByRole('checkbox', { name: /I accept the Key Facts/ }).click();
  // Accepting the Key Facts is not enough: the button stays disabled until the consent to the
  // record check is given too. The double click that follows must still lead to one application.
  await expect(button(page, 'Submit application')).toBeDisabled();
  await page.getByText('may check my record').click();
  await button(page, 'Submit application').dblclick();
  await stepUpDialog(page).waitFor();
  if (fault) await phone.practice.addFault(fault);
  await passStepUpBySms(phone);
}

journey(
  'an application is made once over a lost answer, and a refused document is sent again',
  { customer: 'ben', clock: true, expectedErrors: /Failed to load|fetch|Network/i },
  async (phone) => {
    const { page, bank, practice } = phone;
    await apply(phone, '90000', { kind: 'lost', operation: 'ApplyForCredit' });
    await press(page, 'Try again');
    await phone.passTimeUntil(button(page, 'Upload documents'));
    expect(applicationsOf(bank, CAST.ben.id)).toHaveLength(1);

    await press(page, 'Upload documents');
    await addDocument(page, 'Proof of income', 'Latest payslip', '100% pay.pdf');
    await expect(button(page, 'Submit documents')).toBeDisabled();
    await addDocument(page, 'Proof of address', 'Latest utility bill', 'blurry.pdf');
    // The second file is cut off. The next go sends that one alone.
    let posts = 0;
    // Requests one and two belong to the first go, and the second is aborted. The next go adds one
    // more, which makes three; sending both files again would make four. The answer lost on
    // submitting must not cause another upload either.
    await page.route('**/uploads*', (route) => (++posts === 2 ? route.abort() : route.continue()));
    await submitDocuments(page);
    await see(page, 'Your documents weren’t sent');
    await button(page, /^(OK|Got it|Close)$/).click();
    await practice.addFault({ kind: 'lost', operation: 'SubmitCreditDocuments' });
    await submitDocuments(page);
    await see(page, 'Documents received');
    expect(posts).toBe(3);
    await press(page, 'Got it');

    await phone.passTimeUntil(shown(page, 'We couldn’t read it clearly.'));
    await press(page, 'Upload documents');
    // The refusal concerns the blurry file alone, so the proof of income stays and one new
    // document is enough.
    await expect(page.getByRole('group', { name: 'Proof of income' })).toContainText('Uploaded');
    await addDocument(page, 'Proof of address', 'Latest utility bill', 'bill.pdf');
    await submitDocuments(page);
    await press(page, 'Got it');
    await phone.passTimeUntil(shown(page, 'Kiv Credit is yours'));
    // Ben has not activated his card yet.
    expect(findLiveCreditAccount(bank, CAST.ben.id)?.creditLimit).toBe('20000');
  },
);

journey(
  'a declined customer corrects their income or waits 90 days, and an approved one has credit',
  { customer: 'ben', clock: true },
  async (phone) => {
    const { page } = phone;
    // One cent below 8,000, the income with which Henry is approved further down for a limit of
    // 16,000, twice that sum. This refusal lets Ben apply again at once.
    await apply(phone, '7999.99');
    await phone.passTimeUntil(shown(page, 'you can apply again at once'));
    await press(page, 'Back to home');
    await apply(phone, '33000');
    // Laid while the second application is waiting and before the clock moves, so that it shapes
    // the decision still to come.
    await phone.practice.scenario('ben', 'credit-waitlisted');
    await phone.passTimeUntil(shown(page, 'You can apply again from'));
    // A screen reader goes on from the decision, which has come by itself.
    await expect(page.getByRole('heading', { name: 'We can’t offer you credit right now' })).toBeFocused();
    await press(page, 'Back to home');
    await phone.open('CreditAccountCreationHome');
    await see(page, /apply again/);
    await expect(button(page, 'Apply now')).toHaveCount(0);

    const henry = await phone.otherPhone({ customer: 'henry', clock: true });
    await apply(henry, '8000');
    await henry.passTimeUntil(shown(henry.page, 'Your credit limit is 16,000.00 HKD.'));
    await expect(henry.page.getByRole('heading', { name: 'Kiv Credit is yours' })).toBeFocused();
    // Who has read that is not welcomed once more on the account's own page.
    await press(henry.page, 'Open Kiv Credit');
    await see(henry.page, 'Available credit');
    await expect(henry.page.getByText('Kiv Credit is ready')).toHaveCount(0);
    await press(henry.page, 'Statements');
    await see(henry.page, 'Next statement date');
  },
);

journey(
  'Emily sets her limit, takes the bank’s offer and asks for more',
  { customer: 'emily', clock: true, expectedErrors: /FORBIDDEN/ },
  async (phone) => {
    const { page, bank } = phone;
    const limit = () => findLiveCreditAccount(bank, CAST.emily.id)?.creditLimit;
    // A locator is looked up afresh at each use, so this one serves the screens that follow as
    // well; last picks the later field where several are present.
    const field = page.getByRole('textbox', { name: 'New credit limit' }).last();
    await phone.open('CreditLimitManage');
    await field.fill('81000');
    await see(page, 'From 5,000.00 HKD to 80,000.00 HKD');
    // A limit whose answer was lost is set again after another one, and is no repetition then.
    await field.fill('80000');
    await press(page, 'Set new limit');
    await stepUpDialog(page).waitFor();
    await phone.practice.addFault({ kind: 'lost', operation: 'CreditAccountLimitIncreaseRequest' });
    await passStepUpBySms(phone);
    await press(page, 'Check later');
    await phone.passTime(5000);
    // Going down from 80,000 to 70,000 asks for no SMS code, but going up to 80,000 again does.
    // The second request for 80,000 must be carried out and not taken for the one whose answer was
    // lost. The field also accepts the comma.
    for (const amount of ['70,000', '80,000']) {
      await phone.open('CreditLimitManage');
      await field.fill(amount);
      await press(page, 'Set new limit');
      if (amount === '80,000') await passNextStepUpBySms(phone);
      await phone.passTimeUntil(shown(page, `Your limit is ${amount}.00 HKD`));
      await press(page, 'Done');
    }

    const account = findLiveCreditAccount(bank, CAST.emily.id);
    assert.ok(account);
    await phone.open('CreditLimitManage');
    await field.fill('5000');
    await press(page, 'Set new limit');
    // The order matters here. The request for 5,000 must have reached the bank before a hold of
    // 9,000 appears, as the limit would then lie below what is held and is refused on the
    // decision. The hold is deleted afterwards so that it does not weigh on the limits set later.
    await expect.poll(() => account.requestedLimit?.amount).toBe('5000');
    account.loanHolds.meanwhile = '9000';
    await phone.passTimeUntil(shown(page, 'We can’t set this limit'));
    await press(page, 'Choose your limit');
    await see(page, 'Set new limit');
    delete account.loanHolds.meanwhile;

    // The callback runs after the amount is filled in and right before the press, so the offer can
    // vanish while she is looking at it. Without a callback the offer is simply taken.
    async function takeOffer(answerElsewhere?: () => void) {
      await press(page, 'Next');
      await press(page, 'Yes, choose a limit');
      await see(page, 'How high?');
      await field.fill('100000');
      answerElsewhere?.();
      await button(page, 'Set new limit').last().click();
    }
    const offer = account.portfolioReview;
    await phone.open('CreditLimitManage');
    await press(page, 'See the offer');
    await takeOffer(() => Object.assign(account, { portfolioReview: undefined }));
    await see(page, 'There’s no offer right now');
    await press(page, 'Got it');
    // The offer kept from before is put back, so that the second try can succeed.
    Object.assign(account, { portfolioReview: offer });
    await phone.open('CreditPortfolioReview');
    await takeOffer();
    await passNextStepUpBySms(phone);
    await see(page, 'Your limit is 100,000.00 HKD');
    expect(limit()).toBe('100000');
    await press(page, 'Done');
    // She has taken only part of it, and can have the rest later.
    await field.fill('120000');
    await press(page, 'Set new limit');
    await passNextStepUpBySms(phone);
    await phone.passTimeUntil(shown(page, 'Your limit is 120,000.00 HKD'));
    await press(page, 'Done');

    await phone.open('CreditLimitManage');
    await press(page, 'Ask for more');
    await page.getByText('may check my record').click();
    await button(page, 'Apply').click();
    await passNextStepUpBySms(phone);
    await press(page, 'Upload documents');
    await addDocument(page, 'Proof of income', 'Latest payslip', 'pay.pdf');
    await submitDocuments(page);
    await press(page, 'Got it');
    await phone.passTimeUntil(shown(page, 'Your limit is 180,000.00 HKD'));
  },
);

journey(
  'the approval of credit leads on to the loan that was asked for at sign-up',
  { customer: 'ben', clock: true, prepare: ({ practice }) => practice.scenario('ben', 'loan-signup-pending') },
  async (phone) => {
    const { page, bank } = phone;
    const cash = () => balanceOf(bank, mainAccountOf(bank, CAST.ben.id).id, 'HKD');
    const before = cash();
    await phone.open('CreditApprovedNotificationLoadingScreen');
    await see(page, '30,000.00 HKD');
    // The callback is handed to takeSignUpLoan and checks that 12 months is already chosen.
    // Afterwards the balance must have risen by the 30,000 shown on the first screen, no more and
    // no less.
    await takeSignUpLoan(phone, () => expect(page.getByRole('radio', { name: /^12 months/ })).toBeChecked());
    expect(cash().minus(before).toFixed()).toBe('30000');
    await press(page, 'Continue');
    await expect(page.getByText('You’re all set')).toHaveCount(0);
  },
);

journey(
  'a slow decision hands over to the state of the application, but not from under a screen that lies over it',
  { customer: 'ben', clock: true },
  async (phone) => {
    await apply(phone, '33000');
    // The form has to be gone before another screen is laid over the wait for the decision.
    await expect(button(phone.page, 'Submit application')).toHaveCount(0);
    await phone.open('SettingsLimits');
    await see(phone.page, 'Limits');
    // In these 15 seconds the wait gives way to the state of the application, but underneath:
    // Limits must stay in front, and Back then shows the review. After 45 more seconds the
    // approval appears there.
    await phone.passTime(15_000);
    await see(phone.page, 'Limits');
    await button(phone.page, 'Back').click();
    await see(phone.page, 'We’re reviewing your application');
    await phone.passTime(45_000);
    await see(phone.page, 'Kiv Credit is yours');
  },
);
