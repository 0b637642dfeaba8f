import { combineQueries, useQueryState } from '#/core/graphql/useQueryState';
import { useCvp3StatusQuery, useCvpProgramDataQuery } from './programme.generated';

/** The programme is read only once it is known to be live for the customer. */
export function useCvpProgramData(skip = false) {
  const status = useQueryState(useCvp3StatusQuery({ skip }), ({ cvp3Status }) => cvp3Status);
  const isCvp3Active = status.data?.isActive ?? false;
  const programme = useQueryState(
    useCvpProgramDataQuery({ skip: skip || !isCvp3Active }),
    ({ cvpProgramData }) => cvpProgramData,
  );
  const { isLoading, refetch } = combineQueries(status, programme);

  return {
    isCvp3Active,
    data: programme.data,
    loading: isLoading,
    // A refresh that fails doesn't take away what is known.
    error: (status.data ? undefined : status.error) ?? (programme.data ? undefined : programme.error),
    refetch,
  };
}
