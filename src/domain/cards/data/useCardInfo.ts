import { useQueryState } from '#/core/graphql/useQueryState';
import { useRefetchOnReturn } from '#/core/navigation/useRefetchOnReturn';
import { useGetMainCardQuery, useLatestCardQuery } from '../cards.generated';
import { refetchCardAccountInfo } from './cardQueries';

export function useCardInfo() {
  const { data, ...status } = useQueryState(useGetMainCardQuery(), ({ customer }) => customer.mainCard);
  return { mainCard: data, ...status };
}

/** For the card's own pages, which read both again whenever they show: the bank may have locked or renewed one. */
export function useFreshCards(): void {
  useGetMainCardQuery({ fetchPolicy: 'cache-and-network' });
  useLatestCardQuery({ fetchPolicy: 'cache-and-network' });
  useRefetchOnReturn(refetchCardAccountInfo);
}

export function useLatestCard() {
  const { data, ...status } = useQueryState(useLatestCardQuery(), ({ latestCard }) => latestCard);
  return { latestCard: data, ...status };
}
