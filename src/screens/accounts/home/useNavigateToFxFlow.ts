/*
 * Offers the default FX flow in two variants, one navigating and one replacing.
 */
import { navigateToNewFxFlowDefault, replaceWithNewFxFlowDefault } from '#/domain/fx/exchange/newFxFlow';

export function useNavigateToFxFlow() {
  return { navigateToFxFlow: navigateToNewFxFlowDefault, replaceWithFxFlow: replaceWithNewFxFlowDefault };
}
