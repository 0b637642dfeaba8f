import { shiftDay } from '#/components/datePicker/calendarDays';
import type { Day } from '#/components/dates/hongKongTime';
import { isValidHKID } from '#/components/hkidInput/hkid';
import { inAgeGroup, isNamed, isSameDocument, type PersonalId, type Traveler } from './Traveler';
import { getYearsDiff, isTeen, TravelerAgeGroup, TravelIdType } from './TravelerAgeGroup';

export const MAX_ANNUAL_AGE = 70;
export const MAX_NAME_LENGTH = 50;
export const MAX_PASSPORT_LENGTH = 15;

const NAME_CHARACTERS = /^([A-Za-z][A-Za-z ,.'’-]*)?$/;
const PASSPORT_NUMBER = /^[A-Za-z\d]{6,15}$/;

/** In Latin letters, as on a travel document. */
export const hasOnlyNameCharacters = (name: string) => NAME_CHARACTERS.test(name.trim());

export const isValidFullName = (name: string) => name.trim().length > 1 && hasOnlyNameCharacters(name);

export const isValidDocument = ({ idType, idNumber }: PersonalId) =>
  idType === TravelIdType.HKID ? isValidHKID(idNumber) : PASSPORT_NUMBER.test(idNumber);

/** For annual cover. */
export function isTravelerTooOld({ dateOfBirth }: Traveler, onDay: Day): boolean {
  return dateOfBirth !== undefined && getYearsDiff(onDay, dateOfBirth) > MAX_ANNUAL_AGE;
}

/** Annual cover ends with the term in which somebody gets too old for the next one. */
export const canRenewAfter = (travelers: readonly Traveler[], lastDay: Day) =>
  !travelers.some((traveler) => isTravelerTooOld(traveler, shiftDay(lastDay, 1, 'day')));

export type PartyProblem = 'nobody' | 'tooOld' | 'childAlone' | 'twice';

/** Why the insurer would not cover these people together, as far as their details are known. */
export function findPartyProblem(
  travelers: readonly Traveler[],
  { firstDay, isAnnualTravel }: { firstDay: Day; isAnnualTravel: boolean },
): PartyProblem | undefined {
  if (travelers.length === 0) return 'nobody';
  if (isAnnualTravel && travelers.some((traveler) => isTravelerTooOld(traveler, firstDay))) return 'tooOld';

  const named = travelers.filter(isNamed);
  const areAllChildren = inAgeGroup(travelers, TravelerAgeGroup.CHILD).length === travelers.length;
  if (areAllChildren && named.some(({ dateOfBirth }) => !isTeen(dateOfBirth, firstDay))) return 'childAlone';

  const standsTwice = (traveler: Traveler) =>
    named.some((other) => other !== traveler && isSameDocument(other.personalId, traveler.personalId));
  return named.some(standsTwice) ? 'twice' : undefined;
}
