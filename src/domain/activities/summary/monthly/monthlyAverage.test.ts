/*
 * Checks monthlyAverage against a table of cases, passing in today so that the clock plays no
 * part.
 */
import { monthlyAverage } from './monthlyAverage';

const months = [
  { date: '2027-01-01', value: 10 },
  { date: '2026-12-01', value: 300 },
  { date: '2026-11-01', value: 600 },
  { date: '2026-10-01', value: 0 },
];

// In the second case October precedes the joining month and January is under way, which leaves
// (300 + 600) / 2 = 450.
it.each([
  ['the month under way is not counted as a whole one', months, null, '2027-01-01', 300],
  ['the months before the customer joined are left out', months, '2026-11-20', '2027-01-31', 450],
  ['the first month of all counts as far as it has come', months, '2027-01-01', '2027-01-20', 10],
  ['a range that has ended counts in full', months.slice(1), null, '2027-02-01', 300],
  ['no months give nothing', [], null, '2027-01-01', 0],
])('%s', (_, given, joinedOn, today, average) => {
  expect(monthlyAverage(given, joinedOn, today)).toBe(average);
});
