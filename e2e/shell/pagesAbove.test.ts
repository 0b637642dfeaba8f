import { expect, type Page } from '@playwright/test';
import { CAST } from '../../bank/customer/cast.ts';
import { timeDepositsOf } from '../../bank/deposits/timeDeposits.ts';
import { createPracticeClient } from '../../bank/practice/client.ts';
import { button, pick, press, see } from '../support/controls.ts';
import { findBillsEntrance, openTransferHub } from '../support/hubs.ts';
import { journey, type Phone } from '../support/phone.ts';
import { logIn } from '../support/signIn.ts';
import { chooseAccount, send } from '../support/transferSteps.ts';

const amountOf = (page: Page, name: RegExp) => page.getByRole('textbox', { name });

/** Each call has the bank send a push, and presses it. */
async function preparePushes({ page, context, url }: Phone) {
  const practicePage = await context.newPage();
  return async (messageCode: string, data?: Record<string, string>) => {
    const text = `${messageCode} ${data?.id ?? ''}`.trim();
    await createPracticeClient(url).sendPush('ada', { messageCode, text, data });
    await practicePage.goto('/practice');
    const message = practicePage.getByRole('listitem').filter({ hasText: text });
    await message.getByRole('button', { name: 'Open in the app' }).first().click();
    await page.bringToFront();
  };
}

journey(
  'what pushes open above an unfinished bill, repayment rule and renewal is ordered as each page says',
  { customer: 'ada', pushes: true },
  async (phone) => {
    const { page, bank } = phone;
    const pressPush = await preparePushes(phone);

    await (await findBillsEntrance(page)).click();
    await press(page, /^Management fee/);
    await button(page, 'Pay').click();
    await button(page, 'Next').click();
    await amountOf(page, /^Amount/).fill('742');
    await pressPush('MOENGAGE_kivbank://product/bills');
    await button(page, 'Pay a bill').click();
    await page.getByRole('searchbox').fill('gas');
    await press(page, /Lantern Gas/);
    await expect(amountOf(page, /^Account number/)).toHaveValue('');
    await amountOf(page, /^Account number/).fill('5510-2288');
    await button(page, 'Next').click();
    await button(page, 'Next').click();
    await amountOf(page, /^Amount/).fill('320.5');
    await button(page, 'Review').click();
    await button(page, 'Confirm').click();
    await see(page, 'The merchant may take up to two working days');
    const paid = bank.state.billPayments.at(-1)?.order;
    expect(paid).toMatchObject({ merchantNo: '9106', billAccount: '55102288', amount: '320.5' });

    await phone.open('CreditRules');
    await button(page, 'Add a repayment rule').click();
    await press(page, /^Amount/);
    await pick(page, /^Another amount/);
    await amountOf(page, /Amount to repay/).fill('800');
    await pressPush('CREDIT_PAYMENT_OVERDUE');
    await page.getByRole('tab', { name: 'Schedule' }).click();
    await button(page, 'Add a repayment rule').click();
    await press(page, /^Amount/);
    await pick(page, /^Another amount/);
    await amountOf(page, /Amount to repay/).fill('650');
    await schedule(page);
    await button(page, 'Back').click();
    await expect(amountOf(page, /Amount to repay/)).toHaveValue(/^800/);
    await schedule(page);
    expect(bank.state.repaymentRules.slice(-2).map(({ amount }) => Number(amount))).toEqual([650, 800]);

    const deposits = timeDepositsOf(bank, CAST.ada.id);
    const [renewed, paidOut] = ['50000', '40000'].map((amount) =>
      deposits.find((each) => each.principalAmount === amount),
    );
    await pressPush('TD_AUTO_RENEW_OPEN', { id: renewed?.id ?? '' });
    await pick(page, /^Paid to main account/);
    await pressPush('TD_AUTO_RENEW_OPEN', { id: paidOut?.id ?? '' });
    await see(page, '40,000.00');
    await expect(page.getByRole('radio', { name: 'Paid to main account' })).toBeChecked();
    await expect(button(page, 'Confirm')).toBeDisabled();
    await pick(page, /^Principal renews/);
    await confirmRenewal(page);
    await see(page, '50,000.00');
    await expect(page.getByRole('radio', { name: 'Paid to main account' })).toBeChecked();
    await confirmRenewal(page);
    expect([renewed?.renewalStrategy, paidOut?.renewalStrategy]).toEqual(['NO_RENEWAL', 'RENEW_PRINCIPAL']);
  },
);

journey(
  'a transfer that is refused under another page is told, and one that stays unanswered too',
  { customer: 'ada', pushes: true, expectedErrors: /ERR_|Failed to/ },
  async (phone) => {
    const { page, practice } = phone;
    const pressPush = await preparePushes(phone);
    for (const { amount, slow, notice } of [
      { amount: '5555', slow: 'MakePayment', notice: /^Your transfer of 5,555.00\sHKD didn’t go through/ },
      {
        amount: '310',
        slow: 'VerifyPaymentRequest',
        notice: /^Your transfer of 310.00\sHKD: we haven’t heard back yet/,
      },
    ] as const) {
      await page.reload();
      await logIn(phone);
      await openTransferHub(page);
      await button(page, 'Carmen').first().click();
      await chooseAccount(page);
      if (slow !== 'MakePayment') await practice.addFault({ kind: 'drop', operation: 'MakePayment' });
      await practice.addFault({ kind: 'slow', operation: slow, ms: 6000 });
      await send(page, amount);
      await pressPush('ACCOUNT_OPENED');
      await see(page, notice);
      await practice.clearFaults();
      await button(page, 'OK').click();
    }
  },
);

async function schedule(page: Page) {
  await button(page, 'Review').click();
  await button(page, 'Confirm').click();
  await see(page, 'Repayment scheduled');
  await button(page, 'Done').click();
}

async function confirmRenewal(page: Page) {
  await button(page, 'Confirm').click();
  await see(page, 'Your choice is saved');
  await button(page, 'Done').click();
}
