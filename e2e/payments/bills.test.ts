import { expect, type Page } from '@playwright/test';
import { mainAccountOf } from '../../bank/accounts/accounts.ts';
import { addBillRule } from '../../bank/bills/billRules.ts';
import { payBill } from '../../bank/bills/payBill.ts';
import { findCreditAccount } from '../../bank/credit/creditAccounts.ts';
import { CAST } from '../../bank/customer/cast.ts';
import { addDays } from '../../bank/frame/time.ts';
import { button, see } from '../support/controls.ts';
import { findBillsEntrance, openTransferHub } from '../support/hubs.ts';
import { journey } from '../support/phone.ts';
import { cancelStepUp, passStepUpBySms } from '../support/stepUp.ts';
import { confirmLimit } from '../support/transferSteps.ts';

const row = (page: Page, name: RegExp) => page.getByRole('button', { name });

async function review(page: Page, amount: string) {
  await page.getByRole('textbox', { name: /^Amount/ }).fill(amount);
  await button(page, 'Review').click();
}

async function chooseGas(page: Page) {
  await button(page, 'Pay a bill').click();
  await page.getByRole('searchbox').fill('gas');
  await row(page, /Lantern Gas/).click();
  await page.getByRole('textbox', { name: 'Account number' }).fill('5510-2288');
  await button(page, 'Next').click();
}

async function payGas(page: Page, account: RegExp) {
  await (await findBillsEntrance(page)).click();
  await chooseGas(page);
  await page.getByRole('radio', { name: account }).click();
  await button(page, 'Next').click();
  await review(page, '320.5');
  await button(page, 'Confirm').click();
}

journey(
  'Ada saves and pays a bill, once, whatever becomes of the answer',
  { customer: 'ada', clock: true, expectedErrors: /ERR_|Failed to|[Nn]etwork/ },
  async (phone) => {
    const { page, practice, bank } = phone;
    const balance = async () => Number((await practice.balances('ada')).main.HKD);
    const start = await balance();
    const paid = async () => (start - (await balance())).toFixed(2);

    await (await findBillsEntrance(page)).click();
    await page.getByTestId('SavedBills').waitFor();
    await chooseGas(page);
    await see(page, 'There’s no fee for paying this bill with Kiv Credit.');
    await button(page, 'Next').click();

    await page.getByRole('textbox', { name: /^Amount/ }).fill('50000.01');
    await expect(button(page, 'Review')).toBeDisabled();

    await review(page, '1111');
    await page.getByRole('checkbox', { name: /Save this bill/ }).click();
    await button(page, 'Confirm').click();
    await phone.passTimeUntil(page.getByText('The merchant didn’t take this payment'));
    expect(await paid()).toBe('0.00');
    await button(page, 'OK').click();

    await practice.addFault({ kind: 'lost', operation: 'MakeBillPayment' });
    await review(page, '320.5');
    await button(page, 'Confirm').dblclick();
    await phone.passTimeUntil(page.getByText('The merchant may take up to two working days'));
    expect(await paid()).toBe('320.50');
    await page.goBack();

    await row(page, /^Lantern Gas.*55102288/).click();
    await expect(page.getByRole('region', { name: 'Payments' })).toContainText('320.50');
    await button(page, 'Pay').click();
    await button(page, 'Next').click();
    await row(page, /^How often/).click();
    await page.getByRole('dialog').getByText('Weekly').click();
    await practice.addFault({ kind: 'drop', operation: 'MakeBillPayment' });
    await review(page, '100');
    await button(page, 'Confirm').click();
    await phone.passTimeUntil(button(page, 'Try again'));
    await button(page, 'Try again').click();
    await button(page, 'Done').click();
    expect(await paid()).toBe('420.50');
    expect(bank.state.billRules.filter(({ order }) => order.billAccount === '55102288')).toHaveLength(1);

    await button(page, 'Delete').click();
    await button(page, 'Confirm').click();
    await button(page, 'Done').click();
    await button(page, 'Add a bill').click();
    await row(page, /^Merchant/).click();
    await page.getByRole('dialog').getByText('Clearwater Supplies').click();
    await page.getByRole('textbox', { name: 'Nickname' }).fill('Water');
    await page.getByRole('textbox', { name: 'Account number' }).fill('77889901');
    await button(page, 'Next').click();
    await see(page, 'Check the bill number');
    await button(page, 'OK').click();
    await page.getByRole('textbox', { name: 'Account number' }).fill('77889910');
    await button(page, 'Next').click();
    await button(page, 'Confirm').click();
    await button(page, 'Done').click();
    await see(page, 'Your payments of this bill will appear here.');
  },
);

journey(
  'a bill whose answer was lost is paid once, and shows the account that paid it',
  { customer: 'ada', expectedErrors: /Failed to|[Nn]etwork/ },
  async (phone) => {
    const { page, practice } = phone;
    await practice.addFault({ kind: 'lost', operation: 'MakeBillPayment' });
    await practice.addFault({ kind: 'drop', operation: 'BillPaymentOfRequest', times: 99 });
    await payGas(page, /Main account/);
    await button(page, 'Check later').click();
    await practice.clearFaults();
    await page.goBack();

    await payGas(page, /Kiv Credit/);
    await button(page, 'See the details').click();
    await see(page, 'The merchant may take up to two working days');
    await see(page, 'Main account');
    await expect(page.getByText('Kiv Credit').filter({ visible: true })).toHaveCount(0);
  },
);

journey(
  'Ada is asked before she pays a bill that another phone has just paid',
  { customer: 'ada', expectedErrors: /ERR_PAY_509/ },
  async ({ page, bank }) => {
    const customerId = CAST.ada.id;
    const order = {
      customerId,
      fromAccountId: mainAccountOf(bank, customerId).id,
      amount: '320.5',
      currency: 'HKD',
    } as const;
    payBill(bank, { ...order, merchantNo: '9106', billAccount: '55102288' });
    await payGas(page, /Main account/);
    await see(page, /There’s already a payment of the same amount on \d/);
    await button(page, 'Cancel').click();
    await button(page, 'Review').click();
    await button(page, 'Confirm').click();
    expect(bank.state.billPayments).toHaveLength(1);
    await button(page, 'Pay again').click();
    await see(page, 'The merchant may take up to two working days');
    expect(bank.state.billPayments).toHaveLength(2);
  },
);

journey(
  'each large sum to a card number that isn’t saved passes a check that names it, and nothing is lost if it is closed',
  { customer: 'ada', locale: 'zh-Hant', width: 320 },
  async (phone) => {
    const { page, bank } = phone;
    async function pay(amount: string) {
      await phone.open('BillPaymentActionScreen');
      await row(page, /^繳費/).click();
      await row(page, /峰匯信用卡/).click();
      await page.getByRole('textbox', { name: '信用卡號碼' }).fill('55504821');
      await button(page, '下一步').click();
      await page.getByRole('radio', { name: /主要戶口/ }).click();
      await button(page, '下一步').click();
      await page.getByRole('textbox', { name: /^金額/ }).fill(amount);
      await button(page, '核對資料').click();
      await button(page, '確認').click();
    }

    const note = page.getByRole('dialog', { name: '繳費須知' });
    await page.addLocatorHandler(note, () => button(note, '知道了').click());
    await pay('30000');
    await see(page, /向峰匯信用卡（55504821）繳付 30,000\.00/);
    await cancelStepUp(phone);
    expect(bank.state.billPayments).toEqual([]);
    await button(page, '確認').click();
    await passStepUpBySms(phone);
    await see(page, /商戶/);
    expect(bank.state.billPayments).toHaveLength(1);

    await pay('31000');
    await see(page, /向峰匯信用卡（55504821）繳付 31,000\.00/);
    await passStepUpBySms(phone);
    await see(page, /商戶/);
    expect(bank.state.billPayments).toHaveLength(2);
  },
);

journey(
  'Ada changes and stops her rules',
  { customer: 'ada', expectedErrors: /Failed to|[Nn]etwork/ },
  async ({ page, practice, bank }) => {
    async function confirm(action: string) {
      await button(page, action).click();
      await button(page, 'Confirm').click();
      await button(page, 'Done').click();
    }

    const customerId = CAST.ada.id;
    const fromAccountId = findCreditAccount(bank, customerId)?.id ?? '';
    const coralCard = { merchantNo: '9113', billAccount: '4412880011', customerId, fromAccountId } as const;
    const startDate = addDays(bank.clock.today(), 2);
    addBillRule(bank, { ...coralCard, amount: '1250', currency: 'HKD' }, { startDate });

    await openTransferHub(page);
    await row(page, /^Rules/).click();

    await row(page, /Coral Bank Card/).click();
    await see(page, /^12\.50\sHKD$/);
    await page.getByRole('textbox', { name: /^Amount/ }).fill('2000');
    await button(page, 'Save changes').click();
    await expect(page.getByRole('dialog')).toContainText(/Fee \(1\.00%\)\s*20\.00/);
    await button(page, 'Confirm').click();
    await button(page, 'Done').click();

    await row(page, /Beacon Broadband.*198\.00/).click();
    await page.getByRole('textbox', { name: /^Amount/ }).fill('218');
    await practice.addFault({ kind: 'lost', operation: 'UpdateBillPaymentInstruction' });
    await confirm('Save changes');
    await row(page, /Beacon Broadband.*218\.00/).click();
    await confirm('Stop these payments');
    await expect(row(page, /Beacon Broadband/)).toHaveCount(0);

    await row(page, /Recurring transfer.*5,000\.00/).click();
    await page.getByRole('textbox', { name: /^Amount/ }).fill('5200');
    await confirm('Save changes');
    await row(page, /Recurring transfer.*5,200\.00/).click();
    await row(page, /^How often/).click();
    await page.getByRole('dialog').getByText('Once').click();
    await practice.addFault({ kind: 'lost', operation: 'UpdateScheduledPayment' });
    await confirm('Save changes');
    await row(page, /Scheduled transfer.*5,200\.00/).waitFor();

    await row(page, /City Transit Top-up/).click();
    await button(page, 'Edit').click();
    await page.getByRole('textbox').fill('300');
    const balancesReadAgain = page.waitForResponse((answer) =>
      /query Accounts\b/.test(answer.request().postData() ?? ''),
    );
    await practice.dropSockets();
    await balancesReadAgain;
    await practice.addFault({ kind: 'lost', operation: 'UpdateInwardEdda' });
    await confirm('Review');
    await see(page, /^300\.00\sHKD$/);
    await page.goBack();

    await practice.addFault({ kind: 'lost', operation: 'DeleteScheduledFpsPayment' });
    await row(page, /Scheduled transfer.*1,800\.00/).click();
    await confirm('Cancel this payment');
    await row(page, /Peak Yoga Studio/).click();
    await confirm('Cancel direct debit');
    await expect(row(page, /1,800\.00|Peak Yoga Studio/)).toHaveCount(0);
    expect(bank.state.paymentInstructions.map(({ order }) => order.amount)).toEqual(['5200']);
  },
);

journey('Ben sets his first limit on the way to a bill, raises it, and pays', { customer: 'ben' }, async (phone) => {
  const { page, practice } = phone;
  const tap = (name: string) => button(page, name).filter({ visible: true }).last().click();
  await phone.open('BillPaymentFlow');
  await tap('Set my limit');
  await page.getByRole('textbox', { name: /^Daily limit/ }).fill('500');
  await confirmLimit(phone);

  await row(page, /Lantern Gas/).click();
  await page.getByRole('textbox', { name: 'Account number' }).fill('55102288');
  await tap('Next');
  await page.getByRole('textbox', { name: /^Amount/ }).fill('620');
  await tap('Raise limit');
  await see(page, /needs at least 620\.00/);
  await confirmLimit(phone);
  await tap('Review');
  await tap('Confirm');
  await see(page, 'The merchant may take up to two working days');
  expect(Number((await practice.balances('ben')).main.HKD)).toBe(24_380);
});
