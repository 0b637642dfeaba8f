import { useState } from 'react';
import { useTranslation } from '#/core/texts/useTranslation';
import type { Card } from '#/domain/cards/data/cardQueries';
import { DigitalCard } from '#/domain/cards/face/DigitalCard';
import { CardDetails } from './CardDetails';
import { CardMessage } from './cardControls';
import { BlurCardOverlay } from './overlays';
import './texts';

/** A card that is still in the post and pays online already. Its details show on request. */
export function RenewedCard({ card }: { card: Card }) {
  const t = useTranslation();
  const [showsDetails, setShowsDetails] = useState(false);
  if (showsDetails) return <CardDetails card={card} startsRevealed />;
  return (
    <DigitalCard cardType={card.productRef}>
      <BlurCardOverlay cardType={card.productRef} isBlocked={false}>
        <CardMessage
          theme="dark"
          title={t('cards.card.onlineOnly')}
          hint={t('cards.card.endsIn', { last4: card.last4 })}
          retryBtnLabel={t('cards.card.showDetails')}
          onRetry={() => setShowsDetails(true)}
        />
      </BlurCardOverlay>
    </DigitalCard>
  );
}
