/*
 * Shows raw policies from the server as a titled module of divided rows, each drawn by Policy. The
 * list appears once at least one entry is present and has a planId; otherwise the module keeps its
 * title without rows. The index in each row's key keeps two entries with one policyId apart, as in
 * "P-0" and "P-1".
 */
import '../../common/productTexts';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { PolicyFilterType } from '#/domain/insurance/insuranceEnums';
import type { InsurancePolicyFieldsFragment } from '../../claims/claims.generated';
import { DividedList } from '../../policies/page/DividedList';
import { Policy } from '../rows/Policy';
import { InsuranceHubPlansContainer } from './InsuranceHubPlansContainer';

type Props = {
  title?: string;
  policies: readonly (InsurancePolicyFieldsFragment | null | undefined)[];
  showViewMore?: boolean;
  type?: PolicyFilterType;
};

export const openPolicyList = () => NavigationService.navigateWithParams(Routes.InsurancePolicyListScreen);

export function InsuranceHubPlans({ title, policies, showViewMore, type }: Props) {
  const t = useTranslation();
  // A missing type also takes the past-plans wording. An empty title falls back to this one too.
  const standardTitle = t(
    type === PolicyFilterType.Active ? 'insurance.common.activePlans' : 'insurance.common.pastPlans',
  );
  return (
    <InsuranceHubPlansContainer
      headerTitle={title || standardTitle}
      onMoreButtonPress={showViewMore ? openPolicyList : undefined}
    >
      {policies.some((policy) => policy && 'planId' in policy) && (
        <DividedList items={policies} keyOf={({ policyId }, index) => `${policyId}-${index}`}>
          {(policy) => <Policy policy={policy} />}
        </DividedList>
      )}
    </InsuranceHubPlansContainer>
  );
}
