import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { toHongKongTime } from '#/components/dates/hongKongTime';
import { useHongKongToday } from '#/components/dates/useHongKongToday';
import { useAsyncStorageValue } from '#/components/hooks/useAsyncStorageValue';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { setItem } from '#/core/storage/storage';
import { useCreditAccountOnCustomer } from '#/domain/credit/account/creditAccountHooks';

declare module '#/core/storage/AsyncStorageKeys' {
  interface StorageKeys {
    WELCOMED_CREDIT_ACCOUNT: true;
  }
}

const NEW_FOR_DAYS = 30;

/** Whoever has read that the account is theirs needs no other welcome to it. */
export function rememberWelcome(accountId: string) {
  void setItem(AsyncStorageKeys.WELCOMED_CREDIT_ACCOUNT, accountId);
}

/** Welcomes the customer on their first visit to an account that was approved lately. */
export function useOverlayBannerOnce() {
  const { creditAccount } = useCreditAccountOnCustomer();
  const welcomed = useAsyncStorageValue<string>(AsyncStorageKeys.WELCOMED_CREDIT_ACCOUNT);
  const today = useHongKongToday();
  const isFocused = useIsFocused();
  const hasOpened = useRef(false);

  const approvedAt = creditAccount?.creditApplicationById?.decisionTimestamp;
  const isNew = approvedAt && toHongKongTime(today).diff(approvedAt, 'day') < NEW_FOR_DAYS;
  const accountId =
    isFocused && isNew && !welcomed.isLoading && welcomed.value !== creditAccount.id ? creditAccount.id : undefined;

  useEffect(() => {
    if (!accountId || hasOpened.current) return;
    hasOpened.current = true;
    rememberWelcome(accountId);
    NavigationService.openByItself(() => NavigationService.navigateWithParams(Routes.CreditOverlayBanner));
  }, [accountId]);
}
