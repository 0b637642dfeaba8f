import { useZephyrFlightsQuery } from './zephyrFlights.generated';

export function useZephyrFlights({ skip = false } = {}) {
  const { data, loading, error, refetch } = useZephyrFlightsQuery({ skip });
  return { data: data?.zephyrFlightsV6, isLoading: loading, hasError: Boolean(error), refetch };
}
