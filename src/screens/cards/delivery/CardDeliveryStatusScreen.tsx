import '#/domain/cards/notices/texts';
import { ScrollView, StyleSheet } from 'react-native';
import { useNow } from '#/components/dates/useNow';
import type { ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Module } from '#/designKit/moduleContainer/Module';
import { Spacings } from '#/designKit/theme/Spacings';
import { navigateToCardActivation } from '#/domain/cards/activation/navigateToCardActivation';
import { awaitsActivation } from '#/domain/cards/data/cardUses';
import { useLatestCard } from '#/domain/cards/data/useCardInfo';
import { describeDelivery } from '#/domain/cards/delivery/getCardDeliveryStatusParams';
import { CardPage } from '../CardPage';
import { DeliveryPanel } from './DeliveryPanel';
import './texts';

export function CardDeliveryStatusScreen({ route }: ScreenProps<'CardDeliveryStatus'>) {
  const t = useTranslation();
  const now = useNow();
  const { latestCard } = useLatestCard();
  const { activateCard = (id: string) => navigateToCardActivation(id, 'Dashboard') } = route.params;
  // "Not arrived?" leads from here to a new order, which ends the card that the page was opened for.
  const isReplaced = latestCard && latestCard.id !== route.params.cardId && awaitsActivation(latestCard);
  const delivery = isReplaced ? describeDelivery(latestCard, now) : route.params;

  return (
    <CardPage title={t('cards.cardDeliveryStatusScreen.title')}>
      <ScrollView>
        <Module headerTitle={t('cards.details.delivery.title')} moduleContainerStyle={styles.module}>
          <DeliveryPanel
            cardDeliveryStatus={delivery.deliveryStatus}
            estimatedDeliveryTime={delivery.estimatedDeliveryTime}
            onActivateButtonPress={() => activateCard(delivery.cardId)}
          />
        </Module>
      </ScrollView>
    </CardPage>
  );
}

const styles = StyleSheet.create({ module: { marginHorizontal: Spacings.L, marginVertical: Spacings.M } });
