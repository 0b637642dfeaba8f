import { type ComponentRef, useEffect, useRef } from 'react';
import type { ScrollView } from 'react-native';

/** Scrolls a view to its start while `trigger` is true: at first, and whenever it or a dependency changes. */
export function useScrollToOrigin(trigger: boolean, dependencies: readonly unknown[] = []) {
  const scrollViewRef = useRef<ComponentRef<typeof ScrollView>>(null);
  const lastInputs = useRef<readonly unknown[]>([]);

  const scrollToOrigin = () => scrollViewRef.current?.scrollTo({ x: 0, y: 0, animated: true });

  useEffect(() => {
    const inputs = [trigger, ...dependencies];
    const hasChanged = inputs.some((input, index) => !Object.is(input, lastInputs.current[index]));
    lastInputs.current = inputs;
    if (trigger && hasChanged) scrollToOrigin();
  });

  return { scrollToOrigin, scrollViewRef };
}
