import { expect, type Page } from '@playwright/test';
import { mainAccountOf } from '../../bank/accounts/accounts.ts';
import { balanceOf } from '../../bank/activities/ledger.ts';
import { CAST } from '../../bank/customer/cast.ts';
import { loansOf } from '../../bank/loans/accounts/loans.ts';
import { applicationsOf } from '../../bank/loans/personal/applications.ts';
import { choose, tick } from '../onboarding/answerQuestions.ts';
import { button, see } from '../support/controls.ts';
import { journey } from '../support/phone.ts';

const tap = (page: Page, name: string) => button(page, name).filter({ visible: true }).last().click();

async function goOn(page: Page, title: string, label = 'Next') {
  await tap(page, label);
  await see(page, title);
}

async function agree(page: Page) {
  const agreement = button(page, 'I agree').filter({ visible: true });
  await agreement.waitFor();
  await page.mouse.move(195, 400);
  await expect(async () => {
    await page.mouse.wheel(0, 5000);
    await agreement.click({ timeout: 1000 });
  }).toPass();
}

journey(
  'Ben applies for a consolidation over two visits, and takes a smaller offer over a lost answer',
  { customer: 'ben', expectedErrors: /net::|Failed to|Network/i },
  async (phone) => {
    const { page, practice, bank } = phone;
    const balance = () => balanceOf(bank, mainAccountOf(bank, CAST.ben.id).id, 'HKD');
    const before = balance();

    await phone.open('BalconApplicationStack');
    await see(page, 'Many debts, one repayment');
    await tap(page, 'Start application');
    await agree(page);
    await agree(page);
    await page.getByLabel('Loan amount (HKD)').fill('9999');
    await see(page, /10000.*2000000/);
    await page.getByLabel('Loan amount (HKD)').fill('100000');
    await page.getByRole('radio', { name: /^48/ }).click();
    await see(page, /2,333\.3\d/);
    await goOn(page, 'Tell us about your home');
    await tick(page, 'Rented');
    await goOn(page, 'Is this right so far?');
    await goOn(page, 'Looking good', 'Agree and check');

    await tap(page, 'More');
    await goOn(page, 'Leave the application?', 'Finish later');
    await tap(page, 'Leave');
    await expect(page.getByText('Looking good')).toHaveCount(0);
    await phone.open('BalconApplicationStack');
    await see(page, 'Welcome back');
    await tap(page, 'Next');
    await goOn(page, 'Where do you work?', 'Yes, it’s right');
    await page.getByLabel('Office phone').fill('28881234');
    await choose(page, 'Building, estate or street', 'Lotus Building', 'lotus');
    await page.getByLabel('Flat').fill('C');
    await page.getByLabel('Floor').fill('9');
    await goOn(page, 'A little more about you');
    await tick(page, 'Married');
    await goOn(page, 'What do you owe elsewhere?');
    await page.getByTestId('debt-secured').getByText('No', { exact: true }).click();
    await page.getByTestId('debt-unsecured').getByText('No', { exact: true }).click();
    await page.getByLabel('Rent, each month').fill('9000');
    await tap(page, 'Next');
    await tick(page, 'Studies');
    await goOn(page, 'Check and submit');
    for (const text of [/100,000\.00/, '+852 28881234', '9000 HKD']) await see(page, text);

    await practice.addFault({ kind: 'lost', operation: 'SubmitPersonalLoanApplication' });
    await goOn(page, 'Application submitted', 'Submit application');
    await goOn(page, 'You applied for', 'Follow application');
    expect(applicationsOf(bank, CAST.ben.id)).toMatchObject([{ status: 'IN_PROGRESS', purpose: 'STUDIES' }]);

    await practice.scenario('ben', 'consolidation-approved');
    await see(page, 'Your offer is ready');
    await goOn(page, 'Summit Card', 'Review');
    await see(page, /7,999\.50/);
    await practice.addFault({ kind: 'lost', operation: 'AcceptPersonalLoanOffer' });
    await tap(page, 'Accept offer');
    await goOn(page, 'Your loan is paid out', 'Yes, borrow');
    await goOn(page, 'Autopay', 'View loan');
    expect(loansOf(bank, CAST.ben.id)).toMatchObject([{ principal: '80000', status: 'ACTIVE' }]);
    expect(balance().minus(before).toFixed()).toBe('7999.5');
  },
);
