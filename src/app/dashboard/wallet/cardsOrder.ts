import { setFeatureCardsOrder } from '#/core/state/appSlice';
import type { AppThunk } from '#/core/state/types';
import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { getItem, setItem } from '#/core/storage/storage';
import {
  CREDIT_SPEND_CARD_ID,
  DIGITAL_CARD_ID,
  type FeatureCardId,
  INSURANCE_CARD_ID,
  INVEST_CARD_ID,
  LOAN_CARD_ID,
  PAYROLL_CARD_ID,
  REWARD_CARD_ID,
} from './cardIds';

declare module '#/core/storage/AsyncStorageKeys' {
  interface StorageKeys {
    FEATURE_CARDS_ORDER: true;
  }
}

/** What the customer has comes before what they may want. */
const DEFAULT_ORDER: readonly FeatureCardId[] = [
  DIGITAL_CARD_ID,
  REWARD_CARD_ID,
  CREDIT_SPEND_CARD_ID,
  INVEST_CARD_ID,
  PAYROLL_CARD_ID,
  LOAN_CARD_ID,
  INSURANCE_CARD_ID,
];

/** The payment card leads. Cards that the customer has not placed yet follow those that they have. */
export function orderCards<Card extends { id: FeatureCardId }>(
  cards: readonly Card[],
  order: readonly string[],
): Card[] {
  const placeOf = ({ id }: Card) => {
    if (id === DIGITAL_CARD_ID) return -1;
    const chosen = order.indexOf(id);
    return chosen >= 0 ? chosen : order.length + DEFAULT_ORDER.indexOf(id);
  };
  return [...cards].sort((a, b) => placeOf(a) - placeOf(b));
}

/** Cards that are not in the wallet just now keep their place behind the others. */
export const saveCardsOrder =
  (order: readonly FeatureCardId[]): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const absent = getState().app.featureCardsOrder.filter((id) => !order.some((shown) => shown === id));
    const next = [...order, ...absent];
    dispatch(setFeatureCardsOrder(next));
    await setItem(AsyncStorageKeys.FEATURE_CARDS_ORDER, next);
  };

export const loadCardsOrder = (): AppThunk<Promise<void>> => async (dispatch) => {
  dispatch(
    setFeatureCardsOrder((await getItem<string[]>(AsyncStorageKeys.FEATURE_CARDS_ORDER).catch(() => null)) ?? []),
  );
};
