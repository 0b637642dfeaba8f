import type { ComponentProps } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated, { type FlatListPropsWithLayout } from 'react-native-reanimated';
import { useAnimatedTopNavBar } from './useAnimatedTopNavBar';

type Props<Item> = Omit<FlatListPropsWithLayout<Item>, 'onScroll'> & {
  containerStyle?: StyleProp<ViewStyle>;
  scrollRef?: ComponentProps<typeof Animated.FlatList<Item>>['ref'];
};

/** Nothing uses it yet. */
export function AnimatedTopNavBarAwareFlatList<Item>({ containerStyle, scrollRef, ...rest }: Props<Item>) {
  const { AnimatedScrollableViewWrapper, onScroll } = useAnimatedTopNavBar();

  return (
    <AnimatedScrollableViewWrapper style={containerStyle}>
      <Animated.FlatList<Item> ref={scrollRef} scrollEventThrottle={16} {...rest} onScroll={onScroll} />
    </AnimatedScrollableViewWrapper>
  );
}
