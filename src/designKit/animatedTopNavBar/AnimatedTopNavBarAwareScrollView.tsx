import type { ComponentProps } from 'react';
import type { ScrollViewProps, StyleProp, ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { useAnimatedTopNavBar } from './useAnimatedTopNavBar';

export type AnimatedTopNavBarAwareScrollViewProps = Omit<ScrollViewProps, 'onScroll'> & {
  containerStyle?: StyleProp<ViewStyle>;
  scrollRef?: ComponentProps<typeof Animated.ScrollView>['ref'];
};

export function AnimatedTopNavBarAwareScrollView({
  containerStyle,
  scrollRef,
  ...rest
}: AnimatedTopNavBarAwareScrollViewProps) {
  const { AnimatedScrollableViewWrapper, onScroll } = useAnimatedTopNavBar();

  return (
    <AnimatedScrollableViewWrapper style={containerStyle}>
      <Animated.ScrollView ref={scrollRef} scrollEventThrottle={16} {...rest} onScroll={onScroll} />
    </AnimatedScrollableViewWrapper>
  );
}
