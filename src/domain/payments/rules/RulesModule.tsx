import { ErrorCard } from '#/components/listingCard/ErrorCard';
import { ListingCard } from '#/components/listingCard/ListingCard';
import { useTranslation } from '#/core/texts/useTranslation';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import './texts';
import { type RuleListProp, RulesList } from './RulesList';

type Props = RuleListProp & {
  title: string;
  addTopPadding?: boolean;
  hasError: boolean;
  /** Some of them could not be read. */
  isIncomplete?: boolean;
  refetch: () => unknown;
  onSeeAll?: () => void;
};

/** A card of rules that loads and fails alone. */
export function RulesModule({ title, addTopPadding, hasError, isIncomplete, refetch, onSeeAll, ...list }: Props) {
  const t = useTranslation();
  if (hasError && !list.rules?.length)
    return <ErrorCard title={title} addTopPadding={addTopPadding} refetch={refetch} />;
  return (
    <ListingCard
      title={title}
      addTopPadding={addTopPadding}
      onHeaderButtonPress={list.rules?.length ? onSeeAll : undefined}
    >
      <RulesList isPressable {...list} isLoading={false} />
      {isIncomplete && list.rules && (
        <ErrorBlock
          imageSize="MODULE"
          titleWhenOnline={t('payment.rules.incomplete')}
          hideDescription
          onRetryPress={refetch}
        />
      )}
    </ListingCard>
  );
}
