/*
 * Renders a tinted, rounded body with a small rotated square that shows as its arrow. The body
 * holds either the children or the title, then an optional button, all under a tinted ground that
 * reaches them by context. The arrow is built once and placed before or after the body, depending
 * on the side that it points to.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Button } from '#/designKit/button/Button';
import type { ButtonRecord } from '#/designKit/button/types';
import { Colors } from '#/designKit/colors/Colors';
import { createDynamicStyleSheet } from '#/designKit/styleSheet/createDynamicStyleSheet';
import { GroundContext } from '#/designKit/styleThemes/ground';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { getCTAFooterButtonMarginTop } from '#/designKit/userInputTemplate/footerStyles';

const ARROW_SIZE = 13;
/**
 * How far the body's negative vertical margin reaches over the arrow. The rotation leaves the
 * arrow's layout box at 13, so its centre lies 6.5 - 6 = 0.5 outside the body, and half of the
 * diagonal, about 9.2, puts the tip some 9.7 beyond the edge.
 */
const ARROW_OVERLAP = 6;

type InsightsBubbleProps = {
  /**
   * Undefined hides the bubble just as false does.
   */
  isVisible: boolean | undefined;
  /** A text, which may hold inline links. */
  title?: ReactNode;
  isFullWidth?: boolean;
  hasPointer?: boolean;
  /** Without it the arrow points down, at the footer's buttons. */
  pointerPosition?: 'top';
  /**
   * Its own `size` replaces the default "SM", while the left margin comes after the spread and
   * cannot be overridden.
   */
  button?: ButtonRecord;
  bubbleStyle?: StyleProp<ViewStyle>;
  arrowStyle?: StyleProp<ViewStyle>;
  marginTop?: number;
  /**
   * Takes the place of the title. Null and undefined fall back to the title, but false does not.
   */
  children?: ReactNode;
  testID?: string;
};

/** A speech bubble just above a footer's buttons, or just below the element that it explains. */
export function InsightsBubble({
  isVisible,
  title,
  isFullWidth,
  hasPointer = true,
  pointerPosition,
  button,
  bubbleStyle,
  arrowStyle,
  marginTop,
  children,
  testID,
}: InsightsBubbleProps) {
  // Must stay above the early return, because hooks have to run in the same order on each render.
  const styles = useStyles();
  if (!isVisible) return null;

  const arrow = hasPointer && <View style={[styles.arrow, arrowStyle]} />;

  return (
    <View
      role="status"
      style={[styles.bubble, pointerPosition !== 'top' && styles.aboveButtons, { marginTop }]}
      testID={testID}
    >
      {pointerPosition === 'top' && arrow}
      <View style={[styles.body, isFullWidth && styles.fullWidth, bubbleStyle]}>
        <GroundContext value="tinted">
          {children ?? (
            <View style={[styles.title, isFullWidth && styles.fullTitle]}>
              <Text type="Label2MediumBlack">{title}</Text>
            </View>
          )}
          {button && <Button size="SM" {...button} ml={Theme.spacing.m} />}
        </GroundContext>
      </View>
      {pointerPosition !== 'top' && arrow}
    </View>
  );
}

/**
 * The negative bottom margin draws the content below up by the amount that the footer helper
 * returns. The body's `zIndex` keeps it over the arrow's inner half even when the arrow is drawn
 * later, and their shared colour hides the seam.
 */
const useStyles = createDynamicStyleSheet(({ getResponsiveValue }) => ({
  bubble: { alignItems: 'center' },
  aboveButtons: { marginBottom: -getCTAFooterButtonMarginTop(getResponsiveValue) },
  body: {
    zIndex: 1,
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    marginVertical: -ARROW_OVERLAP,
    paddingVertical: Spacings.S,
    paddingHorizontal: Theme.spacing.m,
    borderRadius: Spacings.L,
    backgroundColor: Colors.Supporting.highlight,
  },
  fullWidth: { alignSelf: 'stretch' },
  title: { flexShrink: 1 },
  fullTitle: { flexGrow: 1 },
  arrow: {
    width: ARROW_SIZE,
    height: ARROW_SIZE,
    backgroundColor: Colors.Supporting.highlight,
    transform: [{ rotate: '45deg' }],
  },
}));
