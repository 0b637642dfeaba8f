/*
 * Gives the insurance statuses, filters, product kinds and plan states runtime objects with union
 * types of the same name. One ordinary import therefore serves both as value and as type, and each
 * type is derived from its object, so a new entry widens the union by itself.
 */
import type { BancassurancePolicyStatus } from '#/core/graphql/schema.generated';

/**
 * The `satisfies` clause ties this to the server's schema: every status there must be present,
 * with a value equal to its key. When the schema gains a status, this stops compiling until it is
 * added here.
 */
export const PolicyStatus = {
  PUBLISHED: 'PUBLISHED',
  PENDING_PAYMENT: 'PENDING_PAYMENT',
  PENDING_APPROVAL: 'PENDING_APPROVAL',
  REJECTED: 'REJECTED',
  IN_FORCE: 'IN_FORCE',
  IN_GRACE: 'IN_GRACE',
  LAPSED: 'LAPSED',
  IN_FORCE_CANCELING: 'IN_FORCE_CANCELING',
  CANCELED: 'CANCELED',
  FAILED: 'FAILED',
  CANCELED_FROM_INCEPTION: 'CANCELED_FROM_INCEPTION',
  EXPIRED: 'EXPIRED',
  TO_EXPIRE: 'TO_EXPIRE',
  TO_LAPSE: 'TO_LAPSE',
  PENDING_RENEWAL: 'PENDING_RENEWAL',
} as const satisfies { [Status in BancassurancePolicyStatus]: Status };
export type PolicyStatus = (typeof PolicyStatus)[keyof typeof PolicyStatus];

/**
 * Active is 0 and therefore falsy, so compare with the constant: a truthiness test would take it
 * for no filter at all.
 */
export const PolicyFilterType = { Active: 0, Past: 1, Failed: 2 } as const;
export type PolicyFilterType = (typeof PolicyFilterType)[keyof typeof PolicyFilterType];

/**
 * Unlike `PolicyStatus`, nothing here is checked against the schema, so a change on the server
 * does not show up as a compile error.
 */
export const ClaimStatus = {
  SUBMITTED: 'SUBMITTED',
  ADDITIONAL_INFO_REQUIRED: 'ADDITIONAL_INFO_REQUIRED',
  UNDER_REVIEW: 'UNDER_REVIEW',
  CLOSED: 'CLOSED',
  PAID: 'PAID',
  UNKNOWN: 'UNKNOWN',
} as const;
export type ClaimStatus = (typeof ClaimStatus)[keyof typeof ClaimStatus];

export const InsuranceCustomerState = {
  SKIPPED_OFFER: 'SKIPPED_OFFER',
  APPLICATION_IS_IN_REVIEW: 'APPLICATION_IS_IN_REVIEW',
  HAS_COVERAGE: 'HAS_COVERAGE',
  POLICIES_HAVE_BEEN_CANCELED: 'POLICIES_HAVE_BEEN_CANCELED',
  HAS_APPLICATION_FAILED: 'HAS_APPLICATION_FAILED',
  HAS_BEEN_REJECTED: 'HAS_BEEN_REJECTED',
  UNKNOWN: 'UNKNOWN',
} as const;
export type InsuranceCustomerState = (typeof InsuranceCustomerState)[keyof typeof InsuranceCustomerState];

/** The kind of product in the app's own lists. The server's identifier is `InsuranceProduct`. */
export const InsuranceProductType = {
  PersonalAccident: 'PersonalAccident',
  Travel: 'Travel',
  Home: 'Home',
  Life: 'Life',
} as const;
export type InsuranceProductType = (typeof InsuranceProductType)[keyof typeof InsuranceProductType];

export const PlanSelectState = { AVAILABLE: 'AVAILABLE', UNAVAILABLE: 'UNAVAILABLE', CURRENT: 'CURRENT' } as const;
export type PlanSelectState = (typeof PlanSelectState)[keyof typeof PlanSelectState];
