/*
 * Sends one order three times under the same request id. The first two must go through without an
 * error; then something overtakes the order, such as a rival choice, a renewed card or 40 days on
 * the clock, and the third must be refused. Each row of the table brings the order, who sends it
 * and the step that overtakes it.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { activateCard, setPin } from '../cards/activation.ts';
import { latestCardOf } from '../cards/cards.ts';
import { CAST, type CastName } from '../customer/cast.ts';
import { startTestBank, type TestBank } from '../testing/startTestBank.ts';

const membership = (membershipNumber: string) => ({
  query: 'mutation ($input: ZephyrMembershipInput!) { updateZephyrMembership(input: $input) { createdAt } }',
  variables: { input: { membershipNumber, familyName: 'Lee', givenName: 'Carmen' } },
});

const programme = (customerCvpProgramTypeChoice: string) => ({
  query: 'mutation ($choice: CvpProgramPreferenceInput!) { setCvpPreference(cvpProgramPreference: $choice) }',
  variables: { choice: { customerCvpProgramTypeChoice } },
});

type Order = { query: string; variables?: object };

/**
 * Goes out without the request id `first`, so that it counts as an order of its own and not as a
 * repeat.
 */
const orderElsewhere =
  (name: CastName, { query, variables }: Order) =>
  ({ as }: TestBank) =>
    as(name).read(query, variables);

/** An order, and what leaves nothing of it. */
const OVERTAKEN: [title: string, name: CastName, order: Order, since: (test: TestBank) => unknown][] = [
  ['a reward programme', 'daniel', programme('ZEPHYR'), orderElsewhere('daniel', programme('CASHBACK'))],
  ['a miles membership', 'carmen', membership('1700550305'), orderElsewhere('carmen', membership('1700550306'))],
  [
    'bills on a card',
    'grace',
    {
      query: 'mutation ($input: CardOnFileInput!) { submitCardOnFile(input: $input) { id } }',
      variables: { input: { accountIds: ['subscription-4'], hasConsented: true } },
    },
    async ({ bank, practice }) => {
      // The scenario has to run before `latestCardOf`, which would otherwise find the card that
      // the bills were put on.
      await practice.scenario('grace', 'card-renewed');
      const renewed = latestCardOf(bank, CAST.grace.id) ?? assert.fail();
      setPin(renewed, '258036');
      activateCard(bank, renewed, renewed.secrets.activationCode);
    },
  ],
  [
    'an offer',
    'carmen',
    { query: 'mutation { activateMastercardOffer(id: "circuit-lane") { activated } }' },
    ({ practice }) => practice.advanceClock({ days: 40 }),
  ],
];

for (const [title, name, { query, variables }, since] of OVERTAKEN) {
  test(`whoever orders ${title} again after it was overtaken doesn’t hear that it went through`, async (t) => {
    const test = await startTestBank(t);
    for (const card of test.bank.state.cards) card.linkedAccountType = 'CREDIT';
    // The fixed id makes every call after the first a repeat of it.
    const send = () => test.as(name).confirm(query, variables, 'first');
    // The second answer shows that a repeat alone is no reason to refuse; what happens in `since`
    // makes the difference.
    for (const answer of [await send(), await send()]) assert.equal(answer.error, undefined);
    await since(test);
    assert.equal((await send()).error?.additionalData?.refusedRequestId, 'first');
  });
}
