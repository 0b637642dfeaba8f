import { createContext, type ReactNode, useState } from 'react';
import { useJourneyContext } from '../../common/useJourneyContext';
import { TravelRegions } from '../region/TravelRegions';

export type RegionChoice = { region: TravelRegions; setRegion: (region: TravelRegions) => void };

const RegionSelectContext = createContext<RegionChoice | undefined>(undefined);

export function RegionSelectProvider({ children }: { children: ReactNode }) {
  const [region, setRegion] = useState<TravelRegions>(TravelRegions.ASIA);
  return <RegionSelectContext value={{ region, setRegion }}>{children}</RegionSelectContext>;
}

export const useRegion = () => useJourneyContext(RegionSelectContext, 'useRegion', 'RegionSelectProvider');
