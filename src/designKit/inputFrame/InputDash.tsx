import { Colors } from '#/designKit/colors/Colors';
import { DashedLine, STROKE_WIDTH } from '#/designKit/divider/DashedLine';

/** The underline of a disabled field. */
export function InputDash() {
  return (
    <DashedLine stroke={Colors.Supporting.grey200} strokeWidth={STROKE_WIDTH} strokeDashLength={4} strokeDashGap={4} />
  );
}
