import type { ComponentProps } from 'react';
import '#/domain/cards/spendingAccount/texts';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { navigateToCardActivation } from '#/domain/cards/activation/navigateToCardActivation';
import { useCardFallbackQuery } from '#/domain/cards/data/cardData.generated';
import type { Card } from '#/domain/cards/data/cardQueries';
import { awaitsActivation, isInUse, paysOnlineOnly } from '#/domain/cards/data/cardUses';
import {
  useCanSwitchLinkedAccount,
  useCurrentLinkedAccount,
  useIsCardOnFileVisible,
} from '#/domain/cards/data/useCurrentLinkedAccount';
import { toDeliveryParams } from '#/domain/cards/delivery/getCardDeliveryStatusParams';
import { navigateToAuthFallback } from '#/domain/cards/navigateToAuthFallback';
import type { CardSettingOptionsListItem } from './CardSettingOptionsListItem';
import '../texts';
import './texts';

export type CardSettingOptionsProps = { mainCard: Card; latestCard: Card; hasCreditAccount: boolean };

type Option = ComponentProps<typeof CardSettingOptionsListItem>;

/** What this card and its account leave to settle. A locked card without a credit line has nothing. */
export function useCardSettingOptions({ mainCard, latestCard, hasCreditAccount }: CardSettingOptionsProps): Option[] {
  const t = useTranslation();
  const { isLinkedToCredit } = useCurrentLinkedAccount();
  const { canSwitchLinkedAccount } = useCanSwitchLinkedAccount();
  const isCardOnFileVisible = useIsCardOnFileVisible({ isCardBlocked: !isInUse(mainCard), hasCreditAccount });
  const { data } = useCardFallbackQuery();
  const currentLinkedAccountType = mainCard.cardLink.linkedAccountType;
  const isNewOnItsWay = awaitsActivation(latestCard);

  const options: (Option | false)[] = [
    isNewOnItsWay &&
      latestCard.id !== mainCard.id &&
      paysOnlineOnly(latestCard) && {
        iconName: 'creditCard',
        listItemText: t('cards.settings.option.renewed'),
        onPress: () => NavigationService.navigateWithParams(Routes.AutoCardActivation, { cardId: latestCard.id }),
      },
    // The face of a card that only lacks its activation has this button.
    isNewOnItsWay &&
      (latestCard.id !== mainCard.id || mainCard.isBlocked || paysOnlineOnly(mainCard)) && {
        iconName: 'tickCircle',
        listItemText: t('cards.activate'),
        onPress: () => navigateToCardActivation(latestCard.id, 'CardSettings'),
      },
    isNewOnItsWay && {
      iconName: 'email',
      listItemText: t('cards.settings.option.delivery'),
      onPress: () =>
        NavigationService.navigateWithParams(Routes.CardDeliveryStatus, toDeliveryParams(latestCard, 'CardSettings')),
    },
    canSwitchLinkedAccount && {
      iconName: 'switch',
      listItemText: t('cards.settings.option.spendingAccount'),
      descriptionIcon: isLinkedToCredit ? 'credit' : 'wallet',
      description: t(isLinkedToCredit ? 'cards.account.credit' : 'cards.account.main'),
      onPress: () =>
        NavigationService.navigateWithParams(Routes.SwitchSpendingAccountScreen, { currentLinkedAccountType }),
    },
    isLinkedToCredit && {
      iconName: 'security',
      listItemText: t('cards.settings.option.fallback'),
      description: data && t(data.cardFallback?.isEnabled ? 'cards.settings.on' : 'cards.settings.off'),
      onPress: navigateToAuthFallback,
    },
    isCardOnFileVisible && {
      iconName: 'recurring',
      listItemText: t('cards.settings.option.cardOnFile'),
      onPress: () => NavigationService.navigateWithParams(Routes.CardOnFile),
    },
    isInUse(mainCard) && {
      iconName: 'lockOn',
      listItemText: t('cards.settings.option.pin'),
      onPress: () => NavigationService.navigateWithParams(Routes.ChangeCardPin, { cardId: mainCard.id }),
    },
    hasCreditAccount && {
      iconName: 'people',
      listItemText: t('cards.settings.option.supplementary'),
      onPress: () => NavigationService.navigateWithParams(Routes.SupplementaryCards),
    },
  ];
  return options.filter((option) => option !== false);
}
