import './texts';
import { use } from 'react';
import { useAsyncStorageValue } from '#/components/hooks/useAsyncStorageValue';
import { DigitalActivationStatus, LatestCardCreationAction } from '#/core/graphql/schema.generated';
import { Logger } from '#/core/log/Logger';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { setItem } from '#/core/storage/storage';
import { useTranslation } from '#/core/texts/useTranslation';
import { useCreditAccount } from '#/domain/credit/account/useCreditAccount';
import { setDismissedNotices } from '#/domain/credit/creditSlice';
import { DashboardContext } from '#/domain/notifications/notices/DashboardContext';
import { DashboardNoticeType } from '#/domain/notifications/notices/noticeTypes';
import { useCardFallbackQuery } from '../data/cardData.generated';
import { type Card, GET_CARD_TAG } from '../data/cardQueries';
import { CardDeliveryStatus } from '../data/deliveryEstimate';
import { useLatestCard } from '../data/useCardInfo';
import { useCurrentLinkedAccount } from '../data/useCurrentLinkedAccount';
import { toDeliveryParams } from '../delivery/getCardDeliveryStatusParams';
import { navigateToAuthFallback } from '../fallback/navigateToAuthFallback';
import { useApplePay, useGooglePay } from '../phoneWallet/walletHooks';
import { WalletStatus } from '../walletStatus';
import type { CardNotice } from './CardNotice';
import { useCreditNotices } from './useCreditNotices';

declare module '#/core/storage/AsyncStorageKeys' {
  interface StorageKeys {
    DISMISSED_CARD_NOTICES: true;
  }
}

function useDismissals() {
  const stored = useAsyncStorageValue<string[]>(AsyncStorageKeys.DISMISSED_CARD_NOTICES);
  const dispatch = useTypedDispatch();
  const latest = useTypedSelector((state) => state.credit.dismissedNotices);
  const dismissed = latest.length > 0 ? latest : (stored.value ?? []);

  function dismiss(id: string) {
    dispatch(setDismissedNotices([...dismissed, id]));
    setItem(AsyncStorageKeys.DISMISSED_CARD_NOTICES, [...dismissed, id]).catch((error: unknown) =>
      Logger.warn(error, {}, GET_CARD_TAG),
    );
  }

  return { isLoading: stored.isLoading, dismissed, dismiss };
}

const isRenewedByItself = (card: Card) =>
  card.createdByAction === LatestCardCreationAction.Renewal &&
  !card.isRenewManually &&
  card.digitalActivationStatus === DigitalActivationStatus.Completed;

/** What there is to say about the card and its credit line, the most pressing first. */
export function useNoticeTray(): { noticeTrayList: CardNotice[]; isLoading: boolean } {
  const t = useTranslation();
  const { mainCard, isLinkedToCredit } = useCurrentLinkedAccount();
  const { latestCard, isLoading } = useLatestCard();
  const { creditAccount } = useCreditAccount();
  const fallback = useCardFallbackQuery().data?.cardFallback;
  const { applePayStatus } = useApplePay();
  const { googlePayStatus } = useGooglePay(mainCard?.id ?? '');
  const renewal = use(DashboardContext).notices.find(({ type }) => type === DashboardNoticeType.CARD_RENEW);
  const credit = useCreditNotices();
  const { dismissed, dismiss, ...dismissals } = useDismissals();

  function describeNewCard(card: Card): CardNotice {
    const notice = { id: `new ${card.id}`, image: 'noticeCardDelivery' } as const;
    if (isRenewedByItself(card)) {
      const onPress = () => NavigationService.navigateWithParams(Routes.AutoCardActivation, { cardId: card.id });
      return { ...notice, title: t('cards.notice.renewed.title'), text: t('cards.notice.renewed.text'), onPress };
    }
    const params = toDeliveryParams(card, 'CardHub');
    const isDelivered = params.deliveryStatus === CardDeliveryStatus.DELIVERED;
    return {
      ...notice,
      title: t(`cards.details.delivery.${params.deliveryStatus}`),
      text: t(isDelivered ? 'cards.notice.activation.text' : 'cards.notice.delivery.text'),
      onPress: () => NavigationService.navigateWithParams(Routes.CardDeliveryStatus, params),
    };
  }

  const notices: CardNotice[] = [...credit.toDo];
  function suggest(notice: CardNotice) {
    if (!dismissed.includes(notice.id)) notices.push({ ...notice, onDismiss: () => dismiss(notice.id) });
  }

  if (latestCard && !latestCard.activatedAt) notices.push(describeNewCard(latestCard));
  if (renewal) {
    notices.push({
      id: renewal.id,
      image: 'noticeCardRenewal',
      title: renewal.title,
      onPress: () => NavigationService.navigateWithParams(Routes.CardRenewalVerifyAddress),
    });
  }
  credit.suggestions.forEach(suggest);
  if (mainCard?.activatedAt && !mainCard.isBlocked) {
    if (isLinkedToCredit && fallback === null) {
      suggest({
        id: `fallback ${mainCard.id}`,
        image: 'noticeCardFallback',
        title: t('cards.notice.fallback.title'),
        text: t('cards.notice.fallback.text'),
        onPress: () => {
          // The flow ends on the settings, so they have to lie under it.
          NavigationService.navigateWithParams(Routes.CardSettings);
          void navigateToAuthFallback();
        },
      });
    }
    if (creditAccount && [applePayStatus, googlePayStatus].includes(WalletStatus.Idle)) {
      suggest({
        id: `wallet ${mainCard.id}`,
        image: 'noticeCardWallet',
        title: t('cards.notice.wallet.title'),
        walletCardId: mainCard.id,
      });
    }
  }

  return { noticeTrayList: notices, isLoading: isLoading || dismissals.isLoading };
}
