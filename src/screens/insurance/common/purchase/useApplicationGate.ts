import { useState } from 'react';
import { InsuranceIneligibility } from '#/core/graphql/schema.generated';
import { startInFront } from '#/core/navigation/startInFront';
import { useRefetchOnReturn } from '#/core/navigation/useRefetchOnReturn';
import type { InsuranceProduct } from '#/domain/insurance/insuranceConstants';
import { logInsuranceWarning } from '#/domain/insurance/logInsuranceWarning';
import { useServiceBannerQuery } from '../notices/useServiceBannerQuery';
import { useCustomerEligibilityForInsurance } from './useCustomerEligibilityForInsurance';

type Obstacle = { kind: 'notice' } | { kind: 'cannotApply'; reason: string | undefined };

/** What stands between a product page and its application. Draw it with `ApplicationGateModals`. */
export function useApplicationGate(productId: InsuranceProduct, { isAlreadyCovered = false } = {}) {
  const notice = useServiceBannerQuery('insurance');
  const { data, error, isLoading, refetch } = useCustomerEligibilityForInsurance(productId);
  const [obstacle, setObstacle] = useState<Obstacle>();
  const [isAskingAgain, setIsAskingAgain] = useState(false);
  // A refresh that fails doesn't take back the bank's yes. The reason for a no may have been corrected since.
  const eligibility = data?.bancassuranceCustomerEligibility;
  const isRefused = !isLoading && !eligibility?.isEligible;
  const reason = error ? undefined : (eligibility?.reason ?? undefined);

  const refresh = (read: () => Promise<unknown>) => void read().catch(logInsuranceWarning);
  useRefetchOnReturn(() => refresh(refetch));

  function findObstacle(isPaused: boolean): Obstacle | undefined {
    if (isPaused) return { kind: 'notice' };
    if (isAlreadyCovered) return { kind: 'cannotApply', reason: InsuranceIneligibility.AlreadyCovered };
    return isRefused ? { kind: 'cannotApply', reason } : undefined;
  }

  /** If the bank can't be asked, the maintenance that was announced goes on. */
  function isStillPaused(): Promise<boolean> {
    setIsAskingAgain(true);
    return notice
      .refetch()
      .then(Boolean, (error: unknown) => {
        logInsuranceWarning(error);
        return true;
      })
      .finally(() => setIsAskingAgain(false));
  }

  return {
    obstacle,
    notice: notice.data,
    isChecking: isLoading || isAskingAgain,
    /** `pass` is asking whether the maintenance goes on. */
    isAskingAgain,
    /** The bank has said yes. */
    isEligible: !isLoading && eligibility?.isEligible === true,
    isRefused,
    /** Goes on unless something stands in the way, and shows what does. An answer that is still to come stops nobody. */
    async pass(goOn: () => void) {
      if (isAskingAgain) return;
      const runInFront = startInFront();
      const found = findObstacle(notice.data !== undefined && (await isStillPaused()));
      // Maintenance may have begun meanwhile. Its notice then shows as soon as it is read.
      if (!found && !notice.data) refresh(notice.refetch);
      setObstacle(found ?? { kind: 'notice' });
      if (!found) runInFront(goOn);
    },
    explain: () => setObstacle(findObstacle(notice.data !== undefined)),
    dismiss() {
      setObstacle(undefined);
      refresh(refetch);
      refresh(notice.refetch);
    },
  };
}

export type ApplicationGate = ReturnType<typeof useApplicationGate>;
