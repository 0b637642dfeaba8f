import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { getSubActionButtonAnimationConfig } from './getSubActionButtonAnimationConfig';
import { PILL_HEIGHT, pillDynamicStyles, type SubActionPlace } from './subActionLayout';
import type { SubAction } from './useSubActions';

type Props = SubAction & { place: SubActionPlace; isOpen: boolean; isDarkMode: boolean };

export function SubActionButton({ label, icon, onPress, unavailableReason, place, isOpen, isDarkMode }: Props) {
  const accent = isDarkMode ? Colors.KivPlus.kivPlus : Colors.Primary.brand;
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
        rootStyle={[styles.pill, isDarkMode && styles.kivPlus]}
        viewStyle={styles.content}
      >
        <Icon name={icon} size={22} color={isDisabled ? Colors.Supporting.grey500 : accent} />
        <View style={styles.texts}>
          <Text type={isDarkMode ? 'Label1MediumWhite' : 'Label1MediumBlack'} numberOfLines={1} adjustsFontSizeToFit>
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
  pill: {
    height: PILL_HEIGHT,
    justifyContent: 'center',
    borderRadius: PILL_HEIGHT / 2,
    backgroundColor: Colors.Primary.white,
  },
  kivPlus: { backgroundColor: Colors.Primary.black, borderWidth: 1, borderColor: Colors.KivPlus.kivPlus },
  content: { flexDirection: 'row', alignItems: 'center', gap: Spacings.S, paddingLeft: Spacings.M },
  texts: { flex: 1, paddingRight: Spacings.S },
});
