import './texts';
import { useEffect, useState } from 'react';
import { useTranslation } from '#/core/texts/useTranslation';
import { Pill, PillType } from '#/designKit/pill/Pill';

type CountdownKey = 'payment.fx.info.update' | 'payment.fx.info.estimate';

export function PillInfo({ timer, isLoading, textKey }: { timer: number; isLoading: boolean; textKey: CountdownKey }) {
  const t = useTranslation();
  const isCounting = timer > 0 && !isLoading;
  return (
    <Pill
      type={PillType.PROGRESS}
      text={isCounting ? t(textKey, { seconds: String(timer) }) : t('payment.fx.info.wait')}
    />
  );
}

type Props = {
  endsAt: number | undefined;
  /** The order runs at the rate of a later day, for which nothing is held. */
  isEstimate?: boolean;
};

/** Keeps the seconds to itself, so that they redraw nothing else. Without an end, a quote is on its way. */
export function QuoteCountdown({ endsAt, isEstimate }: Props) {
  const [timer, setTimer] = useState(0);

  useEffect(() => {
    if (endsAt === undefined) return;
    const count = () => setTimer(Math.ceil((endsAt - Date.now()) / 1000));
    count();
    const interval = setInterval(count, 1000);
    return () => clearInterval(interval);
  }, [endsAt]);

  const textKey = isEstimate ? 'payment.fx.info.estimate' : 'payment.fx.info.update';
  return <PillInfo timer={timer} isLoading={endsAt === undefined} textKey={textKey} />;
}
