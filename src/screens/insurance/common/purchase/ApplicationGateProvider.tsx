/*
 * Creates one application gate for a product and shares it with the pages below, so they act on
 * the same obstacle and one pair of alerts serves them all.
 */
import { createContext, type ReactNode } from 'react';
import type { InsuranceProduct } from '#/domain/insurance/insuranceConstants';
import { useJourneyContext } from '../useJourneyContext';
import { ApplicationGateModals } from './ApplicationGateModals';
import { type ApplicationGate, useApplicationGate } from './useApplicationGate';

/**
 * The undefined default lets a reader tell a missing provider from a real gate.
 */
const GateContext = createContext<ApplicationGate | undefined>(undefined);

/** For an application of several pages. Its alerts lie above whichever is in front. */
export function ApplicationGateProvider({ productId, children }: { productId: InsuranceProduct; children: ReactNode }) {
  const gate = useApplicationGate(productId);
  return (
    <GateContext value={gate}>
      {children}
      <ApplicationGateModals gate={gate} />
    </GateContext>
  );
}

/**
 * The two names passed along identify this hook and the provider it needs.
 */
export const useJourneyGate = () => useJourneyContext(GateContext, 'useJourneyGate', 'ApplicationGateProvider');
