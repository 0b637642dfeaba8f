/*
 * Requests the policy list query ahead of the screen that reads it.
 */
import { prefetch } from '#/core/graphql/prefetch';
import { BancassurancePolicyListDocument } from '#/domain/insurance/insurance.generated';

export const prefetchInsuranceHub = () => prefetch({ query: BancassurancePolicyListDocument });
