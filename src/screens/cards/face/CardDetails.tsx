import { useIsShown } from '#/core/navigation/useIsShown';
import type { Card } from '#/domain/cards/data/cardQueries';
import { CardMarks } from '#/domain/cards/face/CardMarks';
import { DigitalCard } from '#/domain/cards/face/DigitalCard';
import { CardContent } from './CardContent';

/** The details are dropped as soon as another screen, or another app, comes to the front. */
export function CardDetails({ card }: { card: Card }) {
  const isShown = useIsShown();
  return (
    <DigitalCard cardType={card.productRef}>
      <CardMarks />
      {isShown && <CardContent cardId={card.id} isCardSetting />}
    </DigitalCard>
  );
}
