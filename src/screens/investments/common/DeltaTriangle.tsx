/*
 * Draws a small triangle that points up or down in the colour of its scheme. It is a View without
 * content: its two transparent side borders cut the one coloured border to a point.
 */
import { View } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import type { DeltaType } from './getDeltaType';

type ColorScheme = 'PositiveNegative' | 'IncreaseDecrease';

const COLORS: Record<ColorScheme, Record<Exclude<DeltaType, 'NONE'>, string>> = {
  PositiveNegative: { UP: Colors.State.positive, DOWN: Colors.State.negative },
  IncreaseDecrease: { UP: Colors.Investment.ChartPositive, DOWN: Colors.Investment.ChartNegative },
};

type Props = { colorScheme?: ColorScheme; deltaType: DeltaType; size?: number };

/** Nothing for a price that has not moved. */
export function DeltaTriangle({ colorScheme = 'PositiveNegative', deltaType, size = 8 }: Props) {
  if (deltaType === 'NONE') return null;
  const color = COLORS[colorScheme][deltaType];

  // The side borders add up to the full size and the coloured one is three quarters of it, so the
  // default of 8 gives a triangle 8 wide and 6 high.
  return (
    <View
      aria-hidden
      style={{
        borderLeftWidth: size / 2,
        borderRightWidth: size / 2,
        borderLeftColor: 'transparent',
        borderRightColor: 'transparent',
        ...(deltaType === 'UP'
          ? { borderBottomWidth: size * 0.75, borderBottomColor: color }
          : { borderTopWidth: size * 0.75, borderTopColor: color }),
      }}
    />
  );
}
