/*
 * Stands in for a section while it loads, keeping the section's own title above a single
 * placeholder row.
 */
import { COMPACT_ROW } from '#/components/listingCard/COMPACT_ROW';
import { ListingCard, type ListingCardProps } from '#/components/listingCard/ListingCard';
import { LoadingAccountList } from '#/domain/accounts/data/LoadingAccountList';

export function LoadingCard(card: Pick<ListingCardProps, 'title' | 'addTopPadding'>) {
  return (
    <ListingCard {...card}>
      <LoadingAccountList count={1} {...COMPACT_ROW} />
    </ListingCard>
  );
}
