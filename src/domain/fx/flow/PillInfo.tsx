import './texts';
import { useEffect, useState } from 'react';
import { useTranslation } from '#/core/texts/useTranslation';
import { Pill, PillType } from '#/designKit/pill/Pill';

export function PillInfo({ timer, isLoading }: { timer: number; isLoading: boolean }) {
  const t = useTranslation();
  const isCounting = timer > 0 && !isLoading;
  return (
    <Pill
      type={PillType.PROGRESS}
      text={isCounting ? t('payment.fx.info.update', { seconds: String(timer) }) : t('payment.fx.info.wait')}
    />
  );
}

/** Keeps the seconds to itself, so that they redraw nothing else. Without an end, a quote is on its way. */
export function QuoteCountdown({ endsAt }: { endsAt: number | undefined }) {
  const [timer, setTimer] = useState(0);

  useEffect(() => {
    if (endsAt === undefined) return;
    const count = () => setTimer(Math.ceil((endsAt - Date.now()) / 1000));
    count();
    const interval = setInterval(count, 1000);
    return () => clearInterval(interval);
  }, [endsAt]);

  return <PillInfo timer={timer} isLoading={endsAt === undefined} />;
}
