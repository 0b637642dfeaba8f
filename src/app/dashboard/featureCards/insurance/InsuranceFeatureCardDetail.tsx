/*
 * Chooses the body of the insurance card from the customer's policies. The checks run from the
 * strongest news to the weakest: cover that has yet to start, cover in force, an application,
 * lapsed cover, and last a general text for the remaining states. Their order decides what a
 * customer with several policies sees. The expanded form adds a line with the covered products
 * below the same content.
 */
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { formatStatementDate } from '#/components/dates/screenFormatters';
import { useHongKongToday } from '#/components/dates/useHongKongToday';
import { joinFacts } from '#/components/strings/joinFacts';
import { useTranslation } from '#/core/texts/useTranslation';
import { Text } from '#/designKit/text/Text';
import {
  filterActivePolicies,
  findComingStart,
  hasStatusIn,
  InsuranceProduct,
} from '#/domain/insurance/insuranceConstants';
import { InsuranceCustomerState, PolicyStatus } from '#/domain/insurance/insuranceEnums';
import { getInsuranceCustomerState } from '#/screens/insurance/common/useCustomerStateForInsurance';
import { CardDetail } from '../CardDetail';
import { type CardPolicy, getCoveredProducts } from './policySummary';
import {
  ApplicationInReviewContent,
  CoverageFeatureCardContent,
  InsuranceStateFeatureCardContent,
  LapsedFeatureCardContent,
  TravelWalletCardDetail,
} from './stateContents';
import './texts';
import '#/screens/insurance/hub/texts';

export type InsuranceFeatureCardDetailProps = {
  policies: readonly CardPolicy[];
  /** Of the upcoming payment, in HKD. */
  premium: string;
  /**
   * Only this one field of the hub's data is needed, and it may be missing or null.
   */
  hub: { maxSumInsured?: number | null };
};

/**
 * Maps the states without content of their own to a part of a text key. `as const` keeps the
 * values literal, so that the keys built from them can be type-checked.
 */
const OTHER_STATES = {
  POLICIES_HAVE_BEEN_CANCELED: 'canceled',
  HAS_APPLICATION_FAILED: 'failed',
  HAS_BEEN_REJECTED: 'rejected',
  SKIPPED_OFFER: 'offer',
  UNKNOWN: 'offer',
} as const;

function Content({ policies, premium, hub }: InsuranceFeatureCardDetailProps) {
  const t = useTranslation();
  const dates = useDayjsi18n();
  const active = policies.filter(filterActivePolicies);
  const state = getInsuranceCustomerState(policies);
  // Called before the first return, like the hooks above it, because React needs the same hooks in
  // the same order on each render.
  const comingStart = findComingStart(policies, useHongKongToday());

  if (comingStart) {
    return (
      <InsuranceStateFeatureCardContent
        title={t('insurance.insuranceHub.headline.upcoming', { date: formatStatementDate(comingStart, dates) })}
        subtitle={t('insurance.insuranceHub.subline.upcoming')}
      />
    );
  }
  // As in the tagline, cover in force comes before an application.
  if (active.length > 0) {
    // Only travel cover insures no single sum.
    return active.every((policy) => policy?.productId === InsuranceProduct.TRAVEL) ? (
      <TravelWalletCardDetail />
    ) : (
      <CoverageFeatureCardContent maxSumInsured={hub.maxSumInsured} premium={premium} />
    );
  }
  // No policy is active at this point, so `HAS_COVERAGE` does not lead to the coverage content
  // here but shares that of an application.
  if (state === InsuranceCustomerState.APPLICATION_IS_IN_REVIEW || state === InsuranceCustomerState.HAS_COVERAGE)
    return <ApplicationInReviewContent />;
  // Lapsed policies are looked for only when the state is `UNKNOWN`. Without this check such a
  // customer would get the general offer.
  if (state === InsuranceCustomerState.UNKNOWN && policies.some(hasStatusIn([PolicyStatus.LAPSED])))
    return <LapsedFeatureCardContent />;
  // The returns above have ruled out the two states that `OTHER_STATES` lacks. A further state
  // needs an entry there or a return of its own.
  const key = OTHER_STATES[state];
  return (
    <InsuranceStateFeatureCardContent
      title={t(`insurance.insuranceHub.${key}.title`)}
      subtitle={t(`insurance.insuranceHub.${key}.subtitle`)}
    />
  );
}

export const InsuranceFeatureCardDetail = (props: InsuranceFeatureCardDetailProps) => (
  <CardDetail>
    <Content {...props} />
  </CardDetail>
);

/** With the products that are in force, where there is room for them. */
export function InsuranceFeatureCardDetailExpanded(props: InsuranceFeatureCardDetailProps) {
  const t = useTranslation();
  // A count shows only from two upwards: two home policies give the product's name followed by
  // "×2", a single one just the name.
  const products = getCoveredProducts(props.policies).map(({ product, count }) => {
    const name = t(`insurance.insuranceHub.product.${product}.name`);
    return count > 1 ? `${name} ×${count}` : name;
  });
  return (
    <CardDetail>
      <Content {...props} />
      {products.length > 0 && (
        <Text type="Label2LightBlack" allowFontScaling={false} numberOfLines={1}>
          {joinFacts(products)}
        </Text>
      )}
    </CardDetail>
  );
}
