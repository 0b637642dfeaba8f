import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import type { TranslationFunction } from '#/core/texts/useTranslation';
import { navigateToCardActivation } from '../activation/navigateToCardActivation';
import type { Card } from '../data/cardQueries';
import type { ActivationSource } from '../routes';
import '../texts';
import './texts';

export const isCardIdle = ({ isBlocked, activatedAt }: Card): boolean => isBlocked || !activatedAt;

/** What makes a locked or inactive card useful again. A lock of the bank's own is explained in the settings. */
export function getIdleCardAction(t: TranslationFunction, card: Card, source: ActivationSource) {
  const { id: cardId, isBlocked, canUnblock } = card;
  if (!isBlocked) return { label: t('cards.activate'), onPress: () => navigateToCardActivation(cardId, source) };
  if (!canUnblock) {
    return {
      label: t('cards.card.settings'),
      onPress: () => NavigationService.navigateWithParams(Routes.CardSettings),
    };
  }
  return {
    label: t('cards.card.unlock'),
    onPress: () => NavigationService.navigateWithParams(Routes.CardUnlock, { cardId }),
  };
}
