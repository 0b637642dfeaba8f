import { Defs, LinearGradient, Stop } from 'react-native-svg';
import type { GradientColors } from '#/designKit/colors/Gradients';
import type { GradientPoint } from '#/designKit/theme/SafeLinearGradient';

interface GradientDefinitionProps {
  /** Identifiers are global in a browser: take it from `useId`. */
  id: string;
  colors: GradientColors;
  start: GradientPoint;
  end: GradientPoint;
  units?: 'objectBoundingBox' | 'userSpaceOnUse';
}

/** A gradient that the shapes of a vector drawing can be filled or stroked with. */
export function GradientDefinition({ id, colors, start, end, units }: GradientDefinitionProps) {
  const stops = colors.map((color, index) => ({ color, offset: index / (colors.length - 1) }));
  return (
    <Defs>
      <LinearGradient id={id} gradientUnits={units} x1={start.x} y1={start.y} x2={end.x} y2={end.y}>
        {stops.map(({ color, offset }) => (
          <Stop key={offset} offset={offset} stopColor={color} />
        ))}
      </LinearGradient>
    </Defs>
  );
}
