/*
 * Draws a titled card with one divided row for each record and an optional footer under them. The
 * surrounding list context is read and handed down again with only `isInCard` forced on, so the
 * rows keep the other settings of the list they belong to.
 */
import type { ReactNode } from 'react';
import { use } from 'react';
import { DividedRows } from '#/components/listingCard/DividedRows';
import { ListingCard } from '#/components/listingCard/ListingCard';
import { ActivityListContext } from '../list/ActivityListContext';
import type { ActivityRecord } from '../records/ActivityRecord';
import { ActivityListItem } from '../rows/ActivityListItem';

type Props = { title?: string; items: readonly ActivityRecord[]; footer?: ReactNode };

export function ActivityDetailListItemCard({ title = '', items, footer }: Props) {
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
