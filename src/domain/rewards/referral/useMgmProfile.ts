import { useQueryState } from '#/core/graphql/useQueryState';
import { type MgmProfileQuery, useMgmProfileQuery } from './referral.generated';

type Profile = MgmProfileQuery['mgmProfile'];

/** Friends join and earn while the app is open, so the figures are always read again. */
export function useMgmProfile(skip = false) {
  const { data, ...status } = useQueryState(
    useMgmProfileQuery({ skip, fetchPolicy: 'cache-and-network' }),
    ({ mgmProfile }) => mgmProfile,
  );
  const profile: Partial<Profile> = data ?? {};
  return { data: profile, ...status };
}
