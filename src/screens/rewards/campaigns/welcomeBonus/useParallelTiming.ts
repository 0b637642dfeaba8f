import { type SharedValue, withTiming } from 'react-native-reanimated';

interface Item {
  readonly animatedValue: SharedValue<number>;
  readonly valueIn: number;
  readonly valueOut: number;
}

/** Moves several values at once, each between two places of its own. `duration` is in milliseconds. */
export function useParallelTiming(duration: number, items: readonly Item[]) {
  const moveAll = (place: 'valueIn' | 'valueOut') => {
    for (const item of items) item.animatedValue.set(withTiming(item[place], { duration }));
  };
  return { animateIn: () => moveAll('valueIn'), animateOut: () => moveAll('valueOut') };
}
