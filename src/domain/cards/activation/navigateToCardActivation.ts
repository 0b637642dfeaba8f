import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { getLatestCardInfo } from '../data/cardQueries';
import { awaitsActivation } from '../data/cardUses';
import type { ActivationSource } from './ActivationSource';

export function navigateToCardActivation(cardId: string, sourceScreen: ActivationSource): void {
  NavigationService.navigateWithParams(Routes.CardActivation, { cardId, sourceScreen });
}

/** The id of the card that waits to be activated, if there is one. */
export async function getCardActivationParams(): Promise<string | undefined> {
  const card = await getLatestCardInfo();
  return card && awaitsActivation(card) ? card.cardId : undefined;
}
