/*
 * Converts a policy from the server into the item that list rows draw and that navigation to the
 * details receives. It gathers the product's title and icon, the plan's name and a sentence about
 * the period, all in the language of the given translation function.
 */
import './texts';
import { type Day, toHongKongDay } from '#/components/dates/hongKongTime';
import { formatStatementDate } from '#/components/dates/screenFormatters';
import type { TranslationFunction } from '#/core/texts/useTranslation';
import { filterActivePolicies, getInsuranceProductListItemConfig } from '#/domain/insurance/insuranceConstants';
import { PolicyStatus } from '#/domain/insurance/insuranceEnums';
import type { InsurancePolicyFieldsFragment } from '../../claims/claims.generated';
import { describePlan } from './describePlan';
import { getPolicyListItemProps } from './getPolicyListItemProps';

type Policy = InsurancePolicyFieldsFragment;

function describePeriod(policy: Policy, t: TranslationFunction, today: Day): string {
  const { policyStatus, creationDate, coverageStartDate, coverageEndDate, isAutoRenew } = policy;
  if (filterActivePolicies(policy)) {
    // The comparison is strict: cover that starts tomorrow reads "From", while cover that starts
    // today already reads "Until" or "Renews after", with its end date.
    if (coverageStartDate > today) {
      return t('insurance.policyList.from', { date: formatStatementDate(coverageStartDate) });
    }
    const key = isAutoRenew ? 'insurance.policyList.renews' : 'insurance.policyList.until';
    return t(key, { date: formatStatementDate(coverageEndDate) });
  }
  // Only these ended states show the coverage end date. Other inactive policies, such as rejected
  // ones, show the day of application instead.
  const hasRun = [PolicyStatus.EXPIRED, PolicyStatus.CANCELED, PolicyStatus.LAPSED].some((end) => end === policyStatus);
  return hasRun
    ? t('insurance.policyList.ended', { date: formatStatementDate(coverageEndDate) })
    : t('insurance.policyList.applied', { date: formatStatementDate(creationDate) });
}

/**
 * Components pass today from their hook; the default serves callers without one.
 */
export const policiesResponseToPolicyListItemProps = (
  policy: Policy,
  t: TranslationFunction,
  today = toHongKongDay(),
) => ({
  policyId: policy.policyId,
  productId: policy.productId,
  policyStatus: policy.policyStatus,
  coverageStartDate: policy.coverageStartDate,
  productType: getInsuranceProductListItemConfig(policy.productId).productType,
  ...getPolicyListItemProps(t, policy.productId),
  planName: describePlan(policy, t),
  period: describePeriod(policy, t, today),
});

/**
 * Derived from the function, so a field added there reaches the rows without a second declaration.
 */
export type PolicyListItem = ReturnType<typeof policiesResponseToPolicyListItemProps>;
