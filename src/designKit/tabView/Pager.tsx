import { type ReactNode, useEffect, useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import Animated, { type SharedValue, useAnimatedRef, useReducedMotion, useScrollOffset } from 'react-native-reanimated';
import { useInert } from '#/platform/overlay/useInert';
import { useMouseDrag } from '../sidewaysScroll/useMouseDrag';

/** A browser does not say when scrolling ends: it has ended once no scroll event came for this long. */
const REST_DURATION = 100;

export interface Page {
  key: string;
  content: ReactNode;
}

interface PagerProps {
  pages: readonly Page[];
  index: number;
  onIndexChange: (index: number) => void;
  /** Of one page. */
  width: number;
  /** 0 for pages that may hold nothing to focus: the keyboard then reaches the pager itself. */
  tabIndex?: 0;
  /** The pages have tabs to press above them. A mouse marks their text then, and turns no page. */
  hasTabs?: boolean;
  /** Follows the pages in points, for what moves with them. */
  scrollOffset?: SharedValue<number>;
  style?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
}

/** Pages side by side, to swipe through. A page is built when it comes within one swipe, and then kept. */
export function Pager({
  pages,
  index,
  onIndexChange,
  width,
  tabIndex,
  hasTabs = false,
  scrollOffset,
  style,
  contentContainerStyle,
}: PagerProps) {
  const scrollView = useAnimatedRef<Animated.ScrollView>();
  useScrollOffset(scrollOffset ? scrollView : null, scrollOffset);
  useMouseDrag(scrollView, !hasTabs);
  const restTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const laidOutWidth = useRef(0);
  const isMotionReduced = useReducedMotion();

  const [builtKeys, setBuiltKeys] = useState<readonly string[]>([]);
  const newKeys = pages
    .map(({ key }) => key)
    .filter((key, position) => Math.abs(position - index) <= 1 && !builtKeys.includes(key));
  if (newKeys.length > 0) setBuiltKeys([...builtKeys, ...newKeys]);

  useEffect(() => {
    scrollView.current?.scrollTo({ x: index * width, animated: !isMotionReduced && laidOutWidth.current === width });
    laidOutWidth.current = width;
    return () => clearTimeout(restTimer.current);
  }, [scrollView, index, width, isMotionReduced]);

  function reportPageAtRest({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const offset = nativeEvent.contentOffset.x;
    const page = Math.round(offset / width);
    clearTimeout(restTimer.current);
    if (page !== index && Math.abs(offset - page * width) < 2)
      restTimer.current = setTimeout(() => onIndexChange(page), REST_DURATION);
  }

  return (
    <Animated.ScrollView
      ref={scrollView}
      tabIndex={tabIndex}
      horizontal
      pagingEnabled
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      scrollEventThrottle={16}
      onScroll={reportPageAtRest}
      // On a phone the first scroll comes too early: the pages have no width yet.
      onContentSizeChange={() => scrollView.current?.scrollTo({ x: index * width, animated: false })}
      style={style}
      contentContainerStyle={contentContainerStyle}
    >
      {pages.map(({ key, content }, position) => (
        <PageFrame key={key} isHidden={position !== index} width={width}>
          {builtKeys.includes(key) && content}
        </PageFrame>
      ))}
    </Animated.ScrollView>
  );
}

function PageFrame({ isHidden, width, children }: { isHidden: boolean; width: number; children: ReactNode }) {
  const ref = useInert(isHidden);
  return (
    <View ref={ref} aria-hidden={isHidden} style={[styles.page, { width }]}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ page: { height: '100%' } });
