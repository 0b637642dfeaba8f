import { useDynamicTranslation } from '#/core/texts/useDynamicTranslation';

/** The code of the campaign that a group puts first. Editors set it, for some groups. */
export function useDefaultCampaignId(groupId: string | undefined): string {
  const translate = useDynamicTranslation();
  const key = `discover.groupedCampaigns.screen.defaults.${groupId}`;
  return groupId ? translate(key, { fallback: '', skipLog: true }) : '';
}
