/*
 * Follows money through QR codes, payment links, laisees and requests, from the picture or link up
 * to what the bank has booked. Pictures come from the practice pages or from the app's own
 * downloads, and go back in through the file chooser as a customer's photo would. Where two
 * customers are involved, a second phone works against the same bank, so what one does shows in
 * the other's balance. Balances are measured against a value read beforehand, and faults, clocks
 * and scenarios are set just before the step they should meet.
 */
import assert from 'node:assert/strict';
import { expect, type Page } from '@playwright/test';
import { Decimal } from 'decimal.js';
import jsqr from 'jsqr';
import sharp from 'sharp';
import { CAST, type CastName } from '../../bank/customer/cast.ts';
import { hasRightChecksum } from '../../bank/payments/codes/emv.ts';
import { requestMoney } from '../../bank/payments/requests/requestMoney.ts';
import { findItem, requestGroups } from '../../bank/payments/requests/requestRecords.ts';
import { button, press, see } from '../support/controls.ts';
import { openTransferHub } from '../support/hubs.ts';
import { journey, type Phone } from '../support/phone.ts';

/**
 * Decimal keeps sums such as 120.5 less 426.8 exact, which plain numbers don't promise. A customer
 * without an HKD balance counts as having zero.
 */
const balanceOf = async ({ practice }: Phone, name: CastName) =>
  new Decimal((await practice.balances(name)).main.HKD ?? 0);
const field = (page: Page, name: string | RegExp) => page.getByRole('textbox', { name });
const tab = (page: Page, name: string) => page.getByText(name, { exact: true }).click();
/**
 * Messages come as either kind of dialog. Searching inside it avoids a Close button on the screen
 * behind.
 */
const closeMessage = (page: Page) =>
  button(page.getByRole('alertdialog').or(page.getByRole('dialog')), 'Close').click();

async function openScanner(page: Page) {
  // Granted before the scanner opens, so that no permission prompt of the browser gets in the way.
  await page.context().grantPermissions(['camera']);
  await openTransferHub(page);
  await press(page, /QR code/);
}

async function importPicture(page: Page, buffer: Buffer) {
  // The wait has to begin before the click, or the file chooser could open unnoticed.
  // `sharedPicture` does the same with its download.
  const [chooser] = await Promise.all([page.waitForEvent('filechooser'), button(page, 'Import from photos').click()]);
  await chooser.setFiles({ name: 'code.png', mimeType: 'image/png', buffer });
}

async function importSample(page: Page, name: string) {
  const response = await fetch(new URL(`/practice/codes/${name}.png`, page.url()));
  await importPicture(page, Buffer.from(await response.arrayBuffer()));
}

async function sharedPicture(page: Page, control: string) {
  const [download] = await Promise.all([page.waitForEvent('download'), button(page, control).click()]);
  // The reader of QR codes expects four bytes per pixel, so an alpha channel is added where the
  // picture has none.
  return sharp(await download.path()).ensureAlpha();
}

/**
 * The balances compared in these journeys are those of the main account, so a payment from another
 * one wouldn't show in them.
 */
async function payFromMainAccount(page: Page) {
  await press(page, /Change/);
  await page.getByRole('radio', { name: /Main account/ }).click();
}

journey(
  'Ada shares her code, Carmen pays it, and bad codes move nothing',
  { customer: 'ada', expectedErrors: /ERR_/ },
  async (phone) => {
    const { page, bank } = phone;
    const had = await balanceOf(phone, 'ada');
    await openScanner(page);
    for (const [sample, message] of [
      ['damaged', 'This code is damaged'],
      ['expired', /expired/],
      ['foreign', 'We can’t pay this code'],
      ['unionpay-damaged', 'This code is damaged'],
    ] as const) {
      await importSample(page, sample);
      await see(page, message);
      await closeMessage(page);
    }

    await tab(page, 'My code');
    // Shared once with 5 and again with 120.5, so that the second picture proves that it follows
    // the amount and isn't the first one kept.
    await field(page, /Amount in HKD/).fill('5');
    await sharedPicture(page, 'Share code');
    await field(page, /Amount in HKD/).fill('120.5');
    const picture = await sharedPicture(page, 'Share code');
    // Works on a clone because the same picture is turned into a PNG for Carmen further down. The
    // raw pixels say nothing of their own shape, so width and height come from `info`.
    const { data, info } = await picture.clone().raw().toBuffer({ resolveWithObject: true });
    const code = jsqr.default(new Uint8ClampedArray(data), info.width, info.height)?.data ?? '';
    // In the EMV format a field is its number, its length and its value. The amount is field 54,
    // and 120.5 is written as 120.50, six characters long, which gives 5406120.50.
    expect(code).toMatch(/\+852-55500101.*5406120\.50/);
    expect(hasRightChecksum(code)).toBe(true);

    const carmen = (await phone.otherPhone({ customer: 'carmen' })).page;
    await openScanner(carmen);
    await importPicture(carmen, await picture.png().toBuffer());
    await see(carmen, /CHAN A\*\*/);
    await button(carmen, 'Review').click();
    await button(carmen, 'Send now').click();
    await see(carmen, 'Money sent');
    expect(await balanceOf(phone, 'ada')).toEqual(had.plus('120.5'));

    await tab(page, 'Scan to pay');
    await importSample(page, 'unionpay-tip');
    await page.getByRole('radio', { name: '10%' }).click();
    await payFromMainAccount(page);
    await see(page, /You pay 426.80\sHKD/);
    await button(page, 'Review').click();
    await page.getByRole('checkbox').click();
    // The answer to the payment is lost, yet the screen has to arrive at “Money sent” and the
    // money may leave only once: Ada ends 306.30 below where she began, after 120.50 in and 426.80
    // out.
    await phone.practice.addFault({ kind: 'lost', operation: 'PayUnionPay' });
    await button(page, 'Pay now').click();
    await see(page, 'Money sent');
    expect(await balanceOf(phone, 'ada')).toEqual(had.plus('120.5').minus('426.8'));
    expect(bank.state.payments).toHaveLength(2);

    // Daniel banks with Kiv too, but holds out the code of his other bank.
    await phone.open('PaymentFlow', { syncStep: 'SET_QR_CODE' });
    await importSample(page, 'lotus');
    await field(page, 'Amount').fill('61');
    await see(page, /Lotus Commercial Bank/);
    await button(page, 'Review').click();
    await button(page, 'Send now').click();
    await see(page, 'Money sent');
    // The bank named in the code decides where the money goes, not the one where the app would
    // find Daniel by itself.
    expect(bank.state.payments.at(-1)?.order.recipient.bankCode).toBe('803');
  },
);

journey(
  'Ada pays the shop from its link and returns to it',
  { customer: 'ada', expectedErrors: /ERR_|410|Failed/ },
  async ({ page, bank }) => {
    const shop = await page.context().newPage();
    await shop.goto(new URL('/practice/codes', page.url()).href);
    const linkOf = async (name: string) =>
      `https://www.kivbank.example${await shop.getByRole('link', { name }).getAttribute('href')}`;
    // The shop's tab has taken the foreground, so the app is brought back first. Changing only the
    // hash doesn't reload the page, so the app receives the link while running and logged in.
    const open = async (link: string) => {
      await page.bringToFront();
      await page.evaluate((hash) => location.assign(hash), `#link=${link}`);
    };

    await open(await linkOf('Not encrypted'));
    await see(page, 'This payment link can’t be used');
    await closeMessage(page);

    await button(shop, 'Check out').click();
    // Kept in a variable because the very same link is opened a second time after it has been
    // paid.
    const link = await linkOf('Pay with Kiv');
    await open(link);
    await see(page, 'Morning Tide Coffee');
    await button(page, 'Review').click();
    await button(page, 'Send now').click();
    await page.getByTestId('PaymentSuccessScreenGoBackButton').click();
    await see(page, /This opens http/);
    // The way back opens a tab of its own, so the wait for it starts together with the press. The
    // shop learns of the success from the address it is opened with.
    const [back] = await Promise.all([page.context().waitForEvent('page'), press(page, /^Open/)]);
    await see(back, 'Paid. Thank you!');
    expect(back.url()).toMatch(/\/\?is_successful=1$/);

    // An order that has been paid can't be fetched again, and the list of amounts below shows that
    // 86 went out a single time.
    await open(link);
    await see(page, 'We couldn’t get this order');
    expect(bank.state.payments.map(({ order }) => order.amount)).toEqual(['86']);
  },
);

journey('Ada sends a pair of laisees, and Carmen opens them', { customer: 'ada' }, async (phone) => {
  const { page } = phone;
  const had = await balanceOf(phone, 'carmen');
  await openTransferHub(page);
  await button(page, 'Laisee').click();
  await button(page, 'Send a laisee').click();
  // Only a visible field is wanted, since the page may also hold hidden ones.
  await page.getByRole('textbox').filter({ visible: true }).fill('55500103');
  await button(page, 'Continue').click();
  await page.getByRole('radio', { name: /Main account/ }).click();
  await button(page, 'Next').click();
  await field(page, 'Amount').fill('88');
  await button(page, 'Choose a cover').click();
  await tab(page, 'A pair');
  await page.getByRole('radio', { name: 'Cover 2' }).click();
  await button(page, 'Good health').click();
  // The amount is per packet: a pair of 88 makes 176.00, and that total is what Carmen's balance
  // gains below.
  await press(page, /Review 176.00/);
  await button(page, 'Send now').click();
  // The laisee itself: a picture of the transfer would show the sender's account.
  const [shared] = await Promise.all([page.waitForEvent('download'), button(page, 'Tell your friend').click()]);
  expect(shared.suggestedFilename()).toMatch(/laisee/i);
  expect(await balanceOf(phone, 'carmen')).toEqual(had.plus(176));
  // The choice of a pair is part of the recorded cover, which is how the order tells it from a
  // single packet.
  expect(phone.bank.state.payments[0]?.order.laisee).toEqual({ coverId: 'cny202602Pair' });

  const carmen = (await phone.otherPhone({ customer: 'carmen' })).page;
  await openTransferHub(carmen);
  await button(carmen, 'Laisee').click();
  await see(carmen, 'Packets: 2');
  await press(carmen, /Good health/);
  // The height shows that a proper picture was shared, not an empty or cut-off one.
  expect((await (await sharedPicture(carmen, 'Share')).metadata()).height).toBeGreaterThan(500);
});

journey(
  'Ada splits a bill, and Carmen pays her share from the push, over a lost answer',
  { customer: 'ada' },
  async (phone) => {
    const { page, practice } = phone;
    const carmen = await phone.otherPhone({ customer: 'carmen', pushes: true });
    const had = await balanceOf(phone, 'ada');
    await button(page, 'Actions').click();
    await page.getByRole('dialog').getByRole('button', { name: 'Request' }).click();
    await button(page, 'Got it').click();
    // A number without a Kiv account is turned away, and the form must stay usable for adding
    // Carmen and Daniel.
    await field(page, /Name or phone/).fill('55500201');
    await press(page, /^Add/);
    await see(page, 'They don’t bank with Kiv');
    await button(page, 'OK').click();
    await field(page, /Name or phone/).fill('55500103');
    await press(page, /^Add/);
    await page.getByRole('checkbox', { name: /Daniel/ }).click();
    await button(page, /Daniel Remove/).waitFor();
    await press(page, /Show my QR code/);
    await see(page, 'Share code');
    await button(page, 'Close').click();
    await button(page, 'Continue').click();
    await field(page, 'Total amount').fill('1000');
    await button(page, 'Adjust amounts').click();
    // Fixing Daniel's share leaves 900.01 for the other two. Half of that is 450.005, so Carmen is
    // asked for 450.00 and Ada bears the odd cent with 450.01. The request is 450.00 and 99.99,
    // together 549.99.
    await field(page, 'Daniel').fill('99.99');
    await button(page, 'Done').click();
    await button(page, 'Review request').click();
    await button(page, 'Send request').click();
    await see(page, 'Request sent');
    await see(page, /549.99/);

    // The practice page lists the messages pushed to this phone. It opens in Carmen's own browser
    // context, so the message is hers and leads into her app.
    const inbox = await carmen.context.newPage();
    await inbox.goto('/practice');
    await button(inbox.getByRole('listitem').filter({ hasText: 'asks you for 450.00' }), 'Open in the app').click();
    await carmen.page.bringToFront();
    await press(carmen.page, /^Pay/);
    await button(carmen.page, 'Review').click();
    await practice.addFault({ kind: 'lost', operation: 'ApproveRequestedMoney' });
    await button(carmen.page, 'Send now').click();
    await see(carmen.page, 'Request paid');
    await carmen.page.goBack();
    // A request that has been paid can't be declined any more, even though the answer to the
    // payment was lost.
    await expect(button(carmen.page, 'Decline')).toHaveCount(0);
    expect(await balanceOf(phone, 'ada')).toEqual(had.plus(450));

    await button(page, 'Done').click();
    await phone.open('ActivityDetail', { activityId: requestGroups(phone.bank).at(-1)?.id });
    await button(page, 'Cancel request').click();
    // The button on the screen and the one in the question have the same name, so the second press
    // is confined to the dialog.
    await button(page.getByRole('alertdialog').or(page.getByRole('dialog')), 'Cancel request').click();
    await see(page, 'Cancelled');
    await button(page, 'More information').click();
    await see(page, 'Part of what you asked for has been paid.');
    // Cancelling touches only what is still open: Carmen's paid share stays RECEIVED, and Daniel's
    // becomes CANCELLED.
    expect(
      requestGroups(phone.bank)
        .at(-1)
        ?.requestees.map(({ status }) => status),
    ).toEqual(['RECEIVED', 'CANCELLED']);
  },
);

journey(
  'a code and a UnionPay rate run out, and a biller’s code asks for the bill',
  { customer: 'ada', clock: true, expectedErrors: /ERR_|Failed/ },
  async (phone) => {
    const { page, bank, practice } = phone;
    // Begins at Review and ticks the checkbox, because after a new rate the customer goes through
    // both again.
    const pay = async () => {
      await button(page, 'Review').click();
      await page.getByRole('checkbox').click();
      await button(page, 'Pay now').click();
    };
    await openScanner(page);
    await importSample(page, 'expiring');
    await button(page, 'Review').waitFor();
    // The code still gets through the review after 100 seconds and is refused after 200. The
    // expiry therefore has to be checked when sending too, not just when scanning.
    await phone.passTime(100_000);
    await button(page, 'Review').click();
    await phone.passTime(100_000);
    await button(page, 'Send now').click();
    await see(page, /expired/);
    await closeMessage(page);

    await phone.open('PaymentFlow', { syncStep: 'SET_QR_CODE' });
    await importSample(page, 'unionpay-open');
    await field(page, 'Amount').fill('100');
    await payFromMainAccount(page);
    await button(page, 'Review').click();
    await button(page, 'Pay now').waitFor();
    // Long enough for the rate to run out on the screen itself: Pay now goes away before the
    // customer can press it.
    await phone.passTime(91_000);
    await expect(button(page, 'Pay now')).toHaveCount(0);
    await button(page, 'Get a new rate').click();

    await see(page, /worth 100.00/);
    // This moves the bank's clock while the page still believes in its rate, so Pay now can be
    // pressed and the refusal has to come from the bank.
    await practice.advanceClock({ minutes: 2 });
    await pay();
    await see(page, 'That rate has expired');
    await closeMessage(page);
    await button(page, 'Get a new rate').click();

    // Unlike a lost answer, a dropped request leaves nothing booked, as the empty list of payments
    // below confirms.
    await practice.addFault({ kind: 'drop', operation: 'PayUnionPay' });
    await pay();
    // The page's clock is under the test's control, so it has to be moved on until the app stops
    // waiting for an answer.
    await phone.passTimeUntil(page.getByText('We haven’t heard back yet'));
    await phone.passTime(91_000);
    await see(page, /^1\d\d\.\d\d/);
    expect(bank.state.payments).toHaveLength(0);

    const payBill = async (billNumber: string) => {
      await phone.open('PaymentFlow', { syncStep: 'SET_QR_CODE' });
      await importSample(page, 'biller');
      await field(page, 'Amount').fill('742');
      // Checked with the amount filled in, so it is the missing bill number that holds the review
      // back.
      await expect(button(page, 'Review')).toBeDisabled();
      await field(page, 'Bill number').fill(billNumber);
      await button(page, 'Review').click();
      await button(page, 'Send now').click();
    };
    await payBill('4402 1187 350');
    await see(page, 'Money sent');
    // The same bill number without its spaces. It has to be recognised as the same bill, while the
    // bank keeps the number the way it was typed.
    await payBill('44021187350');
    await see(page, 'Pay this twice?');
    await button(page, 'Cancel').click();
    expect(bank.state.payments.map(({ order }) => order.billNumber)).toEqual(['4402 1187 350']);
    // Cancel leaves the filled-in form standing, so the bill can be sent again. Only Pay again
    // makes a second payment of it.
    await button(page, 'Review').click();
    await button(page, 'Send now').click();
    await button(page, 'Pay again').click();
    await see(page, 'Money sent');
    expect(bank.state.payments).toHaveLength(2);

    await phone.open('PaymentFlow', { syncStep: 'SET_QR_CODE' });
    await importSample(page, 'counter');
    await field(page, 'Amount').fill('50');
    await see(page, /fee of 1.50\sHKD. You pay 51.50\sHKD/);
    await expect(button(page, 'Review')).toBeDisabled();
    await field(page, 'Merchant reference').fill('TABLE 7');
    await button(page, 'Review').click();
    await button(page, 'Send now').click();
    await see(page, 'Money sent');
    const paid = bank.state.payments.at(-1)?.order;
    // The recorded amount includes the fee: 50 and 1.50 make 51.5, without the trailing zero that
    // the screen shows.
    expect([paid?.amount, paid?.merchantReference]).toEqual(['51.5', 'TABLE 7']);

    // With FPS down, the shop's code is refused as soon as it is read, while a UnionPay code still
    // leads to its amount.
    await practice.scenario('ada', 'rail-black');
    await button(page, 'Done').click();
    await press(page, /QR code/);
    await importSample(page, 'counter');
    await see(page, 'FPS is unavailable right now');
    await closeMessage(page);
    await importSample(page, 'unionpay-open');
    await field(page, 'Amount').waitFor();
  },
);

journey(
  'Ada cannot pay a request above her balance, and declines it over a lost answer',
  { customer: 'ada', expectedErrors: /Failed|ERR_/ },
  async (phone) => {
    const { page, bank, practice } = phone;
    // Carmen's request is made directly in the bank, without her phone. Should she not exist,
    // `assert.fail` ends the journey here. Its 200,000 is more than Ada has, which the steps below
    // depend on.
    const [itemId = ''] = requestMoney(bank, bank.state.customers[CAST.carmen.id] ?? assert.fail(), {
      requestId: 'deposit',
      currency: 'HKD',
      items: [
        { identifier: { phoneNumber: { countryCode: '+852', number: '55500101' } }, amount: new Decimal(200_000) },
      ],
    }).paymentRequestItemDbIds;
    await phone.open('ActivityDetail', { activityId: findItem(bank, itemId)?.id });
    await press(page, /^Pay/);
    await see(page, /Not enough in this account/);
    // Satisfied both by a disabled Review button and by none at all. What matters is that none can
    // be pressed.
    await expect(page.getByRole('button', { name: 'Review', disabled: false })).toHaveCount(0);
    await button(page, 'Close').last().click();

    await practice.addFault({ kind: 'lost', operation: 'DeclineRequestedMoney' });
    await button(page, 'Decline').click();
    await button(page.getByRole('alertdialog').or(page.getByRole('dialog')), 'Decline').click();
    await see(page, /Declined/i);
    // The lost answer mustn't leave the question or an error message standing over the declined
    // request.
    await expect(page.getByRole('alertdialog').or(page.getByRole('dialog'))).toHaveCount(0);
    // Ada is the only one asked, so her refusal settles the status of the whole group.
    expect(requestGroups(bank).at(-1)?.status).toBe('REJECTED');
  },
);
