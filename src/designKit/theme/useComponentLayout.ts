import { useState } from 'react';
import type { LayoutChangeEvent, LayoutRectangle } from 'react-native';

/** Measures the view that `onLayout` is set on. */
export function useComponentLayout(initial?: Partial<LayoutRectangle>) {
  const [layout, setWholeLayout] = useState<LayoutRectangle>({ x: 0, y: 0, width: 0, height: 0, ...initial });

  const setLayout = (values: Partial<LayoutRectangle>) =>
    setWholeLayout((previous) => {
      const { x, y, width, height } = { ...previous, ...values };
      const isSame = x === previous.x && y === previous.y && width === previous.width && height === previous.height;
      return isSame ? previous : { x, y, width, height };
    });

  const onLayout = (event: LayoutChangeEvent) => setLayout(event.nativeEvent.layout);

  return { ...layout, onLayout, setLayout };
}
