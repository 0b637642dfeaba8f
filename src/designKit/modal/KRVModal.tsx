import { useEffect, useEffectEvent, useState } from 'react';
import { useIsInFront } from '#/core/navigation/useIsInFront';
import { CAN_SET_ASIDE } from '#/platform/overlay/canSetAside';
import { ModalLayer } from './ModalLayer';
import type { KRVModalBaseProps } from './types';

type Phase = 'hidden' | 'open' | 'setAside' | 'closing' | 'dismissed';

/**
 * Shows its content above all screens. The content is mounted afresh for each opening, and keeps
 * the contexts of the place where the modal stands.
 */
export function KRVModal({ afterDismiss, isVisible, ...props }: KRVModalBaseProps) {
  const [phase, setPhase] = useState<Phase>('hidden');
  const [opening, setOpening] = useState(0);

  // Another screen may open over the modal's own at any time, perhaps an approval with a time limit. The modal would
  // lie above it, so it makes way and comes back with its screen, as the customer left it.
  const isInFront = useIsInFront();
  if (isVisible && isInFront && phase !== 'open') {
    setPhase('open');
    if (phase !== 'setAside') setOpening(opening + 1);
  }
  if (isVisible && !isInFront && phase === 'open') setPhase('setAside');
  if (!isVisible && phase === 'open') setPhase('closing');
  if (!isVisible && phase === 'setAside') setPhase('dismissed');

  const reportDismissal = useEffectEvent(() => afterDismiss?.());
  useEffect(() => {
    if (phase !== 'dismissed') return;
    setPhase('hidden');
    reportDismissal();
  }, [phase]);

  const isSetAside = phase === 'setAside';
  if (phase === 'hidden' || phase === 'dismissed' || (isSetAside && !CAN_SET_ASIDE)) return null;
  return (
    <ModalLayer
      key={opening}
      {...props}
      isVisible={phase === 'open'}
      isSetAside={isSetAside}
      onClosed={() => setPhase('dismissed')}
    />
  );
}

export { KRVModal as KRVModalV2 };
