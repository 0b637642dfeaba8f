import type { CampaignRecord } from '#/domain/rewards/campaigns/CampaignRecord';

const placeOf = ({ order }: CampaignRecord) => order ?? Number.POSITIVE_INFINITY;

/** Those under the default code, then the others by their order. */
export function sortCampaignWithDefaultFirst(
  campaigns: readonly CampaignRecord[],
  defaultCode: string | undefined,
): CampaignRecord[] {
  const isDefault = ({ invitationCode }: CampaignRecord) => Boolean(defaultCode) && invitationCode === defaultCode;
  const others = campaigns.filter((campaign) => !isDefault(campaign));
  // Infinity less itself is no number, and says nothing about the order.
  return [...campaigns.filter(isDefault), ...others.sort((a, b) => placeOf(a) - placeOf(b) || 0)];
}

/** An unset date counts as now, and so does a list without any valid one. */
export function getMinDate(dates: readonly (Date | string | null | undefined)[]): Date {
  const times = dates
    .map((date) => (date === undefined ? Date.now() : date === null ? Number.NaN : new Date(date).getTime()))
    .filter((time) => !Number.isNaN(time));
  return new Date(times.length > 0 ? Math.min(...times) : Date.now());
}

/** The last day on which every campaign of the list can still be joined. */
export function getLastDay(campaigns: readonly CampaignRecord[]): Date | undefined {
  const ends = campaigns.flatMap(({ enrolmentEndDate }) => enrolmentEndDate || []);
  return ends.length > 0 ? getMinDate(ends) : undefined;
}
