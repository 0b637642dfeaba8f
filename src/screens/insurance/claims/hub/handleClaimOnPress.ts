import { navigateClaimUrlRedirectScreen } from '../navigateClaimUrlRedirectScreen';

type Claimable = { policyId?: string | null; productId: string; planId?: string };

export function claimOn({ policyId, productId, planId }: Claimable): void {
  if (policyId) navigateClaimUrlRedirectScreen(policyId, { source: 'ClaimsList', productId, planId });
}

type Options = { activePolicies: readonly Claimable[]; pastPolicies: readonly Claimable[]; handlePress: () => void };

/** With one policy there is nothing to choose. */
export function handleClaimOnPress({ activePolicies, pastPolicies, handlePress }: Options): void {
  const [first, second] = [...pastPolicies, ...activePolicies];
  if (second) handlePress();
  else if (first) claimOn(first);
}
