import { translateWithJsx } from '#/components/inlineText/translateWithJsx';
import { INFORMATION_DRAWER_SECTION_BODY_FONT } from './InformationDrawerSection';
import { BulletPointTextInterpolater } from './textInterpolaters';

/** Lays out a drawer's text whose points are written "{- first point}". */
export function withBulletPoints(text: string) {
  return translateWithJsx(text, BulletPointTextInterpolater, {
    explicitFontType: INFORMATION_DRAWER_SECTION_BODY_FONT,
    skipSpaceSegments: true,
  });
}
