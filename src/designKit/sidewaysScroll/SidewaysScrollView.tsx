import type { ComponentRef, Ref } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';

export type SidewaysScrollViewProps = Omit<ScrollViewProps, 'horizontal'> & {
  ref?: Ref<ComponentRef<typeof ScrollView>>;
  /** `false` where a choice at the edge brings its neighbours into view: an arrow would only lie over it. */
  hasArrows?: boolean;
};

/** A row that scrolls sideways. In a browser a mouse can drag it, and finds arrows where something lies outside. */
export function SidewaysScrollView({ hasArrows: _, ...props }: SidewaysScrollViewProps) {
  return <ScrollView horizontal showsHorizontalScrollIndicator={false} {...props} />;
}
