/*
 * Lays out a scrolling page under a header that reacts to the scroll position. The scroll handler
 * writes the offset to `scrollValue`, and the header is given that same shared value, so it can
 * move without the page being rendered again. Pull to refresh is wrapped around the page when
 * `onRefetch` is given.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated, { type SharedValue, useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { type PullToRefreshQuery, usePullToRefresh } from '#/core/graphql/usePullToRefresh';
import { PullToRefresh } from '#/designKit/pullToRefresh/PullToRefresh';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { getCommonDiscoverStyles } from './discoverStyles';

export type OverflowScrollAnimatedProps = { isLoading?: boolean; scrollValue: SharedValue<number> };

type Props = {
  onRefetch?: PullToRefreshQuery;
  isLoading?: boolean;
  loadingWheelPaddingTop?: number;
  /** Draws the header over the page, which moves as the page scrolls. */
  animatedHeader: (props: OverflowScrollAnimatedProps) => ReactNode;
  contentContainerStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

export function OverflowScroll({
  onRefetch,
  isLoading,
  loadingWheelPaddingTop,
  animatedHeader,
  contentContainerStyle,
  children,
}: Props) {
  const { selectOnScreenHeightSize } = useDimensions();
  const styles = getCommonDiscoverStyles(selectOnScreenHeightSize);
  const scrollValue = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler((event) => scrollValue.set(event.contentOffset.y));
  // Called even without `onRefetch`, because a hook may not depend on a condition. The result is
  // then unused.
  const refresh = usePullToRefresh([onRefetch]);

  // Built once here because both branches below show the same page, with or without the refresh
  // wrapper.
  const page = (
    <Animated.ScrollView
      showsVerticalScrollIndicator={false}
      onScroll={onScroll}
      scrollEventThrottle={16}
      style={styles.cardContainer}
      contentContainerStyle={[styles.content, contentContainerStyle]}
    >
      {children}
    </Animated.ScrollView>
  );

  // The header comes after the page, so it is drawn on top, and it sits outside the scroll view,
  // so it does not scroll away with the content.
  return (
    <>
      {onRefetch ? (
        <PullToRefresh {...refresh} loadingWheelPaddingTop={loadingWheelPaddingTop} disableLoadingWheelIos>
          {page}
        </PullToRefresh>
      ) : (
        page
      )}
      {animatedHeader({ isLoading, scrollValue })}
    </>
  );
}
