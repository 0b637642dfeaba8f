/*
 * Wraps a period's bars and label in one pressable radio button, so that a screen reader meets a
 * single item with its amounts and its checked state. It holds no state: the focus comes in as a
 * prop and a press goes out through onPress.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { Text } from '#/designKit/text/Text';
import type { FontType } from '#/designKit/typography/FontType';

type Props = {
  label: string;
  /** The amounts that the bars stand for. */
  description: string;
  /**
   * Applies only while the set is focused; otherwise the label is grey.
   */
  labelFont: FontType;
  width: number;
  isFocused: boolean;
  onPress: () => void;
  children: ReactNode;
};

/** A period's bars and their label, pressed as one. */
export function ColumnSet({ label, description, labelFont, width, isFocused, onPress, children }: Props) {
  // A radio belongs in a radiogroup, which ScrollingColumns supplies. Font scaling is off because
  // the label has one line in a fixed width.
  return (
    <Pressable
      role="radio"
      aria-label={`${label}, ${description}`}
      aria-checked={isFocused}
      onPress={onPress}
      style={[styles.set, { width }]}
    >
      {children}
      <Text type={isFocused ? labelFont : 'Label2LightGrey700'} allowFontScaling={false} numberOfLines={1} mt="S">
        {label}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({ set: { alignItems: 'center' } });
