import './texts';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useStore } from 'react-redux';
import type { RootState } from '#/core/state/types';
import { useTranslation } from '#/core/texts/useTranslation';
import { showSystemAlert } from '#/platform/systemDialog/showSystemAlert';

/**
 * Without a passcode an application ends with its session, and the applicant is told why the welcome screen is back.
 * Whoever leaves on purpose calls the returned function first.
 */
export function useExpiryNotice(canResume: boolean) {
  const t = useTranslation();
  const store = useStore<RootState>();
  const isLeaving = useRef(false);
  const explain = useEffectEvent(() =>
    showSystemAlert({
      title: t('onboarding.expired.title'),
      message: t('onboarding.expired.message'),
      confirmLabel: t('common.cta.ok'),
    }),
  );

  useEffect(() => {
    const hasSession = () => store.getState().auth.token !== null;
    if (canResume || !hasSession()) return;
    return () => {
      if (!isLeaving.current && !hasSession()) void explain();
    };
  }, [canResume, store]);

  return () => {
    isLeaving.current = true;
  };
}
