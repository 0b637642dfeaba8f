import type { ReactNode } from 'react';
import type { TextStyle } from 'react-native';
import type { MarkdownNode, MarkdownNodeType } from './parseMarkdown';

/** `body` is the font of all running text; `listMarker` and `listItemContent` are the halves of an item. */
export type MarkdownStyles = Partial<Record<MarkdownNodeType | 'listMarker' | 'listItemContent', TextStyle>>;

export type MarkdownRuleProps = {
  node: MarkdownNode;
  parent: MarkdownNode | undefined;
  /** The node's place among its parent's children. */
  index: number;
  /** The node's children, already drawn. */
  children: ReactNode;
  styles: MarkdownStyles;
  openLink: (address: string) => void;
};

export type MarkdownRule = (props: MarkdownRuleProps) => ReactNode;
export type MarkdownRules = Partial<Record<MarkdownNodeType, MarkdownRule>>;
