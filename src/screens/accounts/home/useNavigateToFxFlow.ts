import { navigateToNewFxFlowDefault, replaceWithNewFxFlowDefault } from '#/screens/foreignExchange/exchange/newFxFlow';

export function useNavigateToFxFlow() {
  return { navigateToFxFlow: navigateToNewFxFlowDefault, replaceWithFxFlow: replaceWithNewFxFlowDefault };
}
