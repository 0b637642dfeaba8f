/*
 * Draws a titled card of activity rows with an optional footer below them, and tells the rows
 * through the shared list context that they stand in a card.
 */
import type { ReactNode } from 'react';
import { use } from 'react';
import { DividedRows } from '#/screens/accounts/home/modules/DividedRows';
import { ListingCard } from '#/screens/accounts/home/modules/ListingCard';
import { ActivityListContext } from '#/screens/activity/list/ActivityListContext';
import type { ActivityRecord } from '#/screens/activity/records/ActivityRecord';
import { ActivityListItem } from '#/screens/activity/rows/ActivityListItem';

type Props = { title?: string; items: readonly ActivityRecord[]; footer?: ReactNode };

export function ActivityDetailListItemCard({ title = '', items, footer }: Props) {
  // The provider below replaces the whole context value, so the outer value is spread into it
  // first. Without that, the rows would lose whatever else a surrounding list had set.
  const context = use(ActivityListContext);
  return (
    <ListingCard title={title}>
      <ActivityListContext value={{ ...context, isInCard: true }}>
        <DividedRows>
          {items.map((item) => (
            <ActivityListItem key={item.id} activity={item} />
          ))}
        </DividedRows>
      </ActivityListContext>
      {footer}
    </ListingCard>
  );
}
