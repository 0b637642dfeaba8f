/*
 * Builds a list row from optional parts: an icon, texts, free children, an end component and a
 * closing icon. The row is put together once and then wrapped in a plain view, or in a pressable
 * with an overlay while it is held down. The outer wrapper carries the background, which follows
 * the ground that the item stands on.
 */
import type { ReactNode } from 'react';
import { type AccessibilityProps, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { PressableOverlay } from '#/designKit/button/PressableOverlay';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { useGroundColors } from '#/designKit/styleThemes/ground';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { DEFAULT_HORIZONTAL_MARGIN } from '#/designKit/theme/Theme';
import type { FontType } from '#/designKit/typography/FontType';

const PRESSED_OPACITY = 0.03;

export type ListItemProps = AccessibilityProps & {
  /**
   * An empty string counts as no title. It must not be rendered itself, because React Native does
   * not accept a bare string inside a View.
   */
  title?: string;
  titleDefaultFontType?: FontType;
  /**
   * A string gets the grey label font, and an element is placed as it is.
   */
  description?: ReactNode;
  leftIcon?: KivIconName;
  /**
   * Its automatic left margin pushes it to the far end, even in a row without texts.
   */
  rightComponent?: ReactNode;
  rightIcon?: KivIconName;
  /**
   * Decides whether the item is a button at all. It is called without the press event, so a
   * handler with optional parameters does not receive one by accident.
   */
  onPress?: () => void;
  /**
   * Styles the inner row and not the outer wrapper, so a margin here leaves the background at full
   * width.
   */
  containerStyle?: StyleProp<ViewStyle>;
  /** For a screen that composes the row itself. */
  children?: ReactNode;
  testID?: string;
};

export function ListItem({
  title,
  titleDefaultFontType = 'BodyLightBlack',
  description,
  leftIcon,
  rightComponent,
  rightIcon,
  onPress,
  containerStyle,
  children,
  ...rest
}: ListItemProps) {
  const { surface } = useGroundColors();
  const style = [styles.item, { backgroundColor: surface }];

  const row = (
    <View style={[styles.row, containerStyle]}>
      {leftIcon && <Icon name={leftIcon} size={Spacings.L} ml={14} mr={28} />}
      {title || description ? (
        <View style={styles.texts}>
          {title ? <Text type={titleDefaultFontType}>{title}</Text> : null}
          {typeof description === 'string' ? <Text type="Label2LightGrey700">{description}</Text> : description}
        </View>
      ) : null}
      {children}
      {rightComponent ? <View style={styles.end}>{rightComponent}</View> : null}
      {rightIcon && (
        <Icon name={rightIcon} size={Spacings.M} color={Colors.Supporting.grey700} ml={rightComponent ? 9 : 11} />
      )}
    </View>
  );

  if (!onPress) {
    return (
      <View {...rest} style={style}>
        {row}
      </View>
    );
  }

  // The remaining props follow `role`, so a caller may give another role, such as "radio".
  // `onPress` comes after them and stays.
  return (
    <Pressable role="button" {...rest} onPress={() => onPress()} style={style}>
      {({ pressed }) => (
        <>
          {pressed && <PressableOverlay color={Colors.Primary.black} opacity={PRESSED_OPACITY} />}
          {row}
        </>
      )}
    </Pressable>
  );
}

/**
 * The horizontal margin is on the row and not on the item, so the background and the area that
 * reacts to a press reach from edge to edge.
 */
const styles = StyleSheet.create({
  item: { alignSelf: 'stretch' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 48,
    paddingVertical: Spacings.SM,
    marginHorizontal: DEFAULT_HORIZONTAL_MARGIN,
  },
  texts: { flex: 1, marginRight: Spacings.L },
  end: { marginLeft: 'auto' },
});
