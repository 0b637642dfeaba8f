import { BoundedContext } from '#/core/graphql/schema.generated';
import type { EligibleCampaign } from '#/domain/rewards/campaigns/CampaignRecord';

type Options = {
  forceHide?: boolean;
  keepVisible?: boolean;
  campaigns: readonly Pick<EligibleCampaign, 'boundedContext'>[] | undefined;
};

/** Progress has no place where no campaign counts card purchases, unless something keeps it there. */
export const shouldHideProgress = ({ forceHide = false, keepVisible = false, campaigns = [] }: Options): boolean =>
  forceHide || (!keepVisible && !campaigns.some(({ boundedContext }) => boundedContext === BoundedContext.Card));
