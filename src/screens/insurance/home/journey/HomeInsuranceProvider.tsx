/*
 * Wraps the home insurance journey in its three shared contexts. The step provider has to stay
 * inside the drawer provider, because it reads that context to open the drawer after the last
 * step.
 */
import type { ReactNode } from 'react';
import { HomeInsuranceConfirmPolicyDrawerProvider } from './HomeInsuranceConfirmPolicyDrawerProvider';
import { HomeInsuranceScrollProvider } from './HomeInsuranceScrollProvider';
import { HomeInsuranceStepProvider } from './HomeInsuranceStepProvider';

export function HomeInsuranceProvider({ children }: { children: ReactNode }) {
  return (
    <HomeInsuranceScrollProvider>
      <HomeInsuranceConfirmPolicyDrawerProvider>
        <HomeInsuranceStepProvider>{children}</HomeInsuranceStepProvider>
      </HomeInsuranceConfirmPolicyDrawerProvider>
    </HomeInsuranceScrollProvider>
  );
}
