import type { ComponentRef, Ref } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';

export type SidewaysScrollViewProps = Omit<ScrollViewProps, 'horizontal'> & {
  ref?: Ref<ComponentRef<typeof ScrollView>>;
};

/** A row that scrolls sideways. In a browser a mouse can drag it, and finds arrows where something lies outside. */
export function SidewaysScrollView(props: SidewaysScrollViewProps) {
  return <ScrollView horizontal showsHorizontalScrollIndicator={false} {...props} />;
}
