import { expect } from 'playwright/test';
import type { Page } from 'playwright-core';
import { CAST } from '../../bank/customer/cast.ts';
import { investmentAccountOf } from '../../bank/investments/signUp/investmentAccounts.ts';
import { uploadTravelRecord } from '../onboarding/answerQuestions.ts';
import { button, press, see } from '../support/controls.ts';
import { journey } from '../support/phone.ts';

const next = (page: Page) => button(page, 'Next').click();
const choose = (page: Page, name: RegExp) => page.getByRole('radio', { name }).click();
const tick = (page: Page, name: RegExp) => page.getByRole('checkbox', { name }).click();

async function answerQuestions(page: Page) {
  await press(page, 'Trading experience');
  await page.getByText('Up to a year').click();
  await press(page, 'What is your highest education?');
  await page.getByText('Secondary school or above').click();
  await choose(page, /Grow my money/);
  await next(page);
  await choose(page, /^Yes/);
  await next(page);
  await choose(page, /^No$/);
  await next(page);
}

async function agree(page: Page) {
  await tick(page, /investment account terms/);
  const end = page.getByText('The law of Hong Kong applies.');
  await end.scrollIntoViewIfNeeded();
  await button(page, 'I agree').click();
  for (const name of [/W.8BEN/, /details of my bank account/, /regulators/]) await tick(page, name);
}

async function sign(page: Page) {
  const box = await page.getByRole('img', { name: 'Signature area' }).boundingBox();
  if (!box) throw new Error('There is nowhere to sign.');
  await page.mouse.move(box.x + 40, box.y + 40);
  await page.mouse.down();
  await page.mouse.move(box.x + 160, box.y + 90, { steps: 8 });
  await page.mouse.up();
}

journey(
  'Ben applies, leaves, comes back, and opens one account over a lost answer',
  { customer: 'ben' },
  async (phone) => {
    const { page, practice, bank } = phone;
    const account = () => investmentAccountOf(bank, CAST.ben.id);
    await phone.open('InvestmentsSignupPendingStack');
    await answerQuestions(page);
    await see(page, 'Which markets do you want to trade?');

    await button(page, 'More').click();
    await press(page, 'Finish later');
    await see(page, 'Pick up where you left off');
    await press(page, 'Continue');
    await see(page, 'Which markets do you want to trade?');
    await tick(page, /United States/);
    await next(page);

    // An answer that is changed from the summary leads back to it.
    await press(page, 'Edit: Your reserves');
    await choose(page, /^No/);
    await next(page);
    await press(page, 'I understand, continue');
    await see(page, 'No. I may need it for everyday expenses.');
    await agree(page);
    await press(page, 'Continue to signature');
    await next(page);

    await sign(page);
    await practice.addFault({ kind: 'lost', operation: 'CreateInvestmentAccountV3' });
    await button(page, 'Open my account').dblclick();
    await see(page, 'Your investment account is open');
    expect(account()).toMatchObject({ status: 'ACTIVE', usTrading: false });
    expect(bank.state.investmentAccounts.filter(({ customerId }) => customerId === CAST.ben.id)).toHaveLength(1);

    await press(page, 'Start investing');
    await expect.poll(() => account()?.acknowledgedOnboarding).toBe(true);
  },
);

journey(
  'Henry from the mainland brings his travel record and two declarations, and cannot turn back while he signs',
  { customer: 'henry', clock: true },
  async (phone) => {
    const { page, practice, bank } = phone;
    await phone.open('InvestmentsSignupPendingStack');
    await see(page, 'Upload your travel record');
    await uploadTravelRecord(phone);
    await answerQuestions(page);

    await tick(page, /do not hold a Hong Kong identity card/);
    await expect(button(page, 'Confirm')).toBeDisabled();
    await tick(page, /comes from outside the Chinese mainland/);
    await button(page, 'Confirm').click();
    await see(page, 'Which markets do you want to trade?');
    await next(page);
    await agree(page);
    await press(page, 'Continue to signature');
    await next(page);

    await sign(page);
    await practice.addFault({ kind: 'slow', operation: 'CreateInvestmentAccountV3', ms: 2000 });
    await button(page, 'Open my account').click();
    await button(page, 'Back').click();
    await page.getByRole('heading', { name: 'Your investment account is open' }).waitFor();
    expect(investmentAccountOf(bank, CAST.henry.id)?.status).toBe('ACTIVE');
  },
);
