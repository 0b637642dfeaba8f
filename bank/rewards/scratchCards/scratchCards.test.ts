/*
 * Runs scratch cards through a whole test bank, from the purchase that brings a card to the refund
 * that takes it back. Each test starts its own bank, moves its clock and spends through the
 * practice switches or holdPurchase, then reads the cards back through GraphQL as the customer.
 * Balances come straight from the ledger, so a prize counts as paid only when the account has
 * really changed. The counts build on the cards that the seeded customers already hold.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { mainAccountOf, milesAccountId } from '../../accounts/accounts.ts';
import { balanceOf } from '../../activities/ledger.ts';
import { CAST } from '../../customer/cast.ts';
import { dayOf } from '../../frame/time.ts';
import { holdPurchase } from '../../testing/holdPurchase.ts';
import { startTestBank } from '../../testing/startTestBank.ts';
import { linkZephyr } from '../partnerMemberships/zephyr.ts';

const CARDS = 'query ($id: ID) { scratchCards(campaignId: $id) { id status prizeAmount } }';
const EARNED =
  '{ customer { cashbackSummary { items { hkdEquivalent } } promotionsSummary { items { hkdEquivalent } } } }';
const SCRATCH =
  'mutation ($input: RedeemScratchCardInput!) { redeemScratchCard(input: $input) { status prizeAmount } }';

test('a card pays its own prize once, to its owner, and only in time', async (t) => {
  const { as, bank, practice } = await startTestBank(t);
  const find = async (id?: string) =>
    (await as('ada').read(CARDS, { id })).scratchCards.filter((card: { status: string }) => card.status === 'NEW');
  const [first, second] = await find();
  const [withMiles] = await find('scratch-miles');
  const money = () => balanceOf(bank, mainAccountOf(bank, CAST.ada.id).id, 'HKD');
  const miles = () => balanceOf(bank, milesAccountId(CAST.ada.id), 'ZEPHYR');
  // Taken before the first scratch, so that the checks below see only what the prizes add to the
  // seeded balances.
  const before = [money(), miles()] as const;

  const scratch = (cardId: string, requestId: string) => as('ada').read(SCRATCH, { input: { cardId, requestId } });
  // The second "a" repeats a request, and "b" is a new request for a card that is already
  // scratched. All three must get the same answer, while the balance below may grow by one prize
  // only.
  for (const requestId of ['a', 'a', 'b']) {
    const { redeemScratchCard } = await scratch(first.id, requestId);
    assert.deepEqual(redeemScratchCard, { status: 'SCRATCHED', prizeAmount: first.prizeAmount });
  }
  await scratch(withMiles.id, 'c');
  assert.equal(money().minus(before[0]).toNumber(), first.prizeAmount);
  assert.equal(miles().minus(before[1]).toNumber(), withMiles.prizeAmount);

  // This card is still unscratched, so the two refusals come from its owner and from the date, not
  // from its status.
  const input = { cardId: second.id, requestId: 'd' };
  assert.equal(await as('ben').errorCode(SCRATCH, { input }), 'FORBIDDEN');
  // The leap goes past the end of the card's time, and the reminder falls due on the way.
  await practice.advanceClock({ days: 46 });
  assert.equal(await as('ada').errorCode(SCRATCH, { input }), 'ERR_SCRATCH_001');
  // The title picks out the reminder, because the message for a new card has the same code.
  const reminded = bank.state.notifications.filter(({ title }) => title.en === 'One week left to scratch');
  assert.deepEqual(
    reminded.map(({ customerId, messageCode, data }) => [customerId, messageCode, data?.campaignId]),
    [[CAST.ada.id, 'SCRATCH_CARD_V2', 'scratch-festive']],
  );
});

test('purchases bring cards, as long as they are large enough and the customer may have more', async (t) => {
  const { as, practice } = await startTestBank(t);
  const count = async (id: string) => (await as('ada').read(CARDS, { id })).scratchCards.length;
  const buy = (amount: string) => practice.spend('ada', { amount, kind: 'purchase' });
  // One cent less than the 300 that is enough in the tests below, so the count stays at 7.
  await buy('299.99');
  assert.equal(await count('scratch-festive'), 7);
  await buy('800');
  const refund = (amount: string) => practice.spend('ada', { amount, kind: 'refund' });
  // 800 less 500 leaves 300, which still earns the card.
  await refund('500');
  assert.deepEqual([await count('scratch-festive'), await count('scratch-miles')], [8, 3]);
  // Now 299 is left of the purchase, and the eighth card goes again.
  await refund('1');
  assert.equal(await count('scratch-festive'), 7);
  // Six more on top of 7 would make 13, but the count stops at 12, and that of the other campaign
  // at 5.
  for (let purchase = 0; purchase < 6; purchase += 1) await buy('800');
  assert.deepEqual([await count('scratch-festive'), await count('scratch-miles')], [12, 5]);
});

test('a purchase of the last day that customers read brings its card when it settles later', async (t) => {
  const { as, bank, practice } = await startTestBank(t);
  const count = async () => (await as('ada').read(CARDS, { id: 'scratch-festive' })).scratchCards.length;
  const readLastDay = async () => {
    const campaign = '{ getScratchCardCampaignMetadataById(id: "scratch-festive") { givesCardsUntil } }';
    const { givesCardsUntil } = (await as('ada').read(campaign)).getScratchCardCampaignMetadataById;
    return givesCardsUntil && dayOf(givesCardsUntil);
  };
  // Day 25 is the last on which purchases bring cards. The next check pins that down, so a change
  // to the campaign's dates shows up here first.
  await practice.advanceClock({ days: 25 });
  assert.equal(await readLastDay(), bank.clock.today());
  holdPurchase(bank, CAST.ada.id, '300', 3);
  await practice.advanceClock({ days: 1 });
  assert.equal(await readLastDay(), null);
  // The same purchase one day too late. Both have settled by the time of the count, and 8 is the 7
  // from before plus the first one's card.
  holdPurchase(bank, CAST.ada.id, '300', 3);
  await practice.advanceClock({ days: 4 });
  assert.equal(await count(), 8);
});

test('cards for miles need a membership that was linked before the purchase', async (t) => {
  const { as, bank, practice } = await startTestBank(t);
  const count = async () => (await as('emily').read(CARDS, { id: 'scratch-miles' })).scratchCards.length;
  holdPurchase(bank, CAST.emily.id, '800', 1);
  // Puts the link later than the purchase, if only by a second.
  await practice.advanceClock({ seconds: 1 });
  linkZephyr(bank, CAST.emily.id, { familyName: 'Lo', givenName: 'Emily', membershipNumber: '1700550500' });
  // The purchase settles while the membership is already linked, yet brings nothing: what counts
  // is when it was made.
  await practice.advanceClock({ days: 2 });
  assert.equal(await count(), 0);
  await practice.spend('emily', { kind: 'purchase', amount: '800' });
  assert.equal(await count(), 1);
});

test('a refund takes back the prize that its purchase had won', async (t) => {
  const { as, bank, practice } = await startTestBank(t);
  const money = () => balanceOf(bank, mainAccountOf(bank, CAST.daniel.id).id, 'HKD').toFixed();
  const earned = async () => (await as('daniel').read(EARNED)).customer;
  // With the cards on credit, the purchase itself leaves the main account alone, so a change there
  // comes from the prize.
  for (const card of bank.state.cards) card.linkedAccountType = 'CREDIT';
  const before = money();
  const earnedBefore = await earned();
  await practice.spend('daniel', { kind: 'purchase', amount: '300', merchant: 'Starling Music' });
  const [card] = (await as('daniel').read(CARDS, { id: 'scratch-festive' })).scratchCards;
  await as('daniel').read(SCRATCH, { input: { cardId: card.id, requestId: 'e' } });
  assert.notEqual(money(), before);
  // A full refund leaves nothing of the purchase. The prize has already been paid out by now, so
  // the balance, both earnings summaries and the list of cards must all go back to what they were.
  await practice.spend('daniel', { kind: 'refund', amount: '300' });
  assert.equal(money(), before);
  assert.deepEqual(await earned(), earnedBefore);
  assert.deepEqual((await as('daniel').read(CARDS, { id: 'scratch-festive' })).scratchCards, []);
});
