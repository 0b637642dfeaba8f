import { useDebouncedValue } from '#/components/hooks/useDebouncedValue';
import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import { InvestmentAccountProfileQuestion as Q } from '#/core/graphql/schema.generated';
import { useExposureLimitPreview } from '../../virtualAssets/limit/useExposureLimitPreview';
import type { ExposureLimitValueProps } from '../inputs/exposureLimit';
import { useInvestmentProfileQuestionAnswers } from '../questions/useInvestmentProfileQuestionAnswers';

type Input = { totalNetWorth?: number; percentageInDigitalAssets?: number };

/**
 * The virtual-asset limit that these answers would lead to, for a customer who has one. An honest answer is always
 * taken, so a share that leaves no limit is not "too high" here.
 */
export function useExposureLimitOfAnswers({
  totalNetWorth,
  percentageInDigitalAssets,
}: Input): ExposureLimitValueProps | undefined {
  const { questionAnswerMap } = useInvestmentProfileQuestionAnswers();
  const hasVirtualAssets = useIsCustomerFeatureFlagEnabled('invest_crypto');
  const skip = !hasVirtualAssets || !questionAnswerMap[Q.MaximumLossPerYear];
  // The customer types a net worth digit by digit.
  const netWorth = useDebouncedValue(totalNetWorth);
  const share = useDebouncedValue(percentageInDigitalAssets);
  const { data, isLoading } = useExposureLimitPreview(
    { totalNetWorth: netWorth, percentageInDigitalAssets: share },
    { skip },
  );
  if (skip) return undefined;
  return {
    isInputTooHigh: false,
    isLoading: isLoading || netWorth !== totalNetWorth || share !== percentageInDigitalAssets,
    exposureLimitPreview: data?.exposureLimitUsd,
    remainingDigitalAssetPercentage: data?.percentage,
  };
}
