/*
 * Takes customers through offers and transfers in the app: new shares, a tender, a rights issue
 * and a move of stocks to another broker. Each journey drives the page as a customer would and
 * then compares the bank's own state with what the screens say. The same state is also altered
 * directly, through faults, holds and units set aside, so that the app meets a bank that has moved
 * on. Such a change has to come before the step that is meant to run into it, which makes the
 * order of the lines matter.
 */
import assert from 'node:assert/strict';
import { expect } from '@playwright/test';
import { balanceOf, placeHold } from '../../bank/activities/ledger.ts';
import { CAST } from '../../bank/customer/cast.ts';
import { cashAccountOf } from '../../bank/investments/cash/cashAccount.ts';
import { availableOf, holdingOf, holdUnits } from '../../bank/trading/holdings/holdings.ts';
import { transferableOf } from '../../bank/trading/transferOut/transfers.ts';
import { button, press, see } from '../support/controls.ts';
import { journey } from '../support/phone.ts';
import { passStepUpBySms } from '../support/stepUp.ts';

journey(
  'an application for new shares is made once, though its answer is lost',
  { customer: 'carmen' },
  async (phone) => {
    const { page, practice, bank } = phone;
    // Reads the list anew at each call, so the two assertions below see the state of their own
    // moment.
    const applications = () => bank.state.ipoApplications.filter(({ customerId }) => customerId === CAST.carmen.id);
    await practice.addFault({ kind: 'lost', operation: 'CreateInvestmentIpoApplication' });

    await phone.open('InvestmentsIpoHub');
    await press(page, /Lantern Bay Foods/);
    await button(page, 'Apply').click();
    // The form begins at one lot, so seven presses make 8. The total of 8,908.00 HKD is 1,113.50 a
    // lot, and the 8,000 shares seen later are 1,000 a lot.
    for (let lots = 1; lots < 8; lots++) await press(page, /^Increase/);
    await see(page, '8,908.00 HKD');
    // A card payment has the balances read again, and that fails.
    await practice.addFault({ kind: 'drop', operation: 'Accounts' });
    await practice.spend('carmen', { kind: 'purchase', amount: '10' });
    // Two faults are waiting by now, the lost answer and the dropped read of the balances. One
    // left means that the read has failed, so the review below surely comes after that failure.
    await expect.poll(() => practice.faults()).toHaveLength(1);
    await button(page, 'Review').click();
    await button(page, 'Confirm').click();
    await see(page, 'You’ve applied');
    // The bank took the application although its answer was lost. Had it been made a second time,
    // the list would be [8, 8].
    assert.deepEqual(
      applications().map(({ lots }) => lots),
      [8],
    );

    await button(page, 'Got it').click();
    await page.goBack();
    await expect(page.getByRole('button', { name: /Lantern Bay Foods/ })).toHaveCount(0);
    await page.getByRole('tab', { name: 'Applied' }).click();
    await press(page, /Lantern Bay Foods/);
    await see(page, '8,000 shares (lots: 8)');
    await button(page, 'Change').click();
    await press(page, /^Decrease/);
    await button(page, 'Review').click();
    await button(page, 'Confirm').click();
    await see(page, 'Your application has changed');
    // A change rewrites the one application: 8 lots less one press are 7, and a second entry would
    // show up here too.
    assert.deepEqual(
      applications().map(({ lots }) => lots),
      [7],
    );
  },
);

journey(
  'a tender is accepted for some of the shares, and not for more than there are',
  { customer: 'ada' },
  async (phone) => {
    const { page, bank } = phone;
    await phone.open('InvestmentsVoluntaryCorporateActionsHub');
    await press(page, /00005\.HK tender offer/);
    const shares = page.getByRole('textbox', { name: /Sell for cash/ });
    await shares.fill('451');
    await see(page, 'You can enter up to 450 in all.');
    await shares.fill('200');
    await button(page, 'Confirm').click();
    // The dialog has a Confirm button of its own, so the search is kept inside it and can't hit
    // the one on the page.
    await page.getByRole('dialog').getByRole('button', { name: 'Confirm' }).click();
    await see(page, 'We’ve got your choice');
    const holding = holdingOf(bank, CAST.ada.id, '00005.HK');
    // Accepted shares still count in the quantity but are no longer available, so the difference
    // is the 200 that were typed.
    assert.equal(holding?.quantity.minus(holding.available).toNumber(), 200);
  },
);

journey(
  'a subscription to new shares is changed with the money that it has set aside',
  {
    customer: 'ada',
    clock: true,
    prepare: ({ bank }) => {
      // Enough for 300 rights: 600 shares for 3,360, and 30 for the bank.
      const from = cashAccountOf(bank, CAST.ada.id).id;
      // Holds all the cash above 3,390 HKD. balanceOf leaves held money out, so 3,390 is what the
      // subscription can draw on.
      placeHold(bank, { from, unit: 'HKD', amount: balanceOf(bank, from, 'HKD').minus(3390) });
    },
  },
  async (phone) => {
    const { page, bank } = phone;
    const cash = () => balanceOf(bank, cashAccountOf(bank, CAST.ada.id).id, 'HKD').toNumber();
    const confirm = () => page.getByRole('dialog').getByRole('button', { name: 'Confirm' }).click();
    const rights = page.getByRole('textbox', { name: /Subscribe for new shares/ });

    await phone.open('InvestmentsVoluntaryCorporateActionsHub');
    await press(page, /00857\.HK rights issue/);
    await rights.fill('301');
    // 301 rights are 602 shares at 5.60, or 3,371.20, and 30 on top make 3,401.20. That is 11.20
    // more than the cash, so Confirm stays disabled.
    await phone.passTimeUntil(page.getByText('3,401.20 HKD'));
    await expect(button(page, 'Confirm')).toBeDisabled();
    await rights.fill('300');
    // Typing an affordable number isn't enough, as Confirm also waits for its cost. nth(1) asks
    // for a second 3,390.00 on the page, so a single showing of that amount doesn't end the wait.
    await expect(button(page, 'Confirm')).toBeDisabled();
    await phone.passTimeUntil(page.getByText('3,390.00 HKD').nth(1));
    await button(page, 'Confirm').click();
    await confirm();
    await see(page, 'You’ve subscribed for new shares');
    assert.equal(cash(), 0);

    await phone.passTime(6000);
    await button(page, 'Got it').click();
    await press(page, /00857\.HK rights issue/);
    await rights.fill('200');
    await phone.passTimeUntil(page.getByText('2,270.00 HKD'));
    await button(page, 'Change my choice').click();
    await confirm();
    await see(page, 'We’ve got your choice');
    // 200 rights cost 400 times 5.60 plus 30, or 2,270. The new hold replaces the old one, so
    // 3,390 less 2,270 leaves 1,120.
    assert.equal(cash(), 1120);

    await button(page, 'Got it').click();
    await phone.passTimeUntil(button(page, 'Change my choice'));
    await rights.fill('0');
    await button(page, 'Change my choice').click();
    await confirm();
    await see(page, 'We’ve got your choice');
    // Zero rights give the subscription up, and the 30 for the bank comes back with the rest.
    assert.equal(cash(), 3390);
  },
);

journey('stocks are sent to another broker after every detail has been checked', { customer: 'ada' }, async (phone) => {
  const { page, bank } = phone;
  await phone.open('InvestmentsStockTransferOutFlow');
  await button(page, 'Let’s start').click();
  await button(page, 'Next').click();
  await press(page, /US stocks/);
  await button(page, 'Next').click();
  const emailError = page.getByText('Enter a valid email address.');
  // Leaves an error behind under US stocks. It must be gone once the customer has gone back and
  // chosen Hong Kong stocks instead.
  await page.getByRole('textbox', { name: 'Email' }).fill('ada@');
  await emailError.waitFor();
  await button(page, 'Back').click();
  await button(page, 'Back').click();
  await press(page, /Hong Kong stocks/);
  await button(page, 'Next').click();
  await see(page, 'Where should they go?');
  await expect(emailError).toHaveCount(0);

  async function chooseBroker(name: RegExp) {
    await press(page, /^Broker/);
    await page.getByRole('radio', { name }).click();
  }
  const accountNumber = page.getByRole('textbox', { name: 'Account number' });
  await chooseBroker(/Banyan Court/);
  await accountNumber.fill('204');
  // The account at the first broker is nobody's at the second.
  await chooseBroker(/Dragonfly Brokerage/);
  await expect(accountNumber).toHaveValue('');
  await page.getByRole('textbox', { name: 'Account name' }).fill('Ada Chan');
  // The full stop is not among the characters that the form takes, so Next doesn't lead on until
  // 771 is typed.
  await accountNumber.fill('77.1');
  await button(page, 'Next').click();
  await see(page, 'Use only letters, digits, spaces and - + # *.');
  await accountNumber.fill('771');
  await button(page, 'Next').click();

  const [sold, ...others] = transferableOf(bank, CAST.ada.id, 'HK').map(({ instrument }) => instrument.ric);
  assert.ok(sold);
  // Sets aside all available units of one stock while the flow is already under way. The first
  // transfer is therefore refused, and the second has to go without this stock.
  holdUnits(bank, CAST.ada.id, sold, availableOf(bank, CAST.ada.id, sold));
  async function transfer() {
    await page.getByRole('checkbox').click();
    await button(page, 'Transfer').click();
    await page.getByRole('dialog').getByRole('button', { name: 'Transfer' }).click();
  }
  await transfer();
  await see(page, 'Some shares aren’t available');
  await button(page, 'OK').click();
  await button(page, 'Next').click();
  await see(page, 'Where should they go?');
  await button(page, 'Next').click();
  await transfer();
  await passStepUpBySms(phone);
  await see(page, 'Your stocks are on their way');
  const [{ brokerName, status, stocks } = assert.fail(), ...more] = bank.state.stockTransfersOut;
  assert.deepEqual([brokerName, status, more], ['Dragonfly Brokerage', 'PENDING', []]);
  // The length is checked as well, because every() is also true of an empty list.
  assert.ok(stocks.length > 0 && stocks.every(({ ric }) => others.includes(ric)));
});
