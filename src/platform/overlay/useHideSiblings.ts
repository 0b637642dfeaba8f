import { type ComponentRef, useRef } from 'react';
import type { View } from 'react-native';

/** For a view that covers its siblings. On a phone its `aria-modal` is what hides them. */
export function useHideSiblings() {
  return useRef<ComponentRef<typeof View>>(null);
}
