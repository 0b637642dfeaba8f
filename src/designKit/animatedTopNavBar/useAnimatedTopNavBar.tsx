import { type ReactNode, use } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useAnimatedScrollHandler } from 'react-native-reanimated';
import { AnimatedTopNavBarContext } from './AnimatedTopNavBarContext';

function AnimatedScrollableViewWrapper({ style, children }: { style?: StyleProp<ViewStyle>; children?: ReactNode }) {
  const { setScrollViewPositionY } = use(AnimatedTopNavBarContext);

  return (
    <View style={[{ flex: 1 }, style]} onLayout={(event) => setScrollViewPositionY(event.nativeEvent.layout.y)}>
      {children}
    </View>
  );
}

/** For a screen that brings its own animated scroll view. The bars follow it while `isEnabled`. */
export function useAnimatedTopNavBar(isEnabled = true) {
  const { scrollY } = use(AnimatedTopNavBarContext);
  const onScroll = useAnimatedScrollHandler((event) => {
    if (isEnabled) scrollY.set(event.contentOffset.y);
  });

  return { AnimatedScrollableViewWrapper, onScroll };
}
