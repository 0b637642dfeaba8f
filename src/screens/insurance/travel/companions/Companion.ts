import type { Day } from '#/components/dates/hongKongTime';
import { isSameDocument, type PersonalId, type Traveler } from '../travelers/Traveler';
import type { TravelerAgeGroup } from '../travelers/TravelerAgeGroup';

/** A person whom the customer has saved for later trips. */
export type Companion = {
  id: string;
  name: string;
  dateOfBirth: Day;
  ageGroup: TravelerAgeGroup;
  personalId: PersonalId;
};

export const toTraveler = ({ id, name, ...details }: Companion): Traveler => ({
  ...details,
  id,
  companionId: id,
  fullName: name,
});

export const findOnTrip = (companion: Companion, travelers: readonly Traveler[]) =>
  travelers.find(
    ({ companionId, personalId }) => companionId === companion.id || isSameDocument(personalId, companion.personalId),
  );

/** What is saved under a document counts over what was typed with it. */
export function withSavedDetails(traveler: Traveler, companions: readonly Companion[]): Traveler {
  const saved = companions.find(({ personalId }) => isSameDocument(personalId, traveler.personalId));
  if (!saved) return traveler;
  const { id, name, dateOfBirth, ageGroup } = saved;
  return { ...traveler, companionId: id, fullName: name, dateOfBirth, ageGroup };
}
