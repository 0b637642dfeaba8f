import { useJoinedNames } from '#/core/texts/useJoinedNames';
import { useTravelAddOns } from '../journey/TravelInsuranceAddOnProvider';

/** As one text, which is empty when there are none. */
export function useAddOnNames(ids: readonly string[]): string {
  const { offers } = useTravelAddOns();
  const join = useJoinedNames();
  return join(offers.filter(({ addOnId }) => ids.includes(addOnId)).map(({ name }) => name));
}
