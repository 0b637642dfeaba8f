import '#/domain/cards/notices/texts';
import { ScrollView, StyleSheet } from 'react-native';
import type { ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Module } from '#/designKit/moduleContainer/Module';
import { Spacings } from '#/designKit/theme/Spacings';
import { navigateToCardActivation } from '#/domain/cards/activation/navigateToCardActivation';
import { CardPage } from '../CardPage';
import { DeliveryPanel } from './DeliveryPanel';
import './texts';

export function CardDeliveryStatusScreen({ route }: ScreenProps<'CardDeliveryStatus'>) {
  const t = useTranslation();
  const { cardId, deliveryStatus, activateCard, estimatedDeliveryTime } = route.params;

  return (
    <CardPage title={t('cards.cardDeliveryStatusScreen.title')}>
      <ScrollView>
        <Module headerTitle={t('cards.details.delivery.title')} moduleContainerStyle={styles.module}>
          <DeliveryPanel
            cardDeliveryStatus={deliveryStatus}
            estimatedDeliveryTime={estimatedDeliveryTime}
            onActivateButtonPress={activateCard ?? (() => navigateToCardActivation(cardId, 'Dashboard'))}
          />
        </Module>
      </ScrollView>
    </CardPage>
  );
}

const styles = StyleSheet.create({ module: { marginHorizontal: Spacings.L, marginVertical: Spacings.M } });
