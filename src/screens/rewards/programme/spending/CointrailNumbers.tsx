/*
 * Draws a number glyph by glyph, each animated in shortly after the one before. The value is
 * filtered to the characters in CointrailChars; digits and the point are then set as text, and the
 * percent sign as a drawn shape. Screen readers get the unfiltered value as one label.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { useReducedMotion } from 'react-native-reanimated';
import Svg, { Circle, Line } from 'react-native-svg';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { Theme } from '#/designKit/theme/Theme';
import type { FontType } from '#/designKit/typography/FontType';
import { Masked } from '#/platform/masked/Masked';

/** The characters that the rolling numbers can draw. */
export const CointrailChars = {
  ZERO: '0',
  ONE: '1',
  TWO: '2',
  THREE: '3',
  FOUR: '4',
  FIVE: '5',
  SIX: '6',
  SEVEN: '7',
  EIGHT: '8',
  NINE: '9',
  DOT: '.',
  PERCENT: '%',
} as const;

export const DEFAULT_SPACING_FACTOR = 1.12;

/**
 * A share of size. At size 40 with the default spacing, a digit gets at least 40 × 0.56 × 1.12,
 * about 25.1, and the percent sign 40 × 0.75 × 1.12 = 33.6; the point keeps its natural width.
 */
const GLYPH_WIDTH = 0.56;
/** As high as a digit. */
const PERCENT_SIZE = 0.75;
/**
 * Milliseconds per place: in "2.5%" the four glyphs start after 0, 60, 120 and 180.
 */
const STAGGER = 60;
/**
 * Only the start is given, so each glyph ends at its own style.
 */
const RISE = { from: { opacity: 0, transform: [{ translateY: 12 }] } };
const FADE = { from: { opacity: 0 } };

type PercentProps = { color?: string; gradient?: readonly string[]; size: number };

/** The sign as a shape, filled with one colour or a gradient. */
export function CointrailPercent({ color = Colors.Primary.brand, gradient, size }: PercentProps) {
  const shape = (
    <Svg width={size} height={size} viewBox="1.5 1 21 21">
      <Circle cx={6.5} cy={7} r={3.6} fill="none" stroke={color} strokeWidth={2.8} />
      <Circle cx={17.5} cy={17} r={3.6} fill="none" stroke={color} strokeWidth={2.8} />
      <Line x1={18} y1={3.5} x2={6} y2={20.5} stroke={color} strokeWidth={2.8} strokeLinecap="round" />
    </Svg>
  );
  // The stroke keeps its colour in both cases; a gradient only wraps the same shape in Masked.
  return gradient ? <Masked colors={gradient}>{shape}</Masked> : shape;
}

type Props = {
  /** Digits, a point and a percent sign. */
  value: string;
  /** Of a glyph. */
  size?: number;
  /**
   * Decides how the digits look, as size reaches only the minimum widths and the percent sign. The
   * two have to be chosen to fit each other.
   */
  fontType?: FontType;
  spacingFactor?: number;
};

const isDrawable = (character: string) => Object.values<string>(CointrailChars).includes(character);

/** A number whose glyphs rise into place one after the other. */
export function CointrailNumbers({
  value,
  size = 40,
  fontType = 'DisplayBoldBrand',
  spacingFactor = DEFAULT_SPACING_FACTOR,
}: Props) {
  // Where the system asks for reduced motion, the glyphs fade in without moving.
  const animationName = useReducedMotion() ? FADE : RISE;
  // Filtering comes before numbering, so a dropped character leaves no gap in the delays: "1,250"
  // becomes four glyphs at places 0 to 3.
  const glyphs = [...value].filter(isDrawable).map((character, place) => ({ character, place }));

  // The backwards fill holds each glyph in its starting state during its delay; without it, later
  // glyphs would be visible first, then vanish and rise.
  return (
    <View accessible role="img" aria-label={value} style={styles.row}>
      {glyphs.map(({ character, place }) => (
        <Animated.View
          key={place}
          style={[
            styles.glyph,
            character !== CointrailChars.DOT && {
              minWidth: size * (character === CointrailChars.PERCENT ? PERCENT_SIZE : GLYPH_WIDTH) * spacingFactor,
            },
            {
              animationName,
              animationDuration: Theme.duration.calm,
              animationDelay: place * STAGGER,
              animationFillMode: 'backwards',
            },
          ]}
        >
          {character === CointrailChars.PERCENT ? (
            <CointrailPercent size={size * PERCENT_SIZE} />
          ) : (
            <Text type={fontType} hasTabularFigures>
              {character}
            </Text>
          )}
        </Animated.View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'baseline' },
  glyph: { alignItems: 'center', justifyContent: 'flex-end' },
});
