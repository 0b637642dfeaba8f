import { useState } from 'react';
import { InsuranceIneligibility } from '#/core/graphql/schema.generated';
import { useRefetchOnReturn } from '#/core/navigation/useRefetchOnReturn';
import type { InsuranceProduct } from '#/domain/insurance/insuranceConstants';
import { logInsuranceWarning } from '#/domain/insurance/logInsuranceWarning';
import { useServiceBannerQuery } from '../notices/useServiceBannerQuery';
import { useCustomerEligibilityForInsurance } from './useCustomerEligibilityForInsurance';

type Obstacle = { kind: 'notice' } | { kind: 'cannotApply'; reason: string | undefined };

/** What stands between a product page and its application. Draw it with `ApplicationGateModals`. */
export function useApplicationGate(productId: InsuranceProduct, { isAlreadyCovered = false } = {}) {
  const notice = useServiceBannerQuery('insurance');
  const { data, isLoading, refetch } = useCustomerEligibilityForInsurance(productId);
  const [obstacle, setObstacle] = useState<Obstacle>();
  // A refresh that fails doesn't take back what the bank has said.
  const eligibility = data?.bancassuranceCustomerEligibility;
  const isRefused = !isLoading && !eligibility?.isEligible;

  const refresh = (read: () => Promise<unknown>) => void read().catch(logInsuranceWarning);
  useRefetchOnReturn(() => refresh(refetch));

  function findObstacle(): Obstacle | undefined {
    if (notice.data) return { kind: 'notice' };
    if (isAlreadyCovered) return { kind: 'cannotApply', reason: InsuranceIneligibility.AlreadyCovered };
    return isRefused ? { kind: 'cannotApply', reason: eligibility?.reason ?? undefined } : undefined;
  }

  return {
    obstacle,
    notice: notice.data,
    isChecking: isLoading,
    /** The bank has said yes. */
    isEligible: !isLoading && eligibility?.isEligible === true,
    isRefused,
    /** Says whether the customer may go on, and shows why not. An answer that is still to come stops nobody. */
    pass(): boolean {
      const found = findObstacle();
      // Maintenance may have begun meanwhile. Its notice then shows as soon as it is read.
      if (!found) refresh(notice.refetch);
      setObstacle(found ?? { kind: 'notice' });
      return !found;
    },
    dismiss() {
      setObstacle(undefined);
      refresh(refetch);
      refresh(notice.refetch);
    },
  };
}

export type ApplicationGate = ReturnType<typeof useApplicationGate>;
