import { useHongKongToday } from '#/components/dates/useHongKongToday';
import { useTranslation } from '#/core/texts/useTranslation';
import type { KRVDrawerProps } from '#/designKit/drawer/KRVDrawer';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { InsurancePolicyPill } from '../../hub/rows/InsurancePolicyPill';
import { PolicyRowContainer } from '../../hub/rows/PolicyRowContainer';
import { ProductLines } from '../../hub/rows/ProductLines';
import { policiesResponseToPolicyListItemProps } from '../../hub/rows/policiesResponseToPolicyListItemProps';
import { DividedList } from '../../policies/page/DividedList';
import { drawerStyles } from '../../policies/page/drawerStyles';
import type { InsurancePolicyFieldsFragment } from '../claims.generated';

/** Whoever has moved may hold a policy for either home. */
type Policy = InsurancePolicyFieldsFragment & { home?: { address: string } | null };

function ClaimHubPolicy({ policy, onPress }: { policy: Policy; onPress: (policy: Policy) => void }) {
  const t = useTranslation();
  const today = useHongKongToday();
  const { icon, title, period } = policiesResponseToPolicyListItemProps(policy, t, today);
  return (
    <PolicyRowContainer handleOnPress={() => onPress(policy)}>
      <ProductLines icon={icon} title={title} lines={[policy.policyId, policy.home?.address, period]} />
      <InsurancePolicyPill {...policy} />
    </PolicyRowContainer>
  );
}

type Props = KRVDrawerProps & { policies: readonly Policy[]; onSelect: (policy: Policy) => void };

export function ClaimSelectBottomSheet({ policies, onSelect, ...drawer }: Props) {
  return (
    <ScrollViewDrawer contentContainerStyle={drawerStyles.body} {...drawer}>
      <DividedList items={policies} keyOf={({ policyId }, index) => `${policyId}-${index}`}>
        {(policy) => <ClaimHubPolicy policy={policy} onPress={onSelect} />}
      </DividedList>
    </ScrollViewDrawer>
  );
}
