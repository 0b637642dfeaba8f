import { useEffect, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { usePaymentErrors } from '../../transfers/errors/usePaymentErrors';

/** What `choose` is busy with when it is not an entry of a list. */
export const TYPED = 'typed';

/**
 * Checks one payee at a time. `isCurrent` turns false when the customer leaves the step, so that a late answer moves
 * nothing.
 */
export function usePayeeChoice() {
  const { handleError, errorPopup } = usePaymentErrors();
  const [busyWith, setBusyWith] = useState<string>();
  const isBusy = useRef(false);
  const isShown = useRef(true);

  useEffect(() => {
    isShown.current = true;
    return () => {
      isShown.current = false;
    };
  }, []);

  async function choose(key: string, work: (isCurrent: () => boolean) => Promise<void>) {
    if (isBusy.current) return;
    isBusy.current = true;
    setBusyWith(key);
    Keyboard.dismiss();
    await work(() => isShown.current).catch((error: unknown) => handleError({ error }));
    isBusy.current = false;
    setBusyWith(undefined);
  }

  return { choose, busyWith, handleError, errorPopup };
}
