/*
 * Places a small icon over a chosen corner of another one. It uses a row with a negative margin
 * instead of absolute positioning, so the part that sticks out still counts in the layout.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Spacings } from '#/designKit/theme/Spacings';

const DEFAULT_HORIZONTAL_OFFSET = Spacings.SM;
const DEFAULT_VERTICAL_OFFSET = Spacings.ZERO;

type Corner = 'topLeft' | 'topRight' | 'bottomLeft' | 'bottomRight';

interface IconWithSubIconProps {
  icon: ReactNode;
  subIcon: ReactNode;
  subIconPosition?: Corner;
  horizontalOffset?: number;
  verticalOffset?: number;
  containerStyle?: StyleProp<ViewStyle>;
}

/**
 * Horizontal offsets pull the sub-icon over the main icon, and vertical ones push it inwards from
 * the top or bottom edge. `bottomRight` with 12 and 4 gives a `marginLeft` of -12 and a
 * `marginBottom` of 4.
 */
function getPositionStyles(
  position: Corner,
  horizontalOffset: number,
  verticalOffset: number,
): { row: ViewStyle; subIcon: ViewStyle } {
  const isTop = position.startsWith('top');
  const isLeft = position.endsWith('Left');
  return {
    row: {
      alignSelf: 'flex-start',
      flexDirection: isLeft ? 'row-reverse' : 'row',
      alignItems: isTop ? 'flex-start' : 'flex-end',
    },
    subIcon: {
      [isLeft ? 'marginRight' : 'marginLeft']: -horizontalOffset,
      [isTop ? 'marginTop' : 'marginBottom']: verticalOffset,
    },
  };
}

export function IconWithSubIcon({
  icon,
  subIcon,
  subIconPosition = 'bottomRight',
  horizontalOffset = DEFAULT_HORIZONTAL_OFFSET,
  verticalOffset = DEFAULT_VERTICAL_OFFSET,
  containerStyle,
}: IconWithSubIconProps) {
  const position = getPositionStyles(subIconPosition, horizontalOffset, verticalOffset);
  // The sub-icon comes second for every corner, so it is painted on top; `row-reverse` moves it to
  // the left.
  return (
    <View style={[position.row, containerStyle]}>
      {icon}
      <View style={position.subIcon}>{subIcon}</View>
    </View>
  );
}
