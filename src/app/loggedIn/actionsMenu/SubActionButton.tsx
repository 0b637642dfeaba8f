import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { ColorPalette } from '#/designKit/styleThemes/themes';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { getSubActionButtonAnimationConfig } from './getSubActionButtonAnimationConfig';
import { PILL_HEIGHT, pillDynamicStyles, type SubActionPlace } from './subActionLayout';
import type { SubAction } from './useSubActions';

type Props = SubAction & { place: SubActionPlace; isOpen: boolean; isDarkMode: boolean };

export function SubActionButton({ label, icon, onPress, unavailableReason, place, isOpen, isDarkMode }: Props) {
  const colors = isDarkMode ? ColorPalette.kivPlus : ColorPalette.default;
  const isDisabled = unavailableReason !== undefined;
  const progress = useSharedValue(0);

  useEffect(() => {
    const { toValue, speed, easing } = getSubActionButtonAnimationConfig(isOpen);
    progress.set(withTiming(toValue, { duration: speed, easing }));
  }, [isOpen, progress]);

  const { toButton } = place;
  const flight = useAnimatedStyle(() => ({
    opacity: progress.get(),
    transform: [
      { translateX: (1 - progress.get()) * toButton.x },
      { translateY: (1 - progress.get()) * toButton.y },
      { scale: progress.get() },
    ],
  }));

  return (
    <Animated.View style={[pillDynamicStyles.containerPosition(place), { width: place.width }, flight]}>
      <PressableOpacity
        disabled={isDisabled}
        onPress={onPress}
        rootStyle={[styles.pill, { backgroundColor: colors.surface }]}
        viewStyle={styles.content}
      >
        <Icon name={icon} size={22} color={isDisabled ? Colors.Supporting.grey500 : colors.accent} />
        <View style={styles.texts}>
          <Text type={isDarkMode ? 'Label1MediumWhite' : 'Label1MediumBlack'} numberOfLines={1}>
            {label}
          </Text>
          {isDisabled && (
            <Text type={isDarkMode ? 'Label2LightGrey200' : 'Label2LightGrey700'}>{unavailableReason}</Text>
          )}
        </View>
      </PressableOpacity>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  pill: { height: PILL_HEIGHT, justifyContent: 'center', borderRadius: PILL_HEIGHT / 2 },
  content: { flexDirection: 'row', alignItems: 'center', gap: Spacings.S, paddingLeft: Spacings.M },
  texts: { flex: 1, paddingRight: Spacings.S },
});
