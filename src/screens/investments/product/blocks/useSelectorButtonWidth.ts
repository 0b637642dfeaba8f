import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

export const BUTTON_GAP = 13;

/** Shares a row evenly among its buttons. Before the row is measured, the width is no use yet. */
export function useSelectorButtonWidth(buttonCount: number) {
  const [containerAvailableWidth, setWidth] = useState(0);
  return {
    onContainerLayout: ({ nativeEvent }: LayoutChangeEvent) => setWidth(nativeEvent.layout.width),
    buttonWidth: (containerAvailableWidth - (buttonCount - 1) * BUTTON_GAP) / buttonCount,
    containerAvailableWidth,
  };
}
