import { useEffect, useEffectEvent, useState } from 'react';
import { InvestmentVoluntaryCorporateActionType } from '#/core/graphql/schema.generated';
import type { CorporateAction } from '../corporateActionStatuses';
import { useInvestmentVoluntaryCorporateActionRightsIssueTotalCostEstimationLazyQuery } from '../corporateActions.generated';
import type { CostEstimate } from './detailTexts';

const ESTIMATE_DELAY = 1000;

type Estimate = CostEstimate & { rightsQuantity: number };

/** `hasCurrentEstimate` tells whether the estimate is one for the rights entered now. */
export function useVoluntaryCorporateActionDetailsAmount(
  { id, type }: CorporateAction,
  inputs: readonly { value?: number }[],
) {
  const isRightsIssue = type === InvestmentVoluntaryCorporateActionType.RightsIssue;
  const totalInputAmount = inputs.reduce((total, { value }) => total + (value ?? 0), 0);
  const [estimateCost] = useInvestmentVoluntaryCorporateActionRightsIssueTotalCostEstimationLazyQuery();
  const [estimate, setEstimate] = useState<Estimate>();
  const [failedAt, setFailedAt] = useState<number>();
  const [attempt, setAttempt] = useState(0);

  const ask = useEffectEvent(async (rightsQuantity: number, isStale: () => boolean) => {
    const { data } = await estimateCost({ variables: { input: { id, rightsQuantity } } }).catch(() => ({
      data: undefined,
    }));
    if (isStale()) return;
    const cost = data?.investmentVoluntaryCorporateActionRightsIssueTotalCostEstimation;
    if (cost) setEstimate({ ...cost, rightsQuantity });
    setFailedAt(cost ? undefined : rightsQuantity);
  });

  useEffect(() => {
    if (!isRightsIssue || totalInputAmount <= 0) return;
    let isStale = false;
    const timer = setTimeout(() => void ask(totalInputAmount, () => isStale), ESTIMATE_DELAY);
    return () => {
      isStale = true;
      clearTimeout(timer);
    };
  }, [isRightsIssue, totalInputAmount, attempt]);

  return {
    totalInputAmount,
    totalCostEstimate: estimate,
    hasCurrentEstimate: !isRightsIssue || totalInputAmount === 0 || estimate?.rightsQuantity === totalInputAmount,
    hasEstimateFailed: totalInputAmount > 0 && failedAt === totalInputAmount,
    retryEstimate() {
      setFailedAt(undefined);
      setAttempt((count) => count + 1);
    },
  };
}
