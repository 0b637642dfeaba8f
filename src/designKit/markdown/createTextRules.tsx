/*
 * Builds rules that flatten a Markdown tree into one text with nested parts. Blocks are set apart
 * by line breaks and table cells by blanks, as the margins of views have no place inside a text.
 * Types without a rule here, such as emphasis, fall back to the default rules.
 */
import { Text, type TextProps } from '#/designKit/text/Text';
import { TextLink } from '#/designKit/textLink/TextLink';
import type { FontType } from '#/designKit/typography/FontType';
import type { MarkdownRule, MarkdownRules } from './types';

/**
 * Serves the horizontal rule, which has no children and so leaves no trace in the text.
 */
const flow: MarkdownRule = ({ children }) => children;
const onNewLine: MarkdownRule = ({ index, children }) => (
  <>
    {index > 0 && '\n'}
    {children}
  </>
);
const afterBlank: MarkdownRule = ({ index, children }) => (
  <>
    {index > 0 && ' '}
    {children}
  </>
);

/** Rules that draw a whole text as one `Text`, for titles and labels. Use them with `mergeStyle` off. */
export function createTextRules(
  bodyFont: FontType,
  strongFont: FontType,
  textProps?: Omit<TextProps, 'type'>,
): MarkdownRules {
  return {
    body: ({ children }) => (
      <Text type={bodyFont} {...textProps}>
        {children}
      </Text>
    ),
    strong: ({ children }) => <Text type={strongFont}>{children}</Text>,
    link: ({ node, children, openLink }) => (
      <TextLink text={children} type={bodyFont} onPress={() => openLink(node.content)} />
    ),
    // The item writes the line break and the marker. Its first paragraph has index 0 and adds no
    // second break, so the text stays beside the marker.
    listItem: (props) => onNewLine({ ...props, children: [`${props.node.content} `, props.children] }),
    paragraph: onNewLine,
    heading1: onNewLine,
    heading2: onNewLine,
    heading3: onNewLine,
    blockquote: onNewLine,
    bulletList: onNewLine,
    orderedList: onNewLine,
    table: onNewLine,
    tr: onNewLine,
    th: afterBlank,
    td: afterBlank,
    hr: flow,
  };
}
