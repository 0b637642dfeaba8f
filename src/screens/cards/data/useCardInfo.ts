import { useQueryState } from '#/core/graphql/useQueryState';
import { useGetMainCardQuery, useLatestCardQuery } from '#/store/cards/cards.generated';

export function useCardInfo() {
  const { data, ...status } = useQueryState(useGetMainCardQuery(), ({ customer }) => customer.mainCard);
  return { mainCard: data, ...status };
}

export function useLatestCard() {
  const { data, ...status } = useQueryState(useLatestCardQuery(), ({ latestCard }) => latestCard);
  return { latestCard: data, ...status };
}
