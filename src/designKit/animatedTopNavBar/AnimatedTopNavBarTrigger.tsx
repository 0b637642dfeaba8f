import { type ComponentRef, type ReactNode, use, useEffect, useId, useRef } from 'react';
import { View } from 'react-native';
import { useComponentLayout } from '#/designKit/theme/useComponentLayout';
import { AnimatedTopNavBarContext } from './AnimatedTopNavBarContext';

/** Makes its children a trigger: it runs while they pass under the bar. */
export function AnimatedTopNavBarTrigger({ children }: { children?: ReactNode }) {
  const { frameRef, scrollY, scrollViewPositionY, topNavBarHeight, upsertTrigger, removeTrigger } =
    use(AnimatedTopNavBarContext);
  const id = useId();
  const elementRef = useRef<ComponentRef<typeof View>>(null);
  const { y, height, onLayout } = useComponentLayout();

  // `y` is among the dependencies because it tells that the element has moved.
  useEffect(() => {
    if (height === 0) return;
    const barEdge = Math.max(topNavBarHeight, scrollViewPositionY);

    frameRef?.current?.measureInWindow((_frameLeft, frameTop) => {
      elementRef.current?.measureInWindow((_left, top) => {
        // A browser answers later, when the element may have gone.
        if (!elementRef.current) return;
        const reachesBarAt = Math.round(top - frameTop + scrollY.get() - barEdge);
        const start = Math.max(0, reachesBarAt);
        upsertTrigger(id, { start, end: Math.max(start + 1, reachesBarAt + height) });
      });
    });
  }, [id, y, height, frameRef, scrollY, scrollViewPositionY, topNavBarHeight, upsertTrigger]);

  useEffect(() => () => removeTrigger(id), [id, removeTrigger]);

  return (
    <View ref={elementRef} onLayout={onLayout}>
      {children}
    </View>
  );
}
