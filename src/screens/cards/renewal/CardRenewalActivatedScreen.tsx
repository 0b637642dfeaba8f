import './texts';
import { useEffect } from 'react';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { setItem } from '#/core/storage/storage';
import { useTranslation } from '#/core/texts/useTranslation';
import { Illustration } from '#/designKit/emptyState/Illustration';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { CloseButtonProps } from '#/designKit/topNavBar/slots';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import { awaitsActivation, paysOnlineOnly } from '#/domain/cards/data/cardUses';
import { useLatestCard } from '#/domain/cards/data/useCardInfo';
import { toDeliveryParams } from '#/domain/cards/delivery/getCardDeliveryStatusParams';
import { CardPage } from '../CardPage';
import { RenewedCard } from '../face/RenewedCard';

declare module '#/core/storage/AsyncStorageKeys' {
  interface StorageKeys {
    /** When the customer was last told that their renewed card works online. */
    HAS_VIEWED_CARD_RENEWAL_AUTO_ACTIVATION: true;
  }
}

/** The renewed card pays online from today, while it is on its way by post. */
export function CardRenewalActivatedScreen() {
  const t = useTranslation();
  const { latestCard: card, isLoading } = useLatestCard();

  useEffect(() => void setItem(AsyncStorageKeys.HAS_VIEWED_CARD_RENEWAL_AUTO_ACTIVATION, new Date().toISOString()), []);

  if (!card && isLoading) return <FullscreenLoadingWheel withNavbar useCloseButton />;
  return (
    <CardPage isForm title={t('cards.cardRenewal.title')} leftComponent={CloseButtonProps}>
      <UserInputTemplate
        centerVertically
        disableEnteringAnimation
        isFooterBlurred={false}
        imageComponent={
          card && paysOnlineOnly(card) ? (
            <RenewedCard card={card} />
          ) : (
            <Illustration imageType="cardSuccessfulPageCardActivated" imageSize="FULL_PAGE" />
          )
        }
        title={t('cards.cardRenewal.activated.title')}
        titleFontType="H3MediumBlack"
        description={t('cards.cardRenewal.activated.description', { last4: card?.last4 ?? '' })}
        primaryBtn={{ label: t('common.cta.gotIt'), onPress: NavigationService.goBack }}
        secondaryBtn={
          card && awaitsActivation(card)
            ? {
                label: t('cards.cardRenewal.activated.delivery'),
                onPress: () =>
                  NavigationService.replace(Routes.CardDeliveryStatus, toDeliveryParams(card, 'Dashboard')),
              }
            : undefined
        }
      />
    </CardPage>
  );
}
