import type { FeatureFlags } from '#/core/flags/FeatureFlags';
import { apolloClient } from '#/core/graphql/apolloClient';
import { setCustomerFeatureFlags } from '#/core/state/appSlice';
import { ownForm } from '#/core/state/flow/flowOwners';
import {
  type CardReplacementData,
  resetCardReplacementFlow,
  setCardReplacementData,
} from '#/domain/cards/cardReplacement';
import { createTestStore } from '#testing/createTestStore';
import {
  getReplacementOrder,
  handleAutomaticFeeWaiver,
  handleCardReplacement,
  handleCardSelection,
  setCardReplacementReason,
} from './replacementActions';

const NEWER = { kiv_plus_card_replacement: { enabled: true }, manual_card_renewal: { enabled: true } };

function start(flags: FeatureFlags, data: Partial<CardReplacementData>) {
  const { dispatch, getState } = createTestStore();
  dispatch(setCustomerFeatureFlags(flags));
  dispatch(setCardReplacementData({ cardId: 'card', ...data }));
  return { dispatch, step: () => getState().cards.cardReplacement.currentStep };
}

afterEach(() => jest.restoreAllMocks());

test.each([
  [{}, 'card', 'NAME_CHANGE'],
  [NEWER, 'card', 'CARD_SELECTION'],
  [NEWER, undefined, 'IRRECOVERABLE_ERROR'],
])('with the flags %j and the card %s a reason leads to %s', (flags, cardId, next) => {
  const { dispatch, step } = start(flags, { cardId });
  dispatch(setCardReplacementReason('LOST', 'LOST'));
  expect(step()).toBe(next);
});

test.each<[FeatureFlags, Partial<CardReplacementData>, string]>([
  [{}, { replacementFeeWaived: true }, 'AUTOMATIC_WAIVER'],
  [NEWER, { reasonV2: 'CARD_RENEWAL' }, 'AUTOMATIC_WAIVER'],
  [{}, { reasonV2: 'CARD_RENEWAL', replacementFeeMeet: true }, 'INFO_REPLACEMENT_COST'],
  [NEWER, { reasonV2: 'LOST' }, 'INSUFFICIENT_BALANCE'],
])('with the flags %j the fee of %j is told on %s', (flags, data, page) => {
  const { dispatch, step } = start(flags, data);
  dispatch(handleAutomaticFeeWaiver());
  expect(step()).toBe(page);
});

test.each([
  [300, false, 'LOST', 'NAME_CHANGE'],
  [299.99, false, 'LOST', 'INSUFFICIENT_BALANCE'],
  [0, true, 'LOST', 'NAME_CHANGE'],
  [0, false, 'CARD_RENEWAL', 'NAME_CHANGE'],
] as const)('a balance of %d, waived %s, for %s leads to %s', async (balance, isWaived, reasonV2, next) => {
  const mainAccount = { __typename: 'MainAccount', currencyBalances: [{ currencyCode: 'HKD', balance }] };
  jest.spyOn(apolloClient, 'query').mockResolvedValue({ data: { customer: { mainAccount } } });
  const { dispatch, step } = start(NEWER, { replacementOptions: [{ cardType: 'METAL_CARD_V2', fee: 300, isWaived }] });
  dispatch(setCardReplacementReason(undefined, reasonV2));
  await dispatch(handleCardSelection('METAL_CARD_V2'));
  expect(step()).toBe(next);
});

test('an answer that comes late fills in the replacement that asked for it, and none that has opened since', async () => {
  const { dispatch, getState } = createTestStore();
  const customer = { mainAccount: { __typename: 'MainAccount', currencyBalances: [] }, cards: [] };
  const cardReplacementOffer = { cardId: 'card', options: [{ cardType: 'PLASTIC_CARD', fee: 50, isWaived: false }] };
  jest.spyOn(apolloClient, 'query').mockResolvedValue({ data: { customer, cardReplacementOffer } });
  const open = (route: string) => dispatch(ownForm('cards.cardReplacement', route, resetCardReplacementFlow));
  const cardId = () => getState().cards.cardReplacement.data.cardId;

  open('first');
  const answer = dispatch(handleCardReplacement());
  open('second');
  await answer;
  expect(cardId()).toBeUndefined();
  await dispatch(handleCardReplacement());
  expect(cardId()).toBe('card');
});

test('an order has the reviewed fee, only the reason in use, and a name order only when it changed', () => {
  const reasons = { reason: 'LOST', reasonV2: 'STOLEN' } as const;
  expect(start({}, reasons).dispatch(getReplacementOrder())).toEqual({
    input: { cardId: 'card', reason: 'LOST', reviewedFee: 0 },
  });
  expect(() => start(NEWER, reasons).dispatch(getReplacementOrder())).toThrow();

  const chosen = {
    ...reasons,
    replacementCardType: 'PLASTIC_CARD',
    replacementFee: 50,
    newNamePreference: 'GIVEN_NAME_FIRST',
  } as const;
  expect(start(NEWER, chosen).dispatch(getReplacementOrder())).toEqual({
    input: { cardId: 'card', reasonV2: 'STOLEN', cardType: 'PLASTIC_CARD', reviewedFee: 50 },
    cardNamePreference: 'GIVEN_NAME_FIRST',
  });
});
