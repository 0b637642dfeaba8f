import assert from 'node:assert/strict';
import { test } from 'node:test';
import { namesOnCard } from './nameOnCard.ts';

const CASES: [firstName: string, lastName: string, surnameFirst: string, givenNameFirst: string][] = [
  ['Ada  Mei ', ' Chan', 'CHAN ADA MEI', 'ADA MEI CHAN'],
  ['Maximilian Bartholomew', 'Featherstone', 'FEATHERSTONE MAXIMILIAN B', 'MAXIMILIAN B FEATHERSTONE'],
  // As many letters as fit.
  ['Maximilian Bo', 'Featherstone', 'FEATHERSTONE MAXIMILIAN BO', 'MAXIMILIAN BO FEATHERSTONE'],
  ['', 'Suryani', 'SURYANI', 'SURYANI'],
];

for (const [firstName, lastName, surnameFirst, givenNameFirst] of CASES) {
  test(`"${firstName}" "${lastName}" is printed as ${surnameFirst}`, () => {
    assert.deepEqual(namesOnCard({ firstName, lastName }), { surnameFirst, givenNameFirst });
  });
}
