/*
 * Decides whether a tooltip may show now, and records its dismissal. The store holds two lists
 * that all callers share: registered keys, which announce tooltips that want to show, and keys
 * already shown. A tooltip shows when its own key is not in the shown list, no dependency holds it
 * back, its screen has focus and this caller has not dismissed it.
 */
import { useEffect, useRef, useState } from 'react';
import { useConditionalNavigation } from '#/components/hooks/useConditionalNavigation';
import { deregisterTooltip, registerTooltip } from '#/core/state/appSlice';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import type { TooltipKey } from '#/core/state/TooltipKey';
import { rememberTooltip } from './rememberTooltip';

export interface TooltipOptions {
  tooltipType: TooltipKey;
  /** Each holds this tooltip back while it is registered and not yet shown. */
  dependentTooltips?: readonly TooltipKey[];
  shouldRegisterTooltip?: boolean;
}

export function useTooltip({ tooltipType, dependentTooltips = [], shouldRegisterTooltip = false }: TooltipOptions) {
  const dispatch = useTypedDispatch();
  const alreadyShownTooltips = useTypedSelector(({ app }) => app.alreadyShownTooltips);
  // With dependencies A and B, only A registered and nothing shown, A holds this tooltip back and
  // B does not. Once A is in the shown list, the way is free.
  const isHeldBack = useTypedSelector(({ app }) =>
    dependentTooltips.some((key) => app.registeredTooltips?.includes(key) && !app.alreadyShownTooltips?.includes(key)),
  );
  const isFocused = useIsScreenFocused();
  // Hides the tooltip at once, without waiting for storage, and keeps it hidden here if the write
  // fails.
  const [isDismissed, setIsDismissed] = useState(false);
  useRegistration(tooltipType, shouldRegisterTooltip);

  // A list that has not loaded counts as "not shown"; useTooltipV2 adds its own check for null.
  const wasShown = (key: TooltipKey) => alreadyShownTooltips?.includes(key) ?? false;

  async function setTooltipWasShown() {
    setIsDismissed(true);
    // Before the list has loaded, a dismissal stays in this hook's state and nothing is stored.
    if (alreadyShownTooltips && !wasShown(tooltipType)) await dispatch(rememberTooltip(tooltipType));
  }

  return {
    alreadyShownTooltips,
    showTooltip: !wasShown(tooltipType) && !isHeldBack && isFocused && !isDismissed,
    setTooltipWasShown,
  };
}

/** A caller takes back only what it asked for itself: two callers of one key would undo each other for ever. */
function useRegistration(key: TooltipKey, shouldRegister: boolean) {
  const dispatch = useTypedDispatch();
  const isRegistered = useTypedSelector(({ app }) => app.registeredTooltips?.includes(key) ?? false);
  // The key this caller asked for on its last effect run, or null. It is a ref because changing it
  // must not render again.
  const ownKey = useRef<TooltipKey>(null);

  useEffect(() => {
    if (shouldRegister && !isRegistered) dispatch(registerTooltip(key));
    // Must run before ownKey is overwritten below, which would erase the proof that the
    // registration is this caller's.
    if (!shouldRegister && isRegistered && ownKey.current === key) dispatch(deregisterTooltip(key));
    ownKey.current = shouldRegister ? key : null;
  }, [dispatch, key, shouldRegister, isRegistered]);
}

/** True outside every navigator. */
function useIsScreenFocused(): boolean {
  const navigation = useConditionalNavigation();
  const [isFocused, setIsFocused] = useState(navigation?.isFocused() ?? true);

  useEffect(() => {
    if (!navigation) return;
    // Focus may have changed between the first render and this effect, before the listeners were
    // there to hear it.
    setIsFocused(navigation.isFocused());
    const stopFocus = navigation.addListener('focus', () => setIsFocused(true));
    const stopBlur = navigation.addListener('blur', () => setIsFocused(false));
    return () => {
      stopFocus();
      stopBlur();
    };
  }, [navigation]);

  return isFocused;
}
