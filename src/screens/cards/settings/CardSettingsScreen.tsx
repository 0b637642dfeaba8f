import { ScrollView, StyleSheet, View } from 'react-native';
import { useActiveAppStateEffect } from '#/components/hooks/useActiveAppStateEffect';
import { useIsShown } from '#/core/navigation/useIsShown';
import { useTranslation } from '#/core/texts/useTranslation';
import { Spacings } from '#/designKit/theme/Spacings';
import { type Card, refreshCards } from '#/domain/cards/data/cardQueries';
import { useCardInfo, useFreshCards, useLatestCard } from '#/domain/cards/data/useCardInfo';
import { CardMarks } from '#/domain/cards/face/CardMarks';
import { DigitalCard } from '#/domain/cards/face/DigitalCard';
import { useCreditAccount } from '#/domain/credit/account/useCreditAccount';
import { CardPage } from '../CardPage';
import { CardContent } from '../face/CardContent';
import { MainCardV2 } from '../face/MainCardV2';
import { CardActionsContainer } from './CardActionsContainer';
import { CardSettingsCard } from './CardSettingsCard';
import './texts';

export function CardSettingsScreen() {
  const t = useTranslation();
  const { mainCard } = useCardInfo();
  const { latestCard = mainCard } = useLatestCard();
  const { creditAccount } = useCreditAccount();
  useFreshCards();
  useActiveAppStateEffect(refreshCards);

  return (
    <CardPage title={t('cards.settings.title')}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <View style={styles.header}>
          {mainCard && !mainCard.isBlocked ? <CardDetails card={mainCard} /> : <MainCardV2 />}
        </View>
        {mainCard && latestCard && (
          <>
            <CardActionsContainer card={mainCard} hasReplacementProcessStarted={latestCard.id !== mainCard.id} />
            <CardSettingsCard mainCard={mainCard} latestCard={latestCard} hasCreditAccount={creditAccount !== null} />
          </>
        )}
      </ScrollView>
    </CardPage>
  );
}

/** The details are dropped as soon as another screen, or another app, comes to the front. */
function CardDetails({ card }: { card: Card }) {
  const isShown = useIsShown();
  return (
    <DigitalCard cardType={card.productRef}>
      <CardMarks />
      {isShown && <CardContent cardId={card.id} isCardSetting />}
    </DigitalCard>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  header: { paddingTop: Spacings.M, paddingBottom: Spacings.XL },
});
