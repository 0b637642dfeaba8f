/*
 * Turns the placeholders of a text into elements: a bullet point, a footnote mark or, if the
 * pattern doesn't fit, the placeholder itself as body text.
 */
import { View } from 'react-native';
import type { PlaceholderRendererProps } from '#/components/inlineText/translateWithJsx';
import { toDecimal } from '#/components/numbers/decimalText';
import { Text } from '#/designKit/text/Text';
import type { SpacingProps } from '#/designKit/theme/getSpacingStyle';
import { BulletPoint } from './BulletPoint';
import { INFORMATION_DRAWER_SECTION_BODY_FONT } from './InformationDrawerSection';

const BULLET = /^\{ *- */;

/** Draws "{- a point}" as a point of a list. */
export function BulletPointTextInterpolater({ placeholderKey, placeholder }: PlaceholderRendererProps) {
  // The test reads the placeholder with its brace, while the text comes from the key: "- first
  // point" loses its dash and shows as "first point".
  if (BULLET.test(placeholder)) return <BulletPoint>{placeholderKey.replace(/^ *- */, '').trim()}</BulletPoint>;
  return <Text type={INFORMATION_DRAWER_SECTION_BODY_FONT}>{placeholder}</Text>;
}

type SuperscriptProps = PlaceholderRendererProps & Pick<SpacingProps, 'mb'>;

/** Draws "{1}" as the mark of a footnote. Nothing uses it yet. */
export function SuperscriptNumberTextInterpolater({ placeholderKey, placeholder, mb = 'XS' }: SuperscriptProps) {
  // A key that `toDecimal` turns down is drawn as it was written, in the body font.
  if (!toDecimal(placeholderKey.trim())) return <Text type={INFORMATION_DRAWER_SECTION_BODY_FONT}>{placeholder}</Text>;
  return (
    <View>
      <Text type="Label3MediumGrey700" mb={mb}>
        {placeholderKey}
      </Text>
    </View>
  );
}
