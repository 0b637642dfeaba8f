import { useEffect, useState } from 'react';
import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import { MdesTokensStatusEnum } from '#/core/graphql/schema.generated';
import { usePollWhileShown } from '#/core/graphql/usePollWhileShown';
import { useQueryState } from '#/core/graphql/useQueryState';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { OSTypes } from '#/platform/device/operatingSystem';
import { getWalletPlatform } from '#/platform/phoneWallet/getWalletPlatform';
import { useCardInfo } from '../data/useCardInfo';
import { useMdesTokensStatusQuery } from './phoneWallet.generated';
import { pushProvision } from './provisioning';
import { checkApplePayStatus, checkGooglePayStatus, type WalletCheck } from './walletChecks';
import { WalletStatus } from './walletStatus';

declare module '#/core/flags/FeatureFlags' {
  interface CustomerFlagNames {
    wallet_token_status_update: true;
  }
}

const RETRY_PAUSE = 10_000;

/** Checks once the card is known, and again for as long as the bank cannot be reached. */
function useWalletCheck(check: WalletCheck, cardId: string | undefined) {
  const dispatch = useTypedDispatch();
  const [isOpen, setIsOpen] = useState(false);

  useEffect(() => {
    if (cardId) void dispatch(check(true)).then(setIsOpen);
  }, [dispatch, check, cardId]);
  usePollWhileShown(() => dispatch(check()).then(setIsOpen), RETRY_PAUSE, { skip: !isOpen });
}

export function useApplePay() {
  const dispatch = useTypedDispatch();
  const applePayStatus = useTypedSelector((state) => state.cards.applePayStatus);
  useWalletCheck(checkApplePayStatus, useCardInfo().mainCard?.id);

  return { applePayStatus, refetch: () => dispatch(checkApplePayStatus()) };
}

export function useGooglePay(cardId: string) {
  const googlePayStatus = useTypedSelector((state) => state.cards.googlePayStatus);
  useWalletCheck(checkGooglePayStatus, cardId);
  return { googlePayStatus };
}

export function useAddToGooglePay(cardId: string) {
  const dispatch = useTypedDispatch();
  return async () => {
    if (await dispatch(pushProvision(cardId))) await dispatch(checkGooglePayStatus());
  };
}

/** Whether this phone's wallet is still being asked for the card. */
export function useIsWalletLoading(): boolean {
  const { applePayStatus, googlePayStatus } = useTypedSelector(({ cards }) => cards);
  return (getWalletPlatform() === OSTypes.Ios ? applePayStatus : googlePayStatus) === WalletStatus.Loading;
}

const READY: readonly unknown[] = [MdesTokensStatusEnum.InProgress, MdesTokensStatusEnum.Succeed];

export function useMDESToken(cardId: string) {
  const skip = !useIsCustomerFeatureFlagEnabled('wallet_token_status_update') || !cardId;
  const { data, ...status } = useQueryState(
    useMdesTokensStatusQuery({ variables: { cardId }, fetchPolicy: 'network-only', skip }),
    ({ mdesTokensStatus }) => mdesTokensStatus.status,
  );
  return { mdesTokensStatus: data, isMdesTokenReady: !skip && READY.includes(data), ...status };
}
