import type { TextProps } from 'react-native';
import { MAX_TEXT_GROWTH } from '#/designKit/text/textGrowth';
import type { FontType } from '#/designKit/typography/FontType';
import { useFont } from '#/designKit/typography/useFont';
import { PlatformText } from './PlatformText';

type TypographyProps = TextProps & { type: FontType };

/** The text element inside kit components. Unlike `Text`, which screens use, it takes a style. */
export function Typography({ type, style, ...rest }: TypographyProps) {
  const font = useFont(type);
  return <PlatformText maxFontSizeMultiplier={MAX_TEXT_GROWTH} {...rest} style={[font, style]} />;
}
