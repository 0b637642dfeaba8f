import type { ComponentProps } from 'react';
import Animated from 'react-native-reanimated';
import { CURSOR_BASE_FONT, CURSOR_BOLD_FONT } from '#/components/lineChart/cursorFonts';
import { createTextRules } from '#/designKit/markdown/createTextRules';
import { Markdown } from '#/designKit/markdown/Markdown';

const RULES = createTextRules(CURSOR_BASE_FONT, CURSOR_BOLD_FONT, { textAlign: 'center' });

type Props = Omit<ComponentProps<typeof Animated.View>, 'children'> & { text: string };

/**
 * A short text with bold words in an animated view, such as the label of a chart's cursor.
 * Nothing uses it yet.
 */
export function ReanimatedMarkdown({ text, ...view }: Props) {
  return (
    <Animated.View {...view}>
      <Markdown rules={RULES} mergeStyle={false}>
        {text}
      </Markdown>
    </Animated.View>
  );
}
