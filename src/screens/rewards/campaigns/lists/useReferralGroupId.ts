import { useOptionalText } from '#/core/texts/optionalText';

/** The campaigns for those whom a friend has brought. Editors set the group; without one there are none. */
export const useReferralGroupId = () => useOptionalText()('discover.splash.screen.mgm.campaignGroupId').trim();
