import { useEffect } from 'react';
import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import { MdesTokensStatusEnum } from '#/core/graphql/schema.generated';
import { useQueryState } from '#/core/graphql/useQueryState';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useCardInfo } from '../data/useCardInfo';
import { useMdesTokensStatusQuery } from './phoneWallet.generated';
import { pushProvision } from './provisioning';
import { checkApplePayStatus, checkGooglePayStatus } from './walletChecks';

declare module '#/core/flags/FeatureFlags' {
  interface CustomerFlagNames {
    wallet_token_status_update: true;
  }
}

export function useApplePay() {
  const dispatch = useTypedDispatch();
  const applePayStatus = useTypedSelector((state) => state.cards.applePayStatus);
  const mainCardId = useCardInfo().mainCard?.id;

  useEffect(() => {
    if (mainCardId) void dispatch(checkApplePayStatus());
  }, [dispatch, mainCardId]);

  return { applePayStatus, refetch: () => dispatch(checkApplePayStatus()) };
}

export function useGooglePay(cardId: string) {
  const dispatch = useTypedDispatch();
  const googlePayStatus = useTypedSelector((state) => state.cards.googlePayStatus);

  useEffect(() => {
    if (cardId) void dispatch(checkGooglePayStatus());
  }, [dispatch, cardId]);

  async function addToGooglePay() {
    if (await dispatch(pushProvision(cardId))) await dispatch(checkGooglePayStatus());
  }

  return { googlePayStatus, addToGooglePay };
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
