/*
 * Plays virtual-asset purchases, sales, limits and eligibility questions through the screens of
 * the app, and checks several outcomes in the bank's own state as well. The helpers at the top
 * cover the steps the orders share: review fills the amount, agree ticks the terms, and a press on
 * Confirm places the order. The tests reach behind the screens through the phone object: bank
 * holds orders, prices, limits and answers, while practice injects faults, moves the clock and
 * reads balances. Faults and prices have to be set just before the press they are meant to affect,
 * so the order of the lines matters.
 */
import assert from 'node:assert/strict';
import { expect, type Page } from '@playwright/test';
import { CAST } from '../../bank/customer/cast.ts';
import { setPrice } from '../../bank/investments/instruments/prices.ts';
import { answersOf, saveAnswers } from '../../bank/investments/profile/answers.ts';
import { button, press, readAndPress, see } from '../support/controls.ts';
import { journey, type Phone } from '../support/phone.ts';

const TERMS = { name: /I’ve read and agree/ };

/**
 * Clicking the checkbox brings up the terms, and it is the Agree button that leaves it ticked,
 * which the last line waits for. Call it after review, while the order is still on screen.
 */
async function agree(page: Page) {
  await page.getByRole('checkbox', TERMS).click();
  // This is only a locator, looked up again when it is clicked, so it can be made before the terms
  // have been scrolled.
  const agreeButton = button(page, 'Agree');
  // The terms have to be read to their end.
  await page.getByTestId('ScrollViewDrawerBody').last().press('End');
  await agreeButton.click();
  await expect(page.getByRole('checkbox', TERMS)).toBeChecked();
}

async function review(page: Page, amount: string) {
  await page.getByRole('textbox', { name: /Amount in USD/ }).fill(amount);
  await button(page, 'Review order').click();
  await see(page, 'Check your order');
}

/**
 * The title is awaited first, so that Continue is not pressed while the screen before is still
 * showing.
 */
async function readDocument(page: Page, title: string | RegExp) {
  await see(page, title);
  await readAndPress(page, 'Continue');
}

/**
 * Orders without a requestId are left out, so orders the bank holds without one do not upset the
 * counts.
 */
const ordersOf = ({ bank }: Phone) =>
  bank.state.investmentOrders.filter(({ ric, requestId }) => ric === 'BTCUSD.DA' && requestId);

journey(
  'a purchase costs what was confirmed, and an answer that is lost orders once',
  { customer: 'ada' },
  async (phone) => {
    const { page, practice } = phone;
    await phone.open('InvestmentsVADetailsScreen', { ric: 'BTCUSD.DA' });
    await press(page, 'Buy');
    await review(page, '614.80');
    // 614.80 USD buys 0.010000 BTC at 61,480 USD apiece; the order below has to carry the same
    // quantity, stored as '0.01'.
    await see(page, /0\.010000 BTC/);
    await agree(page);

    // The order reaches the bank but its answer does not come back. The screen still has to end at
    // the placed order, and the bank has to hold one order rather than one for each attempt.
    await practice.addFault({ kind: 'lost', operation: 'ConfirmInvestmentOrder' });
    await button(page, 'Confirm').click();
    await see(page, 'Your order to buy is placed');
    assert.deepEqual(
      ordersOf(phone).map(({ quantity }) => quantity),
      ['0.01'],
    );
    await button(page, 'Done').click();
  },
);

journey(
  'whoever comes for a new plan finds its switch on, for a basket too, and off again once they have it or go back',
  { customer: 'ada' },
  async (phone) => {
    const { page } = phone;
    // Filtering by visibility keeps switches on screens that are hidden but still in the page out
    // of the match. The locator is evaluated anew at each use, so it serves the coin and the
    // basket alike.
    const monthly = page.getByRole('switch', { name: /every month/ }).filter({ visible: true });
    await phone.open('InvestmentRulesV2', undefined);
    await press(page, 'New plan');
    await press(page, /^Virtual assets/);
    await press(page, /^ETH Ether/);
    await button(page, 'Buy').click();
    await expect(monthly).toBeChecked();
    await page.getByRole('textbox', { name: /Amount in USD/ }).fill('100');
    await button(page, 'Review order').click();
    await agree(page);
    await button(page, 'Confirm').click();
    await button(page, 'Done').click();
    // The same Buy button now leads to a plain order: the wish for a plan was used up by the order
    // just confirmed.
    await button(page, 'Buy').click();
    await expect(monthly).not.toBeChecked();

    await phone.open('InvestmentRulesV2', undefined);
    await press(page, 'New plan');
    await press(page, /^Baskets/);
    await press(page, 'See the baskets');
    await press(page, /Clean energy/);
    await button(page, 'Order this basket').click();
    await expect(monthly).toBeChecked();
    // Walks back one screen at a time from the order to the plan chooser. Each title is awaited
    // before Back is pressed, since a press that came too early would land on the screen that is
    // leaving.
    for (const title of ['Clean energy basket', 'Order this basket', 'Theme baskets']) {
      await see(page, title);
      await button(page, 'Back').click();
    }
    await see(page, 'New plan');
    // Opens the same basket without going through New plan. Having gone back has to have dropped
    // the wish for a plan, or the switch would still be on here.
    await phone.open('InvestmentsAssetBasketDetailScreen', { source: 'THEMES', name: 'clean energy' });
    await button(page, 'Order this basket').click();
    await expect(monthly).not.toBeChecked();
  },
);

journey(
  'the same purchase at another price shows the first one, whose answer was lost while the cash was unknown',
  { customer: 'ada', expectedErrors: /Failed to|[Nn]etwork/ },
  async (phone) => {
    const { page, practice, bank } = phone;
    // Both purchases run through the same steps with the same amount, so the price is the one
    // thing that differs between them.
    const buy = async () => {
      await phone.open('InvestmentsVABuyScreen', { symbol: 'BTCUSD.DA' });
      await review(page, '614.80');
      await agree(page);
      await button(page, 'Confirm').click();
    };
    await practice.addFault({ kind: 'lost', operation: 'ConfirmInvestmentOrder' });
    // The order is placed but its answer is lost, and the lookup of the order and the cash
    // balances fail as well. The high count keeps them failing through repeated tries, so the app
    // cannot learn what happened and offers to check later.
    await practice.addFault({ kind: 'drop', operation: 'InvestmentOrderOfRequest', times: 1000 });
    await practice.addFault({ kind: 'drop', operation: 'InvestmentBalances', times: 1000 });
    await buy();
    await button(page, 'Check later').click();

    await practice.clearFaults();
    // At 60,000 USD the same 614.80 would buy about 0.010247 BTC instead of 0.01. The second
    // attempt must still be recognised as the first purchase, although its quantity would differ.
    setPrice(bank, 'BTCUSD.DA', '60000');
    await buy();
    await see(page, 'You’ve already placed an order like this');
    assert.equal(ordersOf(phone).length, 1);
    await button(page, 'See the details').click();
    // The details show the price of the first order, 61,480 USD, and not the 60,000 that holds
    // now.
    await see(page, '61,480.00 USD');
  },
);

journey(
  'a sale whose price falls during the review is reviewed again, and its end shows what it brought',
  { customer: 'ada' },
  async (phone) => {
    const { page, practice, bank } = phone;
    // Reads the USD cash from the practice bank and not from the screen. Without such an account
    // the result is NaN, which would then show up in the expected text and fail the last check.
    const cash = async () => {
      const { accounts } = await practice.balances('ada');
      return Number(accounts.find(({ kind }) => kind === 'investmentCash')?.balances.USD);
    };
    await phone.open('InvestmentsVASellScreen', { symbol: 'BTCUSD.DA' });
    await review(page, '614.80');
    await agree(page);
    // The price moves after the terms are agreed to and before Confirm, so the figures that were
    // reviewed no longer hold and the order is sent back.
    setPrice(bank, 'BTCUSD.DA', '60000');
    await button(page, 'Confirm').click();
    await see(page, 'The price has moved on');
    await button(page, 'OK').click();

    await button(page, 'Review order').click();
    await see(page, '60,000.00 USD');
    // The terms are agreed to again, because the new review does not carry over the earlier
    // consent.
    await agree(page);
    // Taken right before the order that goes through, so that the difference at the end is the
    // proceeds of this sale alone.
    const before = await cash();
    // A fall from 60,000 to 59,900 is about 0.17% and does not bring the review back, but it does
    // change the proceeds. The end screen therefore has to show what really came in.
    setPrice(bank, 'BTCUSD.DA', '59900');
    await button(page, 'Confirm').click();
    await see(page, 'Your order to sell is placed');
    // The bank's clock is moved on before the cash is read again, which spares the test a real
    // wait.
    await practice.advanceClock({ seconds: 5 });
    await see(page, `${((await cash()) - before).toFixed(2)} USD`);
  },
);

journey('too much for the limit says what is left, and the limit can be raised', { customer: 'ada' }, async (phone) => {
  const { page } = phone;
  // 500 would fit into a limit of 1,000 by itself, so the warning depends on what already counts
  // towards the limit. The value is set before the screen opens.
  phone.bank.state.virtualAssetLimits[CAST.ada.id] = '1000';
  await phone.open('InvestmentsVABuyScreen', { symbol: 'BTCUSD.DA' });
  await page.getByRole('textbox', { name: /Amount in USD/ }).fill('500');
  await see(page, /Over your limit/);
  await button(page, 'Raise limit').click();
  await page.getByRole('slider').press('End');
  await button(page, 'Set limit').click();
  await expect(page.getByText(/Over your limit/)).toBeHidden();
});

journey(
  'Frankie answers what virtual assets need, accepts their risks, and gets to his first order',
  { customer: 'frankie' },
  async (phone) => {
    const { page, bank } = phone;
    const { id } = CAST.frankie;
    await phone.open('InvestmentsVADetailsScreen', { ric: 'BTCUSD.DA' });
    await press(page, 'Buy');
    await press(page, 'Start');

    // Zero is tried first to bring up the minimum. The pattern uses \s because the space before
    // the currency may be a no-break one.
    await page.getByRole('textbox', { name: 'Amount in HKD' }).fill('0');
    await see(page, /at least 50,000\sHKD/);
    await page.getByRole('textbox', { name: 'Amount in HKD' }).fill('200000');
    await press(page, 'Continue');
    const income = page.getByRole('textbox', { name: 'Monthly income' });
    await income.fill('30000');
    await press(page, 'Continue');
    await page.getByRole('textbox', { name: 'Total net worth' }).fill('2000000');
    await press(page, 'Continue');
    const share = page.getByRole('textbox', { name: 'Share in virtual assets' });
    const slider = page.getByRole('slider');
    // A press on the slider takes the focus from the field, whose end then leaves the new answer alone.
    await share.fill('12');
    await slider.click();
    await expect(share).toHaveValue('50');
    // Emptying the field first makes sure that the value after the drag comes from the drag. The
    // pattern asks only for a leading 8 or 9, so a pixel more or less does not matter.
    await share.fill('');
    await slider.dragTo(slider, { sourcePosition: { x: 30, y: 20 }, targetPosition: { x: 300, y: 20 }, steps: 5 });
    await expect(share).toHaveValue(/^[89]/);
    await share.fill('5');
    await press(page, 'Continue');
    // Each kind of ETF has two documents to get through, hence the repeated patterns.
    for (const title of [/crypto ETF/, /crypto ETF/, /derivatives ETF/, /derivatives ETF/])
      await readDocument(page, title);

    // Nobody's answer is chosen for them, and no loss at all is one.
    await see(page, 'Drag or tap the slider to answer.');
    await expect(button(page, 'Continue')).toBeDisabled();
    // Home picks the lowest answer, no loss at all. It has to count as given and enable Continue,
    // although it may be where the slider already stood.
    await page.getByRole('slider').press('Home');
    await see(page, /any virtual asset/);
    await expect(button(page, 'Continue')).toBeEnabled();
    // Six steps up from zero end at 0.3, the answer checked in the bank below, which makes 0.05
    // for each step on average.
    for (let step = 0; step < 6; step++) await page.getByRole('slider').press('ArrowRight');
    await see(page, '64,000.00 USD');
    await press(page, 'Continue');
    await page.getByRole('checkbox').click();
    await readDocument(page, 'Your declaration');
    await page.getByText('More than 5 years').click();
    await press(page, 'Continue');
    await see(page, 'Crypto ETFs');
    // Nobody has asked what he knows of them.
    await expect(page.getByText('Funds', { exact: true })).toBeHidden();

    // The comparison includes the order of the products, not only which ones are there.
    expect(bank.state.enabledInvestmentProducts[id]).toEqual(['DIGITAL_ASSET', 'CRYPTO_ETF', 'DERIVATIVES']);
    expect(answersOf(bank, id).MAXIMUM_LOSS_PER_YEAR?.answer).toBe('0.3');
    await press(page, 'Done');
    // With the products enabled, Buy leads to the risks and then to the order, and no longer to
    // the questions.
    await press(page, 'Buy');
    await press(page, 'I understand the risks');
    await see(page, 'Buy BTC');
  },
);

journey(
  'a purchase over the limit explains the limit, and new answers to what it rests on lead back to the order',
  { customer: 'ada' },
  async (phone) => {
    const { page, bank, practice } = phone;
    bank.state.virtualAssetLimits[CAST.ada.id] = '10000';
    await phone.open('InvestmentsVABuyScreen', { symbol: 'BTCUSD.DA' });
    const amount = page.getByRole('textbox', { name: /Amount in USD/ });
    await amount.fill('500');
    await press(page, 'Learn more');
    await see(page, 'Your limit can be up to 90,000 USD');

    // Matches the topic and the word Edit in either order, so it does not depend on which comes
    // first in the button's name.
    const edit = (name: string) => page.getByRole('button', { name: new RegExp(`${name}.*Edit|Edit.*${name}`) });
    await edit('Monthly income').click();
    await page.getByRole('textbox', { name: 'Monthly income' }).fill('61000');
    await press(page, 'Continue');
    await press(page, 'Confirm');
    await see(page, 'Your income is updated');
    await press(page, 'Done');
    // The amount typed before the detour is still there, so the customer is back at the same order
    // and not at a fresh one.
    await expect(amount).toHaveValue('500');

    await press(page, 'Learn more');
    // Makes the permission check fail for the first press on Edit. OK dismisses the message, and
    // the second press has to get through.
    await practice.addFault({ kind: 'drop', operation: 'InvestmentAccountProfileQuestionUpdatePermissions' });
    await edit('Net worth').click();
    await press(page, 'OK');
    await edit('Net worth').click();
    await page.getByRole('textbox', { name: 'Total net worth' }).fill('1950000');
    // The figures agree at 7.8 to the dollar: 1,950,000 / 7.8 = 250,000, and 18% of that is
    // 45,000. That is half the 90,000 shown before, and the limit explained at the end has to
    // follow it.
    await see(page, '45,000.00 USD (18%)');
    await press(page, 'Next');
    await see(page, /A different net worth changes/);
    await press(page, 'Confirm');
    await press(page, 'Done');
    await press(page, 'Learn more');
    await see(page, 'Your limit can be up to 45,000 USD');
  },
);

journey(
  'whoever could not spare the money answers anew, enables crypto ETFs, and goes on to the purchase',
  {
    customer: 'ada',
    // The answer is saved before the journey begins, so the first screen already finds a customer
    // who is held back by it.
    prepare: ({ bank }) => saveAnswers(bank, CAST.ada.id, [{ question: 'LIQUIDITY', answer: 'NO', version: 1 }]),
  },
  async (phone) => {
    const { page, bank } = phone;
    await phone.open('InvestmentsStockDetail', { ric: '03008.HK' });
    await press(page, 'Buy');
    await press(page, 'Get started');
    await press(page, 'Start');
    // Giving the same No again leads to a message and changes nothing in the bank. After OK the
    // question is still open, so the answer can be turned to Yes.
    await page.getByRole('radio', { name: /^No/ }).click();
    await press(page, 'Continue');
    await press(page, 'OK');
    expect(answersOf(bank, CAST.ada.id).LIQUIDITY?.answer).toBe('NO');
    await page.getByRole('radio', { name: /^Yes/ }).click();
    await press(page, 'Continue');

    for (const title of ['What is a crypto ETF?', 'Risks of crypto ETFs']) await readDocument(page, title);
    await see(page, 'Your declaration: crypto ETFs');
    // The last checkbox is the one on the declaration in front; it is ticked before readDocument
    // presses Continue there.
    await page.getByRole('checkbox').last().click();
    await readDocument(page, 'Your declaration: crypto ETFs');
    await press(page, 'Continue to buy');
    await see(page, 'Review order');
    expect(bank.state.enabledInvestmentProducts[CAST.ada.id]).toContain('CRYPTO_ETF');
  },
);
