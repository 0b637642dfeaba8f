/*
 * Lays out a pressable row with a title and optional subtitle on the left and the caller's content
 * on the right. It announces itself as a button unless the caller gives another role.
 */
import type { ReactNode } from 'react';
import { Pressable, type PressableProps, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import type { FontType } from '#/designKit/typography/FontType';

export type SectionItemProps = Pick<PressableProps, 'role' | 'accessible' | 'tabIndex'> & {
  title: string;
  subtitle?: string;
  titleFontStyle?: FontType;
  onPress?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

export function SectionItem({
  title,
  subtitle,
  titleFontStyle = 'Label1LightBlack',
  onPress,
  containerStyle,
  children,
  ...rest
}: SectionItemProps) {
  // `rest` comes after the default role so that it can replace it. The row dims under a finger
  // only when there is an `onPress`; without one a press does nothing and shows nothing.
  return (
    <Pressable
      role="button"
      {...rest}
      onPress={() => onPress?.()}
      style={({ pressed }) => [styles.row, containerStyle, pressed && onPress && styles.pressed]}
    >
      <View style={styles.texts}>
        <Text type={titleFontStyle}>{title}</Text>
        {subtitle ? <Text type="Label2LightGrey700">{subtitle}</Text> : null}
      </View>
      <View style={styles.right}>{children}</View>
    </Pressable>
  );
}

/**
 * The texts take the free width, and the right side may shrink so that wide content does not push
 * them out.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.SM, minHeight: 55, paddingVertical: Spacings.S },
  pressed: { opacity: 0.6 },
  texts: { flex: 1 },
  right: { flexDirection: 'row', flexShrink: 1, alignItems: 'center' },
});
