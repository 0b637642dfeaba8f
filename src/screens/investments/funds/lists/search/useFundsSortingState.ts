import { useState } from 'react';
import { MutualFundSearchOrderBy as OrderBy } from '#/core/graphql/schema.generated';

/** A second press on a column turns its order around; the other column starts from its highest. */
export const toggleOrder = (order: OrderBy, column: 'Return' | 'Dividend'): OrderBy =>
  order === OrderBy[`${column}Desc`] ? OrderBy[`${column}Asc`] : OrderBy[`${column}Desc`];

export function useFundsSortingState() {
  const [sortingState, setSortingState] = useState<OrderBy>(OrderBy.ReturnDesc);
  return {
    sortingState,
    toggleSortByReturn: () => setSortingState((order) => toggleOrder(order, 'Return')),
    toggleSortByDividend: () => setSortingState((order) => toggleOrder(order, 'Dividend')),
    resetSortingState() {
      setSortingState(OrderBy.ReturnDesc);
      return OrderBy.ReturnDesc;
    },
  };
}
