import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes, type ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Illustration } from '#/designKit/emptyState/Illustration';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import { paysOnlineOnly } from '#/domain/cards/data/cardUses';
import { useLatestCard } from '#/domain/cards/data/useCardInfo';
import { CardPage } from '../CardPage';
import { RenewedCard } from '../face/RenewedCard';
import { ActivationCardInfo } from './ActivationCardInfo';
import '../texts';
import './texts';

/** For a renewal that the bank has activated for online use by itself. */
export function AutoCardActivationScreen({ route }: ScreenProps<'AutoCardActivation'>) {
  const t = useTranslation();
  const { latestCard: card } = useLatestCard();
  return (
    <CardPage>
      <UserInputTemplate
        backgroundColor={Colors.Supporting.background}
        isFooterBlurred={false}
        imageComponent={
          card?.id === route.params.cardId && paysOnlineOnly(card) ? (
            <RenewedCard card={card} />
          ) : (
            <Illustration imageType="cardDelivery" />
          )
        }
        subtitle={t('cards.activation.auto.title')}
        description={t('cards.activation.auto.description')}
        primaryBtn={{
          label: t('cards.activate'),
          // In place of this page, which an activated card makes untrue.
          onPress: () =>
            NavigationService.replace(Routes.CardActivation, { cardId: route.params.cardId, sourceScreen: 'CardHub' }),
        }}
        tertiaryBtn={{ label: t('common.notNow'), onPress: NavigationService.goBack }}
      >
        <ActivationCardInfo />
      </UserInputTemplate>
    </CardPage>
  );
}
