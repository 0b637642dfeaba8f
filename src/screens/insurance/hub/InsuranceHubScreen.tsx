/*
 * Draws the insurance hub with the service notice above a shortcut that overlaps the header. The
 * policies go three ways: to the container for its header, to the content for its insights and,
 * once grouped, to the plan list. Everything below the header is held back while useBriefWait
 * waits for the notice, which would otherwise push the shortcut and the content down on arrival.
 */
import { useBriefWait } from '#/components/hooks/useBriefWait';
import { Spacings } from '#/designKit/theme/Spacings';
import { PolicyFilterType } from '#/domain/insurance/insuranceEnums';
import { useServiceBannerQuery } from '../common/notices/useServiceBannerQuery';
import { groupPolicies } from '../policies/groupPolicies';
import { usePolicies } from '../policies/policyQueries';
import { InsuranceHubContainer } from './frame/InsuranceHubContainer';
import { InsuranceHubContent } from './frame/InsuranceHubContent';
import { InsuranceHubContentTemplate } from './frame/InsuranceHubContentTemplate';
import { InsuranceShortcutCTA } from './frame/InsuranceShortcutCTA';
import { InsuranceHubPlans } from './plans/InsuranceHubPlans';
import { useInsuranceFeaturedPosts } from './posts/useInsuranceFeaturedPosts';
import { useInsuranceProductCardMappingV2 } from './products/useInsuranceProductCardMappingV2';

const BUTTONS_OVERLAP = { paddingHorizontal: Spacings.L };

export function InsuranceHubScreen() {
  // The list is empty while loading and after a failure too, so isKnown also looks at the status.
  // One policy is enough to make it true, even when a later refetch fails.
  const { data: policies = [], ...status } = usePolicies();
  const notice = useServiceBannerQuery('insurance');
  const isWaitingForNotice = useBriefWait(notice.loading);
  const featured = useInsuranceFeaturedPosts();
  const offers = useInsuranceProductCardMappingV2();
  const { active, past, failed } = groupPolicies(policies);
  // Active policies are listed alone, with a way to the others if there are any: 2 active out of 5
  // show it, 2 out of 2 do not. Without an active one, the failed policies come before the past
  // ones.
  const isCurrent = active.length > 0;

  return (
    <InsuranceHubContainer
      policies={policies}
      isKnown={policies.length > 0 || !(status.isLoading || status.hasError)}
      onRefresh={() => Promise.all([status.refetch(), notice.refetch(), featured.refetchWithLoading()])}
    >
      {/* The notice stands above the buttons. */}
      {!isWaitingForNotice && (
        <InsuranceHubContentTemplate
          banner={notice.data}
          ctaComponent={<InsuranceShortcutCTA />}
          ctaComponentContainerStyle={BUTTONS_OVERLAP}
          mainContentComponent={
            <InsuranceHubContent policies={policies} status={status} offers={offers} featured={featured}>
              <InsuranceHubPlans
                policies={isCurrent ? active : [...failed, ...past]}
                type={isCurrent ? PolicyFilterType.Active : PolicyFilterType.Past}
                showViewMore={isCurrent && active.length < policies.length}
              />
            </InsuranceHubContent>
          }
        />
      )}
    </InsuranceHubContainer>
  );
}
