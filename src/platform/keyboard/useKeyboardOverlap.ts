import { type ComponentRef, type RefObject, useEffect, useState } from 'react';
import { Keyboard, type View } from 'react-native';
import { IS_IOS } from '#/platform/device/operatingSystem';

/** How many points at the bottom of a view the keyboard covers. A browser shrinks the page instead: 0. */
export function useKeyboardOverlap(view: RefObject<ComponentRef<typeof View> | null>): number {
  const [overlap, setOverlap] = useState(0);

  useEffect(() => {
    const measure = (keyboardTop: number) =>
      view.current?.measureInWindow((_x, y, _width, height) => setOverlap(Math.max(0, y + height - keyboardTop)));

    // The step before may have left the keyboard open.
    const openKeyboard = Keyboard.isVisible() ? Keyboard.metrics() : undefined;
    if (openKeyboard) measure(openKeyboard.screenY);

    const subscriptions = [
      Keyboard.addListener(IS_IOS ? 'keyboardWillShow' : 'keyboardDidShow', (event) =>
        measure(event.endCoordinates.screenY),
      ),
      Keyboard.addListener(IS_IOS ? 'keyboardWillHide' : 'keyboardDidHide', () => setOverlap(0)),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, [view]);

  return overlap;
}
