/*
 * Checks how the duration type and the renewal flag together decide the plan code and whether the
 * cover renews.
 */
import { Plan } from '#/domain/insurance/insuranceConstants';
import { formatQueryValues } from './formatQueryValues';

test.each([
  // annual, renewal switched on, plan code, renews
  [true, true, 'T5', true],
  [true, false, 'T5', false],
  [false, true, 'T2', false],
])('annual %s with renewal %s is plan %s, which renews: %s', (isAnnualTravel, renewal, planId, isAutoRenew) => {
  // The dates are left out on purpose of each case, which shows that missing ones become empty
  // strings.
  const trip = { planId: Plan.B2, travelRegion: 'ASIA', travelInsuredPersons: [], addOnIds: [] } as const;
  const values = { ...trip, isAnnualTravel, isAnnualTravelAutoRenewalEnabled: renewal };
  expect(formatQueryValues(values)).toMatchObject({ planId, isAutoRenew, effectiveDate: '', expiryDate: '' });
});
