/*
 * Draws a gradient box with a small arrow on its top edge, coloured as if both were one shape. Two
 * layout measurements feed this: the size of the box and the left edge of the arrow. From them the
 * box's gradient line is converted into the arrow's own coordinates. Until both have arrived the
 * values are zero, so the arrow's colours settle only after layout.
 */
import { useId, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Path, Svg } from 'react-native-svg';
import { Spacings } from '#/designKit/theme/Spacings';
import { type ArrowPosition, createArrowPositionStyles } from './createArrowPositionStyles';
import { GradientDefinition } from './GradientDefinition';
import { GradientView, type GradientViewProps } from './GradientView';
import { Coordinates } from './gradientDirections';

interface GradientViewArrowProps extends Omit<GradientViewProps, 'gradientBorderProps'> {
  /**
   * The arrow's width; its height is half of that.
   */
  arrowSize?: number;
  arrowPosition?: ArrowPosition;
  /** Moves the arrow from there. */
  arrowStyle?: StyleProp<ViewStyle>;
}

export function GradientViewArrow({
  colors,
  start = Coordinates.bottomLeft,
  end = Coordinates.topRight,
  arrowSize = 20,
  arrowPosition = 'center',
  arrowStyle,
  style,
  children,
}: GradientViewArrowProps) {
  const id = useId();
  const [box, setBox] = useState({ width: 0, height: 0 });
  const [arrowLeft, setArrowLeft] = useState(0);
  // Also the distance from the top of the box up to the top of the arrow, hence the amount added
  // to each y below. For a 200 by 100 box and a centred arrow of 20, arrowLeft is 90, so the
  // default line from (0, 1) to (1, 0) runs from (-90, 110) to (110, 10).
  const half = arrowSize / 2;

  return (
    <View style={styles.container}>
      <View onLayout={(event) => setBox(event.nativeEvent.layout)}>
        <GradientView colors={colors} start={start} end={end} style={[styles.box, style]}>
          {children}
        </GradientView>
      </View>
      <View
        // A browser reports a new size but not a new place: measure again when the box changes.
        key={`${box.width}-${arrowPosition}`}
        aria-hidden
        style={[styles.arrow, createArrowPositionStyles(arrowPosition, arrowSize), arrowStyle]}
        onLayout={(event) => setArrowLeft(event.nativeEvent.layout.x)}
      >
        <Svg width={arrowSize} height={half}>
          {/* The box's own gradient, seen from the arrow, so that no seam shows between them. */}
          <GradientDefinition
            id={id}
            colors={colors}
            units="userSpaceOnUse"
            start={{ x: start.x * box.width - arrowLeft, y: start.y * box.height + half }}
            end={{ x: end.x * box.width - arrowLeft, y: end.y * box.height + half }}
          />
          <Path d={`M0 ${half}L${half - 2} 2q2 -2 4 0L${arrowSize} ${half}Z`} fill={`url(#${id})`} />
        </Svg>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  container: { marginTop: 10 },
  box: { padding: Spacings.M, borderRadius: 8 },
  arrow: { position: 'absolute', zIndex: 1 },
});
