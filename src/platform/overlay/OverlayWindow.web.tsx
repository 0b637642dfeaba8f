import {
  Activity,
  type CSSProperties,
  type SyntheticEvent,
  use,
  useEffect,
  useEffectEvent,
  useRef,
  useState,
} from 'react';
import { createPortal } from 'react-dom';
import TextAncestorContext from 'react-native-web/dist/exports/Text/TextAncestorContext';
import { VirtualizedListContext } from 'react-native-web/dist/vendor/react-native/VirtualizedList/VirtualizedListContext';
import { focusFront, isFocusLost } from '../accessibility/browser/arrival';
import { keepFocusInside } from './browser/keepFocusInside';
import { HostContext } from './HostContext';
import type { OverlayWindowProps } from './types';

const WINDOW: CSSProperties = {
  position: 'absolute',
  inset: 0,
  display: 'flex',
  flexDirection: 'column',
  isolation: 'isolate',
  outline: 'none',
  pointerEvents: 'auto',
};

/** For each dialog that is here: what may get the focus after it, the best first. */
const openersOfDialogs = new Set<readonly (Element | null)[]>();

export function OverlayWindow({ isSetAside, ...props }: OverlayWindowProps) {
  const host = use(HostContext);
  const dialog = (
    <Activity mode={isSetAside ? 'hidden' : 'visible'}>
      <Dialog {...props} />
    </Activity>
  );
  return host && createPortal(dialog, host);
}

function Dialog({ isOnTop, label, onEscape, children }: Omit<OverlayWindowProps, 'isSetAside'>) {
  const ref = useRef<HTMLDivElement>(null);
  // Read before the children mount, one of which may take the focus itself. A dialog that is still leaving may hold the
  // focus, or have just lost it, and the control that it would give it back to then waits for this one.
  const [openers] = useState(() => [document.activeElement, ...([...openersOfDialogs].at(-1) ?? [])]);

  const handleKey = useEffectEvent((event: KeyboardEvent) => {
    // While Chinese is being typed, Escape only drops the unfinished character.
    if (event.key === 'Escape' && !event.isComposing && !event.repeat) onEscape();
    if (event.key === 'Tab' && ref.current) keepFocusInside(ref.current, event);
  });

  useEffect(() => {
    const dialog = ref.current;
    if (!isOnTop || !dialog) return;
    if (!dialog.contains(document.activeElement)) dialog.focus({ preventScroll: true });

    // Text inputs stop their key events from bubbling.
    const listener = (event: KeyboardEvent) => handleKey(event);
    document.addEventListener('keydown', listener, true);
    return () => document.removeEventListener('keydown', listener, true);
  }, [isOnTop]);

  useEffect(() => {
    openersOfDialogs.add(openers);
    // The opener can take the focus only once it is no longer inert.
    return () =>
      void requestAnimationFrame(() => {
        openersOfDialogs.delete(openers);
        giveFocusBack(openers);
      });
  }, [openers]);

  // The outer element goes on catching taps while the dialog is inert, as it is while it closes.
  return (
    <div role="none" style={WINDOW} onClick={keepFromOwner} onKeyDown={keepFromOwner}>
      <div
        ref={ref}
        role="dialog"
        aria-modal
        aria-label={label}
        aria-hidden={!isOnTop || undefined}
        inert={!isOnTop}
        tabIndex={-1}
        style={WINDOW}
      >
        {/* The window is neither part of a text nor of a list, wherever its owner stands. */}
        <TextAncestorContext value={false}>
          <VirtualizedListContext value={null}>{children}</VirtualizedListContext>
        </TextAncestorContext>
      </div>
    </div>
  );
}

/**
 * React's events bubble out of a portal, and would press a pressable around the owner. The browser's own event goes on
 * to the window, which lets Space and the arrows choose.
 */
function keepFromOwner(event: SyntheticEvent) {
  event.isPropagationStopped = () => true;
}

/** Leaves the focus where it is when something else, such as a new screen's field, has taken it. */
function giveFocusBack(openers: readonly (Element | null)[]) {
  const focused = document.activeElement;
  const isFree =
    focused === document.body ||
    (focused?.matches('[role=dialog]') && openers.some((opener) => focused.contains(opener)));
  if (!isFree) return;
  for (const opener of openers) {
    if (!(opener instanceof HTMLElement) || opener.matches('body, [role="dialog"]')) continue;
    opener.focus({ preventScroll: true });
    if (document.activeElement === opener) return;
  }
  // A note that opens with its page has no opener, and another may have gone or be hidden.
  if (isFocusLost()) focusFront();
}
