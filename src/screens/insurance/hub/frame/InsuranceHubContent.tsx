import '../notices/texts';
import '../texts';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { QueryStatus } from '#/core/graphql/useQueryState';
import { useTranslation } from '#/core/texts/useTranslation';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { Module } from '#/designKit/moduleContainer/Module';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import type { FeaturedPostThumbnail } from '#/domain/content/posts/formatFeaturedData';
import { hasStatusIn } from '#/domain/insurance/insuranceConstants';
import { PolicyStatus } from '#/domain/insurance/insuranceEnums';
import { useCustomerStateForInsurance } from '../../common/useCustomerStateForInsurance';
import { groupPolicies } from '../../policies/groupPolicies';
import { navigateToPolicyDetails } from '../../policies/navigateToPolicyDetails';
import { FailedPaymentNotificationInsuranceHub } from '../notices/FailedPaymentNotificationInsuranceHub';
import { PolicyInsight } from '../notices/PolicyInsight';
import { InsurancePlanSelectModule } from '../plans/InsurancePlanSelectModule';
import { InsuranceFeaturedPosts } from '../posts/InsuranceFeaturedPosts';
import type { ProductOffer } from '../products/useInsuranceProductCardMappingV2';
import { CONTAINER_MIN_HEIGHT } from './hubSizes';

type Props = {
  /** The newest first. */
  policies: readonly { policyId: string; productId: string; policyStatus: PolicyStatus }[];
  status: QueryStatus;
  offers: readonly ProductOffer[];
  posts: readonly FeaturedPostThumbnail[];
  /** The modules that list the policies, when there are any. */
  children: ReactNode;
};

export function InsuranceHubContent({ policies, status, offers, posts, children }: Props) {
  const t = useTranslation();
  const { active } = groupPolicies(policies);
  const { coverageHasLapsed, hasCoverage } = useCustomerStateForInsurance(policies);
  // Other cover must not hide that the latest application came to nothing.
  const latest = policies[0]?.policyStatus;
  const isWaiting = policies.length === 0 && (status.isLoading || status.hasError);
  const missing = offers.filter((offer) => !active.some(({ productId }) => productId === offer.productId));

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
      {isWaiting &&
        (status.hasError ? (
          <Module>
            <ErrorBlock imageSize="MODULE" onRetryPress={status.refetch} />
          </Module>
        ) : (
          <RectangleLoadingSkeleton width="100%" height={CONTAINER_MIN_HEIGHT} borderRadius="xl" />
        ))}
      {!isWaiting && missing.length > 0 && (
        <InsurancePlanSelectModule
          title={t(`insurance.insuranceHub.offers.${active.length > 0 ? 'more' : 'first'}`)}
          items={missing}
        />
      )}
      {posts.length > 0 && <InsuranceFeaturedPosts posts={posts} />}
      <Text type="Label2LightGrey700">{t('insurance.insuranceHub.disclaimer')}</Text>
    </View>
  );
}

const styles = StyleSheet.create({ sections: { gap: Spacings.L, padding: Spacings.L, paddingBottom: 0 } });
