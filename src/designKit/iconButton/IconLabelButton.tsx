/*
 * Makes a button of an icon circle and an optional label beside or below it. The pressed state
 * either shades the circle or dims the whole content, never both, while a disabled button is
 * dimmed all the time.
 */
import { type AccessibilityProps, Pressable, StyleSheet, View } from 'react-native';
import { TouchTarget } from '#/designKit/button/TouchTarget';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import type { FontType } from '#/designKit/typography/FontType';
import { IconCircle, type IconCircleProps } from './IconCircle';

export type IconLabelButtonProps = IconCircleProps &
  AccessibilityProps & {
    onPress?: () => void;
    label?: string;
    labelFont?: FontType;
    labelPosition?: 'bottom' | 'left' | 'right';
    /** "opacity" dims the whole button while pressed, in place of shading its circle. */
    pressableType?: 'opacity' | 'overlay';
    disabled?: boolean;
    testID?: string;
  };

/**
 * An empty label draws no text element, the same as a missing one.
 */
export function IconLabelButton({
  icon,
  size,
  color,
  backgroundColor,
  borderColor,
  padding,
  onPress,
  label,
  labelFont = 'Label2MediumBlack',
  labelPosition = 'bottom',
  pressableType = 'overlay',
  ...rest
}: IconLabelButtonProps) {
  // Props left undefined here still get the defaults of IconCircle.
  const circle = { icon, size, color, backgroundColor, borderColor, padding };
  const dims = pressableType === 'opacity';

  // The handler is called without the press event. The remaining props come before onPress and
  // style, so they cannot replace those two, though they can replace the role.
  return (
    <Pressable role="button" {...rest} onPress={() => onPress?.()} style={styles.root}>
      {({ pressed }) => (
        <>
          <TouchTarget />
          <View style={[styles.content, styles[labelPosition], (rest.disabled || (dims && pressed)) && styles.dimmed]}>
            <IconCircle {...circle} isPressed={pressed && !dims} />
            {label ? (
              <Text type={labelFont} textAlign={labelPosition === 'bottom' ? 'center' : undefined}>
                {label}
              </Text>
            ) : null}
          </View>
        </>
      )}
    </Pressable>
  );
}

/**
 * The label positions are keys of this sheet. The circle comes first in the tree, so a label on
 * the left needs the reversed row.
 */
const styles = StyleSheet.create({
  root: { borderRadius: Theme.borderRadius.ml },
  content: { alignItems: 'center', justifyContent: 'center', gap: Spacings.S },
  bottom: { flexDirection: 'column' },
  left: { flexDirection: 'row-reverse' },
  right: { flexDirection: 'row' },
  dimmed: { opacity: 0.4 },
});
