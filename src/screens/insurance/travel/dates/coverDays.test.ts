import { moveOutOfThePast } from './coverDays';

test.each([
  ['a trip', '2027-03-04', '2027-03-09', { from: '2027-03-05', to: '2027-03-09' }],
  ['a trip of one day', '2027-03-04', '2027-03-04', {}],
  ['a year', '2027-03-04', '2028-03-03', { from: '2027-03-05', to: '2028-03-04' }],
  ['a trip to come', '2027-03-06', '2027-03-09', { from: '2027-03-06', to: '2027-03-09' }],
] as const)('after midnight %s that was to begin on %s begins today at the earliest', (_, from, to, range) => {
  expect(moveOutOfThePast({ from, to }, '2027-03-05')).toEqual(range);
});
