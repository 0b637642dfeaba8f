/*
 * Decides which steps of the home insurance journey are answered and moves the customer from one
 * to the next. The answers come from the store, the order from the route map and the step in front
 * from the navigation state. After the last step the confirmation drawer opens instead of a new
 * screen. An effect also keeps the correspondence address equal to the home's while the customer
 * wants them the same.
 */
import { createContext, type ReactNode, useEffect } from 'react';
import { NavigationService, navigationRef } from '#/core/navigation/NavigationService';
import { useOwnFlow } from '#/core/state/flow/useOwnFlow';
import { useTypedSelector } from '#/core/state/hooks';
import { useJourneyContext } from '../../common/useJourneyContext';
import { lacksFloor } from '../address/lacksFloor';
import { useHomeInsuranceConfirmPolicyDrawer } from './HomeInsuranceConfirmPolicyDrawerProvider';
import { resetHomeInsurance } from './homeInsuranceSlice';
import { getCurrentStep, type HomeStep, useHandleHomeRouteMapOrder } from './homeSteps';
import { useQuoteSelectionCompleted } from './stepHooks';
import { useHomeInsuranceQuoteActions } from './useHomeInsuranceQuoteActions';

type Steps = {
  isAnswered: Record<HomeStep, boolean>;
  /** Does nothing for a step that is not in front, so a double tap skips none. */
  moveOnFrom: (step: HomeStep) => void;
};

const HomeInsuranceStepContext = createContext<Steps | undefined>(undefined);

export function HomeInsuranceStepProvider({ children }: { children: ReactNode }) {
  const isOwn = useOwnFlow('homeInsurance', resetHomeInsurance);
  const order = useHandleHomeRouteMapOrder();
  const { showConfirmHomePolicy } = useHomeInsuranceConfirmPolicyDrawer();
  const { setCorrespondenceAddress } = useHomeInsuranceQuoteActions();
  const answers = useTypedSelector((state) => state.homeInsurance);
  const { useSameAddress: isSameAddress, homeInsuredAddress } = answers;

  // Letters follow every change of the home's address.
  useEffect(() => {
    // A home address of `null` is copied too, which makes the correspondence step unanswered
    // again. Once the choice is switched off, the last copy stays until another address is set.
    if (isSameAddress) setCorrespondenceAddress({ correspondenceAddress: homeInsuredAddress });
  }, [isSameAddress, homeInsuredAddress, setCorrespondenceAddress]);

  const isAnswered = {
    HomeInsuranceProductDetailScreen: useQuoteSelectionCompleted(),
    HomeInsurancePolicyPeriodSelectionScreen: answers.startDate !== null,
    HomeInsurancePropertyAddressScreen:
      answers.buildingType !== null && homeInsuredAddress !== null && !lacksFloor(answers),
    HomeInsuranceCorrespondenceAddressScreen: answers.correspondenceAddress !== null,
  };

  function moveOnFrom(step: HomeStep) {
    // The navigation state is read at the moment of the call, not at render, so a stale callback
    // is still compared with the screen now in front.
    if (!isAnswered[step] || step !== getCurrentStep(navigationRef.getRootState())) return;
    const { next } = order[step];
    if (next) NavigationService.navigateWithParams(next);
    else showConfirmHomePolicy();
  }

  // This return comes after all the hooks, so their order stays the same whether or not the
  // children are shown.
  if (!isOwn) return null;
  return <HomeInsuranceStepContext value={{ isAnswered, moveOnFrom }}>{children}</HomeInsuranceStepContext>;
}

export const useHomeInsuranceStep = () =>
  useJourneyContext(HomeInsuranceStepContext, 'useHomeInsuranceStep', 'HomeInsuranceStepProvider');
