/*
 * Draws a coloured box with an optional pointer above it, or nothing while it is not visible. The
 * `type` settles three things together: the fill shared by box and pointer, the role that
 * assistive technology sees, and the ground given to the children through `GroundContext`, from
 * which they can take matching colours.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Svg, { Polygon } from 'react-native-svg';
import { Colors } from '#/designKit/colors/Colors';
import { GroundContext } from '#/designKit/styleThemes/ground';
import { Spacings } from '#/designKit/theme/Spacings';

export const TRIANGLE_HEIGHT = 9;
export const TRIANGLE_WIDTH = 15;
export const HORIZONTAL_PADDING = Spacings.L;

/**
 * Runs from the bottom left 0,9 to the tip 7.5,0 and the bottom right 15,9. As y grows downwards
 * in SVG, the tip points up and the base rests on the box.
 */
const TRIANGLE = `0,${TRIANGLE_HEIGHT} ${TRIANGLE_WIDTH / 2},0 ${TRIANGLE_WIDTH},${TRIANGLE_HEIGHT}`;

const BOX_COLORS = {
  blue: Colors.Supporting.lightRoyalBlue,
  yellow: Colors.Supporting.lightAmber,
  red: Colors.Supporting.lightRed,
  lightGrey: Colors.Supporting.grey100,
  white: Colors.Primary.white,
};

export type InsightsBoxType = keyof typeof BOX_COLORS;

export type InsightsBoxViewProps = {
  /**
   * The key must be passed, but undefined counts as hidden.
   */
  isVisible: boolean | undefined;
  hasPointer?: boolean;
  /** From the box's left edge to the pointer's. Without it the pointer is centred. */
  pointerPositionX?: number;
  /**
   * Compared with undefined, so 0 is honoured and gives square corners.
   */
  borderRadius?: number;
  /** A slim box with round corners, for one line. */
  isRounded?: boolean;
  type?: InsightsBoxType;
  /**
   * Applies to the pointer and the box together, while `containerInnerStyle` reaches the box alone
   * and overrides its colour and corners.
   */
  containerStyle?: StyleProp<ViewStyle>;
  containerInnerStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
  testID?: string;
};

/** The frame of a call-out: colour, corners and pointer. */
export function InsightsBoxView({
  isVisible,
  hasPointer = true,
  pointerPositionX,
  borderRadius,
  isRounded,
  type = 'yellow',
  containerStyle,
  containerInnerStyle,
  children,
  testID,
}: InsightsBoxViewProps) {
  // Hiding unmounts the children, so state they hold is lost before the box shows again.
  if (!isVisible) return null;
  const backgroundColor = BOX_COLORS[type];

  return (
    <View role={type === 'red' ? 'alert' : 'status'} style={[styles.container, containerStyle]} testID={testID}>
      {hasPointer && (
        <View aria-hidden style={pointerPositionX === undefined ? styles.centered : { marginLeft: pointerPositionX }}>
          <Svg width={TRIANGLE_WIDTH} height={TRIANGLE_HEIGHT}>
            <Polygon points={TRIANGLE} fill={backgroundColor} />
          </Svg>
        </View>
      )}
      <View
        style={[
          styles.box,
          isRounded && styles.rounded,
          { backgroundColor },
          borderRadius !== undefined && { borderRadius },
          containerInnerStyle,
        ]}
      >
        <GroundContext value={type === 'white' ? 'light' : 'tinted'}>{children}</GroundContext>
      </View>
    </View>
  );
}

/**
 * `overflow` clips the children to the round corners; the pointer is a sibling of the box, so it
 * is not cut off.
 */
const styles = StyleSheet.create({
  container: { alignSelf: 'stretch' },
  centered: { alignSelf: 'center' },
  box: {
    paddingVertical: Spacings.M,
    paddingHorizontal: HORIZONTAL_PADDING,
    borderRadius: Spacings.M,
    overflow: 'hidden',
  },
  rounded: { paddingVertical: 6, paddingHorizontal: Spacings.M },
});
