import { useState } from 'react';
import { useIsHomeFree } from './useIsHomeFree';

/** True from the moment that the home screen is free for something that is due, until that is due no more. */
export function useTurnOverHome(isDue: boolean): boolean {
  const isHomeFree = useIsHomeFree();
  const [hasTurn, setHasTurn] = useState(false);
  if (isDue ? isHomeFree && !hasTurn : hasTurn) setHasTurn(isDue);
  return isDue && hasTurn;
}
