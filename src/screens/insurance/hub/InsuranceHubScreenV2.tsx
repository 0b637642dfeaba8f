/*
 * Draws the insurance hub with product cards over the header's edge and the notice below them.
 * Policies, notice and offers come from the presenter, the posts from their own hook. The offers
 * are used twice: all of them as cards, and again in InsuranceHubContent, which keeps those
 * without an active policy. The shortcut is a child of that component, so it appears only when
 * there is a policy.
 */
import '../common/productTexts';
import { StyleSheet } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Spacings } from '#/designKit/theme/Spacings';
import { groupPolicies } from '../policies/groupPolicies';
import { InsuranceHubContainer } from './frame/InsuranceHubContainer';
import { InsuranceHubContent } from './frame/InsuranceHubContent';
import { InsuranceHubContentTemplate } from './frame/InsuranceHubContentTemplate';
import { InsuranceShortcutCTA } from './frame/InsuranceShortcutCTA';
import { BannerNotice } from './notices/BannerNotice';
import { openPolicyList } from './plans/InsuranceHubPlans';
import { InsuranceHubPlansV2 } from './plans/InsuranceHubPlansV2';
import { useInsuranceFeaturedPosts } from './posts/useInsuranceFeaturedPosts';
import { InsuranceProductCard } from './products/InsuranceProductCard';
import { useInsuranceHubScreenV2Presenter } from './useInsuranceHubScreenV2Presenter';

export function InsuranceHubScreenV2() {
  const t = useTranslation();
  // The body does not wait for the notice here. A late notice moves the content beneath it, but
  // not the product cards above.
  const { policies, status, notice, refetchNotice, offers } = useInsuranceHubScreenV2Presenter();
  const featured = useInsuranceFeaturedPosts();
  const { active } = groupPolicies(policies);
  // Settles the title, the list and the button together. With 1 active policy out of 3, that one
  // is listed and the button opens the full list. With none active, all 3 are listed under the
  // past title in their given order, and no button is needed.
  const isCurrent = active.length > 0;

  return (
    <InsuranceHubContainer
      policies={policies}
      isKnown={policies.length > 0 || !(status.isLoading || status.hasError)}
      onRefresh={() => Promise.all([status.refetch(), refetchNotice(), featured.refetchWithLoading()])}
    >
      <InsuranceHubContentTemplate
        ctaComponent={offers.map((offer) => <InsuranceProductCard key={offer.productId} {...offer} />)}
        ctaComponentContainerStyle={styles.products}
        mainContentComponent={
          <>
            {notice && (
              <BannerNotice
                title={notice.title ?? ''}
                description={notice.content ?? ''}
                showSpacer={false}
                containerStyle={styles.notice}
              />
            )}
            <InsuranceHubContent policies={policies} status={status} offers={offers} featured={featured}>
              <InsuranceHubPlansV2
                title={t(isCurrent ? 'insurance.common.activePlans' : 'insurance.common.pastPlans')}
                policies={isCurrent ? active : policies}
                onMoreButtonPress={isCurrent && active.length < policies.length ? openPolicyList : undefined}
              />
              <InsuranceShortcutCTA />
            </InsuranceHubContent>
          </>
        }
      />
    </InsuranceHubContainer>
  );
}

/**
 * The products style takes the place of the template's centred row, so it has to set the row
 * direction itself.
 */
const styles = StyleSheet.create({
  products: { flexDirection: 'row', gap: Spacings.S, paddingHorizontal: Spacings.L },
  notice: { marginTop: Spacings.L, marginHorizontal: 0, borderWidth: 0, borderRadius: 0 },
});
