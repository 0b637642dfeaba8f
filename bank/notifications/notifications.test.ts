import assert from 'node:assert/strict';
import { test } from 'node:test';
import { mainCardOf } from '../cards/cards.ts';
import { spend } from '../cards/spend.ts';
import { CAST } from '../customer/cast.ts';
import { startTestBank } from '../testing/startTestBank.ts';

const PAGE =
  'query ($after: String) { notifications(first: 2, after: $after) { items { id } nextCursor } customer { unreadNotificationsCount } }';
const DELETE = 'mutation ($id: ID!) { deleteNotification(notificationId: $id) }';

test('a page follows a message that was deleted meanwhile, and nobody else can delete one', async (t) => {
  const { as } = await startTestBank(t);
  const { notifications: first } = await as('ada').read(PAGE);
  const before = await as('ada').read(PAGE, { after: first.nextCursor });

  assert.equal(await as('ben').errorCode(DELETE, { id: first.nextCursor }), 'FORBIDDEN');
  await as('ada').read(DELETE, { id: first.nextCursor });

  const after = await as('ada').read(PAGE, { after: first.nextCursor });
  assert.deepEqual(after.notifications, before.notifications);
  assert.equal(after.customer.unreadNotificationsCount, before.customer.unreadNotificationsCount - 1);
});

test('the threshold silences only small online payments of the kind that was chosen', async (t) => {
  const { as, bank } = await startTestBank(t);
  const card = mainCardOf(bank, CAST.ada.id);
  assert.ok(card);
  await as('ada').read(
    'mutation { updateCnpNotificationPreference(input: { authenticated: ABOVE_THRESHOLD, notAuthenticated: ALL, thresholdAmount: 100 }) }',
  );

  for (const [kind, isAuthenticated, amount, told] of [
    ['online', true, '100', 0],
    ['online', true, '100.01', 1],
    ['online', false, '5', 1],
    ['purchase', true, '5', 1],
    ['online', true, '900000', 1],
  ] as const) {
    const before = bank.state.notifications.length;
    spend(bank, card, { kind, isAuthenticated, amount, merchant: 'Shop' });
    assert.equal(bank.state.notifications.length - before, told, `${kind} ${amount}`);
  }
});
