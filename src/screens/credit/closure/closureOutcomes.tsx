import './texts';
import { useEffect } from 'react';
import { useEffectOnce } from '#/components/hooks/useEffectOnce';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useBackHandler } from '#/core/navigation/useBackHandler';
import { useIsShown } from '#/core/navigation/useIsShown';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { ConfirmationTemplate } from '#/designKit/confirmationTemplate/ConfirmationTemplate';
import { refetchCardAccountInfo } from '#/domain/cards/data/cardQueries';
import { resetCreditClosureFlow } from '#/domain/credit/creditSlice';

const WAITING_TIME = 15_000;

/** Leaves the pending page when the closure has not come through in time, and no screen that lies over it. */
export function useCreditClosureWaitingTime() {
  const dispatch = useTypedDispatch();
  const closedAt = useTypedSelector((state) => state.credit.closedAt);
  const isShown = useIsShown();

  useEffect(() => {
    const remaining = closedAt ? Date.parse(closedAt) + WAITING_TIME - Date.now() : 0;
    if (remaining <= 0 || !isShown) return;
    const timer = setTimeout(() => {
      NavigationService.goBack();
      dispatch(resetCreditClosureFlow(false));
    }, remaining);
    return () => clearTimeout(timer);
  }, [closedAt, isShown, dispatch]);
}

function useDoneButton(isClosed: boolean) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  return {
    label: t('common.cta.done'),
    onPress() {
      dispatch(resetCreditClosureFlow(isClosed));
      NavigationService.popTo(Routes.Dashboard);
    },
  };
}

export function ClosurePending() {
  const t = useTranslation();
  const button = useDoneButton(false);
  useCreditClosureWaitingTime();
  return (
    <ConfirmationTemplate
      headerDisplay={{
        iconName: 'timer',
        title: t('lending.credit.close.pending.title'),
        description: t('lending.credit.close.pending.description'),
      }}
      primaryBtn={button}
    />
  );
}

export function ClosureSuccessful() {
  const t = useTranslation();
  const button = useDoneButton(true);
  useBackHandler();
  useEffectOnce(() => void refetchCardAccountInfo().catch(() => undefined));
  return (
    <ConfirmationTemplate
      headerDisplay={{
        iconName: 'tick',
        title: t('lending.credit.close.successful.title'),
        description: t('lending.credit.close.successful.longDescription'),
      }}
      primaryBtn={button}
    />
  );
}
