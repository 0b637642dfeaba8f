import { createContext, type ReactNode, useState } from 'react';
import { uuid } from '#/platform/crypto/random';
import { useJourneyContext } from '../../common/useJourneyContext';
import { placeTraveler, type Traveler, withAgeGroupOn } from '../travelers/Traveler';
import { TravelerAgeGroup } from '../travelers/TravelerAgeGroup';
import { useDateRange } from './DateRangeSelectProvider';

export type Travelers = {
  travelerDetails: readonly Traveler[];
  /** Updates the traveller if the trip has their id already. */
  addTraveler: (traveler: Traveler) => void;
  removeTraveler: (id: string) => void;
};

const NumberOfTravelersContext = createContext<Travelers | undefined>(undefined);

/** One list serves the counters of the first step and the names of the second. */
export function NumberOfTravelersProvider({ children }: { children: ReactNode }) {
  const { firstDay } = useDateRange();
  const [entered, setEntered] = useState<readonly Traveler[]>(() => [{ id: uuid(), ageGroup: TravelerAgeGroup.ADULT }]);
  const aged = (traveler: Traveler) => withAgeGroupOn(firstDay, traveler);

  const travelers: Travelers = {
    travelerDetails: entered.map(aged),
    addTraveler: (traveler) => setEntered((latest) => placeTraveler(latest, aged(traveler))),
    removeTraveler: (id) => setEntered((latest) => latest.filter((traveler) => traveler.id !== id)),
  };
  return <NumberOfTravelersContext value={travelers}>{children}</NumberOfTravelersContext>;
}

export const useTravelers = () =>
  useJourneyContext(NumberOfTravelersContext, 'useTravelers', 'NumberOfTravelersProvider');
