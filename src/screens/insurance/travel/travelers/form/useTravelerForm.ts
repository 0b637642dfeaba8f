import { useState } from 'react';
import type { Day } from '#/components/dates/hongKongTime';
import { useFreshOnOpening } from '#/components/hooks/useFreshOnOpening';
import { useTravelers } from '../../journey/NumberOfTravelersProvider';
import { isSameDocument, type PersonalId, type Traveler } from '../Traveler';
import { TravelIdType } from '../TravelerAgeGroup';
import { isValidDocument, isValidFullName } from '../travelerRules';
import { getOwnDetails, useTravelInsuranceAccountHolderData } from '../useTravelInsuranceAccountHolderData';

type Entries = { fullName: string; dateOfBirth?: Day; personalId: PersonalId; isSelf: boolean; shouldSave: boolean };

const NO_DOCUMENT: PersonalId = { idType: TravelIdType.HKID, idNumber: '' };

/** The entries for one traveller. The customer's own details lie over what was typed, which returns without them. */
export function useTravelerForm(isOpen: boolean, traveler: Traveler) {
  const { travelerDetails } = useTravelers();
  const own = getOwnDetails(useTravelInsuranceAccountHolderData().data);
  const isSelf = traveler.isKivAccountHolder === true;
  const known: Partial<Traveler> = isSelf ? {} : traveler;
  const stored: Entries = {
    fullName: known.fullName ?? '',
    dateOfBirth: known.dateOfBirth,
    personalId: known.personalId ?? NO_DOCUMENT,
    isSelf,
    shouldSave: false,
  };
  // Of somebody who isn't on the trip yet. Each "Add traveller" gives a new id, and only a place that is counted an age.
  const [draft, setDraft] = useState<{ place?: string; entries: Entries }>();
  const place = traveler.ageGroup && traveler.id;
  const isNew = !traveler.fullName;
  const [entries, setEntries] = useFreshOnOpening(
    isOpen,
    isNew && draft && draft.place === place ? draft.entries : stored,
  );

  const others = travelerDetails.filter(({ id }) => id !== traveler.id);
  const { fullName, dateOfBirth, personalId } = entries.isSelf && own ? own : entries;
  const isOnTripAlready = others.some((other) => isSameDocument(other.personalId, personalId));
  const isComplete = isValidFullName(fullName) && dateOfBirth && isValidDocument(personalId) && !isOnTripAlready;
  const result: Traveler = {
    ...traveler,
    fullName: fullName.trim(),
    dateOfBirth,
    personalId,
    isKivAccountHolder: entries.isSelf,
  };

  return {
    ...entries,
    fullName,
    dateOfBirth,
    personalId,
    isOnTripAlready,
    canBeSelf: own !== undefined && !others.some((other) => isSameDocument(other.personalId, own.personalId)),
    result: isComplete ? result : undefined,
    /** For when the sheet closes before everything is entered. The customer may be on the trip by another way by then. */
    keep: () => isNew && setDraft({ place, entries: { ...entries, isSelf: false } }),
    forget: () => setDraft(undefined),
    change: (changes: Partial<Entries>) => setEntries((latest) => ({ ...latest, ...changes })),
  };
}
