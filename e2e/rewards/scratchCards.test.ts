/*
 * Follows two kinds of reward: scratch cards that pay cash, and a bonus for a friend's purchases.
 * The expected prizes are read from the bank's state before the first scratch, and the balance is
 * compared after each one, so a prize paid twice would show at once. In the second journey the
 * customer picks her reward unit before the friend spends.
 */
import assert from 'node:assert/strict';
import { expect } from '@playwright/test';
import { CAST } from '../../bank/customer/cast.ts';
import { button, press, see } from '../support/controls.ts';
import { journey } from '../support/phone.ts';

journey('Ada scratches her cards, and a lost answer pays no prize twice', { customer: 'ada' }, async (phone) => {
  const { page, practice, bank } = phone;
  const balance = async () => Number((await practice.balances('ada')).main.HKD);
  const cards = () =>
    bank.state.scratchCards.filter((card) => card.customerId === CAST.ada.id && card.status === 'NEW');
  const [first, second] = cards().filter(({ rewardType }) => rewardType === 'CASH_FLAT');
  // Stops early when there are fewer than two new cash cards, and lets TypeScript treat both as
  // present below.
  assert.ok(first && second);
  const before = await balance();

  await phone.open('DiscoverScratchCardsScreen', {});
  await see(page, 'You have 3 cards to scratch');
  await press(page, 'Scratch now');
  await see(page, '3 cards to scratch');
  // The second click must not redeem anything: the balance may rise by the first prize only.
  await button(page, 'Scratch this card').dblclick();
  await see(page, 'You won');
  await see(page, `${first.prizeAmount}.00`);
  assert.equal(await balance(), before + Number(first.prizeAmount));

  await press(page, 'Next card');
  await practice.addFault({ kind: 'lost', operation: 'RedeemScratchCard' });
  await press(page, 'Scratch this card');
  await see(page, `${second.prizeAmount}.00`);
  // The sum is taken from the starting balance, so it would also reveal a late second payment of
  // the first prize.
  assert.equal(await balance(), before + Number(first.prizeAmount) + Number(second.prizeAmount));

  await button(page, 'Close').last().click();
  await see(page, 'You have a card to scratch');
  await practice.spend('ada', { kind: 'purchase', amount: '300' });
  // cards() reads the state again and takes only new ones, so the two scratched cards no longer
  // count and the purchase has to make up the number.
  assert.equal(cards().filter(({ rewardType }) => rewardType === 'CASH_FLAT').length, 2);
});

journey(
  'Ada sees what a friend’s first purchases earn her, in miles if she likes',
  { customer: 'ada' },
  async (phone) => {
    const { page, practice } = phone;
    await phone.open('DiscoverMGMDetailScreen', { source: 'DashboardDrawer' });
    await see(page, '650.00');
    await page.getByText('Change', { exact: true }).click();
    await page.getByRole('radio', { name: /Zephyr miles/ }).click();
    await press(page, 'Confirm');
    await see(page, 'You’re earning Zephyr miles');
    await button(page, 'Close').last().click();

    const ben = CAST.ben.id;
    const card = phone.bank.state.cards.find(({ customerId }) => customerId === ben);
    // The card is marked as activated directly in the bank's state, so that the friend can spend
    // without a journey of his own.
    if (card) card.activatedAt = new Date().toISOString();
    await practice.spend('ben', { kind: 'purchase', amount: '2000' });
    await phone.open('DiscoverMGMDetailScreen', { source: 'DashboardDrawer' });
    await see(page, '2,000');
    await expect(page.getByText('Ben W.')).toBeVisible();
  },
);
