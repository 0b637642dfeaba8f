import { resetCustomerAppState } from '#/core/state/appSlice';
import { createTestStore } from '#testing/createTestStore';
import type { FeatureCardId } from './cardIds';
import { loadCardsOrder, orderCards, saveCardsOrder } from './cardsOrder';

const inOrder = (ids: readonly FeatureCardId[], order: readonly string[]) =>
  orderCards(
    ids.map((id) => ({ id })),
    order,
  ).map(({ id }) => id);

test.each<[string, FeatureCardId[], string[], FeatureCardId[]]>([
  [
    'what the customer has comes before offers',
    ['loan', 'invest', 'reward', 'digital-card'],
    [],
    ['digital-card', 'reward', 'invest', 'loan'],
  ],
  [
    'the customer’s order holds',
    ['reward', 'credit-spend', 'invest'],
    ['invest', 'reward', 'credit-spend'],
    ['invest', 'reward', 'credit-spend'],
  ],
  [
    'the payment card leads in any order',
    ['reward', 'digital-card'],
    ['reward', 'digital-card'],
    ['digital-card', 'reward'],
  ],
  [
    'a new card joins at the end',
    ['reward', 'payroll', 'insurance'],
    ['insurance', 'reward'],
    ['insurance', 'reward', 'payroll'],
  ],
  [
    'an unknown card of an older version is passed over',
    ['reward', 'invest'],
    ['gold', 'invest'],
    ['invest', 'reward'],
  ],
])('%s', (_, shown, order, expected) => {
  expect(inOrder(shown, order)).toEqual(expected);
});

test('the order is kept over a restart, also that of a card which was away meanwhile', async () => {
  const store = createTestStore();
  await store.dispatch(saveCardsOrder(['payroll', 'invest', 'reward']));
  await store.dispatch(saveCardsOrder(['reward', 'invest']));

  store.dispatch(resetCustomerAppState());
  expect(store.getState().app.featureCardsOrder).toEqual([]);
  await store.dispatch(loadCardsOrder());
  expect(inOrder(['invest', 'loan', 'payroll', 'reward'], store.getState().app.featureCardsOrder)).toEqual([
    'reward',
    'invest',
    'payroll',
    'loan',
  ]);
});
