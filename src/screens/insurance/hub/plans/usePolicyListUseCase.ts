import { useHongKongToday } from '#/components/dates/useHongKongToday';
import { isDefined } from '#/components/strings/isDefined';
import { useTranslation } from '#/core/texts/useTranslation';
import { InsuranceProductType } from '#/domain/insurance/insuranceEnums';
import { usePolicies } from '../../policies/policyQueries';
import { policiesResponseToPolicyListItemProps } from '../rows/policiesResponseToPolicyListItemProps';

type Options = { isHomeInsuranceEnabled: boolean; isLifeInsuranceEnabled: boolean };

export function usePolicyListUseCase({ isHomeInsuranceEnabled, isLifeInsuranceEnabled }: Options) {
  const t = useTranslation();
  const today = useHongKongToday();
  const { data = [], isLoading, hasError, refetch } = usePolicies();
  const policies = data
    .filter(isDefined)
    .map((policy) => policiesResponseToPolicyListItemProps(policy, t, today))
    .filter(({ productType }) => productType !== InsuranceProductType.Home || isHomeInsuranceEnabled)
    .filter(({ productType }) => productType !== InsuranceProductType.Life || isLifeInsuranceEnabled);

  return { policies, policiesResponseIsLoading: isLoading, policiesHaveError: hasError, refetchPolicies: refetch };
}
