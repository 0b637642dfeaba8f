import { type Companion, findEntered, withSavedDetails } from '../companions/Companion';
import { useSaveTravelerDetails } from '../companions/useCompanions';
import { useTravelers } from '../journey/NumberOfTravelersProvider';
import { isNamed, type Traveler } from './Traveler';

/** What follows the traveller drawer's button. A failed save rejects, and leaves the trip as it was. */
export function useSubmitTraveler(companions: readonly Companion[], isEditingCompanion: boolean) {
  const { travelerDetails, addTraveler } = useTravelers();
  const saveTravelerDetails = useSaveTravelerDetails();

  return async function onSubmitTravelerDetailsDrawer(submitted: Traveler, shouldSave: boolean) {
    if (isEditingCompanion) {
      await saveTravelerDetails(submitted);
      if (travelerDetails.some(({ id }) => id === submitted.id)) addTraveler(submitted);
      return;
    }

    // With somebody else in its place, the row no longer stands for the person who was saved.
    const traveler = { ...submitted, companionId: findEntered(submitted, companions)?.id };
    if (shouldSave) {
      // The list is from before the save, so it must not overwrite what was just corrected.
      addTraveler({ ...traveler, companionId: await saveTravelerDetails(traveler) });
      return;
    }
    // Whoever changes a traveller who is on the trip already means what they type.
    const isCorrection = travelerDetails.some((known) => known.id === submitted.id && isNamed(known));
    const isTyped = isCorrection || traveler.isKivAccountHolder;
    addTraveler(isTyped ? traveler : withSavedDetails(traveler, companions));
  };
}
