/*
 * Draws each kind of Markdown node with native views and texts. Containers become views, while
 * paragraphs, headings and cells become text blocks, and inline marks are texts nested in those
 * blocks. Small factories hold the shapes that several kinds share, and the styles are looked up
 * by node type. Roles tell screen readers about headings, lists and tables.
 */
import { StyleSheet, View } from 'react-native';
import { PlatformText } from '#/designKit/text/PlatformText';
import { MAX_TEXT_GROWTH } from '#/designKit/text/textGrowth';
import { TextLink } from '#/designKit/textLink/TextLink';
import type { MarkdownRule, MarkdownRuleProps, MarkdownRules } from './types';

/** The space under a block belongs between blocks, so the last one of a container has none. */
function blockStyle({ node, parent, styles }: MarkdownRuleProps) {
  // The last child is found by identity, which works because the parser makes a new object for
  // each node.
  return [styles[node.type], parent?.children.at(-1) === node && fixed.lastBlock];
}

const box: MarkdownRule = (props) => <View style={blockStyle(props)}>{props.children}</View>;

const list: MarkdownRule = (props) => (
  <View role="list" style={blockStyle(props)}>
    {props.children}
  </View>
);

/**
 * The body font comes first in the style list, so that the type's own style, such as a heading's
 * size, wins over it.
 */
const textBlock =
  (role?: 'heading' | 'cell' | 'columnheader', level?: number): MarkdownRule =>
  (props) => (
    <PlatformText
      role={role}
      aria-level={level}
      maxFontSizeMultiplier={MAX_TEXT_GROWTH}
      style={[props.styles.body, blockStyle(props)]}
    >
      {props.children}
    </PlatformText>
  );

/**
 * Takes no body style: a nested text inherits from the text around it, and setting the font again
 * would undo an outer mark.
 */
const span: MarkdownRule = ({ node, styles, children }) => (
  <PlatformText maxFontSizeMultiplier={MAX_TEXT_GROWTH} style={styles[node.type]}>
    {children}
  </PlatformText>
);

export const defaultRules: Required<MarkdownRules> = {
  body: ({ children }) => <View>{children}</View>,
  // The first level is the page's own title.
  heading1: textBlock('heading', 2),
  heading2: textBlock('heading', 3),
  heading3: textBlock('heading', 4),
  paragraph: textBlock(),
  blockquote: box,
  hr: box,
  bulletList: list,
  orderedList: list,
  listItem: (props) => (
    <View role="listitem" style={blockStyle(props)}>
      <PlatformText maxFontSizeMultiplier={MAX_TEXT_GROWTH} style={[props.styles.body, props.styles.listMarker]}>
        {props.node.content}
      </PlatformText>
      <View style={props.styles.listItemContent}>{props.children}</View>
    </View>
  ),
  table: (props) => (
    <View role="table" style={blockStyle(props)}>
      {props.children}
    </View>
  ),
  tr: ({ index, styles, children }) => (
    <View role="row" style={[index > 0 && fixed.lowerRow, styles.tr]}>
      {children}
    </View>
  ),
  th: textBlock('columnheader'),
  td: textBlock('cell'),
  // A bare string must stand inside a text, as React Native refuses it directly in a view. The
  // parser puts text nodes only under text blocks and marks.
  text: ({ node }) => node.content,
  strong: span,
  em: span,
  strikethrough: span,
  code: span,
  link: ({ node, styles, children, openLink }) => (
    <TextLink text={children} style={styles.link} onPress={() => openLink(node.content)} />
  ),
};

/**
 * Read only when a rule runs, after the module has loaded, so it may stand below its users.
 */
const fixed = StyleSheet.create({ lastBlock: { marginBottom: 0 }, lowerRow: { borderTopWidth: 1 } });
