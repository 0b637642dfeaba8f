import { useState } from 'react';
import { type FilterState, normaliseFilter } from './filterStates';

/** The filter that a page's list uses, and the one that is being edited in its drawer. */
export function useFilterInputs<Filter extends FilterState>(initialFilter: Filter) {
  const [filterInput, setApplied] = useState(initialFilter);
  const [drawerFilterInput, setDrawer] = useState(initialFilter);

  return {
    filterInput,
    // The drawer's filter is consistent already. Held against the applied one, it would lose the chosen events.
    setFilterInput: (next: Filter) => setApplied(normaliseFilter(next)),
    drawerFilterInput,
    setDrawerFilterInput: (next: Filter) => setDrawer((current) => normaliseFilter(next, current)),
    /** When the drawer closes without being applied. */
    discardEdits: () => setDrawer(filterInput),
  };
}
