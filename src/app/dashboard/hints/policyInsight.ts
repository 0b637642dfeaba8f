import '#/screens/insurance/hub/notices/texts';
import { Journey, Squad } from '#/core/log/logTags';
import { useDynamicTranslation } from '#/core/texts/useDynamicTranslation';
import { useTranslation } from '#/core/texts/useTranslation';
import { PolicyStatus } from '#/domain/insurance/insuranceEnums';

export const InsightsBoxKeys = {
  REJECTED: 'rejected',
  FAILED: 'failed',
  COVERAGE_HAS_LAPSED: 'coverageHasLapsed',
  PAYMENT_HAS_FAILED: 'paymentHasFailed',
  CANCELED: 'canceled',
  UNKNOWN: 'unknown',
} as const;
export type InsightsBoxKeys = (typeof InsightsBoxKeys)[keyof typeof InsightsBoxKeys];

export const STATES_TO_SHOW_BANNER: readonly PolicyStatus[] = [PolicyStatus.IN_GRACE];

export type InsuredPolicy = {
  policyId: string;
  productId: string;
  policyStatus: PolicyStatus;
  creationDate?: string | null;
};

type Answer = { customer?: { bancassurancePolicies?: { policies?: readonly InsuredPolicy[] | null } | null } | null };

/** The newest first. One without a date counts as made just now. */
export function sortPoliciesByLatest(answer: Answer | null | undefined): InsuredPolicy[] {
  const now = Date.now();
  const createdAt = ({ creationDate }: InsuredPolicy) => (creationDate ? Date.parse(creationDate) : now);
  return [...(answer?.customer?.bancassurancePolicies?.policies ?? [])]
    .sort((a, b) => createdAt(a) - createdAt(b))
    .reverse();
}

const KEYS: { [Status in PolicyStatus]?: InsightsBoxKeys } = {
  REJECTED: InsightsBoxKeys.REJECTED,
  FAILED: InsightsBoxKeys.FAILED,
  IN_GRACE: InsightsBoxKeys.PAYMENT_HAS_FAILED,
  CANCELED: InsightsBoxKeys.CANCELED,
};

export const policyStatusToAppStringKey = (status: PolicyStatus): InsightsBoxKeys | undefined => KEYS[status];

const OPTIONS = { squad: Squad.INSURANCE, journey: Journey.DASHBOARD, logNamespace: 'InsightsBox' };

export function useKeyForInsightBoxAppStrings(key: InsightsBoxKeys | undefined) {
  const t = useTranslation();
  const translate = useDynamicTranslation();
  if (!key) return undefined;
  const read = (part: 'title' | 'description') =>
    translate(['insurance.insightsBox', key, part].join('.'), {
      ...OPTIONS,
      fallback: t(`insurance.insightsBox.unknown.${part}`),
    });
  return { title: read('title'), description: read('description') };
}
