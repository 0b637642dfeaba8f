/*
 * Holds the choice between single-trip and annual cover in React state and shares it with the
 * components below. It starts as single and goes back to that when the provider is mounted anew.
 * The annual flag is worked out from the choice on each render, so the two can't disagree.
 */
import { createContext, type ReactNode, useState } from 'react';
import { TravelDurationType } from '#/domain/insurance/insuranceConstants';
import { useJourneyContext } from '../../common/useJourneyContext';

type TravelDuration = {
  travelDurationType: TravelDurationType;
  setTravelDurationType: (type: TravelDurationType) => void;
  isAnnualTravel: boolean;
};

const TravelDurationSelectContext = createContext<TravelDuration | undefined>(undefined);

export function TravelDurationTypeProvider({ children }: { children: ReactNode }) {
  const [travelDurationType, setTravelDurationType] = useState<TravelDurationType>(TravelDurationType.SINGLE);
  const isAnnualTravel = travelDurationType === TravelDurationType.ANNUAL;
  return (
    <TravelDurationSelectContext value={{ travelDurationType, setTravelDurationType, isAnnualTravel }}>
      {children}
    </TravelDurationSelectContext>
  );
}

export const useTravelDuration = () =>
  useJourneyContext(TravelDurationSelectContext, 'useTravelDuration', 'TravelDurationTypeProvider');
