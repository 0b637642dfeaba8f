import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import Animated, { type DerivedValue, useAnimatedStyle } from 'react-native-reanimated';

type Props = { style?: StyleProp<ViewStyle>; children?: ReactNode };

function FadingPart({ visibility, style, children }: Props & { visibility: DerivedValue<number> }) {
  // A part that has faded out is taken away, so that neither a finger nor a screen reader finds it.
  const fade = useAnimatedStyle(() => ({
    opacity: visibility.get(),
    display: visibility.get() > 0 ? 'flex' : 'none',
  }));

  return <Animated.View style={[style, fade]}>{children}</Animated.View>;
}

/** A part of the bar, which follows `visibility` if it is given one. */
export function BarPart({ visibility, ...props }: Props & { visibility?: DerivedValue<number> }) {
  return visibility ? <FadingPart visibility={visibility} {...props} /> : <View {...props} />;
}
