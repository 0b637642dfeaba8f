import { useState } from 'react';
import type { LayoutChangeEvent, LayoutRectangle } from 'react-native';

/**
 * Measures the view that `onLayout` is set on. In a browser a view has no size while another page covers it. It keeps
 * its last one, or the page would build up anew, and move, when the customer comes back.
 */
export function useComponentLayout(initial?: Partial<LayoutRectangle>) {
  const [layout, setWholeLayout] = useState<LayoutRectangle>({ x: 0, y: 0, width: 0, height: 0, ...initial });

  const setLayout = (values: Partial<LayoutRectangle>) =>
    setWholeLayout((previous) => {
      const { x, y, width, height } = { ...previous, ...values };
      const isSame = x === previous.x && y === previous.y && width === previous.width && height === previous.height;
      return isSame ? previous : { x, y, width, height };
    });

  function onLayout({ nativeEvent: { layout } }: LayoutChangeEvent) {
    if (layout.width > 0 || layout.height > 0) setLayout(layout);
  }

  return { ...layout, onLayout, setLayout };
}
