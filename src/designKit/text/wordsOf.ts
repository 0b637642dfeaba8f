/*
 * Joins the words of nested content in order; null and booleans add nothing.
 */
import { Children, isValidElement, type ReactNode } from 'react';

export const wordsOf = (content: ReactNode): string =>
  Children.toArray(content)
    .map((child) => (isValidElement<{ children?: ReactNode }>(child) ? wordsOf(child.props.children) : String(child)))
    .join('');
