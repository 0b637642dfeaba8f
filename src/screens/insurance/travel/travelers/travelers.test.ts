import { type Companion, toTraveler } from '../companions/Companion';
import { findFreePlace, MAX_TRAVELERS, placeTraveler, type Traveler, withAgeGroupOn } from './Traveler';
import { getCustomerAgeGroup, isTeen } from './TravelerAgeGroup';
import { canRenewAfter, findPartyProblem } from './travelerRules';

const FIRST_DAY = '2027-03-15';
const born = (dateOfBirth: string, idNumber = dateOfBirth): Traveler =>
  withAgeGroupOn(FIRST_DAY, {
    id: dateOfBirth,
    fullName: 'Sam Lee',
    dateOfBirth,
    personalId: { idType: 'HKID', idNumber },
  });

test.each([
  ['2015-03-16', 'CHILD', false],
  ['2015-03-15', 'CHILD', true],
  ['2009-03-16', 'CHILD', true],
  ['2009-03-15', 'ADULT', false],
  ['1957-03-16', 'ADULT', false],
  ['1957-03-15', 'SENIOR', false],
])('born on %s is a %s from the first minute of the day in Hong Kong', (dateOfBirth, ageGroup, teen) => {
  const midnight = new Date('2027-03-14T16:00:00Z');
  expect([getCustomerAgeGroup(dateOfBirth, midnight), isTeen(dateOfBirth, midnight)]).toEqual([ageGroup, teen]);
});

test.each([
  ['nobody', [], false, 'nobody'],
  ['70 for a year', [born('1956-03-16')], true, undefined],
  ['71 for a year', [born('1956-03-15')], true, 'tooOld'],
  ['71 for a trip', [born('1956-03-15')], false, undefined],
  ['a teenager alone', [born('2015-03-15')], false, undefined],
  ['a child with a teenager', [born('2015-03-16'), born('2011-01-01')], false, 'childAlone'],
  ['one card in two spellings', [born('1990-01-01', 'A1234563'), born('1991-01-01', 'A123456(3)')], false, 'twice'],
])('a party of %s', (_, travelers, isAnnualTravel, problem) => {
  expect(findPartyProblem(travelers, { firstDay: FIRST_DAY, isAnnualTravel })).toBe(problem);
});

test.each([
  ['1957-03-16', true],
  ['1957-03-15', false],
])('a year of cover for somebody born on %s renews: %s', (dateOfBirth, renews) => {
  expect(canRenewAfter([born('1990-01-01'), born(dateOfBirth)], '2028-03-14')).toBe(renews);
});

test('a saved traveller joins whoever was entered in the place that they had before', () => {
  const saved: Companion = {
    id: 'saved',
    name: 'Marcus Lam',
    dateOfBirth: '1988-04-19',
    ageGroup: 'ADULT',
    personalId: { idType: 'HKID', idNumber: 'Z683365(A)' },
  };
  const other = { ...born('1990-01-01'), id: toTraveler(saved).id };
  expect(placeTraveler([other], toTraveler(saved))).toMatchObject([
    { fullName: 'Sam Lee' },
    { fullName: 'Marcus Lam' },
  ]);
});

test('a named traveller takes a counted place of their own group, and a full list takes nobody else', () => {
  const counted: Traveler[] = Array.from({ length: MAX_TRAVELERS }, (_, id) => ({ id: `${id}`, ageGroup: 'ADULT' }));
  const adult = born('1990-01-01');
  expect(placeTraveler(counted, adult)).toEqual([adult, ...counted.slice(1)]);
  expect(placeTraveler(counted, born('2020-01-01'))).toEqual(counted);
  expect(findFreePlace([adult, ...counted.slice(1)])).toBe(counted[1]);
  expect(findFreePlace(counted.map(() => adult))).toBeUndefined();
});
