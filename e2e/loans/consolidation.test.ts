/*
 * Takes the debt consolidation loan through the app as Ben, Emily and Daniel, to a payout, a
 * refusal and a cancelled offer. Small helpers press a button, wait for the next title and answer
 * the questions that come up in more than one journey. The journeys check the screens on the way,
 * and then the bank's own records of loans, applications and balances. Faults and scenarios are
 * laid through practice right before the step that is to meet them, so their place among the
 * presses matters.
 */
import { expect, type Page } from '@playwright/test';
import { mainAccountOf } from '../../bank/accounts/accounts.ts';
import { balanceOf } from '../../bank/activities/ledger.ts';
import { CAST } from '../../bank/customer/cast.ts';
import { loansOf } from '../../bank/loans/accounts/loans.ts';
import { applicationsOf } from '../../bank/loans/personal/applications.ts';
import { choose } from '../onboarding/answerQuestions.ts';
import { button, readAndPress, see } from '../support/controls.ts';
import { addDocument, submitDocuments } from '../support/documents.ts';
import { findBorrowingEntrance } from '../support/hubs.ts';
import { PATIENCE_MS } from '../support/patience.ts';
import { journey, type Phone } from '../support/phone.ts';
import { passStepUpBySms, stepUpDialog } from '../support/stepUp.ts';

/**
 * Playwright refuses to click when a name fits several elements, so the last visible match is
 * taken: where two screens share a button's name, the one later in the document is pressed.
 */
const tap = (page: Page, name: string) => button(page, name).filter({ visible: true }).last().click();

const pick = (page: Page, name: string) => page.getByRole('radio', { name, exact: true }).click();

async function openFromHub(page: Page) {
  await (await findBorrowingEntrance(page)).click();
  await button(page, /^Debt consolidation/)
    .last()
    .click();
}

/**
 * The title to wait for stands before the label, though the press comes first: goOn(page, 'Looking
 * good', 'Agree and check') presses Agree and check, then waits for Looking good. That wait keeps
 * the next press off the screen being left.
 */
async function goOn(page: Page, title: string, label = 'Next') {
  await tap(page, label);
  await see(page, title);
}

/**
 * Both documents have a button of the same name. Waiting for the second title keeps the second
 * press off the first document.
 */
async function agree(page: Page) {
  await see(page, 'Key Facts Statement');
  await readAndPress(page, 'I agree');
  await see(page, 'Personal loan terms');
  await readAndPress(page, 'I agree');
}

async function resumeUntilDebts(page: Page) {
  await see(page, 'Welcome back');
  await tap(page, 'Next');
  await goOn(page, 'Where do you work?', 'Yes, it’s right');
  await page.getByLabel('Office phone').fill('28881234');
  await choose(page, 'Building, estate or street', 'Lotus Building', 'lotus');
  await page.getByLabel('Flat').fill('C');
  await page.getByLabel('Floor').fill('9');
  await goOn(page, 'A little more about you');
  await pick(page, 'Married');
  await goOn(page, 'What do you owe elsewhere?');
}

/**
 * Plays the tap on a notification. A further page in the same browser context lists the pushes,
 * and the first with this text is opened from there. The caller still has to wait for the screen
 * it leads to.
 */
async function pressPush({ page, context }: Phone, text: string) {
  const practicePage = await context.newPage();
  await practicePage.goto('/practice');
  await practicePage
    .getByRole('listitem')
    .filter({ hasText: text })
    .getByRole('button', { name: 'Open in the app' })
    .first()
    .click();
  await page.bringToFront();
}

journey(
  'Ben applies for a consolidation over two visits, and takes a smaller offer over a lost answer',
  { customer: 'ben', expectedErrors: /net::|Failed to|Network/i },
  async (phone) => {
    const { page, practice, bank } = phone;
    const balance = () => balanceOf(bank, mainAccountOf(bank, CAST.ben.id).id, 'HKD');
    const before = balance();

    await openFromHub(page);
    await see(page, 'Many debts, one repayment');
    await tap(page, 'Start application');
    await agree(page);
    await page.getByLabel('Loan amount (HKD)').fill('9999');
    // What the field says once it is left moves nothing away from the press, not even from one at the edge.
    const term = page.getByRole('radio', { name: /^48/ });
    await term.click({ position: { x: 20, y: 4 } });
    await expect(term).toBeChecked();
    await see(page, /10,000.*2,000,000/);
    await page.getByLabel('Loan amount (HKD)').fill('44000');
    await goOn(page, 'You have too many loans');
    await tap(page, 'OK');
    await page.getByLabel('Loan amount (HKD)').fill('100000');
    await see(page, /2,263\.3\d/);
    await practice.addFault({ kind: 'slow', operation: 'SaveBalconDraft', ms: 1500 });
    await tap(page, 'Next');
    // The draft is still being saved, slowed by 1.5 seconds, when the field changes to 900,000.
    // What stood there at the press of Next has to win, so the summary must begin with 100,000.
    await page.getByLabel('Loan amount (HKD)').fill('900000');
    await see(page, 'Tell us about your home');
    await pick(page, 'Rented');
    await goOn(page, 'Is this right so far?');
    await see(page, /^100,000/);
    await goOn(page, 'Looking good', 'Agree and check');

    await tap(page, 'More');
    await goOn(page, 'Leave the application?', 'Finish later');
    await tap(page, 'Leave');
    await expect(page.getByText('Looking good')).toHaveCount(0);
    await openFromHub(page);
    await resumeUntilDebts(page);
    await page.getByTestId('debt-secured').getByText('No', { exact: true }).click();
    await page.getByTestId('debt-unsecured').getByText('No', { exact: true }).click();
    await page.getByLabel('Rent, each month').fill('9000');
    await tap(page, 'Next');
    await pick(page, 'Studies');
    await goOn(page, 'Check and submit');
    for (const text of [/100,000\.00/, '+852 28881234', '9000 HKD']) await see(page, text);

    // The answer gets lost, yet one application must come of it. toMatchObject compares the length
    // of an array too, so a second one made by a repeat would fail the check below.
    await practice.addFault({ kind: 'lost', operation: 'SubmitPersonalLoanApplication' });
    await goOn(page, 'Application submitted', 'Submit application');
    await goOn(page, 'You applied for', 'View progress');
    expect(applicationsOf(bank, CAST.ben.id)).toMatchObject([{ status: 'IN_PROGRESS', purpose: 'STUDIES' }]);

    await practice.scenario('ben', 'consolidation-approved');
    await see(page, 'Your offer is ready');
    await goOn(page, 'Summit Card', 'Review');
    // Of the 80,000 lent, 7,999.50 reaches the main account and the other 72,000.50 does not show
    // in its balance. The journey's last two checks hold the bank to both figures.
    await see(page, /7,999\.50/);
    await tap(page, 'Accept offer');
    await tap(page, 'Yes, borrow');
    await stepUpDialog(page).waitFor();
    // Laid once the dialog is up, the fault cannot be spent on an earlier request and is left for
    // the acceptance that follows the code.
    await practice.addFault({ kind: 'lost', operation: 'AcceptPersonalLoanOffer' });
    await passStepUpBySms(phone);
    await see(page, 'Your loan is paid out');
    await goOn(page, 'Autopay', 'View loan');
    expect(loansOf(bank, CAST.ben.id)).toMatchObject([{ principal: '80000', status: 'ACTIVE' }]);
    expect(balance().minus(before).toFixed()).toBe('7999.5');
  },
);

journey(
  'Emily is called back to her draft, changes its amount at the end and is declined',
  { customer: 'emily', pushes: true },
  async (phone) => {
    const { page, practice, bank } = phone;
    // One scenario makes a repayment overdue, the other leaves a draft to return to. The push
    // about the draft therefore meets the overdue notice first, until credit-repaid clears the
    // way.
    await practice.scenario('emily', 'dpd-14');
    await practice.scenario('emily', 'consolidation-next');
    await pressPush(phone, 'Your debt consolidation is saved');
    await see(page, 'A repayment is overdue');
    await see(page, 'Repay now');
    await tap(page, 'Close');
    await tap(page, 'Not now');
    await practice.scenario('emily', 'credit-repaid');
    // Within two seconds the same push counts as one press that the phone has reported twice, and opens nothing.
    await expect(async () => {
      await pressPush(phone, 'Your debt consolidation is saved');
      await expect(page.getByText('Welcome back').filter({ visible: true })).toBeVisible({ timeout: 5000 });
    }).toPass({ timeout: PATIENCE_MS });
    await resumeUntilDebts(page);
    await page.getByTestId('debt-secured').getByText('Yes', { exact: true }).click();
    await page.getByRole('textbox', { name: 'Monthly repayment' }).fill('32000.01');
    await page.getByTestId('debt-unsecured').getByText('No', { exact: true }).click();
    await page.getByLabel('Rent, each month').fill('9000');
    await tap(page, 'Next');
    // Ben, who gives rent alone, goes straight from Next to the purpose. Here 32,000.01 a month
    // stands beside the rent of 9,000, and a question has to be answered with Yes in between.
    await button(page, /^Yes, /)
      .last()
      .click();
    await pick(page, 'Clearing other debts');
    await goOn(page, 'Check and submit');

    // Edit leads back to the amount, and from there forward through home and summary to the check.
    // The questions about debts do not come a second time.
    await page.getByText('Edit', { exact: true }).click();
    await page.getByLabel('Loan amount (HKD)').fill('11000');
    await expect(button(page, 'Back')).toHaveCount(0);
    await goOn(page, 'Tell us about your home');
    await goOn(page, 'Is this right so far?');
    await goOn(page, 'We can’t offer you this loan now', 'Agree and check');
    await tap(page, 'Close');
    await expect(page.getByText('We can’t offer you this loan now')).toHaveCount(0);
    expect(applicationsOf(bank, CAST.emily.id)).toMatchObject([{ principal: '11000', status: 'TERMINATED' }]);
  },
);

journey(
  'Daniel sends his documents again, cancels in spite of an offer, and changes his autopay',
  { customer: 'daniel', pushes: true, clock: true },
  async (phone) => {
    const { page, practice, bank } = phone;
    const loans = loansOf(bank, CAST.daniel.id).length;
    // This is the bank's own loan object, the first whose repayFrom is null. The journey's last
    // line reads the same object again without a new lookup, and by then null must have become
    // undefined.
    const overdue = loansOf(bank, CAST.daniel.id).find(({ repayFrom }) => repayFrom === null);

    await openFromHub(page);
    await see(page, 'We couldn’t read it clearly.');
    await tap(page, 'Upload');
    await addDocument(page, 'Proof of income', 'Latest payslip', 'pay.pdf');
    await addDocument(page, 'Proof of address', 'Latest utility bill', 'bill.pdf');
    await submitDocuments(page);
    await tap(page, 'Got it');
    await phone.passTimeUntil(page.getByText('Your offer is ready').filter({ visible: true }));

    await pressPush(phone, 'We can offer you');
    await see(page, 'Good news, you’re approved');
    await goOn(page, 'Where the money goes', 'Review offer');
    await tap(page, 'Back');
    await tap(page, 'More');
    await goOn(page, 'Cancel this application?', 'Cancel application');
    await practice.addFault({ kind: 'lost', operation: 'CancelPersonalLoanApplication' });
    await goOn(page, 'Application cancelled', 'Yes, cancel it');
    await tap(page, 'Done');
    // The same push is now out of date, and has to lead to the cancelled application instead of
    // the offer.
    await pressPush(phone, 'We can offer you');
    await see(page, 'This offer is no longer open');
    await goOn(page, 'Application cancelled', 'View application');
    await tap(page, 'Done');
    expect(loansOf(bank, CAST.daniel.id)).toHaveLength(loans);

    await page.getByTestId('YourLoans').click();
    await button(page, /1,600\.80/).click();
    await goOn(page, 'Repay from your main account', 'Change autopay');
    // Unlike the lost answers above, this fault ends in a message that the change failed. One
    // request uses it up, so the second press of the same button succeeds.
    await practice.addFault({ kind: 'drop', operation: 'RegisterLoanAutopayMethod' });
    await goOn(page, 'We couldn’t change your autopay', 'Use my main account');
    await goOn(page, 'Autopay changed', 'Use my main account');
    await goOn(page, 'Main account', 'Done');
    await expect(button(page, 'Change autopay')).toHaveCount(0);
    expect(overdue).toMatchObject({ repayFrom: undefined });
  },
);
