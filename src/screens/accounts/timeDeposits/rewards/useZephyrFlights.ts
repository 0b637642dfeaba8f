/*
 * Runs the flights query, unless skipped, and hands back its zephyrFlightsV6 part as query state.
 */
import { useQueryState } from '#/core/graphql/useQueryState';
import { useZephyrFlightsQuery } from './zephyrFlights.generated';

export function useZephyrFlights({ skip = false } = {}) {
  return useQueryState(useZephyrFlightsQuery({ skip }), (data) => data.zephyrFlightsV6);
}
