import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIsShown } from '#/core/navigation/useIsShown';
import { useTranslation } from '#/core/texts/useTranslation';
import type { Card } from '#/domain/cards/data/cardQueries';
import { CardMarks } from '#/domain/cards/face/CardMarks';
import { DigitalCard } from '#/domain/cards/face/DigitalCard';
import { CardContent } from './CardContent';
import { ViewDetailsButton } from './cardControls';
import './texts';

type Props = {
  card: Card;
  /** The customer has just asked for them. */
  startsRevealed?: boolean;
};

/** The details wait for a tap, and are dropped as soon as another screen, or another app, comes to the front. */
export function CardDetails({ card, startsRevealed = false }: Props) {
  const t = useTranslation();
  const isShown = useIsShown();
  const [isRevealed, setIsRevealed] = useState(startsRevealed);
  if (isRevealed && !isShown) setIsRevealed(false);

  return (
    <DigitalCard cardType={card.productRef}>
      <CardMarks />
      {isRevealed && isShown ? (
        <CardContent cardId={card.id} isCardSetting />
      ) : (
        <View style={styles.cover}>
          <ViewDetailsButton label={t('cards.card.showDetails')} onPress={() => setIsRevealed(true)} theme="dark" />
        </View>
      )}
    </DigitalCard>
  );
}

const styles = StyleSheet.create({ cover: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
