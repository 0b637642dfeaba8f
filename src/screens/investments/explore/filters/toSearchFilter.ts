import type { FilterState } from './filterStates';

/** A filter as the search takes it. A list whose last tick was removed restricts nothing, so it is not sent. */
export function toSearchFilter<Filter extends FilterState>(filter: Filter): Filter {
  return Object.fromEntries(
    Object.entries(filter).filter(([, value]) => !Array.isArray(value) || value.length > 0),
  ) as Filter;
}
