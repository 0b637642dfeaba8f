import type { DateValue } from '#/components/dates/hongKongTime';
import { Logger } from '#/core/log/Logger';
import type { RouteParams } from '#/core/navigation/routes';
import type { ActivationSource } from '../activation/ActivationSource';
import { navigateToCardActivation } from '../activation/navigateToCardActivation';
import { type Card, GET_CARD_TAG, getLatestCardInfo } from '../data/cardQueries';
import { awaitsActivation } from '../data/cardUses';
import { CardDeliveryStatus, type DeliveryEstimate, getCardDeliveryStatusEstimation } from './deliveryEstimate';

type Params = RouteParams['CardDeliveryStatus'];

/** A card whose dates cannot be worked out must still be open to activation. */
function estimate(card: Card, now: DateValue): DeliveryEstimate {
  try {
    return getCardDeliveryStatusEstimation(card, now);
  } catch (error) {
    Logger.warn(error, {}, GET_CARD_TAG);
    return { status: CardDeliveryStatus.MAILED };
  }
}

export function describeDelivery(card: Card, now: DateValue): Params {
  const { status, estimatedDate: dates } = estimate(card, now);
  return {
    cardId: card.id,
    deliveryStatus: status,
    estimatedDeliveryTime: dates && { from: dates.from.toISOString(), to: dates.to.toISOString() },
  };
}

export const toDeliveryParams = (card: Card, sourceScreen: ActivationSource): Params => ({
  ...describeDelivery(card, new Date()),
  activateCard: sourceScreen === 'Dashboard' ? undefined : (cardId) => navigateToCardActivation(cardId, sourceScreen),
});

/** Nothing when no card is on its way. */
export async function getCardDeliveryStatusParams(): Promise<Params | undefined> {
  const card = await getLatestCardInfo();
  return card && awaitsActivation(card) ? toDeliveryParams(card, 'Dashboard') : undefined;
}
