/*
 * Lays out one benefit tile: a title, a figure and a subtitle over an optional gradient, all
 * inside one pressable area. While loading, the title stays and a skeleton replaces the figure and
 * subtitle. The tile holds no state; its callers supply the content and the press handler.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { NO_BREAK_SPACE } from '#/components/numbers/money';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import type { GradientColors } from '#/designKit/colors/Gradients';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Text } from '#/designKit/text/Text';
import { SafeLinearGradient } from '#/designKit/theme/SafeLinearGradient';
import { Spacings } from '#/designKit/theme/Spacings';

type Props = {
  title?: string;
  /** In place of `title`. */
  titleComponent?: ReactNode;
  subtitle: string;
  background?: string;
  backgroundGradient?: GradientColors;
  containerStyles?: StyleProp<ViewStyle>;
  isLoading: boolean;
  /**
   * Also called while the tile is loading, so a handler that needs the data must check for that
   * itself.
   */
  onPress: () => void;
  /** The figure. */
  children: ReactNode;
};

export function BenefitIndicatorComponent({
  title,
  titleComponent,
  subtitle,
  background: backgroundColor,
  backgroundGradient,
  containerStyles,
  isLoading,
  onPress,
  children,
}: Props) {
  // The gradient comes first among the children, so the title and figure are drawn over it.
  return (
    <PressableOpacity
      aria-busy={isLoading}
      onPress={onPress}
      rootStyle={[styles.tile, { backgroundColor }]}
      viewStyle={[styles.content, containerStyles]}
    >
      {backgroundGradient && <SafeLinearGradient colors={backgroundGradient} style={StyleSheet.absoluteFill} />}
      <View style={styles.title}>{titleComponent ?? <Text type="Label2MediumGrey700">{title}</Text>}</View>
      {isLoading ? (
        <RectangleLoadingSkeleton width={FIGURE_WIDTH} height={Spacings.M} borderRadius="circular" />
      ) : (
        <>
          {children}
          {/* An enlarged amount is wider than a tile, and would break inside its currency. */}
          <Text type="Label2LightGrey700">{subtitle.replaceAll(NO_BREAK_SPACE, ' ')}</Text>
        </>
      )}
    </PressableOpacity>
  );
}

/**
 * Tabular figures give digits equal widths. The callers put words such as "Choose" through the
 * same style.
 */
export function BenefitFigure({ children }: { children: string }) {
  return (
    <Text type="H4BoldBlack" hasTabularFigures>
      {children}
    </Text>
  );
}

/**
 * A fixed height lets a text, a logo or a placeholder serve as the title without moving the figure
 * below it, so figures line up across tiles.
 */
const TITLE_HEIGHT = 18;
const FIGURE_WIDTH = 48;

const styles = StyleSheet.create({
  tile: { flex: 1, overflow: 'hidden' },
  content: { flexGrow: 1, padding: Spacings.SM },
  title: { height: TITLE_HEIGHT, justifyContent: 'center' },
});
