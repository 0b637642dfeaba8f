import { useGetCrossBorderBanksQuery, useGetMixedBanksQuery } from './banks.generated';
import { mergeBanks } from './paymentBanks';

export function useGetPaymentBanks(skip = false) {
  const { data, loading, error, refetch } = useGetMixedBanksQuery({ variables: { includeRtgsBank: true }, skip });
  return { data: mergeBanks(data?.getBanks, data?.getRtgsBanks), loading, error, refetch };
}

export function useGetCrossBorderBanks(skip = false) {
  const { data, loading, error, refetch } = useGetCrossBorderBanksQuery({ skip });
  return { data: data?.getCrossBorderBanks ?? [], loading, error, refetch };
}
