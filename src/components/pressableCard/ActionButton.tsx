import type { ComponentProps } from 'react';
import { Pressable, StyleSheet, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { dynamicContainer } from '#/components/gradientShapes/CircleView';
import { PressableOverlay } from '#/designKit/button/PressableOverlay';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { useStyleTheme } from '#/designKit/styleThemes/useStyleTheme';
import { Typography } from '#/designKit/text/Typography';
import { Spacings } from '#/designKit/theme/Spacings';
import { MIN_TOUCH_TARGET } from '#/designKit/theme/Theme';

export const DEFAULT_ICON_SIZE = 24;
const BUTTON_SIZE = 40;

const { black, white } = Colors.Primary;
const LIGHTEN = { color: white, opacity: 0.3 };
const DARKEN = { color: black, opacity: 0.15 };

type Look = { disc: ViewStyle; icon: string; overlay: { color: string; opacity: number } };

const LOOKS = {
  default: { disc: { backgroundColor: black }, icon: white, overlay: LIGHTEN },
  outlined: { disc: { backgroundColor: white, borderWidth: 1, borderColor: black }, icon: black, overlay: DARKEN },
  inverted: { disc: { backgroundColor: white }, icon: black, overlay: DARKEN },
  minimal: { disc: { backgroundColor: white }, icon: black, overlay: LIGHTEN },
} satisfies Record<string, Look>;

const ACTIVE: Look = { disc: { backgroundColor: Colors.Supporting.selection }, icon: black, overlay: DARKEN };
const DISABLED: Look = {
  disc: { backgroundColor: Colors.Supporting.grey200 },
  icon: Colors.Supporting.grey500,
  overlay: DARKEN,
};

export interface ActionButtonProps {
  label: string;
  icon: KivIconName;
  onPress: () => void;
  /** "inverted" is for a dark ground. */
  theme?: keyof typeof LOOKS;
  isActive?: boolean;
  isDisabled?: boolean;
  isLoading?: boolean;
  /** For the disc that holds the icon; may be an animated style. */
  buttonAnimationStyle?: ComponentProps<typeof Animated.View>['style'];
  testID?: string;
}

export function ActionButton({
  label,
  icon,
  onPress,
  theme = 'default',
  isActive,
  isDisabled,
  isLoading,
  buttonAnimationStyle,
  testID,
}: ActionButtonProps) {
  const { actionOnDark } = useStyleTheme().colors;
  const isOnDark = theme === 'inverted';
  const restingLook: Look = isOnDark ? { ...LOOKS.inverted, disc: { backgroundColor: actionOnDark } } : LOOKS[theme];
  const enabledLook = isActive ? ACTIVE : restingLook;
  const look = isDisabled ? DISABLED : enabledLook;
  const enabledFont = isOnDark ? 'Label2MediumWhite' : 'Label2MediumBlack';

  return (
    <Pressable
      role="button"
      aria-label={label}
      aria-busy={isLoading}
      aria-pressed={isActive}
      accessibilityState={{ selected: isActive }}
      disabled={isDisabled || isLoading}
      testID={testID}
      onPress={onPress}
      style={styles.button}
    >
      {({ pressed }) => (
        <>
          <Animated.View style={[styles.disc, look.disc, isLoading && styles.faded, buttonAnimationStyle]}>
            <Icon name={icon} size={DEFAULT_ICON_SIZE} color={look.icon} />
            {pressed && <PressableOverlay {...look.overlay} />}
          </Animated.View>
          {label ? (
            <Typography
              type={isDisabled ? 'Label2MediumGrey500' : enabledFont}
              numberOfLines={2}
              style={[styles.label, pressed && styles.faded]}
            >
              {label}
            </Typography>
          ) : null}
        </>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    flexShrink: 1,
    alignItems: 'center',
    gap: Spacings.SM,
    minWidth: MIN_TOUCH_TARGET,
    minHeight: MIN_TOUCH_TARGET,
  },
  disc: { ...dynamicContainer(BUTTON_SIZE), alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  label: { textAlign: 'center' },
  faded: { opacity: 0.4 },
});
