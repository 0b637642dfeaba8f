/*
 * Checks that the end of cover follows from its start, and that a logout clears the home insurance
 * answers. The dates include a leap day at either end: cover from 2028-02-29 ends on 2029-02-27.
 */
import { resetStateAfterLogout } from '#/core/state/actionHelpers';
import { createTestStore } from '#testing/createTestStore';
import {
  homeInsuranceInitialState,
  homeInsuranceReducer,
  setHomeInsuredAddress,
  setStartAndEndDate,
} from './homeInsuranceSlice';

test.each([
  ['2026-12-31', '2027-12-30'],
  ['2027-03-01', '2028-02-29'],
  ['2028-02-29', '2029-02-27'],
  [null, null],
])('cover from %s ends on %s', (startDate, endDate) => {
  // The old end date makes the `null` case count: clearing the start must also clear it.
  const before = { ...homeInsuranceInitialState, endDate: '2020-01-01' };
  expect(homeInsuranceReducer(before, setStartAndEndDate({ startDate }))).toMatchObject({ startDate, endDate });
});

test('the next customer finds no address', () => {
  const store = createTestStore();
  const address = { flat: 'C', floor: '9', address: 'Lotus Building', district: '', region: '', countryCodeISO2: 'HK' };
  store.dispatch(setHomeInsuredAddress({ homeInsuredAddress: address }));
  // Shows that the address was really stored, so the reset below has something to remove.
  expect(store.getState().homeInsurance.homeInsuredAddress).toEqual(address);
  store.dispatch(resetStateAfterLogout());
  expect(store.getState().homeInsurance).toEqual(homeInsuranceInitialState);
});
