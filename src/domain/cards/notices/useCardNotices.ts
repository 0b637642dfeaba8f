/*
 * Gathers the notices about the customer's card in two lists: what there is to do, and
 * suggestions. A new card that awaits activation comes first, followed by the bank's renewal
 * notice. The suggestions, a backup account and the phone's wallet, need a main card that is in
 * use. `useBankNotices` is called for its effect, and the bank's notices are read from
 * `DashboardContext`. Each part adds its notice when its own data is there, so the lists may still
 * grow while `isLoading` is true.
 */
import './texts';
import { use } from 'react';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { useCreditAccount } from '#/domain/credit/account/useCreditAccount';
import { DashboardContext } from '#/domain/notifications/notices/DashboardContext';
import { DashboardNoticeType } from '#/domain/notifications/notices/noticeTypes';
import { useBankNotices } from '#/domain/notifications/notices/useBankNotices';
import { useCardFallbackQuery } from '../data/cardData.generated';
import type { Card } from '../data/cardQueries';
import { awaitsActivation, isInUse, paysOnlineOnly } from '../data/cardUses';
import { useLatestCard } from '../data/useCardInfo';
import { useCurrentLinkedAccount } from '../data/useCurrentLinkedAccount';
import { CardDeliveryStatus } from '../delivery/deliveryEstimate';
import { toDeliveryParams } from '../delivery/getCardDeliveryStatusParams';
import { navigateToAuthFallback } from '../navigateToAuthFallback';
import { useApplePay, useGooglePay, useIsWalletLoading } from '../phoneWallet/walletHooks';
import { WalletStatus } from '../phoneWallet/walletStatus';
import type { CardNotice } from './CardNotice';

/**
 * Returns a function and not a notice, because hooks have to run on every render, also when there
 * is no new card to describe.
 */
function useNewCardNotice() {
  const t = useTranslation();

  return (card: Card): CardNotice => {
    const notice = { id: `new ${card.id}`, image: 'noticeCardDelivery' } as const;
    // A card that already pays online leads straight to its activation, past the delivery status.
    if (paysOnlineOnly(card)) {
      const onPress = () => NavigationService.navigateWithParams(Routes.AutoCardActivation, { cardId: card.id });
      return { ...notice, title: t('cards.notice.renewed.title'), text: t('cards.notice.renewed.text'), onPress };
    }
    // The delivery status chooses the title. The text has just two forms: a delivered card is to
    // be activated, while any other status points to the progress of the post.
    const params = toDeliveryParams(card, 'CardHub');
    const isDelivered = params.deliveryStatus === CardDeliveryStatus.DELIVERED;
    return {
      ...notice,
      title: t(`cards.details.delivery.${params.deliveryStatus}`),
      text: t(isDelivered ? 'cards.notice.activation.text' : 'cards.notice.delivery.text'),
      onPress: () => NavigationService.navigateWithParams(Routes.CardDeliveryStatus, params),
    };
  };
}

function useCardSuggestions(): { suggestions: CardNotice[]; isLoading: boolean } {
  const t = useTranslation();
  const { mainCard, isLinkedToCredit, ...card } = useCurrentLinkedAccount();
  const { creditAccount, ...credit } = useCreditAccount();
  const { data, loading } = useCardFallbackQuery();
  const { applePayStatus } = useApplePay();
  const { googlePayStatus } = useGooglePay(mainCard?.id ?? '');
  const isWalletLoading = useIsWalletLoading();
  const suggestions: CardNotice[] = [];
  // This return has to stay below all the hooks, as their order may not change between renders.
  // Only the card's own loading counts here, since without a main card in use neither suggestion
  // can appear.
  if (!mainCard || !isInUse(mainCard)) return { suggestions, isLoading: card.isLoading };

  // `null` is the server's answer that there is no fallback. While the query is open or after it
  // has failed the value is undefined, and nothing is suggested, so the strict comparison matters.
  if (isLinkedToCredit && data?.cardFallback === null) {
    suggestions.push({
      id: `fallback ${mainCard.id}`,
      image: 'noticeCardFallback',
      title: t('cards.notice.fallback.title'),
      text: t('cards.notice.fallback.text'),
      onPress: () => {
        // The flow ends on the settings, so they have to lie under it.
        NavigationService.navigateWithParams(Routes.CardSettings);
        // It has to come after the settings are opened: it takes the current route as its starting
        // point and gives up if that route changes while it waits.
        void navigateToAuthFallback();
      },
    });
  }
  // One idle wallet is enough, and the customer needs a credit account.
  if (creditAccount && [applePayStatus, googlePayStatus].includes(WalletStatus.Idle)) {
    suggestions.push({
      id: `wallet ${mainCard.id}`,
      image: 'noticeCardWallet',
      title: t('cards.notice.wallet.title'),
      walletCardId: mainCard.id,
    });
  }
  // Without a credit account the wallet can't be suggested, so its loading doesn't hold up the
  // page then.
  return { suggestions, isLoading: loading || credit.isLoading || (Boolean(creditAccount) && isWalletLoading) };
}

/** What the customer has to do about the card, and what they may dismiss. */
export function useCardNotices(): { toDo: CardNotice[]; suggestions: CardNotice[]; isLoading: boolean } {
  const { latestCard, isLoading } = useLatestCard();
  const describeNewCard = useNewCardNotice();
  useBankNotices();
  const { suggestions, ...status } = useCardSuggestions();
  const { notices, isNoticeLoading } = use(DashboardContext);
  // If the bank sends several renewal notices, the first one is used.
  const renewal = notices.find(({ type }) => type === DashboardNoticeType.CARD_RENEW);

  // At most one new card is described, the latest. It is placed before the renewal, and `Notices`
  // shows the first entry of the list it gets on top.
  const toDo: CardNotice[] = latestCard && awaitsActivation(latestCard) ? [describeNewCard(latestCard)] : [];
  if (renewal) {
    toDo.push({
      id: renewal.id,
      image: 'noticeCardRenewal',
      title: renewal.title,
      onPress: () => NavigationService.navigateWithParams(Routes.CardRenewalVerifyAddress),
    });
  }
  return { toDo, suggestions, isLoading: isLoading || isNoticeLoading || status.isLoading };
}
