/*
 * Checks the stack of cards on the home screen and in My Wallet: their order, the pull gesture,
 * and what remains usable when some answers fail or do not come. The order is read from screen
 * positions by cardsOf, and homeCards adds the wait that this reading lacks. Faults are set in
 * prepare, before the app asks, and are cleared within a test where recovery is being checked.
 */
import assert from 'node:assert/strict';
import type { Page } from '@playwright/test';
import { button, press, see } from '../support/controls.ts';
import { recordJumps } from '../support/jumps.ts';
import { journey } from '../support/phone.ts';
import { logIn } from '../support/signIn.ts';

/**
 * Anchored at both ends, so that buttons such as "Move Investments up" are not taken for cards.
 */
const CARDS = /^(Kiv card|Rewards|Credit|Investments|Salary|Loans|Insurance)$/;

/** The names of the cards from top to bottom. */
const cardsOf = (page: Page) =>
  button(page, CARDS)
    .filter({ visible: true })
    .evaluateAll((cards) =>
      cards
        .toSorted((a, b) => a.getBoundingClientRect().top - b.getBoundingClientRect().top)
        .map((card) => card.getAttribute('aria-label')),
    );

const homeCards = async (page: Page) => {
  await button(page, 'Kiv card').waitFor();
  return cardsOf(page);
};

journey(
  'the customer puts the wallet in order with the keyboard, and it stays so',
  { customer: 'ada' },
  async (phone) => {
    const { page } = phone;
    assert.deepEqual(await homeCards(page), ['Kiv card', 'Rewards', 'Credit']);

    await press(page, 'Open My Wallet');
    await press(page, 'Reorder');
    const moveUp = button(page, 'Move Investments up');
    await moveUp.focus();
    // Focus must stay on the button after the first move, since the second Enter is sent without
    // focusing again. Cancel then has to throw both moves away.
    await page.keyboard.press('Enter');
    await page.keyboard.press('Enter');
    await press(page, 'Cancel');
    await button(page, 'Salary').waitFor();
    assert.deepEqual((await cardsOf(page)).slice(0, 3), ['Kiv card', 'Rewards', 'Credit']);

    await press(page, 'Reorder');
    await moveUp.focus();
    // Two steps take Investments from fourth place to second: Kiv card, Rewards, Credit,
    // Investments becomes Kiv card, Investments, Rewards, Credit. The home screen shows the first
    // three.
    await page.keyboard.press('Enter');
    await page.keyboard.press('Enter');
    await press(page, 'Done');
    await press(page, 'Back');
    await page.getByTestId('DashboardReady').waitFor();
    assert.deepEqual(await homeCards(page), ['Kiv card', 'Investments', 'Rewards']);

    // Logging in after a reload shows that the order outlives the page.
    await page.reload();
    await logIn(phone);
    assert.deepEqual(await homeCards(page), ['Kiv card', 'Investments', 'Rewards']);
  },
);

journey(
  'the stack is held and pulled open, without opening the card under the finger',
  { customer: 'ada' },
  async ({ page }) => {
    await button(page, 'Rewards').waitFor();
    assert.equal(await button(page, 'Salary').count(), 0);
    const box = await button(page, 'Rewards').boundingBox();
    // boundingBox gives null for an element that is not visible, and the coordinates below need a
    // real box.
    assert.ok(box);
    await page.mouse.move(box.x + 100, box.y + 20);
    await page.mouse.down();
    // Salary appears while the button is still held down, before any pull. The pull then covers
    // 180 pixels in ten moves, and letting go must not count as a press on Rewards.
    await button(page, 'Salary').waitFor();
    await page.mouse.move(box.x + 100, box.y + 200, { steps: 10 });
    await page.mouse.up();
    await button(page, 'Salary').click();
    await see(page, 'Details for your employer');
  },
);

journey(
  'cards that do not come keep nobody from their balance, and move nothing when they do',
  {
    customer: 'ben',
    async prepare({ practice }) {
      // Ninety-nine failures outlast the app's own repeated requests, so the cards stay away until
      // clearFaults.
      for (const operation of ['FeatureCards', 'GetMainCard', 'LatestCard'])
        await practice.addFault({ kind: 'code', operation, code: 'INTERNAL_SERVER_ERROR', times: 99 });
    },
  },
  async ({ page, practice }) => {
    await see(page, 'We can’t show your cards');
    await see(page, '25,000.00 HKD');
    assert.equal(await button(page, 'Open My Wallet').count(), 0);

    await practice.clearFaults();
    // Recording starts after the failure has settled and before the cards arrive, so it covers
    // just the change that must not shift the layout.
    const jumps = await recordJumps(page);
    // At a press, if the app has not asked again before.
    const cards = button(page, 'Rewards').waitFor();
    // If the app recovers by itself, Try again may vanish before it can be clicked. The race
    // accepts either outcome, and it also absorbs a later rejection of the click.
    await Promise.race([cards, button(page, 'Try again').click()]);
    await cards;
    await button(page, 'Open My Wallet').waitFor();
    assert.deepEqual(await jumps(), []);
  },
);

journey(
  'whoever’s insurance, salary and rewards can’t be read still reaches their payment card',
  {
    customer: 'ada',
    prepare: ({ practice }) =>
      practice.addFault({ kind: 'code', operation: 'FeatureCards', code: 'INTERNAL_SERVER_ERROR', times: 99 }),
  },
  async ({ page }) => {
    assert.deepEqual(await homeCards(page), ['Kiv card', 'Rewards', 'Credit']);
    await press(page, 'Open My Wallet');
    // Once Investments is there the wallet has been drawn, so the missing Insurance card is a real
    // absence.
    await button(page, 'Investments').waitFor();
    assert.equal(await button(page, 'Insurance').count(), 0);
    await button(page, 'Kiv card').click();
    await see(page, 'Card settings');
  },
);

journey(
  'a locked card says so on the home screen, and leads to its key',
  { customer: 'ada', prepare: ({ practice }) => practice.scenario('ada', 'card-blocked') },
  async ({ page }) => {
    await see(page, 'Card locked');
    await button(page, 'Kiv card').click();
    await page.getByRole('heading', { name: 'Kiv card' }).waitFor();
    await button(page, 'Back').click();
    await button(page, 'Unlock card').click();
    // The pattern fits both "lock" and "unlock" in a heading, and the visible filter skips
    // headings on screens underneath.
    await page.getByRole('heading', { name: /lock/i }).filter({ visible: true }).first().waitFor();
  },
);

journey(
  'a card that fails or waits keeps to itself, and offers nothing that the customer may have',
  {
    customer: 'ada',
    loggedIn: false,
    prepare: ({ practice }) =>
      practice.addFault({ kind: 'code', operation: 'Dashboard', code: 'INTERNAL_SERVER_ERROR', times: 9 }),
  },
  async (phone) => {
    const { page, practice } = phone;
    await page.route('**/graphql', async (route) => {
      const neverComes = route.request().postDataJSON().operationName === 'GetMainCard';
      // GetMainCard is neither continued nor answered, so its request stays pending for the whole
      // test. fallback hands the others on to further handlers or the network.
      if (!neverComes) await route.fallback();
    });
    await logIn(phone);
    await button(page, 'Rewards').waitFor();

    await press(page, 'Open My Wallet');
    await see(page, 'We couldn’t load your investments');
    // The fault has to be cleared before the retry, which would otherwise use up another of its
    // nine failures.
    await practice.clearFaults();
    await button(page, 'Try again').click();
    await see(page, 'Unrealised gain');
  },
);
