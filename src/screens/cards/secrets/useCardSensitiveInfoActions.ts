import { useCallback, useRef, useState } from 'react';
import { useTypedDispatch } from '#/core/state/hooks';
import { getCardSensitiveInfo, type SensitiveCard } from '#/domain/cards/secrets/sensitiveCardInfo';

type Reading = { cardId: string; card?: SensitiveCard; isLoading: boolean; isError: boolean };

/** The details live in the state of the calling component, and leave with it. */
export function useCardSensitiveInfoActions(cardId: string | undefined) {
  const dispatch = useTypedDispatch();
  const [lastReading, setReading] = useState<Reading>();
  const attempts = useRef(0);

  const fetchData = useCallback(async () => {
    if (!cardId) return;
    attempts.current += 1;
    const attempt = attempts.current;
    setReading({ cardId, isLoading: true, isError: false });
    const card = await dispatch(getCardSensitiveInfo(cardId)).catch(() => undefined);
    if (attempt === attempts.current) setReading({ cardId, card, isLoading: false, isError: !card });
  }, [cardId, dispatch]);

  const reading = lastReading?.cardId === cardId ? lastReading : undefined;
  return {
    embossName: reading?.card?.embossName ?? ' ',
    expiryDate: reading?.card?.expiry ?? '**/**',
    pan: reading?.card?.plainPan ?? ' ',
    cvv: reading?.card?.plainCvv ?? '***',
    isLoading: reading?.isLoading ?? true,
    isError: reading?.isError ?? false,
    fetchData,
  };
}
