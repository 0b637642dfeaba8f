import './texts';
import { useState } from 'react';
import { useTranslation } from '#/core/texts/useTranslation';

export const parseRate = (text: string): number => Math.min(1, Math.max(0, Number(text) || 0));

/** Editors set the share of visits on which the registration callout shows. */
export function useDisplayRegistrationShowRate() {
  const t = useTranslation();
  const showRate = parseRate(t('payment.registration.callout.showRate'));
  const [draw, setDraw] = useState(() => ({ showRate, number: Math.random() }));
  if (draw.showRate !== showRate) setDraw(() => ({ showRate, number: Math.random() }));

  return { showRate, shouldShow: draw.number < showRate };
}
