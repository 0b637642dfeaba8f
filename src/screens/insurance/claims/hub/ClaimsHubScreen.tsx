import '../texts';
import { PageNote } from '#/components/groundPage/PageNote';
import { useQueryState } from '#/core/graphql/useQueryState';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { ClaimStatus } from '#/domain/insurance/insuranceEnums';
import { groupPolicies } from '../../policies/groupPolicies';
import { InsurancePage } from '../../policies/page/InsurancePage';
import {
  type InsuranceClaimFragment,
  type InsurancePolicyFieldsFragment,
  usePoliciesForClaimsQuery,
} from '../claims.generated';
import { ClaimSelectBottomSheet } from './ClaimSelectBottomSheet';
import { ClaimsModule } from './ClaimsModule';
import { EmptyActiveClaimsModule } from './EmptyActiveClaimsModule';
import { claimOn, handleClaimOnPress } from './handleClaimOnPress';
import { useClaimStatusesByMultiPolicyIds } from './useClaimStatusesByMultiPolicyIds';

const isDecided = ({ status }: InsuranceClaimFragment) => status === ClaimStatus.PAID || status === ClaimStatus.CLOSED;

const latestFirst = (a: InsuranceClaimFragment, b: InsuranceClaimFragment) =>
  (b.dateOfLoss ?? '').localeCompare(a.dateOfLoss ?? '');

export function ClaimsHubScreen() {
  const t = useTranslation();
  const sheet = useIsVisible();
  const policies = useQueryState(
    usePoliciesForClaimsQuery({ fetchPolicy: 'no-cache' }),
    (data) => data.customer?.bancassurancePolicies.policies ?? [],
  );
  const claims = useClaimStatusesByMultiPolicyIds({ policyIds: policies.data?.map(({ policyId }) => policyId) ?? [] });
  const { active, past } = groupPolicies(policies.data?.filter(({ isClaimable }) => isClaimable) ?? []);
  const candidates = [...active, ...past];

  const isReady = policies.data && !claims.loading && !claims.error;
  const query = {
    data: isReady ? [...(claims.data ?? [])].sort(latestFirst) : undefined,
    hasError: policies.hasError || claims.error,
    refetch: () => Promise.all([policies.refetch(), claims.refetch()]),
  };

  const makeClaim = () => handleClaimOnPress({ activePolicies: active, pastPolicies: past, handlePress: sheet.show });

  function choose(policy: InsurancePolicyFieldsFragment) {
    sheet.hide();
    claimOn(policy);
  }

  return (
    <InsurancePage title={t('insurance.claimsHub.title')} query={query}>
      {(all) => (
        <>
          {claims.isIncomplete && (
            <PageNote isVisible type="yellow" description={t('insurance.claimsHub.incomplete')} />
          )}
          {all.every(isDecided) ? (
            <EmptyActiveClaimsModule onPress={makeClaim} isDisabled={candidates.length === 0} />
          ) : (
            <>
              <ClaimsModule activeClaims={all.filter((claim) => !isDecided(claim))} />
              <Button
                label={t('insurance.common.makeClaim')}
                isDisabled={candidates.length === 0}
                onPress={makeClaim}
              />
            </>
          )}
          <ClaimsModule pastClaims={all.filter(isDecided)} />
          <ClaimSelectBottomSheet
            title={t('insurance.claimsHub.choosePolicy')}
            isVisible={sheet.isVisible}
            onDismiss={sheet.hide}
            policies={candidates}
            onSelect={choose}
          />
        </>
      )}
    </InsurancePage>
  );
}
