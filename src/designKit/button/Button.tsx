/*
 * Draws a labelled button whose colours depend on its type, its theme and the ground it stands on.
 * The ground and the running style theme are read from hooks, then `getSizeStyles` supplies the
 * measures and `getButtonLooks` a table of colours, from which one entry is picked for the current
 * state. Loading and disabled both block presses, but only disabled turns the button grey. While
 * loading, an indicator is laid over the hidden label.
 */
import { type AccessibilityProps, Pressable, StyleSheet, View } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { KivIcon } from '#/designKit/icon/KivIcon';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { LoadingIndicator } from '#/designKit/loadingWheel/LoadingIndicator';
import { useGround } from '#/designKit/styleThemes/ground';
import { useStyleTheme } from '#/designKit/styleThemes/useStyleTheme';
import { Typography } from '#/designKit/text/Typography';
import { getSpacingStyle, omitSpacingProps, type SpacingProps } from '#/designKit/theme/getSpacingStyle';
import { Spacings } from '#/designKit/theme/Spacings';
import { MIN_TOUCH_TARGET } from '#/designKit/theme/Theme';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { mainButtonProps } from '#/platform/keyboard/mainButtonProps';
import { useReportButton } from '#/platform/overlay/buttonsShown';
import { ButtonFontTypes, getButtonLooks, getSizeStyles } from './buttonStyles';
import { TouchTarget } from './TouchTarget';
import type { ButtonRecord, ButtonSize } from './types';

/**
 * Keyed by the same sizes as `ButtonFontTypes`, so a new size needs an entry in both and a branch
 * in `getSizeStyles`.
 */
const ICON_SIZES: Record<ButtonSize, number> = { SM: 14, LG: 20 };

export type ButtonProps = ButtonRecord &
  SpacingProps &
  AccessibilityProps & {
    size?: ButtonSize;
    rightIcon?: KivIconName;
    width?: number;
    /** Fully round ends. */
    isCapsule?: boolean;
    /** Keeps a changing label on one line: Android measures it a hair short and wraps its last word. */
    enableAndroidLabelWrapFix?: boolean;
  };

export function Button({
  label,
  onPress,
  type = 'primary',
  size = 'LG',
  theme: givenTheme,
  isDisabled = false,
  isLoading = false,
  rightIcon,
  width,
  isCapsule,
  enableAndroidLabelWrapFix,
  ...rest
}: ButtonProps) {
  useReportButton();
  const { getResponsiveValue } = useDimensions();
  const runningTheme = useStyleTheme();
  const standsOn = useGround();
  // A theme given by the caller wins; otherwise the two strong grounds ask for light content and
  // the rest for the light theme.
  const theme = givenTheme ?? (standsOn === 'kivPlus' || standsOn === 'brand' ? 'dark' : 'light');

  // `height` is kept apart because it is applied as a minimum: a label of two lines can then make
  // the button taller. It also gives the capsule its radius, so a height of 50 is rounded by 25.
  const { height, ...shape } = getSizeStyles(size, getResponsiveValue);
  const looks = getButtonLooks(theme, standsOn, runningTheme);
  // A button that is both disabled and loading keeps its normal colours, so it does not flash grey
  // when a request starts.
  const isGreyed = isDisabled && !isLoading;
  const look = isGreyed ? looks.disabled : looks[type];
  // The `disabled` look has a filled ground, which would give a greyed tertiary button a box that
  // it lacks when enabled. Only its content turns grey.
  const ground = type === 'tertiary' ? Colors.Primary.transparent : look.ground;
  // A primary button is filled against its theme: on light it is dark and gets the grey indicator,
  // on dark it is pale and gets the brand one. The other types follow the theme, so for them the
  // choice is reversed.
  const hasDarkGround = (theme === 'dark') !== (type === 'primary');

  // The caller's props come after the role and the aria values and can replace them, but before
  // `disabled` and `style`, which they cannot. `onPress` is wrapped so that handlers receive no
  // press event.
  return (
    <Pressable
      role="button"
      aria-label={label}
      aria-busy={isLoading}
      {...(type === 'primary' && size === 'LG' ? mainButtonProps : undefined)}
      {...omitSpacingProps(rest)}
      disabled={isDisabled || isLoading}
      onPress={() => onPress?.()}
      style={({ pressed }) => [
        styles.root,
        shape,
        isCapsule && { borderRadius: height / 2 },
        { minHeight: height, width, backgroundColor: pressed ? look.pressedGround : ground },
        getSpacingStyle(rest),
      ]}
    >
      {height < MIN_TOUCH_TARGET && <TouchTarget />}
      {/* The label keeps its place while loading, so that the button keeps its width. */}
      <View style={[styles.content, isLoading && styles.invisible]}>
        <Typography
          type={ButtonFontTypes[size]}
          numberOfLines={enableAndroidLabelWrapFix ? 1 : 2}
          textBreakStrategy={enableAndroidLabelWrapFix ? 'simple' : undefined}
          style={[styles.label, { color: look.content }]}
        >
          {label}
        </Typography>
        {rightIcon && <KivIcon name={rightIcon} size={ICON_SIZES[size]} color={look.content} />}
      </View>
      {isLoading && (
        <View style={[StyleSheet.absoluteFill, styles.indicator]}>
          <LoadingIndicator size={size} color={hasDarkGround ? 'grey' : 'brand'} />
        </View>
      )}
    </Pressable>
  );
}

/**
 * The label must be allowed to shrink: React Native does not shrink items by default, and a long
 * label would push the icon out of the row.
 */
const styles = StyleSheet.create({
  root: { justifyContent: 'center', maxWidth: '100%', paddingVertical: Spacings.XS },
  content: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: Spacings.XS },
  label: { flexShrink: 1, textAlign: 'center', userSelect: 'none' },
  invisible: { opacity: 0 },
  indicator: { justifyContent: 'center' },
});
