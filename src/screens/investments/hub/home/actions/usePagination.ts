import { type ComponentRef, useRef, useState } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';
import { useDimensions } from '#/designKit/theme/useDimensions';

/** The page that a row shows when it rests on a page's edge or at its end; undefined on the way. */
export function getPageAt(offset: number, screenWidth: number, contentWidth: number): number | undefined {
  const rightEdge = screenWidth + offset;
  const pages = rightEdge >= contentWidth ? Math.ceil(contentWidth / screenWidth) : rightEdge / screenWidth;
  return Number.isInteger(pages) ? pages - 1 : undefined;
}

/** Pages of a row that scrolls freely, each as wide as the screen. */
export function usePagination() {
  const { width } = useDimensions();
  const scrollViewRef = useRef<ComponentRef<typeof ScrollView>>(null);
  const [contentWidth, setContentWidth] = useState(0);
  const [paginationIndex, setPaginationIndex] = useState(0);

  return {
    numPages: Math.ceil(contentWidth / width),
    onContentLayout: ({ nativeEvent }: LayoutChangeEvent) => setContentWidth(nativeEvent.layout.width),
    paginationIndex,
    onPaginationDotPress: (index: number) => scrollViewRef.current?.scrollTo({ x: index * width, animated: true }),
    scrollViewRef,
    onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      const page = getPageAt(nativeEvent.contentOffset.x, width, contentWidth);
      if (page !== undefined) setPaginationIndex(page);
    },
  };
}
