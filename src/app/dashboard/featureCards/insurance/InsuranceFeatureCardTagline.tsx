/*
 * Writes the insurance card's tagline, on a pale card with black text. Cover that has yet to start
 * is named first, then the number of active policies, and only without either does the customer's
 * state decide between ended cover and an invitation. The detail puts upcoming and active cover in
 * the same order, so a change to one has to be made in the other.
 */
import { useHongKongToday } from '#/components/dates/useHongKongToday';
import { translateWithJsx } from '#/components/inlineText/translateWithJsx';
import { useTranslation } from '#/core/texts/useTranslation';
import { Gradients } from '#/designKit/colors/Gradients';
import { Text } from '#/designKit/text/Text';
import { findComingStart, isUpcomingPolicy } from '#/domain/insurance/insuranceConstants';
import { InsuranceCustomerState } from '#/domain/insurance/insuranceEnums';
import { getInsuranceCustomerState } from '#/screens/insurance/common/useCustomerStateForInsurance';
import { CardTagline } from '../CardTagline';
import { type CardPolicy, getNumberOfActivePolicies } from './policySummary';
import './texts';

const INSURANCE_CARD_GRADIENT = Gradients.Insurance.Stroke;

/** Cover in force counts more than an application beside it. */
function useTaglineText(state: InsuranceCustomerState, policies: readonly CardPolicy[]) {
  const t = useTranslation();
  const today = useHongKongToday();
  if (findComingStart(policies, today)) return t('insurance.insuranceHub.upcoming.tagline');
  // Policies that have yet to start are not counted, even when the check above found no coming
  // start to announce. With one policy in grace and one awaiting approval the count is 1, which
  // picks the singular text.
  const count = getNumberOfActivePolicies(policies.filter((policy) => !isUpcomingPolicy(policy, today)));
  if (count > 0) {
    const key = count === 1 ? 'singlePolicy' : 'multiplePolicies';
    return translateWithJsx(t(`insurance.travel.cardTagline.${key}`), {
      numberOfPolicies: <Text type="Label1BoldBlack">{count}</Text>,
    });
  }
  // Only cancelled policies have their own text. Other states, a failed application among them,
  // get the invitation.
  return t(
    state === InsuranceCustomerState.POLICIES_HAVE_BEEN_CANCELED
      ? 'insurance.insuranceHub.canceled.tagline'
      : 'insurance.insuranceHub.offer.tagline',
  );
}

export type InsuranceFeatureCardTaglineProps = { policies: readonly CardPolicy[]; premium: string };

export function InsuranceFeatureCardTagline({
  policies,
  isKivPlus,
}: Pick<InsuranceFeatureCardTaglineProps, 'policies'> & { isKivPlus: boolean }) {
  const t = useTranslation();
  // The state is worked out from the full list, before upcoming policies are filtered out for the
  // count.
  const text = useTaglineText(getInsuranceCustomerState(policies), policies);
  return (
    <CardTagline
      icon="insurance"
      label={t('insurance.common.kivInsure')}
      isKivPlus={isKivPlus}
      paleCardGradient={INSURANCE_CARD_GRADIENT}
    >
      <Text type="Label1LightBlack" numberOfLines={1}>
        {text}
      </Text>
    </CardTagline>
  );
}
