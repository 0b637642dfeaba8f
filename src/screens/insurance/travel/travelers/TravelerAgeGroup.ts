import { type DateValue, toHongKongTime } from '#/components/dates/hongKongTime';
import type { TranslationFunction } from '#/core/texts/useTranslation';
import './ageGroupTexts';

export const TravelerAgeGroup = { CHILD: 'CHILD', ADULT: 'ADULT', SENIOR: 'SENIOR' } as const;
export type TravelerAgeGroup = keyof typeof TravelerAgeGroup;

export const TravelIdType = { PASSPORT: 'PASSPORT', HKID: 'HKID' } as const;
export type TravelIdType = keyof typeof TravelIdType;

const TEEN_AGE = 12;
const ADULT_AGE = 18;
const SENIOR_AGE = 70;

/** Whole years from `date` to `day`. A birthday counts from the start of its day in Hong Kong. */
export function getYearsDiff(calendarDate: DateValue, date: DateValue): number {
  return toHongKongTime(calendarDate).startOf('day').diff(toHongKongTime(date).startOf('day'), 'year');
}

export function getCustomerAgeGroup(dateOfBirth: DateValue, onDate: DateValue): TravelerAgeGroup {
  const years = getYearsDiff(onDate, dateOfBirth);
  if (years < ADULT_AGE) return TravelerAgeGroup.CHILD;
  return years < SENIOR_AGE ? TravelerAgeGroup.ADULT : TravelerAgeGroup.SENIOR;
}

export function isTeen(dateOfBirth: DateValue, onDate: DateValue): boolean {
  const years = getYearsDiff(onDate, dateOfBirth);
  return years >= TEEN_AGE && years < ADULT_AGE;
}

const NAME_KEYS = {
  CHILD: 'insurance.travel.ageGroup.child',
  ADULT: 'insurance.travel.ageGroup.adult',
  SENIOR: 'insurance.travel.ageGroup.senior',
} as const;

export function getAgeGroupDisplayName({
  t,
  ageGroup,
}: {
  t: TranslationFunction;
  ageGroup: TravelerAgeGroup | undefined;
}) {
  const key = ageGroup && NAME_KEYS[ageGroup];
  return key && t(key);
}
