/*
 * Finds out which campaigns have no places left and marks them. `useFillEnrolmentStatus` collects
 * the codes of joinable campaigns, `useCampaignQuota` asks for their quotas, and
 * `fillEnrolmentStatus` changes the status of the full ones. Until the answer arrives the set is
 * empty and campaigns keep their status.
 */
import { useQueryState } from '#/core/graphql/useQueryState';
import { CampaignEnrolmentStatus, type CampaignRecord } from './CampaignRecord';
import { useGetInvitationCodesRewardProgressQuery } from './campaigns.generated';

type Quota = number | null | undefined;

/** A code without a quota never runs out. */
export const haveQuota = (quota: Quota, usedQuota: Quota) => typeof quota !== 'number' || (usedQuota ?? 0) < quota;

export function useCampaignQuota(invitationCodes: readonly string[]) {
  const { data, isLoading, error, refetch } = useQueryState(
    useGetInvitationCodesRewardProgressQuery({
      variables: { invitationCodes: [...invitationCodes] },
      fetchPolicy: 'network-only',
      skip: invitationCodes.length === 0,
    }),
    (answer) => answer.getInvitationCodeConfigs,
  );
  // With a quota of 100, 99 used leaves a place and 100 used is full. A missing used count is
  // taken as 0.
  const full = (data ?? []).flatMap((config) =>
    config?.invitationCode && !haveQuota(config.quota, config.usedQuota) ? config.invitationCode : [],
  );
  return { quotaFullSet: new Set(full), loading: isLoading, error, refetch };
}

/** A campaign that could still be joined says so when its places are taken. */
export function fillEnrolmentStatus(campaigns: readonly CampaignRecord[], fullCodes: ReadonlySet<string>) {
  // A campaign without a code looks up '', which `useCampaignQuota` never puts in its set, so it
  // stays joinable.
  return campaigns.map((campaign) =>
    campaign.enrolmentStatus === CampaignEnrolmentStatus.canJoin && fullCodes.has(campaign.invitationCode ?? '')
      ? { ...campaign, enrolmentStatus: CampaignEnrolmentStatus.quotaFull }
      : campaign,
  );
}

export function useFillEnrolmentStatus(campaigns: readonly CampaignRecord[]) {
  // Joined and hidden campaigns are left out, and with no codes at all the query is skipped.
  const joinable = campaigns.flatMap(({ enrolmentStatus, invitationCode }) =>
    enrolmentStatus === CampaignEnrolmentStatus.canJoin && invitationCode ? invitationCode : [],
  );
  const { quotaFullSet, loading, error, refetch } = useCampaignQuota(joinable);
  return { campaigns: fillEnrolmentStatus(campaigns, quotaFullSet), isLoading: loading, error, refetch };
}
