import VirtualizedLists from '@react-native/virtualized-lists';
import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';

export type NativeWindowProps = { isOnTop: boolean; children: ReactNode };

const { VirtualizedListContextResetter } = VirtualizedLists;

/** iOS presents one modal at a time, but takes any number of views on top of its window. */
export function NativeWindow({ isOnTop, children }: NativeWindowProps) {
  return (
    <FullWindowOverlay unstable_accessibilityContainerViewIsModal={isOnTop}>
      {/* A list in here scrolls by itself, also when the owner stands in another list. */}
      <VirtualizedListContextResetter>
        <ScrollView.Context value={null}>{children}</ScrollView.Context>
      </VirtualizedListContextResetter>
    </FullWindowOverlay>
  );
}
