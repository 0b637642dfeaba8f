import type { ReactNode } from 'react';
import { type TextProps as PlatformTextProps, StyleSheet } from 'react-native';
import { MAX_TEXT_GROWTH } from '#/designKit/text/textGrowth';
import { getSpacingStyle, omitSpacingProps, type SpacingProps } from '#/designKit/theme/getSpacingStyle';
import type { FontType } from '#/designKit/typography/FontType';
import { useFont } from '#/designKit/typography/useFont';
import { PlatformText } from './PlatformText';

export type TextProps = Omit<PlatformTextProps, 'style'> &
  SpacingProps & {
    type: FontType;
    textAlign?: 'left' | 'center' | 'right';
    textAlignVertical?: 'center' | 'bottom';
    textDecorationLine?: 'underline' | 'line-through';
    translucent?: boolean;
    /** Gives all digits one width, for amounts and counters. */
    hasTabularFigures?: boolean;
  };

/**
 * A line of Chinese may break anywhere, so the parts of a date, and of the "up to" before a figure, are joined by a sign
 * that has no width. A dot between two facts ends its line, and never begins the next.
 */
const breakWell = (content: ReactNode) =>
  typeof content === 'string'
    ? content.replace(/(?<=\d)(?=[年月日])|(?<=[年月])(?=\d)|(?<=高)(?=達)/g, '\u2060').replace(/ · /g, '\u00a0· ')
    : content;

/** A heading as small as this names a part of the page, unless its `aria-level` says otherwise. */
const PART_FONT = /^(H4|Label)/;

export function Text({
  type,
  textAlign,
  textAlignVertical,
  textDecorationLine,
  translucent,
  hasTabularFigures,
  children,
  ...rest
}: TextProps) {
  const font = useFont(type);

  return (
    <PlatformText
      maxFontSizeMultiplier={MAX_TEXT_GROWTH}
      aria-level={rest.role === 'heading' && PART_FONT.test(type) ? 2 : undefined}
      {...omitSpacingProps(rest)}
      style={[
        styles.text,
        font,
        { textAlign, textDecorationLine },
        textAlignVertical && styles[textAlignVertical],
        translucent && styles.translucent,
        hasTabularFigures && styles.tabularFigures,
        getSpacingStyle(rest),
      ]}
    >
      {breakWell(children)}
    </PlatformText>
  );
}

const styles = StyleSheet.create({
  // In a row a long text wraps instead of pushing its neighbours out.
  text: { flexShrink: 1 },
  center: { verticalAlign: 'middle' },
  bottom: { verticalAlign: 'bottom' },
  translucent: { opacity: 0.8 },
  tabularFigures: { fontVariant: ['tabular-nums'] },
});
