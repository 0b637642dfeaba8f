import { ScrollView, StyleSheet, View } from 'react-native';
import { useHongKongToday } from '#/components/dates/useHongKongToday';
import { useActiveAppStateEffect } from '#/components/hooks/useActiveAppStateEffect';
import { useTranslation } from '#/core/texts/useTranslation';
import { Spacings } from '#/designKit/theme/Spacings';
import { refetchCardAccountInfo } from '#/domain/cards/data/cardQueries';
import { isInUse, isSameDayReplacement, paysOnlineOnly } from '#/domain/cards/data/cardUses';
import { useCardInfo, useFreshCards, useLatestCard } from '#/domain/cards/data/useCardInfo';
import { useCreditAccount } from '#/domain/credit/account/useCreditAccount';
import { CardPage } from '../CardPage';
import { CardDetails } from '../face/CardDetails';
import { MainCardV2 } from '../face/MainCardV2';
import { CardActionsContainer } from './CardActionsContainer';
import { CardSettingsCard } from './CardSettingsCard';
import './texts';

export function CardSettingsScreen() {
  const t = useTranslation();
  const { mainCard } = useCardInfo();
  const { latestCard = mainCard, ...latest } = useLatestCard();
  const { creditAccount, ...credit } = useCreditAccount();
  const today = useHongKongToday();
  useFreshCards();
  useActiveAppStateEffect(refetchCardAccountInfo);

  return (
    <CardPage title={t('cards.settings.title')}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <View style={styles.header}>
          {mainCard && (isInUse(mainCard) || paysOnlineOnly(mainCard)) ? (
            <CardDetails card={mainCard} />
          ) : (
            <MainCardV2 source="CardSettings" />
          )}
        </View>
        {mainCard && latestCard && (
          <>
            <CardActionsContainer
              card={mainCard}
              hasReplacementProcessStarted={isSameDayReplacement(latestCard, today)}
            />
            <CardSettingsCard
              mainCard={mainCard}
              latestCard={latestCard}
              hasCreditAccount={creditAccount !== null}
              isLoading={latest.isLoading || credit.isLoading}
            />
          </>
        )}
      </ScrollView>
    </CardPage>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  header: { paddingTop: Spacings.M, paddingBottom: Spacings.XL },
});
