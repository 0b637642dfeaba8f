/*
 * Shares one visible-or-hidden state for the home policy confirmation drawer, so that the step
 * logic can open it without owning it. The provider holds the state and the hook hands it to
 * whatever renders below.
 */
import { createContext, type ReactNode } from 'react';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { useJourneyContext } from '../../common/useJourneyContext';

type ConfirmPolicyDrawer = {
  isConfirmHomePolicyVisible: boolean;
  showConfirmHomePolicy: () => void;
  hideConfirmHomePolicy: () => void;
  toggleConfirmHomePolicy: () => void;
};

/**
 * Outside the provider the value is `undefined`, which is how a missing provider can be told from
 * a hidden drawer.
 */
const DrawerContext = createContext<ConfirmPolicyDrawer | undefined>(undefined);

export function HomeInsuranceConfirmPolicyDrawerProvider({ children }: { children: ReactNode }) {
  const { isVisible, show, hide, toggle } = useIsVisible();
  const drawer = {
    isConfirmHomePolicyVisible: isVisible,
    showConfirmHomePolicy: show,
    hideConfirmHomePolicy: hide,
    toggleConfirmHomePolicy: toggle,
  };
  return <DrawerContext value={drawer}>{children}</DrawerContext>;
}

export const useHomeInsuranceConfirmPolicyDrawer = () =>
  useJourneyContext(DrawerContext, 'useHomeInsuranceConfirmPolicyDrawer', 'HomeInsuranceConfirmPolicyDrawerProvider');
