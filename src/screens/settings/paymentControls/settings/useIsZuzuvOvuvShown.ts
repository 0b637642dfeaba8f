import { useEffect, useState } from 'react';
import { useTranslation } from '#/core/texts/useTranslation';
import { useZuzuvOvuvAccounts } from '#/domain/accounts/data/useZuzuvOvuvAccounts';
import '../texts';

const DEFAULT_DURATION = 1000;

export function useIsZuzuvOvuvShown() {
  const t = useTranslation();
  const { zuzuvOvuvAccountId } = useZuzuvOvuvAccounts();
  const [duration] = useState(() => {
    const written = Number.parseInt(t('settings.paymentFeature.zuzuvOvuv.timer.duration'), 10);
    return Number.isNaN(written) ? DEFAULT_DURATION : written;
  });
  const [isZuzuvOvuvShown, setIsShown] = useState(duration === 0);

  useEffect(() => {
    if (duration === 0) return;
    const timer = setTimeout(() => setIsShown(true), duration);
    return () => clearTimeout(timer);
  }, [duration]);

  return {
    isZuzuvOvuvShown,
    timerState: isZuzuvOvuvShown ? 'ended' : 'running',
    hasZuzuvOvuvAccounts: zuzuvOvuvAccountId !== '',
  };
}
