import { type ComponentRef, type ReactNode, useRef, useState } from 'react';
import { View } from 'react-native';
import { type DerivedValue, useSharedValue } from 'react-native-reanimated';
import { AnimatedTopNavBarContext } from './AnimatedTopNavBarContext';
import type { Trigger } from './layerVisibility';

type Layer = { order: number; visibility: DerivedValue<number> };

type Props = {
  staticTriggers?: readonly Trigger[];
  /** The bars lie over the page, which starts at the top of the screen. */
  isTopNavBarFloating?: boolean;
  children?: ReactNode;
};

/** Connects the bar layers of a screen with its scroll view. It fills the space that it is given. */
export function AnimatedTopNavBarController({ staticTriggers = [], isTopNavBarFloating = false, children }: Props) {
  const frameRef = useRef<ComponentRef<typeof View>>(null);
  const scrollY = useSharedValue(0);
  const [layers, setLayers] = useState<readonly Layer[]>([]);
  const [dynamicTriggers, setDynamicTriggers] = useState<Readonly<Record<string, Trigger>>>({});
  const [topNavBarHeight, setTopNavBarHeight] = useState(0);
  const [scrollViewPositionY, setScrollViewPositionY] = useState(0);

  // Effects depend on these, so they must keep their identity.
  const [registration] = useState(() => ({
    addTopNavBar(order: number, visibility: DerivedValue<number>) {
      const layer = { order, visibility };
      setLayers((others) => [...others, layer].sort((a, b) => a.order - b.order));
      return () => setLayers((all) => all.filter((other) => other !== layer));
    },
    upsertTrigger(id: string, trigger: Trigger) {
      setDynamicTriggers((all) =>
        all[id]?.start === trigger.start && all[id]?.end === trigger.end ? all : { ...all, [id]: trigger },
      );
    },
    removeTrigger(id: string) {
      setDynamicTriggers((all) => Object.fromEntries(Object.entries(all).filter(([key]) => key !== id)));
    },
  }));

  return (
    <AnimatedTopNavBarContext
      value={{
        ...registration,
        topNavBarVisibilities: layers.map(({ visibility }) => visibility),
        triggers: [...staticTriggers, ...Object.values(dynamicTriggers).sort((a, b) => a.start - b.start)],
        scrollY,
        scrollViewPositionY,
        topNavBarHeight,
        isTopNavBarFloating,
        frameRef,
        setTopNavBarHeight,
        setScrollViewPositionY,
      }}
    >
      <View ref={frameRef} collapsable={false} style={{ flex: 1 }}>
        {children}
      </View>
    </AnimatedTopNavBarContext>
  );
}
