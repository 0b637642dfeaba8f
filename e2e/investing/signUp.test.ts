/*
 * Opens investment accounts from the first question to the signature, with the interruptions that
 * customers meet: leaving midway, answers changed elsewhere, lost or slow replies, and an approval
 * that the app hasn't heard of. Shared helpers give the long runs of answers, so the journeys
 * spell out just the steps that differ. Each one checks the screen, and several also check the
 * bank's account record, since a lost reply makes the two disagree for a while.
 */
import assert from 'node:assert/strict';
import { expect, type Page } from '@playwright/test';
import { CAST } from '../../bank/customer/cast.ts';
import { approveInvestmentAccount } from '../../bank/investments/signUp/approveInvestmentAccount.ts';
import { investmentAccountOf } from '../../bank/investments/signUp/investmentAccounts.ts';
import { pickTravelRecord } from '../onboarding/answerQuestions.ts';
import { button, pick, press, see } from '../support/controls.ts';
import { agreeToInvesting, answerInvestorQuestions, sign } from '../support/investingSignUp.ts';
import { journey } from '../support/phone.ts';

const next = (page: Page) => button(page, 'Next').click();
/**
 * A click toggles, so on a box that is already ticked this would take the tick away.
 */
const tick = (page: Page, name: RegExp) => page.getByRole('checkbox', { name }).click();

journey(
  'Ben applies, leaves, comes back, and opens one account over a lost answer',
  { customer: 'ben' },
  async (phone) => {
    const { page, practice, bank } = phone;
    // Looks the account up at each call, as there is none until the bank has opened it.
    const account = () => investmentAccountOf(bank, CAST.ben.id);
    await phone.open('InvestmentsSignupPendingStack');
    await answerInvestorQuestions(page);
    await see(page, 'Which markets do you want to trade?');

    await button(page, 'More').click();
    await press(page, 'Finish later');
    await see(page, 'Pick up where you left off');
    // Continuing must lead to the very question that was left, with the earlier answers kept.
    await press(page, 'Continue');
    await see(page, 'Which markets do you want to trade?');
    await tick(page, /United States/);
    await next(page);

    // An answer that is changed from the summary leads back to it.
    await press(page, 'Edit: Your reserves');
    await pick(page, /^No/);
    await next(page);
    // Answering No brings a warning that has to be accepted before the summary shows the new
    // answer.
    await press(page, 'I understand, continue');
    await see(page, 'No. I may need it for everyday expenses.');
    await agreeToInvesting(page);
    await press(page, 'Continue to signature');
    await next(page);

    // A single click leaves at most a dot, which doesn't count as a signature, so the account
    // can't be opened yet.
    await page.getByRole('img', { name: 'Signature area' }).click();
    await see(page, 'Please write your whole signature.');
    await expect(button(page, 'Open my account')).toBeDisabled();
    await sign(page);

    // Another window changes an answer meanwhile, so nothing is signed until it has been read.
    const form = bank.state.investmentForms[CAST.ben.id];
    // Writes into the bank's own form. If there were none, the change would land in a throwaway
    // object and the request to check the details would not appear, which fails the journey at the
    // next steps.
    Object.assign(form ?? {}, { sfcRegisteredEmployerOrLicensedInstitution: true });
    await press(page, 'Open my account');
    await press(page, 'Check my details');
    await press(page, 'Edit: Employer');
    await pick(page, /^No$/);
    await next(page);
    // The changed form has to be confirmed and signed afresh; the earlier signature doesn't carry
    // over.
    await tick(page, /not a US taxpayer/);
    await press(page, 'Continue to signature');
    await next(page);
    await sign(page);
    await practice.addFault({ kind: 'lost', operation: 'CreateInvestmentAccountV3' });
    await button(page, 'Open my account').dblclick();
    await see(page, 'Your investment account is open');
    expect(account()).toMatchObject({ status: 'ACTIVE', usTrading: false });
    // Counts accounts and not just their status, because the double click together with the lost
    // answer could have opened two.
    expect(bank.state.investmentAccounts.filter(({ customerId }) => customerId === CAST.ben.id)).toHaveLength(1);

    await press(page, 'Start investing');
    // The press returns before the bank has noted it, so the record is polled.
    await expect.poll(() => account()?.acknowledgedOnboarding).toBe(true);
  },
);

journey(
  'whoever can’t bring the consent of their employer cancels the application over a lost answer, and begins another',
  { customer: 'ben', expectedErrors: /DeleteInvestmentAccount|NETWORK/i },
  async ({ page, practice, open }) => {
    await practice.scenario('ben', 'invest-submitted');
    await open('InvestmentsStack');
    await see(page, 'Your employer’s consent needed');
    await press(page, 'Cancel application');
    await practice.addFault({ kind: 'lost', operation: 'DeleteInvestmentAccount' });
    // The deletion reaches the bank but its answer doesn't. The app must still find out that the
    // application is gone and offer a new one, which begins at the first question.
    await press(page, 'Yes, cancel it');
    await press(page, 'Open an investment account');
    await see(page, 'About you as an investor');
  },
);

journey(
  'Henry from the mainland brings his travel record and two declarations, and cannot turn back while he signs',
  { customer: 'henry', clock: true },
  async (phone) => {
    const { page, practice, bank } = phone;
    await phone.open('InvestmentsSignupPendingStack');
    await see(page, 'Upload your travel record');
    await pickTravelRecord(page);
    // Whoever leaves during the check finds it again, and sends no second file.
    await button(page, 'Back').click();
    await press(page, 'Continue');
    await phone.passTimeUntil(page.getByText('Travel record accepted'));
    await next(page);
    await answerInvestorQuestions(page);

    await tick(page, /do not hold a Hong Kong identity card/);
    // Both declarations are needed, so one tick leaves Confirm disabled.
    await expect(button(page, 'Confirm')).toBeDisabled();
    await tick(page, /comes from outside the Chinese mainland/);
    await button(page, 'Confirm').click();
    await see(page, 'Which markets do you want to trade?');
    await next(page);
    await agreeToInvesting(page);
    await press(page, 'Continue to signature');
    await next(page);

    await sign(page);
    await practice.addFault({ kind: 'slow', operation: 'CreateInvestmentAccountV3', ms: 2000 });
    await button(page, 'Open my account').click();
    // Goes back within the two seconds that the answer is held up. The screen must stay, or the
    // customer would miss that the account has been opened.
    await button(page, 'Back').click();
    await page.getByRole('heading', { name: 'Your investment account is open' }).waitFor();
    expect(investmentAccountOf(bank, CAST.henry.id)?.status).toBe('ACTIVE');
  },
);

journey(
  'an application that became an account without this phone knowing can be followed, up to the first purchase',
  {
    customer: 'ben',
    async prepare({ context, practice }) {
      await practice.scenario('ben', 'invest-submitted');
      await context.addInitScript(() => {
        // The script runs in every frame of every page before the page's own code. Frames inside
        // the page are skipped, so the flag is set just once per load, in the storage of the app
        // itself.
        if (window !== window.top) return;
        localStorage.setItem('kiv.app.INVESTMENTS_CONTINUE_ONBOARDING_FORM', 'true');
      });
    },
  },
  async ({ page, open, bank }) => {
    await open('InvestmentsStack');
    await see(page, 'We have your application');
    await button(page, 'Upload documents').waitFor();

    await open('InvestmentsStockDetail', { ric: '00005.HK' });
    await see(page, 'You can trade as soon as the account is open.');
    // Approves the account while the stock's screen is already open and still says to wait. Buy
    // must notice this and lead to the order form without a restart.
    approveInvestmentAccount(bank, investmentAccountOf(bank, CAST.ben.id) ?? assert.fail());
    await button(page, 'Buy').click();
    await see(page, 'Number of shares');
  },
);
