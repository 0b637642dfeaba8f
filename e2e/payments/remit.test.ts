import assert from 'node:assert/strict';
import { expect, type Page } from '@playwright/test';
import { Decimal } from 'decimal.js';
import { mainAccountOf } from '../../bank/accounts/accounts.ts';
import { CAST } from '../../bank/customer/cast.ts';
import { addDays } from '../../bank/frame/time.ts';
import { setPayeeLock } from '../../bank/payments/payees/payees.ts';
import { addOverseasInstruction } from '../../bank/remit/instructions.ts';
import { reachNextStage } from '../../bank/remit/outgoing.ts';
import { recipientsOf } from '../../bank/remit/recipients/recipients.ts';
import { button, press, see } from '../support/controls.ts';
import { written } from '../support/figures.ts';
import { findRemitEntrance } from '../support/hubs.ts';
import { journey, type Phone } from '../support/phone.ts';
import { passStepUpBySms } from '../support/stepUp.ts';

const field = (page: Page, name: string) => page.getByRole('textbox', { name }).filter({ visible: true });
const sheet = (page: Page) => page.getByRole('dialog').last();

async function choose(page: Page, picker: RegExp, option: string) {
  await press(page, picker);
  await sheet(page).getByText(option, { exact: true }).click();
}

async function start(page: Page, where: RegExp, how: RegExp) {
  await press(page, where);
  await sheet(page).getByRole('button', { name: how }).click();
}

function arrive({ bank }: Phone) {
  const outgoing = bank.state.outgoing.at(-1) ?? assert.fail();
  while (outgoing.ahead.length > 0) reachNextStage(bank, outgoing);
}

async function openHub({ page, practice }: Phone, currency: 'HKD' | 'USD' | 'CNY' = 'HKD') {
  const balance = async () => (await practice.balances('ada')).main[currency] ?? 0;
  const before = await balance();
  await (await findRemitEntrance(page)).click();
  return async () => Decimal.sub(before, await balance()).toNumber();
}

journey(
  'Ada adds a recipient, sends once over a lost answer, and follows the money',
  { customer: 'ada', clock: true, expectedErrors: /ERR_|Failed to fetch/ },
  async (phone) => {
    const { page, practice, bank } = phone;
    const paid = await openHub(phone);
    await start(page, /^Overseas/, /Send now/);
    await field(page, 'You send').fill('50000.01');
    await see(page, 'more than your daily limit');
    await field(page, 'You send').fill('3000');
    await see(page, '60% off');
    await press(page, /^Payee/);
    await button(sheet(page), 'Add a payee').click();

    // As an iPhone types it.
    await field(page, 'Full name').fill('Tom O’Reed');
    await page.getByText('IBAN', { exact: true }).click();
    await field(page, 'IBAN').fill('GB82WEST12345698765433');
    await choose(page, /Country or region/, 'United Kingdom');
    await field(page, 'City').fill('York');
    await field(page, 'Street address').fill('1 Mill Lane');
    await button(page, 'Review').click();
    await button(page, 'Confirm').click();
    await button(page, 'OK').click();
    await see(page, 'We couldn’t accept this');
    await field(page, 'IBAN').fill('GB82WEST12345698765432');
    await button(page, 'Review').click();
    await button(page, 'Confirm').click();
    await passStepUpBySms(phone);
    await button(page, 'Done').click();

    await choose(page, /Purpose/, 'Something else');
    await expect(button(page, 'Review')).toBeDisabled();
    await field(page, 'What is it for?').fill('Books');
    await button(page, 'Review').click();
    await phone.passTime(61_000);
    await practice.scenario('ada', 'rates-up');
    await button(page, 'Get a new rate').click();
    await expect(button(page, 'Send now')).toBeEnabled();
    const reviewed = await sheet(page).innerText();
    await practice.addFault({ kind: 'lost', operation: 'CreateRemittance' });
    await button(page, 'Send now').dblclick();
    await phone.passTimeUntil(page.getByText('Your money is on its way'));
    const received = written(Number(bank.state.outgoing.at(-1)?.remittance?.price.targetAmount).toFixed(2), 'GBP');
    assert.ok(reviewed.replace(/\s/g, ' ').includes(received));
    assert.equal(await paid(), 3000);
    for (const figure of [received, written('3,000.00', 'HKD')]) await see(page, figure);

    await button(page, 'View details').click();
    await see(page, 'Expected to arrive');
    await see(page, 'Books');
  },
);

journey(
  'a rejected remittance comes back, and a schedule is set up and cancelled',
  { customer: 'ada', clock: true },
  async (phone) => {
    const { page, practice, bank } = phone;
    const paid = await openHub(phone);
    await press(page, /^Oliver.*6819 GBP/);
    await button(page, 'Send').click();
    await field(page, 'You send').fill('2000');
    await choose(page, /Purpose/, 'Gift');
    await expect(button(page, 'Review')).toBeEnabled();
    await field(page, 'You send').fill('5555');
    await see(page, 'We couldn’t get a rate');
    await expect(button(page, 'Review')).toBeDisabled();
    await field(page, 'You send').fill('1111');
    await button(page, 'Review').click();
    await button(page, 'Send now').click();
    await phone.passTimeUntil(page.getByText('Close', { exact: true }));
    assert.equal(await paid(), 0);
    await page.getByText('Close', { exact: true }).click();

    await button(page, 'Back').click();
    await button(page, 'Scheduled').click();
    await button(page, 'Schedule a transfer').click();
    await field(page, 'You send').fill('60000');
    await see(page, 'more than your daily limit');
    await field(page, 'They get').fill('75');
    await choose(page, /Once|One/, 'Monthly');
    await press(page, /^Payee/);
    await button(sheet(page), 'Add a payee').click();
    await see(page, 'Full name');
    await button(page, 'Back').click();
    await press(page, /^Payee/);
    await press(page, /^Oliver.*6819 GBP/);
    await choose(page, /Purpose/, 'Gift');
    await choose(page, /Runs/, 'A number of times');
    await expect(button(page, 'Review')).toBeDisabled();
    await field(page, 'Number of transfers').fill('6');
    await button(page, 'Review').click();
    await phone.passTime(61_000);
    await see(page, 'This estimate is out of date');
    await button(page, 'Update the estimate').click();
    await button(page, 'Schedule').click();
    await see(page, /of each month.*, 6 in all/);
    const made = bank.state.overseasInstructions.at(-1);
    expect(made).toMatchObject({ terms: { side: 'target', amount: '75' }, schedule: { numberOfTransactions: 6 } });

    await button(page, 'View details').click();
    await button(page, 'Cancel schedule').click();
    await button(page, 'Confirm').click();
    await button(sheet(page), 'Done').click();
    await see(page, 'Nothing more will be sent');
    await expect(page.getByText('6 in all').filter({ visible: true })).toHaveCount(0);
    assert.equal(made?.isCancelled, true);

    // The page that called it scheduled is gone.
    await button(page, 'Back').click();
    await practice.scenario('ada', 'remit-maintenance');
    await button(page, 'Send').click();
    await see(page, 'Overseas transfers are paused');
  },
);

journey(
  'Ada pays a mainland mobile number once over a lost answer',
  { customer: 'ada', clock: true, expectedErrors: /ERR_|Failed to fetch/ },
  async (phone) => {
    const { page, practice } = phone;
    const paid = await openHub(phone, 'CNY');
    await start(page, /^Mainland China/, /Mobile number/);
    await field(page, 'Mobile').fill('13800138003');
    await button(page, 'Continue').click();
    await see(page, 'scam report');
    await button(page, 'Got it').click();
    await button(page, 'Back').click();
    await field(page, 'Mobile').fill('13800138001');
    await button(page, 'Continue').click();
    await see(page, 'WANG X** Y***');
    await expect(page.getByText('linked to reports of fraud')).toHaveCount(0);

    await field(page, 'Amount').fill('88.80');
    await button(page, 'Review').click();
    await practice.addFault({ kind: 'lost', operation: 'ExecuteCrossBorderPayment' });
    await button(page, 'Send now').click();
    await phone.passTimeUntil(button(page, 'View details'));
    assert.equal(await paid(), 88.8);

    await button(page, 'View details').click();
    await button(page, 'Save payee').click();
    await see(page, 'Add a mainland payee');
    await button(page, /^Save/).click();
    await button(page, 'Confirm').click();
    await button(sheet(page), 'Done').click();
    await button(page, 'Pay again').click();
    await field(page, 'Amount').fill('20');
    await button(page, 'Review').click();
    await expect(page.getByText('Send now', { exact: true })).toHaveCount(1);
    await button(page, 'Send now').click();
    await phone.passTimeUntil(button(page, 'Done'));
    assert.equal(await paid(), 108.8);
    await button(page, 'Done').click();
    await button(page, 'Back').click();
    await expect(page.getByTestId('RemitRecipients')).toBeVisible();
  },
);

journey(
  'Ada is asked before she schedules what another phone has just scheduled, and may take her time',
  { customer: 'ada', clock: true, expectedErrors: /ERR_PAY_510/ },
  async (phone) => {
    const { page, bank } = phone;
    const [recipient] = recipientsOf(bank, CAST.ada.id);
    assert.ok(recipient);
    const terms = { sourceCurrency: 'HKD', targetCurrency: 'GBP', side: 'target', amount: '75' } as const;
    const fromAccountId = mainAccountOf(bank, CAST.ada.id).id;
    const startDate = addDays(bank.clock.today(), 1);
    const plan = { kind: 'remit', fromAccountId, recipient, terms, options: {} } as const;
    addOverseasInstruction(bank, CAST.ada.id, plan, { startDate });
    const before = bank.state.overseasInstructions.length;

    const params = { toRecipientId: recipient.id, originalTargetAmount: 75 };
    await phone.open('RemitStack', { screen: 'RemitInstructionInput', params });
    await choose(page, /Purpose/, 'Gift');
    await button(page, 'Review').click();
    await button(page, 'Schedule').click();
    await see(page, 'Set this up twice?');
    // The quote runs out meanwhile.
    await phone.passTime(90_000);
    expect(bank.state.overseasInstructions).toHaveLength(before);
    await button(page, 'Set up another').click();
    await button(page, 'View details').waitFor();
    expect(bank.state.overseasInstructions).toHaveLength(before + 1);
  },
);

journey(
  'an account with an exotic currency alone starts no remittance',
  { customer: 'ada', prepare: ({ practice }) => practice.scenario('ada', 'exotic-only') },
  async (phone) => {
    const { page } = phone;
    await openHub(phone);
    await press(page, /^Lena.*3000 EUR/);
    await button(page, 'Send').click();
    await see(page, 'Nothing to send from yet');
  },
);

journey(
  'a first remittance waits for a limit, and a recipient is deleted',
  { customer: 'ada', prepare: ({ practice }) => practice.scenario('ada', 'remit-no-limit') },
  async (phone) => {
    const { page } = phone;
    await openHub(phone);
    await press(page, /^Lena.*3000 EUR/);
    await button(page, 'Send').click();
    await button(page, 'Set limit').click();
    await page.getByRole('textbox').fill('20000');
    await button(page, /^(Save|Continue|Review|Set|Change).*/)
      .last()
      .click();
    await button(sheet(page), 'Confirm').click();
    await passStepUpBySms(phone);
    await button(page, 'Done').click();
    await see(page, 'Available:');
    await expect(button(page, /^Payee/)).toContainText('Lena Hoffmann');

    await button(page, 'Back').click();
    await button(page, 'Delete').click();
    await button(page, 'Confirm').click();
    await button(page, 'Done').click();
    await expect(page.getByTestId('RemitRecipients')).toBeVisible();
    await expect(page.getByTestId('RemitRecipients')).not.toContainText('Lena');
  },
);

journey(
  'with all limits used up, raising them leads on to the transfer, and at the highest limit only a later day is offered',
  { customer: 'ada', prepare: ({ practice }) => practice.scenario('ada', 'limits-spent') },
  async (phone) => {
    const { page, practice } = phone;
    const raise = async (title: string, limit: string) => {
      await see(page, title);
      await field(page, 'Daily limit').fill(limit);
      await button(page, 'Review').click();
      await button(sheet(page), 'Confirm').click();
      await passStepUpBySms(phone);
    };
    await openHub(phone);
    await start(page, /^Overseas/, /Send now/);
    await see(page, 'transfer limit is used up');
    await button(page, 'Raise my limit').click();
    await raise('Local transfer limit', '90000');
    await raise('Overseas transfer limit', '500000');
    await field(page, 'You send').waitFor();

    await practice.scenario('ada', 'limits-spent');
    await button(page, 'Back').click();
    await start(page, /^Overseas/, /Send now/);
    await see(page, 'reached today’s maximum');
    await expect(button(page, 'Raise my limit')).toHaveCount(0);
    await button(page, 'OK').click();

    await start(page, /^Mainland China/, /Mobile number/);
    await field(page, 'Mobile').fill('13800138001');
    await button(page, 'Continue').click();
    await see(page, 'You’ve reached today’s maximum. Choose a later date.');
    await field(page, 'Amount').fill('60');
    await press(page, /^When/);
    await press(page, /Next month/);
    await press(page, /^10 \w+ \d{4}$/);
    await expect(button(page, 'Review')).toBeEnabled();
  },
);

journey(
  'an edited recipient is paid from US dollars over a time-out, the push opens the transfer, and the amount that was named is sent again',
  { customer: 'ada', clock: true, pushes: true, expectedErrors: /ERR_|Failed to fetch|status of 5/ },
  async (phone) => {
    const { page, context, bank, practice } = phone;
    const paid = await openHub(phone, 'USD');
    await press(page, /^Oliver.*6819 GBP/);
    await button(page, 'Edit').click();
    await field(page, 'Account number').fill('31927777');
    await button(page, 'Review').click();
    await button(page, 'Confirm').click();
    await passStepUpBySms(phone);
    await button(page, 'Done').click();
    await see(page, '31927777');
    assert.equal(recipientsOf(bank, CAST.ada.id)[0]?.details.accountNumber, '31927777');

    setPayeeLock(bank, CAST.ada.id, true);
    await button(page, 'Send').click();
    await field(page, 'You send').waitFor();
    await press(page, /^Pay from/);
    await sheet(page)
      .getByText(/US dollar/i)
      .click();
    await field(page, 'You send').fill('6500');
    await see(page, 'more than your daily limit');
    await press(page, /^Payee/);
    await button(sheet(page), 'Add a payee').click();
    await see(page, 'Adding payees is locked');
    await button(page, 'Not now').click();

    await field(page, 'You send').fill('2222');
    await choose(page, /Purpose/, 'Gift');
    await button(page, 'Review').click();
    await button(page, 'Send now').click();
    await phone.passTimeUntil(page.getByText('Your money is on its way'));
    await see(page, '7777');
    assert.equal(await paid(), 2222);
    await button(page, 'Done').click();

    arrive(phone);
    const practicePage = await context.newPage();
    await practicePage.goto('/practice');
    await practicePage.getByRole('button', { name: 'Open in the app' }).first().click();
    await page.bringToFront();
    await see(page, 'Money arrived');
    await see(page, written('2,222.00', 'USD'));

    await button(page, 'Send again').click();
    await expect(field(page, 'You send')).toHaveValue('2222');
    await field(page, 'They get').fill('750');
    await choose(page, /Purpose/, 'Gift');
    await button(page, 'Review').click();
    await button(page, 'Send now').click();
    await phone.passTimeUntil(page.getByText('Your money is on its way'));
    await button(page, 'View details').click();
    arrive(phone);
    await practice.scenario('ada', 'rates-up');
    await phone.passTimeUntil(button(page, 'Send again'));
    await button(page, 'Send again').click();
    await expect(field(page, 'They get')).toHaveValue('750');
  },
);

journey(
  'a mainland payee is renamed and paid on a schedule, which is not set up twice and is cancelled; then she is deleted',
  { customer: 'ada', expectedErrors: /ERR_PAY_510/ },
  async (phone) => {
    const { page, bank } = phone;
    const paid = await openHub(phone, 'CNY');
    await button(page, 'Show more').first().click();
    await page.getByTestId('RemitRecipients').getByRole('button', { name: /FPS/ }).first().click();
    await button(page, 'Edit').click();
    await page.getByRole('textbox').last().fill('Grandma');
    await button(page, /^Save/).click();
    await button(page, 'Confirm').click();
    await button(sheet(page), 'Done').click();

    async function payWeekly() {
      await button(page, /^Pay/).click();
      await field(page, 'Amount').fill('60');
      await choose(page, /^How often/, 'Weekly');
      await button(page, 'Review').click();
      await button(sheet(page), /Send now|Schedule/).click();
    }
    await payWeekly();
    await button(page, 'Done').waitFor();
    await button(page, 'Done').click();
    await payWeekly();
    await see(page, 'Set this up twice?');
    await button(page, 'Cancel').click();
    await button(page, 'Close').click();
    assert.equal(await paid(), 60);

    await button(page, 'Edit').click();
    await button(page, /^Delete/).click();
    await button(page, 'Confirm').click();
    await button(sheet(page), 'Done').click();
    await expect(page.getByTestId('RemitRecipients')).toBeVisible();
    await expect(page.getByTestId('RemitRecipients')).not.toContainText('Grandma');

    // Whoever hears of it and wants it stopped looks among all their transfers.
    await phone.open('PaymentRules');
    await press(page, /60\.00.CNY/);
    await see(page, 'Transfers so far');
    await button(page, 'Cancel schedule').click();
    await button(page, 'Confirm').click();
    await button(sheet(page), 'Done').click();
    assert.equal(bank.state.overseasInstructions.at(-1)?.isCancelled, true);
    await button(page, 'Back').click();
    await see(page, 'Piano teacher');
    await expect(button(page, /60\.00.CNY/)).toHaveCount(0);
  },
);
