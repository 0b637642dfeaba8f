import { createContext, type ReactNode, useState } from 'react';
import { useJourneyContext } from '../../common/useJourneyContext';
import { TravelRegions } from '../region/TravelRegions';

export type RegionChoice = {
  /** The larger one until the customer has chosen. */
  region: TravelRegions;
  /** Whoever travels further than a region that was chosen for them isn't covered, so there is no price before. */
  isRegionChosen: boolean;
  setRegion: (region: TravelRegions) => void;
};

const RegionSelectContext = createContext<RegionChoice | undefined>(undefined);

export function RegionSelectProvider({ children }: { children: ReactNode }) {
  const [chosen, setRegion] = useState<TravelRegions>();
  const choice = { region: chosen ?? TravelRegions.WORLDWIDE, isRegionChosen: chosen !== undefined, setRegion };
  return <RegionSelectContext value={choice}>{children}</RegionSelectContext>;
}

export const useRegion = () => useJourneyContext(RegionSelectContext, 'useRegion', 'RegionSelectProvider');
