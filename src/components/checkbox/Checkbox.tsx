/*
 * Draws a tick box with optional icon, text and description, where the whole row is the button.
 * The box holds no state: a press or the space key goes through `toggle`, which reports the
 * opposite of `checked`, and the tick changes once the caller passes the new value. `isDisabled`
 * and `isSelectable` both block that path but look different. The box is built once and placed
 * before or after the content.
 */
import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { TouchTarget } from '#/designKit/button/TouchTarget';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { onKeys } from '#/platform/keyboard/onKeys';

export const CHECKBOX_SIZE_L = 24;
export const CHECKBOX_SIZE_S = 16;
export const RIGHT_MARGIN = 9;

/**
 * Of the tick inside the box: 16 in a box of 24, or 10 in one of 16.
 */
const TICK_SIZES = { L: 16, S: 10 };

export type CheckboxProps = {
  checked: boolean;
  /**
   * Gets the value that `checked` should take next.
   */
  onChange?: (checked: boolean) => void;
  text?: string;
  description?: string;
  /** In place of `text`, such as a consent with links. */
  contentComponent?: ReactNode;
  iconComponent?: ReactNode;
  /**
   * Fades the whole row to half, its text included.
   */
  isDisabled?: boolean;
  /** False for a tick that is fixed: its box is dimmed, its text is not. */
  isSelectable?: boolean;
  circular?: boolean;
  checkOnRight?: boolean;
  /**
   * Leaves the tick alone, in the brand colour. Without a tick nothing shows, but the box keeps
   * its room.
   */
  noBackground?: boolean;
  size?: keyof typeof TICK_SIZES;
  containerStyle?: StyleProp<ViewStyle>;
  checkboxLabelTestID?: string;
  /** "radio" for one of several that exclude each other. */
  role?: 'checkbox' | 'radio';
  /** For a box without text. */
  'aria-label'?: string;
  testID?: string;
};

export function Checkbox({
  checked,
  onChange,
  text,
  description,
  contentComponent,
  iconComponent,
  isDisabled,
  isSelectable = true,
  circular,
  checkOnRight,
  noBackground,
  size = 'L',
  containerStyle,
  checkboxLabelTestID,
  ...rest
}: CheckboxProps) {
  // Either flag is enough to stop changes.
  const isFixed = isDisabled || !isSelectable;
  const toggle = () => {
    // The key handler calls `toggle` directly, so the check stands here as well and does not rest
    // on `disabled` of the `Pressable` alone.
    if (!isFixed) onChange?.(!checked);
  };
  // Decides whether the box gets a margin on the side of its content. A box by itself gets none
  // and takes up just its own size.
  const hasContent = Boolean(text || description || contentComponent || iconComponent);

  // Later styles win, so their order matters. `dimmed` comes after `ticked`, which makes a fixed
  // tick grey instead of brand-coloured, and `bare` comes after both, which clears either colour.
  const box = (
    <View
      style={[
        styles.box,
        size === 'S' && styles.smallBox,
        circular && styles.circular,
        checked && styles.ticked,
        !isSelectable && styles.dimmed,
        noBackground && styles.bare,
        hasContent && (checkOnRight ? styles.onRight : styles.onLeft),
      ]}
    >
      {checked && (
        <Icon
          name="tickBold"
          size={TICK_SIZES[size]}
          color={noBackground ? Colors.Primary.brand : Colors.Primary.white}
        />
      )}
    </View>
  );

  // `rest` carries the role, the label and the test ID. It is spread after the default role, so
  // that "radio" can replace it, and before `disabled` and the handlers, which it therefore cannot
  // override. With the box on the right, the content takes all the free width and pushes it to the
  // edge.
  return (
    <Pressable
      role="checkbox"
      aria-checked={checked}
      {...rest}
      disabled={isFixed}
      onPress={toggle}
      onKeyDown={onKeys({ ' ': toggle })}
      style={({ pressed }) => [styles.row, containerStyle, pressed && styles.pressed, isDisabled && styles.disabled]}
    >
      <TouchTarget />
      {!checkOnRight && box}
      {iconComponent ? <View style={styles.icon}>{iconComponent}</View> : null}
      <View style={checkOnRight ? styles.wideContent : styles.content}>
        {contentComponent ??
          (text ? (
            <Text type="Label1LightBlack" testID={checkboxLabelTestID}>
              {text}
            </Text>
          ) : null)}
        {description ? <Text type="Label2LightGrey700">{description}</Text> : null}
      </View>
      {checkOnRight && box}
    </Pressable>
  );
}

/**
 * The radius of `circular` is 24, more than half of either box, so both sizes become full circles.
 * It has to follow `smallBox` in the list of styles, which sets a radius too. On the right, the
 * box keeps 24 + 9 = 33 from the content, against 9 on the left.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  pressed: { opacity: 0.7 },
  disabled: { opacity: 0.5 },
  icon: { marginRight: Spacings.M },
  content: { flexShrink: 1 },
  wideContent: { flex: 1 },
  box: {
    width: CHECKBOX_SIZE_L,
    height: CHECKBOX_SIZE_L,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Theme.borderRadius.m,
    borderWidth: 1,
    borderColor: Colors.Supporting.grey700,
  },
  smallBox: { width: CHECKBOX_SIZE_S, height: CHECKBOX_SIZE_S, borderRadius: Theme.borderRadius.s },
  circular: { borderRadius: CHECKBOX_SIZE_L },
  ticked: { backgroundColor: Colors.Primary.brand, borderColor: Colors.Primary.brand },
  dimmed: { backgroundColor: Colors.Supporting.grey400, borderColor: Colors.Supporting.grey400 },
  bare: { backgroundColor: Colors.Primary.transparent, borderColor: Colors.Primary.transparent },
  onLeft: { marginRight: RIGHT_MARGIN },
  onRight: { marginLeft: CHECKBOX_SIZE_L + RIGHT_MARGIN },
});
