/*
 * Draws a Markdown string as React elements. The text is parsed into a tree, and the tree is drawn
 * from the leaves up: the children of a node are drawn first and then handed to the rule for its
 * type. Rules, styles and the link opener travel through the recursion in one object. A pressed
 * link goes to the launcher, which the popup beside the text shares.
 */
import { Fragment, type ReactNode } from 'react';
import { useLaunchUrl } from '#/core/device/useLaunchUrl';
import { ExternalLinkPopup } from '#/designKit/popupAlert/ExternalLinkPopup';
import { useGround } from '#/designKit/styleThemes/ground';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { defaultRules } from './defaultRules';
import { createDynamicStyles } from './markdownStyles';
import { type MarkdownNode, parseMarkdown } from './parseMarkdown';
import type { MarkdownRules, MarkdownStyles } from './types';

type MarkdownProps = {
  children: string | null | undefined;
  style?: MarkdownStyles;
  /** False leaves the app's own styles out, instead of laying `style` over them. */
  mergeStyle?: boolean;
  /** Replace how single kinds of element are drawn. */
  rules?: MarkdownRules;
};

/** A content text. Its links open through the app's launcher, which asks before leaving the app. */
export function Markdown({ children: source, style = {}, mergeStyle = true, rules }: MarkdownProps) {
  const { getResponsiveFontValue } = useDimensions();
  const launcher = useLaunchUrl();
  const ground = useGround();
  const styles = mergeStyle
    ? merge(createDynamicStyles(getResponsiveFontValue, ground).combinedMarkdownStyles, style)
    : style;
  const body = parseMarkdown(source ?? '');

  return (
    <>
      {draw(body, undefined, 0, { rules, styles, openLink: launcher.checkIfExternalUrl })}
      <ExternalLinkPopup launcher={launcher} />
    </>
  );
}

type Drawing = { rules: MarkdownRules | undefined; styles: MarkdownStyles; openLink: (address: string) => void };

function draw(node: MarkdownNode, parent: MarkdownNode | undefined, index: number, drawing: Drawing): ReactNode {
  const { rules, styles, openLink } = drawing;
  // Rules are called as plain functions, not mounted as components. A hook inside one would count
  // as a hook of Markdown, and their number would change with the text.
  const rule = rules?.[node.type] ?? defaultRules[node.type];
  const children = node.children.map((child, place) => draw(child, node, place, drawing));
  return <Fragment key={index}>{rule({ node, parent, index, children, styles, openLink })}</Fragment>;
}

/**
 * Merges by element, one level deep: a base link with colour and size, overridden by a link with
 * colour alone, keeps its size.
 */
function merge(base: Record<string, object>, overrides: Record<string, object>): MarkdownStyles {
  const merged = Object.entries(overrides).map(([name, style]) => [name, { ...base[name], ...style }]);
  return { ...base, ...Object.fromEntries(merged) };
}
