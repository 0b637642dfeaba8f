/*
 * Draws a converted policy as a pressable row, with product, plan and period on the left and the
 * status pill on the right; pressing it opens the details. ProductLines skips an empty plan name,
 * so no blank line appears.
 */
import { navigateToPolicyDetails } from '../../policies/navigateToPolicyDetails';
import { InsurancePolicyPill } from './InsurancePolicyPill';
import { PolicyRowContainer } from './PolicyRowContainer';
import { ProductLines } from './ProductLines';
import type { PolicyListItem } from './policiesResponseToPolicyListItemProps';

export function PolicyListItemV2(item: PolicyListItem) {
  const { icon, title, planName, period, policyStatus, coverageStartDate } = item;
  return (
    <PolicyRowContainer handleOnPress={() => navigateToPolicyDetails(item)}>
      <ProductLines icon={icon} title={title} lines={[planName, period]} />
      <InsurancePolicyPill policyStatus={policyStatus} coverageStartDate={coverageStartDate} />
    </PolicyRowContainer>
  );
}
