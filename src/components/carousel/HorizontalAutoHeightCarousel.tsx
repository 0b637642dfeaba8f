import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useReducedMotion } from 'react-native-reanimated';
import { type Page, Pager } from '#/designKit/tabView/Pager';
import { Spacings } from '#/designKit/theme/Spacings';
import { CarouselPagination, type CarouselPaginationProps } from './CarouselPagination';

const RESIZE_DURATION = 200;

interface HorizontalAutoHeightCarouselProps {
  pages: readonly Page[];
  /** Of one page. */
  width: number;
  paginationVariant?: CarouselPaginationProps['variant'];
}

/** A carousel that is as high as the page that it shows. */
export function HorizontalAutoHeightCarousel({ pages, width, paginationVariant }: HorizontalAutoHeightCarouselProps) {
  const [chosen, show] = useState(0);
  const [heights, setHeights] = useState<Record<string, number>>({});
  const isMotionReduced = useReducedMotion();
  const index = Math.max(Math.min(chosen, pages.length - 1), 0);
  const shownKey = pages[index]?.key ?? '';
  const height = heights[shownKey];

  function measure(key: string, height: number) {
    // In a browser a page has none while another screen covers it.
    if (height > 0) setHeights((known) => ({ ...known, [key]: height }));
  }

  const measuredPages = pages.map(({ key, content }) => ({
    key,
    content: (
      <View
        style={(height !== undefined || key !== shownKey) && styles.page}
        onLayout={(event) => measure(key, event.nativeEvent.layout.height)}
      >
        {content}
      </View>
    ),
  }));

  return (
    <View style={[styles.carousel, { width }]}>
      <Animated.View
        style={{
          height,
          transitionProperty: 'height',
          transitionDuration: isMotionReduced ? 0 : RESIZE_DURATION,
        }}
      >
        <Pager pages={measuredPages} index={index} onIndexChange={show} width={width} tabIndex={0} />
      </Animated.View>
      {pages.length > 1 && (
        <CarouselPagination count={pages.length} index={index} variant={paginationVariant} onSelect={show} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  carousel: { gap: Spacings.M },
  // Out of the flow, so that a page keeps its own height whatever the carousel's is. Until that is known, the page that
  // shows gives it, and nothing below moves.
  page: { position: 'absolute', top: 0, left: 0, right: 0 },
});
