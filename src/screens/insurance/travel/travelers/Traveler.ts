import type { Day } from '#/components/dates/hongKongTime';
import { getFormattedHKIDDisplayValue } from '#/components/hkidInput/hkid';
import { uuid } from '#/platform/crypto/random';
import { getCustomerAgeGroup, type TravelerAgeGroup, TravelIdType } from './TravelerAgeGroup';

export const MAX_TRAVELERS = 10;

export type PersonalId = { idType: TravelIdType; idNumber: string };

/** One person on the policy. Somebody who is only counted so far has nothing but an age group. */
export type Traveler = {
  id: string;
  fullName?: string;
  dateOfBirth?: Day;
  ageGroup?: TravelerAgeGroup;
  personalId?: PersonalId;
  isKivAccountHolder?: boolean;
  /** The saved person that this traveller is. */
  companionId?: string;
};

export type NamedTraveler = Traveler & Required<Pick<Traveler, 'fullName' | 'dateOfBirth' | 'personalId'>>;

export const isNamed = (traveler: Traveler): traveler is NamedTraveler =>
  Boolean(traveler.fullName && traveler.dateOfBirth && traveler.personalId?.idNumber);

/** The number as it is shown and sent. */
export function formatIdNumber({ idType, idNumber }: PersonalId): string {
  return idType === TravelIdType.HKID ? getFormattedHKIDDisplayValue(idNumber) : idNumber;
}

export function isSameDocument(one: PersonalId | undefined, other: PersonalId | undefined): boolean {
  if (!one || !other || one.idType !== other.idType) return false;
  return formatIdNumber(one).toUpperCase() === formatIdNumber(other).toUpperCase();
}

/** A birthday before the trip can move somebody into the next group. */
export function withAgeGroupOn(day: Day, traveler: Traveler): Traveler {
  return traveler.dateOfBirth ? { ...traveler, ageGroup: getCustomerAgeGroup(traveler.dateOfBirth, day) } : traveler;
}

export const inAgeGroup = (travelers: readonly Traveler[], ageGroup: TravelerAgeGroup) =>
  travelers.filter((traveler) => traveler.ageGroup === ageGroup);

/** Updates the traveller of this id. Somebody new takes the place of an unnamed one of their age group, if there is one. */
export function placeTraveler(travelers: readonly Traveler[], traveler: Traveler): readonly Traveler[] {
  const place =
    travelers.find(({ id }) => id === traveler.id) ??
    travelers.find((other) => isNamed(traveler) && !isNamed(other) && other.ageGroup === traveler.ageGroup);
  if (place) return travelers.map((other) => (other === place ? traveler : other));
  return travelers.length < MAX_TRAVELERS ? [...travelers, traveler] : travelers;
}

/** Whom newly typed details are for. A full list has nobody but those who are only counted so far. */
export const findFreePlace = (travelers: readonly Traveler[]): Traveler | undefined =>
  travelers.length < MAX_TRAVELERS ? { id: uuid() } : travelers.find((traveler) => !isNamed(traveler));
