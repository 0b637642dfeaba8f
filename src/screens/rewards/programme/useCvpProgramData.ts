import { useCvp3StatusQuery, useCvpProgramDataQuery } from './programme.generated';

/** The programme is read only once it is known to be live for the customer. */
export function useCvpProgramData(skip = false) {
  const status = useCvp3StatusQuery({ skip });
  const isCvp3Active = status.data?.cvp3Status.isActive ?? false;
  const { data, ...query } = useCvpProgramDataQuery({ skip: skip || !isCvp3Active });

  return {
    ...query,
    loading: status.loading || query.loading,
    error: status.error ?? query.error,
    isCvp3Active,
    data: data?.cvpProgramData,
  };
}
