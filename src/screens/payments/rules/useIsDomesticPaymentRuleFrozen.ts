import { useEffect, useState } from 'react';
import { type DateValue, toHongKongTime } from '#/components/dates/hongKongTime';

const MINUTE = 60_000;

/** From a minute before its next payment a rule cannot be changed. One without a date counts as due now. */
export function useIsDomesticPaymentRuleFrozen({ dateToTransfer }: { dateToTransfer?: DateValue | null }) {
  const [now, setNow] = useState(Date.now);

  useEffect(() => {
    const timer = setInterval(() => setNow(Date.now()), MINUTE);
    return () => clearInterval(timer);
  }, []);

  return { isFrozen: !dateToTransfer || now >= toHongKongTime(dateToTransfer).valueOf() - MINUTE };
}
