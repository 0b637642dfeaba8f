/*
 * Checks which explanation the drawer gives for three combinations of payment date and start of
 * cover. The clock is fixed because the drawer compares both with today.
 */
import { screen } from '@testing-library/react-native';
import { renderWithApp } from '#testing/renderWithApp';
import type { PolicyDetailsFragment } from '../policies.generated';
import { AnnualTravelInsuranceCancelPolicyDrawer } from './AnnualTravelInsuranceCancelPolicyDrawer';
import type { PolicyCancellation } from './usePolicyCancellation';

// The offset makes it 2 January 2027 in Hong Kong, whatever the zone of the machine.
beforeEach(() => jest.useFakeTimers({ now: new Date('2027-01-02T08:56+08:00') }));
afterEach(() => jest.useRealTimers());

/**
 * The cast hides missing fields, so one that the drawer begins to read must be added by hand.
 */
const cancellation = { isConfirming: true, submission: { isSubmitting: false } } as PolicyCancellation;

// The first premium falls due today, the edge of the comparison, and the last cover begins
// tomorrow.
test.each([
  ['to be taken this morning', '2026-01-02', '2027-01-02', /your cover ends today/],
  ['due in a year', '2026-01-02', '2028-01-02', /You stay covered/],
  ['paid for cover to come', '2027-01-03', '2028-01-03', /we refund the whole premium of 1,681\.68\sHKD/],
])('with a premium that is %s, a traveller reads what cancelling does', async (_, coverageStartDate, date, effect) => {
  const policy = {
    policyId: 'TR-3310-4172',
    productId: 'TRAVEL',
    planId: 'T5',
    coverageStartDate,
    coverageEndDate: '2028-01-01',
    isCancellable: true,
    refundWhenCancelled: 1681.68,
    nextPayment: { date, premium: 1681.68 },
  } as PolicyDetailsFragment;
  await renderWithApp(<AnnualTravelInsuranceCancelPolicyDrawer policy={policy} cancellation={cancellation} />);
  expect(screen.getByText(effect)).toBeVisible();
});
