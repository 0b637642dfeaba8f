/*
 * Makes sure that an order whose answer is late, lost or never seen is booked once, and that the
 * customer learns of it when giving it again. `delayNextOrder` holds back a request in the
 * browser, while `practice.addFault` disturbs the bank's side. The journeys then count bookings by
 * the balance: Ben starts with 25,000 and each deposit takes 6,000, so 19000.00 means one,
 * 13000.00 two and 7000.00 three. The last journey does the same for a payment of Ada's that needs
 * a step-up.
 */
import assert from 'node:assert/strict';
import type { Page } from '@playwright/test';
import { MINUTE } from '../../bank/frame/time.ts';
import { button, press, see } from '../support/controls.ts';
import { setInForeground } from '../support/foreground.ts';
import { openTransferHub } from '../support/hubs.ts';
import { journey, type Phone } from '../support/phone.ts';
import { agentsCodeField, getAgentsCode, nextCall } from '../support/security.ts';
import { logIn } from '../support/signIn.ts';
import { cancelStepUp, chooseStepUpFactor } from '../support/stepUp.ts';

const OPENED = 'Your deposit is open';
const UNANSWERED = 'We haven’t heard back yet';

async function orderDeposit(page: Page) {
  await page.getByRole('button', { name: /on [A-Z]{3} time deposits/ }).click();
  await page.getByRole('tab', { name: 'HKD' }).click();
  await page.getByRole('textbox', { name: 'Deposit amount' }).fill('6000');
  await button(page, 'Review').click();
  await button(page, 'Open deposit').click();
}

const balance = async ({ practice }: Phone) => (await practice.balances('ben')).main.HKD;

/** The app gives up on its next order, which reaches the bank only when the function that comes back is called. */
async function delayNextOrder({ page }: Phone) {
  let deliver: (() => Promise<unknown>) | undefined;
  await page.route('**/graphql', (route) => {
    const request = route.request();
    const body = request.postData();
    // Once an order has been caught, `deliver` is set and everything passes, so a repeated order
    // reaches the bank while the first is still held back.
    if (deliver || !body?.includes('mutation OpenTimeDeposit')) return route.fallback();
    // Sent by the test itself with the app's own headers and body. It therefore doesn't pass this
    // route again and survives a reload of the page.
    deliver = () => fetch(request.url(), { method: 'POST', headers: request.headers(), body });
    return route.abort();
  });
  // `deliver` is still undefined here, so it is wrapped and looked up only when called. Returning
  // it directly would hand out undefined.
  return () => deliver?.();
}

journey(
  'the same order after a restart shows the first, and a second needs asking for',
  { customer: 'ben' },
  async (phone) => {
    const { page } = phone;
    const deliver = await delayNextOrder(phone);
    await orderDeposit(page);
    await button(page, 'Check later').click();
    // The bank books the order only now, after the app has given up on it. The reload then takes
    // away whatever the page itself held in memory.
    await deliver();
    await page.reload();
    await logIn(phone);

    await orderDeposit(page);
    await see(page, 'You’ve already sent this one');
    await see(page, /the same instruction from \d+ \w+, \d+:\d+,/);
    assert.equal(await balance(phone), '19000.00');

    // Asking for another one is what makes the order a new one, and the balance falls by a further
    // 6,000.
    await button(page, 'Make another one').click();
    await button(page, 'Open deposit').click();
    await see(page, OPENED);
    assert.equal(await balance(phone), '13000.00');
  },
);

journey(
  'whoever looks away while an order is under way sees its outcome on the return, or when they give it again',
  { customer: 'ben', clock: true, config: { loggedOutIdleTime: 5 * MINUTE } },
  async (phone) => {
    const { page, practice } = phone;
    /** The answer comes while the page is hidden. Its timers sleep as long as the customer stays away. */
    async function lookAway(milliseconds: number) {
      await practice.addFault({ kind: 'slow', operation: 'OpenTimeDeposit', ms: 800 });
      // Listening starts before the order, so the answer can't slip past. The 800 ms delay leaves
      // time to hide the page first.
      const answer = page.waitForResponse((response) => !!response.request().postData()?.includes('OpenTimeDeposit('));
      await orderDeposit(page);
      await setInForeground(page, false);
      await answer;
      await phone.passTime(2000);
      // Moves the date without firing timers, as when a device sleeps. `passTime` would let them
      // run.
      await page.clock.setSystemTime((await page.evaluate(() => Date.now())) + milliseconds);
      await setInForeground(page, true);
    }

    await lookAway(MINUTE);
    await see(page, OPENED);
    await press(page, 'Done');

    // The first deposit ended with Done, so this equal order counts as new and is booked. Six
    // minutes exceed the idle limit of five, so Ben has to log in again without having seen the
    // outcome, and the next order is met with the first result.
    await lookAway(6 * MINUTE);
    await logIn(phone);
    await orderDeposit(page);
    await see(page, 'You’ve already sent this one');
    assert.equal(await balance(phone), '13000.00');

    // This time the outcome stands on the screen, but nobody sits before it.
    await button(page, 'Make another one').click();
    await button(page, 'Open deposit').click();
    await see(page, OPENED);
    // Here the timers do run, and the idle limit is reached with the outcome on the screen. As
    // Done was never pressed, the order still counts as one that Ben may not know about.
    await phone.passTime(5 * MINUTE);
    await logIn(phone);
    await orderDeposit(page);
    await see(page, 'You’ve already sent this one');
    assert.equal(await balance(phone), '7000.00');
  },
);

journey('an order that overtakes its slow first attempt is booked once', { customer: 'ben' }, async (phone) => {
  const { page } = phone;
  const deliver = await delayNextOrder(phone);
  await orderDeposit(page);
  await button(page, 'Check later').click();

  await orderDeposit(page);
  await see(page, OPENED);
  // The first attempt arrives after the second has been booked and must be recognised as the same
  // order, or the balance would fall to 13000.00.
  await deliver();
  assert.equal(await balance(phone), '19000.00');
});

journey('a retry that is turned away does not say that the money stayed', { customer: 'ben' }, async (phone) => {
  const { page, practice } = phone;
  // With its status queries dropped, the app can't find out that the lost order was in fact
  // booked, and has to stay undecided.
  await practice.addFault({ kind: 'drop', operation: 'TimeDepositOfRequest', times: 1000 });
  await practice.addFault({ kind: 'lost', operation: 'OpenTimeDeposit' });
  await orderDeposit(page);
  await see(page, UNANSWERED);

  await practice.addFault({ kind: 'code', code: 'FORBIDDEN', operation: 'OpenTimeDeposit' });
  const turnedAway = page.waitForResponse((response) => !!response.request().postData()?.includes('OpenTimeDeposit('));
  await button(page, 'Try again').click();
  await turnedAway;
  // `trial` checks that the button is there and can be pressed, without pressing it. Its presence
  // after the refusal shows that the app still treats the outcome as open.
  await button(page, 'Check later').click({ trial: true });

  await button(page, 'Try again').click();
  await see(page, OPENED);
  assert.equal(await balance(phone), '19000.00');
});

/**
 * Stops right after Send now, because what follows differs: a step-up the first time, the earlier
 * payment the second time.
 */
async function payReportedPayee(page: Page) {
  await openTransferHub(page);
  await button(page, 'Mobile or email').click();
  await page.getByRole('textbox', { name: 'Name, mobile or email' }).fill('55500203');
  await button(page, 'Continue').click();
  await page.getByRole('radio', { name: /Main account/ }).click();
  await button(page, 'Next').click();
  await page.getByRole('textbox', { name: 'Amount' }).pressSequentially('1,200');
  await button(page, 'Review').click();
  await page.getByRole('checkbox', { name: /understand the risk/ }).click();
  await button(page, 'Send now').click();
}

journey(
  'an answer that is lost after a step-up is found again in the next login',
  { customer: 'ada', expectedErrors: /STEP_UP|ERR_PAY_AUTH/ },
  async (phone) => {
    const { page, practice, bank } = phone;
    const had = Number((await practice.balances('ada')).main.HKD);
    await practice.desk.setOpen(true);
    await payReportedPayee(page);
    await cancelStepUp(phone);

    await button(page, 'Send now').click();
    await chooseStepUpFactor(page, 'video');
    await press(page, 'Call now');
    await nextCall(phone.url);
    // Both faults are set before the agent's code is entered, since entering it sets off the
    // payment. One loses the answer, the other keeps the app from asking for it.
    await practice.addFault({ kind: 'lost', operation: 'MakePayment' });
    await practice.addFault({ kind: 'drop', operation: 'VerifyPaymentRequest', times: 1000 });
    await agentsCodeField(page).fill(await getAgentsCode(phone));
    await see(page, UNANSWERED);

    await page.reload();
    await logIn(phone);
    await payReportedPayee(page);
    // Either wording will do. What counts is the single payment and the 1,200 taken once.
    await see(page, /You’ve already sent this one|We already have this one/);
    assert.equal(bank.state.payments.length, 1);
    assert.equal((await practice.balances('ada')).main.HKD, (had - 1200).toFixed(2));
  },
);
