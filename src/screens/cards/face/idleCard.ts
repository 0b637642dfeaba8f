import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import type { ActivationSource } from '#/domain/cards/activation/ActivationSource';
import { navigateToCardActivation } from '#/domain/cards/activation/navigateToCardActivation';
import type { Card } from '#/domain/cards/data/cardQueries';
import { CardDeliveryStatus } from '#/domain/cards/delivery/deliveryEstimate';
import { toDeliveryParams } from '#/domain/cards/delivery/getCardDeliveryStatusParams';
import { hasLockedCardsSelector } from '#/domain/offboarding/offboardingSlice';
import { resumeOffboarding } from '#/domain/offboarding/stepActions';
import '../texts';
import './texts';

/** Why a card cannot be used, as the texts name it. */
export type IdleReason = 'locked' | 'lockedForClosure' | 'beingMade' | 'notActivated';

/** Tells of a card that is locked or not activated why it is idle, and what makes it useful again. */
export function useIdleCard(source: ActivationSource) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const isLockedForClosure = useTypedSelector(hasLockedCardsSelector);

  return (card: Card) => {
    const { id: cardId, isBlocked, canUnblock, activatedAt } = card;
    const idle = (reason: IdleReason, label: string, onPress: () => void) => ({ reason, action: { label, onPress } });

    if (isBlocked && isLockedForClosure) {
      return idle('lockedForClosure', t('cards.card.closure'), () => dispatch(resumeOffboarding()));
    }
    // A lock of the bank's own is explained in the settings, where only a new card helps.
    if (isBlocked && !canUnblock && source === 'CardSettings') {
      return idle('locked', t('cards.card.replace'), () =>
        NavigationService.navigateWithParams(Routes.CardReplacement),
      );
    }
    if (isBlocked && !canUnblock) {
      return idle('locked', t('cards.card.settings'), () => NavigationService.navigateWithParams(Routes.CardSettings));
    }
    if (isBlocked) {
      return idle('locked', t('cards.card.unlock'), () =>
        NavigationService.navigateWithParams(Routes.CardUnlock, { cardId }),
      );
    }
    if (activatedAt) return undefined;
    // The letter with the code is not even in the post. The card's own pages still take one.
    const delivery = source === 'Dashboard' && toDeliveryParams(card, source);
    if (delivery && delivery.deliveryStatus === CardDeliveryStatus.IN_PROGRESS) {
      return idle('beingMade', t('cards.card.delivery'), () =>
        NavigationService.navigateWithParams(Routes.CardDeliveryStatus, delivery),
      );
    }
    return idle('notActivated', t('cards.activate'), () => navigateToCardActivation(cardId, source));
  };
}
