/*
 * Holds two sets of fund filters, the applied one that the search uses and the edited one that the
 * drawer shows, and copies between them on request.
 */
import { useState } from 'react';
import type { MutualFundAssetClass } from '#/core/graphql/schema.generated';
import { FILTER_VALUE_ALL, type FundCurrency } from '../filters';

export type FundsFilters = { assetClass: MutualFundAssetClass | null; currency: FundCurrency | null };

const NO_FILTERS: FundsFilters = { assetClass: FILTER_VALUE_ALL, currency: FILTER_VALUE_ALL };

/** The drawer edits a copy, which counts once it is applied. */
export function useFundsFiltersState(initial: Partial<FundsFilters> = {}) {
  // Filters missing from the initial values start as all.
  const [filters, setFilters] = useState<FundsFilters>({ ...NO_FILTERS, ...initial });
  const [edited, setEdited] = useState(filters);
  return {
    filters,
    edited,
    // Merges into the latest copy, so changing the currency keeps the asset class.
    edit: (change: Partial<FundsFilters>) => setEdited((before) => ({ ...before, ...change })),
    discard: () => setEdited(filters),
    apply: () => setFilters(edited),
    reset: () => setEdited(NO_FILTERS),
    activeCount: Object.values(filters).filter((value) => value !== FILTER_VALUE_ALL).length,
  };
}
