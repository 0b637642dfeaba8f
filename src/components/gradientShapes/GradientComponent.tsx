import { getPointsOfAngle } from '#/designKit/theme/SafeLinearGradient';
import { Masked } from '#/platform/masked/Masked';
import type { MaskedProps } from '#/platform/masked/types';

interface GradientComponentProps extends MaskedProps {
  /** Degrees clockwise, 0 running upwards; takes the place of `start` and `end`. */
  angle?: number;
}

/** Paints its texts and icons with a gradient. */
export function GradientComponent({ angle, ...props }: GradientComponentProps) {
  return <Masked {...props} {...(angle === undefined ? undefined : getPointsOfAngle(angle))} />;
}
