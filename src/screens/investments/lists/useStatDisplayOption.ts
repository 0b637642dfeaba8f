import { useState } from 'react';
import { StatDisplayOption } from './rows/statDisplay';

/** Which figure the rows of a page show. All its lists change together. */
export function useStatDisplayOption() {
  const [selectedStat, setSelectedStat] = useState<StatDisplayOption>(StatDisplayOption.PERCENTAGE_CHANGE);
  return { selectedStat, setSelectedStat };
}
