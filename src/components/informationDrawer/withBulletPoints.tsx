import { translateWithJsx } from '#/components/inlineText/translateWithJsx';
import { Text } from '#/designKit/text/Text';
import { BulletPoint } from './BulletPoint';
import { INFORMATION_DRAWER_SECTION_BODY_FONT } from './InformationDrawerSection';

/** Lays out a drawer text whose points are written "{- first point}". For `descriptionWithoutTextWrapper`. */
export function withBulletPoints(text: string) {
  return translateWithJsx(
    text,
    ({ placeholder, placeholderKey }) =>
      placeholderKey.startsWith('-') ? (
        <BulletPoint>{placeholderKey.slice(1).trim()}</BulletPoint>
      ) : (
        <Text type={INFORMATION_DRAWER_SECTION_BODY_FONT}>{placeholder}</Text>
      ),
    { explicitFontType: INFORMATION_DRAWER_SECTION_BODY_FONT, skipSpaceSegments: true },
  );
}
