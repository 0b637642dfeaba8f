/*
 * Draws the round icon of the page and ties its size to the scroll offset. The offset is a shared
 * value from the nav bar's context, read inside the animated style, so scrolling resizes the icon
 * without rendering the component again. The circle is built first and then placed in a pressable
 * or left bare, depending on `onPress`.
 */
import { type ReactElement, use } from 'react';
import Animated, { Extrapolation, interpolate, useAnimatedStyle } from 'react-native-reanimated';
import { CircleView } from '#/components/gradientShapes/CircleView';
import { AnimatedTopNavBarContext } from '#/designKit/animatedTopNavBar/AnimatedTopNavBarContext';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { BORDER_WIDTH, ICON_CONTAINER_SIZE, ICON_DROP_POSITION } from './iconCardSizes';

const GLYPH_SIZE = 43;

export interface IconCardProps {
  /**
   * A name is drawn as a glyph in `tintColor`; an element is drawn as it is, and `tintColor` has
   * no effect on it.
   */
  iconComponent: KivIconName | ReactElement;
  backgroundColor?: string;
  tintColor?: string;
  borderColor?: string;
  onPress?: () => void;
  accessibilityLabel?: string;
  isAnimationEnabled?: boolean;
}

/** Shrinks away as the page scrolls up, and grows a little when it is pulled down. */
export function IconCard({
  iconComponent,
  backgroundColor = Colors.Primary.transparent,
  tintColor = Colors.Primary.white,
  borderColor,
  onPress,
  accessibilityLabel,
  isAnimationEnabled = true,
}: IconCardProps) {
  const { scrollY } = use(AnimatedTopNavBarContext);
  const scaled = useAnimatedStyle(() => {
    // An offset of -50 gives 1.15, 28 gives 0.5, and from 56 on it stays 0. Without the clamp the
    // scale would turn negative there and show the icon mirrored.
    const scale = interpolate(scrollY.get(), [-100, 0, ICON_DROP_POSITION], [1.3, 1, 0], Extrapolation.CLAMP);
    return { transform: [{ scale: isAnimationEnabled ? scale : 1 }] };
  });

  const circle = (
    <CircleView
      size={ICON_CONTAINER_SIZE}
      backgroundColor={backgroundColor}
      borderColor={borderColor}
      borderWidth={BORDER_WIDTH}
    >
      {typeof iconComponent === 'string' ? (
        <Icon name={iconComponent} size={GLYPH_SIZE} color={tintColor} />
      ) : (
        iconComponent
      )}
    </CircleView>
  );

  // Without a press handler the icon is mere decoration, so screen readers skip it.
  return (
    <Animated.View aria-hidden={!onPress} style={scaled}>
      {onPress ? (
        <PressableOpacity aria-label={accessibilityLabel} inValue={0.7} onPress={onPress}>
          {circle}
        </PressableOpacity>
      ) : (
        circle
      )}
    </Animated.View>
  );
}
