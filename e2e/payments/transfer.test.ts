import { expect, type Page } from '@playwright/test';
import { Decimal } from 'decimal.js';
import { availableCredit, findCreditAccount } from '../../bank/credit/creditAccounts.ts';
import { CAST, type CastName } from '../../bank/customer/cast.ts';
import { addDays, dayOf } from '../../bank/frame/time.ts';
import { button, press, see } from '../support/controls.ts';
import { openDrawer } from '../support/drawer.ts';
import { written } from '../support/figures.ts';
import { openTransferHub } from '../support/hubs.ts';
import { journey, type Phone } from '../support/phone.ts';
import { agentsCodeField, getAgentsCode, nextCall } from '../support/security.ts';
import { cancelStepUp, chooseStepUpFactor, pickFactor } from '../support/stepUp.ts';
import { amountField, chooseAccount, confirmLimit, payByPhone, send } from '../support/transferSteps.ts';

const SENT = 'Money sent';
const PROCESSING = 'Your transfer is being processed';
const UNANSWERED = 'We haven’t heard back yet';

const sheet = (page: Page) => page.getByRole('dialog', { name: 'Confirm transfer' });
const shown = (page: Page, text: string | RegExp) => page.getByText(text).filter({ visible: true });

const balanceOf = async ({ practice }: Phone, name: CastName, currency: 'HKD' | 'USD' | 'CNY' = 'HKD') =>
  new Decimal((await practice.balances(name)).main[currency] ?? 0);

const payOftenPaid = (page: Page, name: string) => button(page, name).first().click();

journey('Ada pays Ben by phone number, and both see it', { customer: 'ada' }, async (phone) => {
  const { page, practice, bank } = phone;
  const ben = await phone.otherPhone({ customer: 'ben' });
  const [adaHad, benHad] = [await balanceOf(phone, 'ada'), await balanceOf(phone, 'ben')];

  await openTransferHub(page);
  await payByPhone(page, '55509999');
  await see(page, /Nobody can be paid at \+852 5550 9999/);
  await button(page.getByRole('alertdialog').or(page.getByRole('dialog')), 'Close').click();
  await page.getByRole('textbox').filter({ visible: true }).fill('55500102');
  await button(page, 'Continue').click();
  await see(page, 'WONG B**');
  await expect(page.getByRole('tab', { name: 'CNY' })).toHaveCount(0);
  await chooseAccount(page);
  // A screen reader says what it lands on.
  await expect(page.getByRole('group', { name: 'Amount' })).toBeFocused();

  await amountField(page).fill('20000.01');
  await see(page, /non-registered payees allows 20,000.00\sHKD more/);
  await expect(button(page, 'Raise limit')).toBeVisible();
  await amountField(page).fill('20000');
  await page.getByRole('textbox', { name: /Message/ }).fill('see www.example.com');
  await expect(button(page, 'Review')).toBeDisabled();
  await page.getByRole('textbox', { name: /Message/ }).fill('Holiday 🏝️');
  await button(page, 'Review').click();
  await expect(sheet(page)).toContainText(/20,000.00.*WONG B\*\*.*5550 0102.*Kiv Bank.*Main account.*Now.*Holiday/s);

  await practice.addFault({ kind: 'slow', operation: 'MakePayment', ms: 800 });
  await button(page, 'Send now').dblclick();
  await page.goBack();
  await expect(page.getByRole('heading', { name: SENT })).toBeFocused();
  expect(bank.state.payments).toHaveLength(1);
  expect([await balanceOf(phone, 'ada'), await balanceOf(phone, 'ben')]).toEqual([
    adaHad.minus(20_000),
    benHad.plus(20_000),
  ]);
  await see(ben.page, written(benHad.plus(20_000).toFixed(2)));

  await button(page, 'Allow calls').click();
  await see(page, 'Marketing calls are on');
  await button(page, 'Done').click();
  await see(page, 'Save this payee?');
  await button(page, 'Not now').click();
  await payOftenPaid(page, 'WONG B**');
  await chooseAccount(page);
  await see(page, 'Today’s limit for non-registered payees is used up.');
  await button(page, 'Raise limit').click();
  await see(page, 'Limit for non-registered payees');
});

journey('Ada pays Daniel at his default bank, and the next time too', { customer: 'ada' }, async (phone) => {
  const { page } = phone;
  const danielHad = await balanceOf(phone, 'daniel');
  await openTransferHub(page);
  await payByPhone(page, '55500104');
  await chooseAccount(page);
  await see(page, /5550 0104\s· Kiv Bank/);
  await button(page, /^Bank/).click();
  await page.getByRole('radio', { name: /Default bank/ }).click();
  await see(page, /5550 0104\s· Default bank/);

  await amountField(page).fill('70');
  await button(page, 'Review').click();
  await expect(sheet(page)).toContainText(/By FPS.*HO D\*\*\*\*\*.*Default bank/s);
  await button(page, 'Send now').click();
  await see(page, SENT);
  expect(await balanceOf(phone, 'daniel')).toEqual(danielHad);

  await button(page, 'Done').click();
  await button(page, 'Not now').click();
  await payOftenPaid(page, 'HO D*****');
  await chooseAccount(page);
  await see(page, /5550 0104\s· Default bank/);
});

journey(
  'a payment that is asked for while another is sent waits until that one was seen',
  { customer: 'ada' },
  async (phone) => {
    const { page, practice, bank } = phone;
    await openTransferHub(page);
    await payOftenPaid(page, 'Landlord');
    await chooseAccount(page);
    await amountField(page).fill('88');
    await button(page, 'Review').click();
    await practice.addFault({ kind: 'slow', operation: 'MakePayment', ms: 3000 });
    await button(page, 'Send now').click();
    await phone.open('PaymentFlow', { syncStep: 'CHOOSE_PAYEE_FPS' });

    await see(page, SENT);
    expect(bank.state.payments).toHaveLength(1);
    await button(page, 'Done').click();
    await see(page, 'FPS ID');
    await expect(shown(page, SENT)).toHaveCount(0);
  },
);

journey(
  'Ada pays a merchant, on credit, in dollars, in renminbi and on later days',
  { customer: 'ada', expectedErrors: /ERR_PAY_112/ },
  async (phone) => {
    const { page, bank, practice } = phone;
    const credit = findCreditAccount(bank, CAST.ada.id);
    await openTransferHub(page);

    // The currency that was chosen for one payee does not follow to a merchant, for whom it cannot be changed.
    await button(page, 'FPS ID').click();
    await press(page, /Piano teacher/);
    await page.getByRole('tab', { name: 'CNY' }).click();
    await button(page, 'Back').click();
    await page.getByRole('textbox').filter({ visible: true }).fill('1000204');
    await button(page, 'Continue').click();
    await chooseAccount(page);
    await amountField(page).fill('640.5');
    await expect(button(page, 'Review')).toBeDisabled();
    await page.getByRole('textbox', { name: /Bill number/ }).fill('12');
    await send(page, '640.5');
    await see(page, 'The merchant doesn’t recognise it.');
    await button(page, 'Close').click();
    await page.getByRole('textbox', { name: /Bill number/ }).fill('88120045');
    await send(page, '640.5');
    await see(page, SENT);
    expect(bank.state.payments.at(-1)?.order.currency).toBe('HKD');
    await button(page, 'Done').click();

    await payOftenPaid(page, 'Landlord');
    await see(page, /9,000.00\sHKD left fee-free/);
    await chooseAccount(page, /Kiv Credit/);
    await amountField(page).fill('29800');
    await see(page, /With the fee of .*, this is over your available credit of 30,000.00/);
    await amountField(page).fill('10116');
    await button(page, 'Review').click();
    await expect(sheet(page).getByText(/borrowing 10,127.16.*including a fee of 11.16/)).toBeInViewport();
    await button(page, 'Send now').click();
    await see(page, SENT);
    await see(page, /^11.16\sHKD$/);
    expect(credit && availableCredit(bank, credit).toFixed()).toBe('19872.84');

    // A second flow above the first leaves no empty one behind.
    await button(page, 'Share receipt').click();
    await button(page, 'Pay again').click();
    await expect(amountField(page).or(button(page, 'Next'))).toBeVisible();
    await button(page, 'Close').click();
    await expect(button(page, 'Pay again')).toBeVisible();
    await page.goBack();

    const dollars = await balanceOf(phone, 'ada', 'USD');
    await payOftenPaid(page, 'Uncle Peter');
    await amountField(page).fill('100');
    await see(page, /fee of 5.00\sUSD/);
    await send(page, '7000');
    await see(page, SENT);
    expect(await balanceOf(phone, 'ada', 'USD')).toEqual(dollars.minus(7007));
    await button(page, 'Done').click();

    const renminbi = await balanceOf(phone, 'ada', 'CNY');
    const firstDay = addDays(bank.clock.today(), 1);
    await payOftenPaid(page, 'Mum');
    await page.getByRole('tab', { name: 'CNY' }).click();
    await button(page, 'Next').click();
    await amountField(page).fill('300');
    await press(page, /^When/);
    if (firstDay.endsWith('-01')) await press(page, /Next month/);
    await press(page, new RegExp(`^${Number(firstDay.slice(8))} \\w+ \\d{4}$`));
    await press(page, /^How often/);
    await page.getByRole('radio', { name: 'Weekly' }).click();
    await press(page, /^Ends/);
    await page.getByRole('radio', { name: 'After a number of payments' }).click();
    await page.getByRole('radio', { name: 'After 2 payments' }).click();
    await button(page, 'Review').click();
    await button(page, 'Schedule').click();
    await see(page, 'Transfer scheduled');
    await expect(button(page, 'Share receipt')).toHaveCount(0);
    expect(await balanceOf(phone, 'ada', 'CNY')).toEqual(renminbi);
    await practice.advanceClock({ days: 20 });
    const paid = bank.state.payments.filter(({ order }) => order.currency === 'CNY');
    expect(paid.map(({ createdAt }) => dayOf(createdAt))).toEqual([firstDay, addDays(firstDay, 7)]);
  },
);

journey(
  'Ada pays Mum again in the currency that Mum got, as long as she has some, though Mum is saved in another',
  { customer: 'ada' },
  async (phone) => {
    const { page } = phone;
    const payAgain = async () => {
      await see(page, SENT);
      await button(page, 'Share receipt').click();
      await button(page, 'Pay again').click();
    };
    await openTransferHub(page);
    await payOftenPaid(page, 'Mum');
    await page.getByRole('tab', { name: 'CNY' }).click();
    await button(page, 'Next').click();
    await send(page, '60');
    await payAgain();
    await expect(page.getByRole('tab', { name: 'CNY', selected: true })).toBeVisible();
    await send(page, (await balanceOf(phone, 'ada', 'CNY')).toFixed());
    await payAgain();
    await see(page, /\sHKD/);
    await expect(amountField(page)).toBeVisible();
  },
);

type Case = { amount: string; fault?: 'drop' | 'lost' | 'silent' | 'expired' | 'empty'; first?: string; last: string };

const CASES: Case[] = [
  { amount: '1111', last: 'The money is back where it came from' },
  { amount: '1111', fault: 'silent', last: 'The money is back where it came from' },
  { amount: '2222', last: SENT },
  { amount: '3333', first: PROCESSING, last: SENT },
  { amount: '4444', fault: 'silent', first: PROCESSING, last: SENT },
  { amount: '5555', last: 'It didn’t pass our checks, and nothing was sent' },
  { amount: '6666', last: 'Nothing was sent. Please try again later' },
  { amount: '7777', last: SENT },
  { amount: '10', fault: 'drop', first: UNANSWERED, last: SENT },
  { amount: '20', fault: 'lost', last: SENT },
  { amount: '30', fault: 'expired', last: SENT },
  { amount: '40', fault: 'empty', first: UNANSWERED, last: SENT },
];

journey(
  'every hard case and fault ends in a true statement and one posting at most',
  { customer: 'ada', clock: true, expectedErrors: /ERR_|TIMEOUT|UNAUTH|Failed to/ },
  async (phone) => {
    const { page, practice } = phone;
    await openTransferHub(page);

    for (const { amount, fault, first, last } of CASES) {
      const [adaHad, carmenHad] = [await balanceOf(phone, 'ada'), await balanceOf(phone, 'carmen')];
      await payOftenPaid(page, 'Carmen');
      await chooseAccount(page);
      if (fault) await practice.addFault({ kind: fault, operation: 'MakePayment' });
      await send(page, amount);

      if (first) await phone.passTimeUntil(shown(page, first));
      if (first === UNANSWERED) await button(page, 'Try again').click();
      await phone.passTimeUntil(shown(page, last));
      const moved = last === SENT ? amount : 0;
      const balances = [await balanceOf(phone, 'ada'), await balanceOf(phone, 'carmen')];
      expect(balances, `${amount} ${fault}`).toEqual([adaHad.minus(moved), carmenHad.plus(moved)]);

      if (/othing was sent/.test(last)) {
        await button(page, 'Close').click();
        await press(page, /^More/);
        await button(page, 'Quit transfer').click();
      } else {
        await page.goBack();
      }
      await expect(button(page, 'Mobile or email')).toBeVisible();
    }
  },
);

journey(
  'a lost payment is not made twice by starting over, and warnings and time-outs stop a transfer',
  { customer: 'ada', clock: true, expectedErrors: /ERR_|STEP_UP|Failed to/ },
  async (phone) => {
    const { page, practice, bank } = phone;
    await openTransferHub(page);

    await practice.addFault({ kind: 'lost', operation: 'MakePayment' });
    await practice.addFault({ kind: 'drop', operation: 'VerifyPaymentRequest', times: 99 });
    await payOftenPaid(page, 'Mum');
    await chooseAccount(page, /Kiv Credit/);
    await send(page, '9500');
    await phone.passTimeUntil(shown(page, UNANSWERED));
    await button(page, 'Check later').click();
    await practice.clearFaults();
    await payOftenPaid(page, 'Mum');
    await chooseAccount(page);
    await page.getByRole('textbox', { name: /Message/ }).fill('Second go');
    await send(page, '9500');
    await see(page, 'You’ve already sent this one');
    // The details are those of the payment that was made, not of the second go.
    await button(page, 'See the details').click();
    await see(page, SENT);
    await see(page, 'Kiv Credit');
    await see(page, /^5.00\sHKD$/);
    await expect(shown(page, 'Second go')).toHaveCount(0);
    await page.goBack();

    await payByPhone(page, '55500203');
    await see(page, 'High risk of fraud');
    await chooseAccount(page);
    await amountField(page).fill('900');
    await button(page, 'Review').click();
    await expect(button(page, 'Send now')).toBeDisabled();
    await page.getByRole('checkbox', { name: /understand the risk/ }).click();
    await button(page, 'Send now').click();
    await cancelStepUp(phone);
    await expect(button(page, 'Send now')).toBeEnabled();

    await phone.passTime(121_000);
    await see(page, 'This transfer has timed out');
    await practice.scenario('ada', 'rail-red');
    await button(page, 'Close').last().click();
    await payByPhone(page, '55500201');
    await see(page, 'You can still pay Kiv customers.');
    expect(bank.state.payments).toHaveLength(1);
  },
);

journey(
  'Ben sets his first limit on the way, and pays a reported payee only after a video call',
  { customer: 'ben', expectedErrors: /STEP_UP|ERR_PAY_AUTH/ },
  async (phone) => {
    const { page, bank } = phone;
    const had = await balanceOf(phone, 'ben');
    await phone.practice.desk.setOpen(true);
    await openTransferHub(page);
    await button(page, 'Mobile or email').click();
    await button(page, 'Set limit').click();
    await page.getByRole('textbox').filter({ visible: true }).first().fill('5000');
    await confirmLimit(phone);

    await page.getByRole('textbox', { name: 'Name, mobile or email' }).fill('55500203');
    await button(page, 'Continue').click();
    await amountField(page).fill('90');
    await see(page, /5,000.00\sHKD left of today’s limit/);
    await button(page, 'Review').click();
    await page.getByRole('checkbox', { name: /understand the risk/ }).click();
    await button(page, 'Send now').click();
    await chooseStepUpFactor(page, 'sms');
    await button(page, 'Use another method').click();
    await pickFactor(page, 'video');
    await press(page, 'Call now');
    await nextCall(phone.url);
    expect(bank.state.payments).toHaveLength(0);
    await agentsCodeField(page).fill(await getAgentsCode(phone));
    await see(page, SENT);
    expect(bank.state.payments).toHaveLength(1);
    expect(await balanceOf(phone, 'ben')).toEqual(had.minus(90));
  },
);

journey(
  'a transfer that is checked slowly opens over nothing else',
  { customer: 'ada' },
  async ({ page, practice }) => {
    async function payAndWait(meanwhile: () => Promise<unknown>) {
      await practice.addFault({ kind: 'slow', operation: 'PrepareBankPayment', ms: 1500 });
      const isChecked = page.waitForResponse((answer) =>
        Boolean(answer.request().postData()?.includes('PrepareBankPayment')),
      );
      await payOftenPaid(page, 'Landlord');
      await meanwhile();
      await isChecked;
    }
    await openTransferHub(page);
    await payAndWait(() => practice.scenario('ada', 'card-verification'));
    await button(page, 'Approve').click();
    await see(page, 'Purchase approved');
    await button(page, 'Done').click();
    await see(page, 'Pay from');
    await button(page, 'Close').click();

    // Who has left the payees no longer wants to pay.
    await payAndWait(() => button(page, 'Back').click());
    await openDrawer(page);
    await expect(shown(page, 'Pay from')).toHaveCount(0);
  },
);
