import { useEffect } from 'react';
import { formatCardNumber } from '#/domain/cards/data/cardLooks';
import { useCardSensitiveInfoActions } from '../secrets/useCardSensitiveInfoActions';
import { DigitalCardContent } from './DigitalCardContent';

/** Fetches the card's details afresh each time that it is shown. */
export function CardContent({ cardId, isCardSetting }: { cardId: string; isCardSetting: boolean }) {
  const { fetchData, pan, ...details } = useCardSensitiveInfoActions(cardId);

  useEffect(() => {
    void fetchData();
  }, [fetchData]);

  return (
    <DigitalCardContent {...details} pan={formatCardNumber(pan)} onRetry={fetchData} isCardSetting={isCardSetting} />
  );
}
