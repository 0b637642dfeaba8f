/*
 * Sample policies for the hub and claim demos. A complete policy in force is the base, and the
 * others are spread from it with a few fields changed, so each still satisfies the generated
 * fragment type.
 */
import { InsurancePaymentFrequency, PaymentMethod } from '#/core/graphql/schema.generated';
import type { InsurancePolicyFieldsFragment } from '#/domain/insurance/insurance.generated';
import { InsuranceProduct, PLAN_ID, PRODUCT_ID } from '#/domain/insurance/insuranceConstants';
import { PolicyStatus } from '#/domain/insurance/insuranceEnums';

const policy: InsurancePolicyFieldsFragment = {
  __typename: 'InsurancePolicy',
  policyId: 'A0665287',
  productId: PRODUCT_ID,
  planId: PLAN_ID,
  policyStatus: PolicyStatus.IN_FORCE,
  creationDate: '2024-12-20',
  coverageStartDate: '2025-01-01',
  coverageEndDate: '2026-01-01',
  premium: 60,
  paymentFrequency: InsurancePaymentFrequency.Monthly,
  paymentMethod: PaymentMethod.Cash,
  isAutoRenew: true,
};

/** The second has no plan and the third no number, as some old policies. */
export const claimablePolicies: InsurancePolicyFieldsFragment[] = [
  policy,
  { ...policy, planId: '', policyStatus: PolicyStatus.CANCELED },
  { ...policy, planId: 'B3', policyId: '', policyStatus: PolicyStatus.CANCELED },
];

/**
 * Two products, so the hub list has rows of different kinds. The second keeps the status, dates
 * and premium of the base and replaces only its number, product and plan.
 */
export const insuranceHubPlansV2DemoPolicies: InsurancePolicyFieldsFragment[] = [
  policy,
  { ...policy, policyId: 'H0214418', productId: InsuranceProduct.HOME, planId: 'H2' },
];
