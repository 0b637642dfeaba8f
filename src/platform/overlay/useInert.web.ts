import { useLayoutEffect, useRef } from 'react';

/** Takes a view that is out of sight away from the keyboard. */
export function useInert(isInert: boolean) {
  const ref = useRef<HTMLElement>(null);
  useLayoutEffect(() => void ref.current?.toggleAttribute('inert', isInert), [isInert]);
  return ref;
}
