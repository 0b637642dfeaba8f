/*
 * Turns a divider type into the colour and pattern that `DashedLine` draws. The colour depends on
 * the current ground as well as on the type, and props that are not named in the signature go to
 * `getSpacingStyle` as spacing.
 */
import { Colors } from '#/designKit/colors/Colors';
import { ColorsHex } from '#/designKit/colors/ColorsHex';
import { getGroundColors, getInk, useGround } from '#/designKit/styleThemes/ground';
import { getSpacingStyle, type SpacingProps } from '#/designKit/theme/getSpacingStyle';
import { DashedLine, type LineDirection, STROKE_WIDTH } from './DashedLine';

const STROKES = {
  medium: Colors.Supporting.grey400,
  highlight: Colors.Primary.brand,
  error: Colors.State.negative,
  kivPlus: ColorsHex.GRADIENT_KIV_PLUS_TAG_START,
};

const DASH = { length: 6, gap: 3 };
/**
 * The zero gap makes `DashedLine` take its plain view, where the dash length is not read.
 */
const SOLID = { length: 0, gap: 0 };

type DividerType = 'light' | keyof typeof STROKES;

type DividerProps = SpacingProps & {
  type?: DividerType;
  /** Dashes a light divider. */
  disabled?: boolean;
  direction?: LineDirection;
  /** When false, the divider keeps its space and shows nothing. */
  isVisible?: boolean;
  /**
   * The length of one dash, not of the whole divider, so it shows only on a dashed light divider.
   * Zero falls back to the pattern's length, just as a missing value does.
   */
  strokeLength?: number;
  testID?: string;
};

export function Divider({
  type = 'light',
  disabled,
  direction,
  isVisible = true,
  strokeLength,
  testID,
  ...spacing
}: DividerProps) {
  const ground = useGround();
  // A light divider takes the line colour of the ground itself, which is why it has no entry in
  // `STROKES`. The other types start from a fixed colour and pass it through `getInk` with the
  // ground.
  const stroke = type === 'light' ? getGroundColors(ground).line : getInk(STROKES[type], ground);
  const pattern = type === 'light' && disabled ? DASH : SOLID;

  return (
    <DashedLine
      direction={direction}
      stroke={isVisible ? stroke : Colors.Primary.transparent}
      strokeWidth={STROKE_WIDTH}
      strokeDashLength={strokeLength || pattern.length}
      strokeDashGap={pattern.gap}
      style={getSpacingStyle(spacing)}
      testID={testID}
    />
  );
}
