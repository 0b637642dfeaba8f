/*
 * Fills the letters of a text with a gradient by using the text as a mask. The spacing goes to the
 * mask's outer box and is taken off the text, which would otherwise apply it a second time.
 */
import { getSpacingStyle, omitSpacingProps } from '#/designKit/theme/getSpacingStyle';
import { getPointsOfAngle } from '#/designKit/theme/SafeLinearGradient';
import { Masked } from '#/platform/masked/Masked';
import { Text, type TextProps } from './Text';

type GradientTextProps = TextProps & {
  colors: readonly string[];
  /** Degrees clockwise, 0 running upwards. Counts only with `useAngle`; else it runs left to right. */
  angle?: number;
  useAngle?: boolean;
};

export function GradientText({ colors, angle = 0, useAngle, testID, ...rest }: GradientTextProps) {
  return (
    <Masked
      colors={colors}
      {...(useAngle ? getPointsOfAngle(angle) : undefined)}
      style={[{ flexShrink: 1 }, getSpacingStyle(rest)]}
      testID={testID}
    >
      <Text {...omitSpacingProps(rest)} />
    </Masked>
  );
}
