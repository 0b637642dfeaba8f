import type { Day } from '#/components/dates/hongKongTime';
import { uuid } from '#/platform/crypto/random';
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

/** In a place of their own on the trip, unless one is named: somebody else may be entered there later. */
export const toTraveler = ({ id: companionId, name, ...details }: Companion, id = uuid()): Traveler => ({
  ...details,
  id,
  companionId,
  fullName: name,
});

export const findOnTrip = (companion: Companion, travelers: readonly Traveler[]) =>
  travelers.find(
    ({ companionId, personalId }) => companionId === companion.id || isSameDocument(personalId, companion.personalId),
  );

/** Whom the entries stand for: the holder of that document, or whoever was in their place, with a new one. */
export const findEntered = ({ companionId, ...entered }: Traveler, companions: readonly Companion[]) =>
  companions.find(({ personalId }) => isSameDocument(personalId, entered.personalId)) ??
  companions.find(
    ({ id, name, dateOfBirth }) =>
      id === companionId &&
      dateOfBirth === entered.dateOfBirth &&
      name.toLowerCase() === entered.fullName?.toLowerCase(),
  );

/** What is saved under a document counts over what was typed with it. */
export function withSavedDetails(traveler: Traveler, companions: readonly Companion[]): Traveler {
  const saved = companions.find(({ personalId }) => isSameDocument(personalId, traveler.personalId));
  if (!saved) return traveler;
  const { id, name, dateOfBirth, ageGroup } = saved;
  return { ...traveler, companionId: id, fullName: name, dateOfBirth, ageGroup };
}
