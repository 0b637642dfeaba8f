import { useEffect, useEffectEvent, useState } from 'react';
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

  if (props.isVisible && phase !== 'open') {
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
