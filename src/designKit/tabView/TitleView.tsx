/*
 * Renders one title as a tab and tells its parent where it lies, for placing an indicator.
 * `isBold` decides both the font and whether the tab counts as selected. A title given as a
 * function draws itself and learns only whether it is focused, so `titleFont` does not reach it.
 */
import { type ReactNode, useRef } from 'react';
import { type LayoutChangeEvent, StyleSheet } from 'react-native';
import { Text } from '#/designKit/text/Text';
import { Theme } from '#/designKit/theme/Theme';
import type { FontType } from '#/designKit/typography/FontType';
import { Tab } from './TabList';
import type { TabGeometry } from './tabGeometry';

export interface TitleFont {
  focused: FontType;
  nonFocused: FontType;
}

export interface TitleViewProps {
  title: string | ((state: { focused: boolean }) => ReactNode);
  isBold: boolean;
  onPress: () => void;
  /** Called once: give the title a new key to have it measured again. */
  onSetGeometryInfo: (geometry: TabGeometry) => void;
  titleFont?: TitleFont;
}

const DEFAULT_TITLE_FONT: TitleFont = { focused: 'H4BoldBlack', nonFocused: 'H4LightBlack' };

export function TitleView({
  title,
  isBold,
  onPress,
  onSetGeometryInfo,
  titleFont = DEFAULT_TITLE_FONT,
}: TitleViewProps) {
  const hasReported = useRef(false);

  function report({
    nativeEvent: {
      layout: { x, width },
    },
  }: LayoutChangeEvent) {
    // A zero `x` or width is taken as not laid out yet and leaves the report open for a later
    // layout. The row therefore has to start its first title away from its edge, as the padding in
    // `TabViewHeader` does.
    if (hasReported.current || !x || !width) return;
    hasReported.current = true;
    onSetGeometryInfo({ x, width });
  }

  return (
    <Tab isSelected={isBold} onPress={onPress} onLayout={report} style={styles.title}>
      {typeof title === 'string' ? (
        <Text type={isBold ? titleFont.focused : titleFont.nonFocused} numberOfLines={1}>
          {title}
        </Text>
      ) : (
        title({ focused: isBold })
      )}
    </Tab>
  );
}

// The lower padding is part of the touch target, and keeps the text clear of the highlight bar.
const styles = StyleSheet.create({
  title: { flex: 1, alignItems: 'flex-end', marginHorizontal: Theme.spacing.s, paddingBottom: 10 },
});
