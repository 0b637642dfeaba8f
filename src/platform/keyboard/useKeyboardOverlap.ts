import { type ComponentRef, type RefObject, useEffect, useState } from 'react';
import { Keyboard, type View } from 'react-native';
import { IS_IOS } from '#/platform/device/operatingSystem';

/** How many points at the bottom of a view the keyboard covers. A browser shrinks the page instead: 0. */
export function useKeyboardOverlap(view: RefObject<ComponentRef<typeof View> | null>): number {
  // The step before may have left the keyboard open.
  const [keyboardTop, setKeyboardTop] = useState(() =>
    Keyboard.isVisible() ? Keyboard.metrics()?.screenY : undefined,
  );
  const [overlap, setOverlap] = useState(0);

  useEffect(() => {
    const subscriptions = [
      Keyboard.addListener(IS_IOS ? 'keyboardWillShow' : 'keyboardDidShow', (event) =>
        setKeyboardTop(event.endCoordinates.screenY),
      ),
      Keyboard.addListener(IS_IOS ? 'keyboardWillHide' : 'keyboardDidHide', () => setKeyboardTop(undefined)),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, []);

  // Measured after drawing, when a frame around the view may already have given way to the keyboard.
  useEffect(() => {
    if (keyboardTop === undefined) setOverlap(0);
    else view.current?.measureInWindow((_x, y, _width, height) => setOverlap(Math.max(0, y + height - keyboardTop)));
  }, [keyboardTop, view]);

  return overlap;
}
