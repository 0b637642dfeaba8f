import { useEffect, useEffectEvent, useState } from 'react';
import { useIsInFront } from '#/core/navigation/useIsInFront';
import { ModalLayer } from './ModalLayer';
import type { KRVModalBaseProps } from './types';

type Phase = 'hidden' | 'open' | 'closing' | 'dismissed';

/**
 * Shows its content above all screens. The content is mounted afresh for each opening, and keeps
 * the contexts of the place where the modal stands.
 */
export function KRVModal({ afterDismiss, ...props }: KRVModalBaseProps) {
  const [phase, setPhase] = useState<Phase>('hidden');
  const [opening, setOpening] = useState(0);

  // An answer may come after another screen has opened, perhaps an approval with a time limit. What it opens waits.
  const isInFront = useIsInFront();
  if (props.isVisible && phase !== 'open' && isInFront) {
    setPhase('open');
    setOpening(opening + 1);
  }
  if (!props.isVisible && phase === 'open') setPhase('closing');

  const reportDismissal = useEffectEvent(() => afterDismiss?.());
  useEffect(() => {
    if (phase !== 'dismissed') return;
    setPhase('hidden');
    reportDismissal();
  }, [phase]);

  if (phase === 'hidden' || phase === 'dismissed') return null;
  return <ModalLayer key={opening} {...props} onClosed={() => setPhase('dismissed')} />;
}

export { KRVModal as KRVModalV2 };
