import { ErrorCard } from '#/components/listingCard/ErrorCard';
import { ListingCard } from '#/components/listingCard/ListingCard';
import { type RuleListProp, RulesList } from './RulesList';

type Props = RuleListProp & {
  title: string;
  addTopPadding?: boolean;
  hasError: boolean;
  refetch: () => unknown;
  onSeeAll?: () => void;
};

/** A card of rules that loads and fails alone. */
export function RulesModule({ title, addTopPadding, hasError, refetch, onSeeAll, ...list }: Props) {
  if (hasError && !list.rules?.length)
    return <ErrorCard title={title} addTopPadding={addTopPadding} refetch={refetch} />;
  return (
    <ListingCard
      title={title}
      addTopPadding={addTopPadding}
      onHeaderButtonPress={list.rules?.length ? onSeeAll : undefined}
    >
      <RulesList isPressable {...list} isLoading={false} />
    </ListingCard>
  );
}
