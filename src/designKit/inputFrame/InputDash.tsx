/*
 * Draws dashes of 4 with gaps of 4, where `InputWrapper` makes the solid border transparent.
 */
import { DashedLine, STROKE_WIDTH } from '#/designKit/divider/DashedLine';
import { useGroundColors } from '#/designKit/styleThemes/ground';

/** The underline of a disabled field. */
export function InputDash() {
  const { line } = useGroundColors();
  return <DashedLine stroke={line} strokeWidth={STROKE_WIDTH} strokeDashLength={4} strokeDashGap={4} />;
}
