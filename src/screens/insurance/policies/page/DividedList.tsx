/*
 * Draws the entries of a list with a divider between neighbours and none at either end.
 */
import { Fragment, type ReactNode } from 'react';
import { isDefined } from '#/components/strings/isDefined';
import { Divider } from '#/designKit/divider/Divider';

type Props<Item> = {
  items: readonly (Item | null | undefined)[];
  keyOf: (item: Item, index: number) => string | number;
  children: (item: Item) => ReactNode;
};

/** Missing entries are left out. */
export function DividedList<Item>({ items, keyOf, children }: Props<Item>) {
  // Filtering comes before mapping, so the index counts drawn entries only: [null, a, b] gives one
  // divider, between a and b.
  return items.filter(isDefined).map((item, index) => (
    <Fragment key={keyOf(item, index)}>
      {index > 0 && <Divider my="SM" />}
      {children(item)}
    </Fragment>
  ));
}
