import assert from 'node:assert/strict';
import { expect } from '@playwright/test';
import { isPinOf } from '../../bank/cards/activation.ts';
import { isBlocked, latestCardOf, mainCardOf } from '../../bank/cards/cards.ts';
import { ACTIVATION_CODE } from '../../bank/cards/seed.ts';
import { CAST, type CastName } from '../../bank/customer/cast.ts';
import { choosePin, typePin } from '../support/cardPin.ts';
import { button, press, readAndPress, see } from '../support/controls.ts';
import { openFromDrawer } from '../support/drawer.ts';
import { recordJumps } from '../support/jumps.ts';
import { journey, type Phone } from '../support/phone.ts';
import { cancelStepUp, passStepUpBySms } from '../support/stepUp.ts';

const PIN = '739154';

const cardOf = ({ bank }: Phone, name: CastName) => mainCardOf(bank, CAST[name].id) ?? assert.fail('No card');
const grouped = (pan: string) => pan.replace(/(\d{4})(?=\d)/g, '$1 ');

// Runs in the page. The store and the client are found as the tour finds the navigation: in React's tree.
const READ_EVERYTHING = `(() => {
  const root = document.getElementById('root');
  const found = {};
  const queue = [root[Object.keys(root).find((key) => key.startsWith('__reactContainer'))].stateNode.current];
  for (const fiber of queue) {
    const { store, client } = fiber.memoizedProps ?? {};
    if (store?.getState) found.state = store.getState();
    if (client?.cache) found.cache = client.cache.extract();
    if (fiber.memoizedProps?.route) (found.routes ??= []).push(fiber.memoizedProps.route.params);
    queue.push(...[fiber.child, fiber.sibling].filter(Boolean));
  }
  const page = document.body.innerText + [...document.querySelectorAll('input')].map(({ value }) => value);
  return JSON.stringify({ ...found, page, outbox: globalThis.kivOutbox, storage: [{ ...localStorage }, { ...sessionStorage }] });
})()`;

for (const version of ['V1', 'V2'] as const) {
  journey(
    `a new card is activated under ${version}, and its number, CVV and PIN are left nowhere`,
    {
      customer: 'ben',
      async prepare({ practice }) {
        if (version === 'V2') await practice.scenario('ben', 'card-delivered');
      },
    },
    async (phone) => {
      const { page, practice, bank } = phone;
      const card = cardOf(phone, 'ben');
      // Three digits alone would turn up by chance.
      const { pan, cvv } = Object.assign(card.secrets, { cvv: '§9§' });
      const traffic: Promise<string | null>[] = [];
      page.on('console', (message) => traffic.push(Promise.resolve(message.text())));
      page.on('request', (request) => traffic.push(Promise.resolve(request.url() + request.postData())));
      page.on('response', (response) => {
        if (response.url().endsWith('/graphql')) traffic.push(response.text().catch(() => null));
      });

      await openFromDrawer(page, 'Kiv card');
      await button(page, 'Activate card').click();
      await page.getByLabel('Activation code').fill('2468000000000');
      await button(page, 'Next').click();
      await see(page, `That code isn’t for your card ending ${card.last4}`);
      await page.getByLabel('Activation code').fill(ACTIVATION_CODE);
      await button(page, 'Next').click();
      await page.getByLabel('Enter PIN', { exact: true }).fill('912385');
      await see(page, 'Don’t use digits in sequence');
      await expect(button(page, 'Activate card')).toBeDisabled();
      await practice.addFault({ kind: 'lost', operation: 'ActivateCardV2', times: 1 });
      await choosePin(page, PIN);
      assert.ok(card.activatedAt && isPinOf(card, PIN));

      await practice.addFault({ kind: 'empty', operation: 'CardProcessorPublicKey', times: 1 });
      await press(page, 'Card settings');
      await press(page, 'Show card details');
      await button(page.getByTestId('DigitalCardContentError'), 'Try again').click();
      await see(page, grouped(pan));
      await see(page, cvv);
      await press(page, 'Change PIN');
      await see(page, 'Choose your card PIN');

      const onPhone = await page.evaluate<string>(READ_EVERYTHING);
      assert.match(onPhone, /"activationFlowState"/);
      assert.match(onPhone, /"Card:/);
      const sent = (await Promise.all(traffic)).join('\n');
      assert.equal(sent.includes('UpdateSecurePinV2'), version === 'V2');
      const told = JSON.stringify([bank.events.history(), bank.state.inbox, bank.state.notifications]);
      for (const [place, text] of Object.entries({ onPhone, sent, told })) {
        for (const secret of [pan, grouped(pan), cvv, PIN]) {
          assert.ok(!new RegExp(`(?<![\\w.])${secret}(?!\\w)`).test(text), `${secret} is ${place}`);
        }
      }
    },
  );
}

journey(
  'the card pays from the account that the customer chose, unless it is locked',
  { customer: 'ada' },
  async (phone) => {
    const { page, practice } = phone;
    const card = cardOf(phone, 'ada');
    const buy = async (amount: string) =>
      (await practice.spend('ada', { kind: 'purchase', amount, merchant: 'Lantern Books' })).declined;

    await openFromDrawer(page, 'Kiv card');
    await button(page, 'Show what I can spend').click();
    await see(page, '30,000.00');
    assert.equal(await buy('250.50'), undefined);
    await see(page, 'Lantern Books');
    await see(page, '29,749.50');

    await press(page, 'Card settings');
    await button(page, 'Add to Google Pay').click();
    await button(page, 'Add').click();
    await see(page, 'Your card is in Google Pay on this phone.');
    assert.equal(card.walletTokens.length, 1);

    for (const operation of ['UnblockCard', 'SetCardFallback', 'SwitchAccountLinkage']) {
      await practice.addFault({ kind: 'lost', operation, times: 1 });
    }
    await button(page, 'Lock').click();
    await button(page, 'Lock card').click();
    await see(page, 'Your card is locked');
    await button(page, 'Done').click();
    await expect(page.getByTestId('DigitalCardContent')).toHaveCount(0);
    assert.equal(await buy('10'), 'blocked');
    await button(page, 'Unlock').first().click();
    await button(page, 'Unlock card').click();
    await press(page, 'Show card details');
    await see(page, grouped(card.secrets.pan));

    assert.equal(await buy('35000'), 'creditLimit');
    assert.equal(await buy('40000'), 'purchaseLimit');
    await press(page, 'Backup payment');
    await button(page, 'Set it up').click();
    await page.getByRole('switch').click();
    await readAndPress(page, /agree/i);
    await see(page, 'Backup payment is on');
    await button(page, 'Done').click();
    assert.equal(phone.bank.state.cardFallbacks[CAST.ada.id], true);

    await press(page, 'Spend from');
    await button(page, 'Next').click();
    await button(page, 'Switch to main account').click();
    await see(page, 'Your card now spends from your main account');
    await button(page, 'Done').click();
    await press(page, 'Spend from');
    await see(page, 'Spend from Kiv Credit');
    assert.equal(card.linkedAccountType, 'MAIN');

    // Whoever leaves while the bank switches would take it for cancelled.
    await practice.addFault({ kind: 'slow', operation: 'SwitchAccountLinkage', ms: 1500, times: 1 });
    await button(page, 'Switch to Kiv Credit').click();
    await button(page, 'Close').click();
    await see(page, 'Your card now spends from Kiv Credit');
  },
);

journey(
  'with the older screens and an Apple wallet, Ada changes her PIN, orders a card and activates it from its letter',
  {
    customer: 'ada',
    async prepare({ practice, context }) {
      await context.addInitScript(() => localStorage.setItem('walletPlatform', 'ios'));
      for (const flag of [
        'card_processor_v2',
        'kiv_plus_card_replacement',
        'manual_card_renewal',
        'wallet_token_status_update',
      ]) {
        await practice.scenario('ada', `flag:${flag}`);
      }
    },
  },
  async (phone) => {
    const { page, practice, bank } = phone;
    const old = cardOf(phone, 'ada');
    const next = async (title: string) => {
      await button(page, 'Next').click();
      await see(page, title);
    };

    await openFromDrawer(page, 'Kiv card');
    await press(page, 'Card settings');
    await press(page, 'Show card details');
    await see(page, grouped(old.secrets.pan));
    await button(page, 'Add to Apple Pay').click();
    await button(page, 'Add').click();
    await see(page, 'Your card is in Apple Pay on this phone.');

    await press(page, 'Change PIN');
    await typePin(page, PIN);
    await button(page, 'Save PIN').click();
    await cancelStepUp(phone);
    assert.ok(!isPinOf(old, PIN));
    await practice.addFault({ kind: 'slow', operation: 'UpdateSecurePin', ms: 1500, times: 2 });
    await button(page, 'Save PIN').click();
    await passStepUpBySms(phone);
    // The late answer must not close the purchase that waits for approval.
    await practice.scenario('ada', 'card-verification');
    await see(page, 'Your card PIN has been changed');
    assert.ok(isPinOf(old, PIN));
    await button(page, 'Approve').click();
    await see(page, 'Purchase approved');
    await button(page, 'Done').click();

    async function order(nameOrder: RegExp) {
      await page.getByRole('radio', { name: nameOrder }).click();
      await next('This one’s on us');
      await next('We’ll send it to this address');
      await next('Before you order');
      await button(page, 'Review order').click();
      await button(page, 'Confirm').click();
    }

    // The first order fails after the bank has stored its name order.
    await button(page, 'Replace').click();
    await page.getByRole('radio', { name: /stolen/ }).click();
    await next('How should we print your name?');
    await practice.addFault({ kind: 'code', operation: 'ReplaceCard', code: 'FORBIDDEN', times: 1 });
    await order(/Given name first/);
    await button(page, 'OK').click();
    await button(page, 'Back').click();
    await see(page, 'We’ll send it to this address');
    await button(page, 'Back').click();
    await order(/Surname first/);
    await see(page, 'Your new card is ordered');
    await button(page, 'Done').click();
    const card = latestCardOf(bank, CAST.ada.id) ?? assert.fail();
    assert.equal(card.embossName, old.embossName);

    const letter = (await practice.inbox()).find(({ channel }) => channel === 'letter');
    await press(page, 'Activate card');
    await page.getByLabel('Activation code').fill(letter?.code ?? '');
    await button(page, 'Next').click();
    await choosePin(page, PIN);
    await press(page, 'Show card details');
    await see(page, grouped(card.secrets.pan));
  },
);

journey(
  'Grace reads the number of her renewed card before it arrives, and answers an alert before she unlocks it',
  { customer: 'grace', prepare: ({ practice }) => practice.scenario('grace', 'card-renewed') },
  async ({ page, practice, bank }) => {
    const renewed = latestCardOf(bank, CAST.grace.id) ?? assert.fail();
    await openFromDrawer(page, 'Kiv card');
    await press(page, /Your card has been renewed/);
    await button(page, 'Show card details').click();
    await see(page, grouped(renewed.secrets.pan));
    await button(page, 'Back').click();

    await practice.scenario('grace', 'fraud-alert-severe');
    await see(page, 'Card locked');
    await button(page, 'Card settings').click();
    await button(page, 'Unlock').first().click();
    await button(page, 'Unlock card').click();
    await see(page, 'Goldcrest Watches');
    assert.ok(isBlocked(bank, renewed));
    await button(page, 'Yes').click();
    await see(page, 'Your card is unlocked');
    await button(page, 'Done').click();
    await button(page, 'Lock').waitFor();
  },
);

journey('what comes late about the card moves nothing away from a finger', { customer: 'ada' }, async (phone) => {
  const { page, practice } = phone;
  for (const operation of ['GetGooglePayTokens', 'CanSwitchLinkedAccount', 'CheckSplitStatementEligibility']) {
    await practice.addFault({ kind: 'slow', operation, ms: 700 });
  }
  const jumps = await recordJumps(page);
  await openFromDrawer(page, 'Kiv card');
  await see(page, 'See all 2 notices');
  await press(page, 'Card settings');
  await see(page, 'Spend from');
  await phone.open('CreditAccountHomeV2');
  await see(page, 'Split statement');
  assert.deepEqual(await jumps(), []);
});
