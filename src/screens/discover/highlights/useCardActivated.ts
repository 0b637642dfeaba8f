import { useState } from 'react';
import { useCardInfo } from '#/domain/cards/data/useCardInfo';

/** True until the card itself says otherwise: a card that is not known yet needs no reminder. */
export function useCardActivated() {
  const { mainCard, isLoading, hasError, refetch } = useCardInfo();
  const [isActivated, setIsActivated] = useState(true);
  const isKnown = !isLoading && !hasError && mainCard;
  const isActivatedNow = isKnown ? Boolean(mainCard.activatedAt) : isActivated;
  if (isActivatedNow !== isActivated) setIsActivated(isActivatedNow);
  return { isCardActivated: isActivatedNow, isLoading, refetch };
}
