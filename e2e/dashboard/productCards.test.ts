/*
 * Compares the figures on the My Wallet cards with the pages behind them, and checks hidden
 * balances and a failing card. cardOf finds a card by name and textOf reads the text around it,
 * which the tests then search for amounts.
 */
import assert from 'node:assert/strict';
import { expect, type Page } from '@playwright/test';
import { button, press, see } from '../support/controls.ts';
import { ANY_AMOUNT } from '../support/figures.ts';
import { journey } from '../support/phone.ts';

const CARDS = ['Kiv card', 'Rewards', 'Credit', 'Investments', 'Salary', 'Loans', 'Insurance'];

/**
 * Several elements can carry the same name, so hidden ones are dropped and the last visible one is
 * taken.
 */
const cardOf = (page: Page, name: string) => button(page, name).filter({ visible: true }).last();

/** What stands over a card of My Wallet. */
const textOf = (page: Page, name: string) => cardOf(page, name).locator('..').innerText();

journey(
  'every figure in My Wallet is that of the page behind its card, and can be hidden',
  { customer: 'ada' },
  async ({ page }) => {
    await press(page, 'Open My Wallet');
    await button(page, 'Reorder').waitFor();
    for (const [name, figure, count] of [
      ['Rewards', /[\d,]+\.\d\d(?! HKD earned)/g, 3],
      ['Loans', /[\d,]+\.\d\d/g, 1],
      ['Credit', /[\d,]+\.\d\d/g, 2],
      ['Salary', /[\d,]+\.\d\d/g, 1],
      ['Insurance', /\d+ active policies/g, 1],
    ] as const) {
      // Polls until the card shows the expected number of figures. No match gives undefined, which
      // keeps the poll going instead of throwing.
      await expect.poll(async () => (await textOf(page, name)).match(figure)?.length, { message: name }).toBe(count);
      const figures = (await textOf(page, name)).match(figure) ?? [];
      await cardOf(page, name).click();
      await button(page, 'Reorder').waitFor({ state: 'hidden' });
      // Dots are escaped so that 1,234.50 is searched for literally and not as a pattern.
      for (const shown of figures) await see(page, new RegExp(shown.replaceAll('.', '\\.')));
      await page.goBack();
      await button(page, 'Reorder').waitFor();
    }

    await press(page, 'Back');
    await press(page, 'Hide balances');
    await press(page, 'Open My Wallet');
    // These two texts show that cards have loaded. Otherwise a card still empty would pass the
    // check for amounts.
    await see(page, '*** HKD a month');
    await see(page, 'Unrealised gain');
    for (const name of CARDS) assert.doesNotMatch(await textOf(page, name), ANY_AMOUNT);
  },
);

journey(
  'the loan card fails alone, tries again, and opens the loan that it names',
  {
    customer: 'emily',
    prepare: ({ practice }) =>
      // For the home screen, and again for My Wallet.
      practice.addFault({ kind: 'code', operation: 'LoanCard', code: 'INTERNAL_SERVER_ERROR', times: 2 }),
  },
  async ({ page }) => {
    await press(page, 'Open My Wallet');
    await see(page, 'We couldn’t load your loans');
    // The credit card still shows its figure while the loan card reports its failure.
    assert.match(await textOf(page, 'Credit'), /HKD left to spend/);
    await button(page, 'Try again').click();
    await see(page, 'HKD available to borrow');
    await cardOf(page, 'Loans').click();
    await see(page, 'Cash loan');
  },
);
