import { LoadingAccountList } from '#/screens/accounts/data/LoadingAccountList';
import { COMPACT_ROW } from '#/screens/accounts/pickers/COMPACT_ROW';
import { ListingCard, type ListingCardProps } from './ListingCard';

export function LoadingCard(card: Pick<ListingCardProps, 'title' | 'addTopPadding'>) {
  return (
    <ListingCard {...card}>
      <LoadingAccountList count={1} {...COMPACT_ROW} />
    </ListingCard>
  );
}
