/*
 * Builds the list of cards for the dashboard wallet, ready to draw. The payment hook supplies the
 * data and state, this code adds the views, and cards not to be shown are dropped before the rest
 * get their names and are put in the customer's order. Loading and error state are returned beside
 * the list.
 */
import { useQueryState } from '#/core/graphql/useQueryState';
import { useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { useKivPlusInfo } from '#/store/kivPlus/useKivPlusInfo';
import { DigitalCardDetail } from '../featureCards/payment/DigitalCardDetail';
import { DigitalCardTagline } from '../featureCards/payment/DigitalCardTagline';
import { DigitalCardV2, KivPlusDigitalCard } from '../featureCards/payment/DigitalCardV2';
import { usePaymentCard } from '../featureCards/payment/usePaymentCard';
import { DIGITAL_CARD_ID, type FeatureCardId } from './cardIds';
import { orderCards } from './cardsOrder';
import type { FeatureCardBaseProps } from './FeatureCard';
import { useFeatureCardsQuery } from './featureCards.generated';
import './texts';

export type FeatureCardEntry = FeatureCardBaseProps & { id: FeatureCardId };

/** The customer's cards in their order. Each is made of what its own hook knows and of its own views. */
export function useFeatureCards() {
  const t = useTranslation();
  // The whole answer is kept; here it only decides whether an error counts.
  const { data, isLoading, hasError, refetch } = useQueryState(useFeatureCardsQuery(), (answer) => answer);
  const order = useTypedSelector((state) => state.app.featureCardsOrder);
  const isKivPlus = useKivPlusInfo().themeMode === 'dark';
  const payment = usePaymentCard();

  // A card that failed to load or is locked shows no detail and gets controls instead.
  const needsAttention = payment.detailProps.hasError || payment.detailProps.lockReason !== undefined;

  // The name is left out of this type because it is added below, after the filter. The payment
  // fields are spread first, so the ones written here win over any of the same name.
  const all: (Omit<FeatureCardEntry, 'name'> & { show: boolean })[] = [
    {
      ...payment,
      id: DIGITAL_CARD_ID,
      background: isKivPlus ? <KivPlusDigitalCard /> : <DigitalCardV2 cardType={payment.cardType} />,
      tagline: <DigitalCardTagline {...payment.taglineProps} />,
      detail: !needsAttention && <DigitalCardDetail {...payment.detailProps} />,
      hasControls: needsAttention,
    },
  ];
  // The text key is built from the id, so every card id needs a matching text.
  const shown = all
    .filter(({ show }) => show)
    .map((card) => ({ ...card, name: t(`dashboard.wallet.card.${card.id}`) }));

  // A failed refetch is not reported while earlier data is still there, and the cards stay usable.
  return {
    featureCards: orderCards(shown, order),
    isLoading: isLoading || payment.isLoading,
    hasError: hasError && !data,
    refetch,
  };
}
