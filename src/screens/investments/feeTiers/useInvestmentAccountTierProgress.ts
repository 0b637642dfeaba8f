import { useQueryState } from '#/core/graphql/useQueryState';
import { useInvestmentAccountTierProgressQuery } from './feeTiers.generated';

export const useInvestmentAccountTierProgress = () =>
  useQueryState(useInvestmentAccountTierProgressQuery(), (data) => data.getInvestmentAccountTierProgress);
