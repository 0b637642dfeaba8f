/*
 * Lays out the main part of the hub in a fixed order: payment notices, insights, the caller's
 * policy lists, then an error or the products left to offer, the posts and the disclaimer. With no
 * policies and a query under way, it shows a skeleton instead. Policies already held win over the
 * status, so a running or failed refetch does not take them off the screen.
 */
import '../notices/texts';
import '../texts';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FOR_TWO_ANSWERS, useBriefWait } from '#/components/hooks/useBriefWait';
import type { QueryStatus } from '#/core/graphql/useQueryState';
import { useTranslation } from '#/core/texts/useTranslation';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { Module } from '#/designKit/moduleContainer/Module';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { hasStatusIn } from '#/domain/insurance/insuranceConstants';
import { PolicyStatus } from '#/domain/insurance/insuranceEnums';
import { useCustomerStateForInsurance } from '../../common/useCustomerStateForInsurance';
import { groupPolicies } from '../../policies/groupPolicies';
import { navigateToPolicyDetails } from '../../policies/navigateToPolicyDetails';
import { FailedPaymentNotificationInsuranceHub } from '../notices/FailedPaymentNotificationInsuranceHub';
import { PolicyInsight } from '../notices/PolicyInsight';
import { InsurancePlanSelectModule } from '../plans/InsurancePlanSelectModule';
import { InsuranceFeaturedPosts } from '../posts/InsuranceFeaturedPosts';
import type { useInsuranceFeaturedPosts } from '../posts/useInsuranceFeaturedPosts';
import type { ProductOffer } from '../products/useInsuranceProductCardMappingV2';
import { CONTAINER_MIN_HEIGHT } from './hubSizes';

type Props = {
  /** The newest first. */
  policies: readonly { policyId: string; productId: string; policyStatus: PolicyStatus }[];
  status: QueryStatus;
  offers: readonly ProductOffer[];
  featured: Pick<ReturnType<typeof useInsuranceFeaturedPosts>, 'posts' | 'isLoading'>;
  /** The modules that list the policies, when there are any. */
  children: ReactNode;
};

export function InsuranceHubContent({ policies, status, offers, featured, children }: Props) {
  const t = useTranslation();
  const { active } = groupPolicies(policies);
  // Both flags are needed, as lapsed cover is mentioned only if the customer has no other cover.
  const { coverageHasLapsed, hasCoverage } = useCustomerStateForInsurance(policies);
  // Other cover must not hide that the latest application came to nothing.
  const latest = policies[0]?.policyStatus;
  // An error takes the place of an empty list only. If a refetch fails with two policies held,
  // this is false, and the lists and offers stay.
  const hasFailed = policies.length === 0 && status.hasError;
  // Only an active policy removes its product's offer. With offers for two products and an active
  // policy for one, the other is left; a past or failed policy leaves its offer in place.
  const missing = offers.filter((offer) => !active.some(({ productId }) => productId === offer.productId));
  // The disclaimer stands below the posts and would be pushed down by them, so it waits a little
  // for them to load.
  const isWaitingForPosts = useBriefWait(featured.isLoading, FOR_TWO_ANSWERS);

  // This early return has to stay below the hooks, because React needs the same hooks to run on
  // each render.
  if (policies.length === 0 && status.isLoading) {
    return (
      <View style={styles.sections}>
        <RectangleLoadingSkeleton width="100%" height={CONTAINER_MIN_HEIGHT} borderRadius="xl" />
      </View>
    );
  }
  // Each policy in grace gets its own notice with its own link, but the rejected and failed
  // insights look at the first policy alone. A rejected one behind a newer policy therefore shows
  // nothing.
  return (
    <View style={styles.sections}>
      {policies.filter(hasStatusIn([PolicyStatus.IN_GRACE])).map((policy) => (
        <FailedPaymentNotificationInsuranceHub
          key={policy.policyId}
          action={{ label: t('insurance.insightsBox.viewPolicy'), onPress: () => navigateToPolicyDetails(policy) }}
        />
      ))}
      {coverageHasLapsed && !hasCoverage && <PolicyInsight insight="coverageHasLapsed" />}
      {latest === PolicyStatus.REJECTED && <PolicyInsight insight="rejected" />}
      {latest === PolicyStatus.FAILED && <PolicyInsight insight="failed" />}
      {policies.length > 0 && children}
      {hasFailed && (
        <Module>
          <ErrorBlock imageSize="MODULE" onRetryPress={status.refetch} />
        </Module>
      )}
      {!hasFailed && missing.length > 0 && (
        <InsurancePlanSelectModule
          title={t(`insurance.insuranceHub.offers.${active.length > 0 ? 'more' : 'first'}`)}
          items={missing}
        />
      )}
      {featured.posts.length > 0 && <InsuranceFeaturedPosts posts={featured.posts} />}
      {!isWaitingForPosts && <Text type="Label2LightGrey700">{t('insurance.insuranceHub.disclaimer')}</Text>}
    </View>
  );
}

/**
 * The container's scroll content already leaves room at the end, hence no bottom padding here.
 */
const styles = StyleSheet.create({ sections: { gap: Spacings.L, padding: Spacings.L, paddingBottom: 0 } });
