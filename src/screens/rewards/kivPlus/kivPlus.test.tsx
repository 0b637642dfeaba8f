/*
 * Covers the choice of a voucher, the rows of the lifestyle module, the figures of the reward
 * comparison and the message that is shared. The voucher tests call plain functions with built
 * data, while the others render components inside the app wrapper and look for what is on the
 * screen.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Linking, Share } from 'react-native';
import { KivPlusPlanType, VoucherStatus } from '#/core/graphql/schema.generated';
import { setCustomerFeatureFlags } from '#/core/state/appSlice';
import { CVP3RewardType } from '#/domain/rewards/programme/rewardRates';
import { findJustUsed, pickVoucher } from '#/screens/discover/posts/kivPlusVoucher/useKivPlusVoucherPost';
import { createTestStore } from '#testing/createTestStore';
import { renderWithApp } from '#testing/renderWithApp';
import { LifestyleBenefitModule } from './benefits/LifestyleBenefitModule';
import { RewardBenefitModule } from './benefits/RewardBenefitModule';
import { ShareKivScreen } from './ShareKivScreen';

/**
 * Builds a voucher that has not been redeemed; tests that need a redemption time put it over the
 * null.
 */
const voucher = (id: string, status: VoucherStatus) => ({
  __typename: 'LoyaltyVoucher' as const,
  id,
  status,
  qrCode: id,
  expiresAt: '2026-12-31T16:00:00Z',
  redeemedAt: null,
});
const { Assigned, Redeemed } = VoucherStatus;

// With none assigned, the first redeemed voucher is returned, and an empty list gives undefined.
// toBe checks that the very object from the list comes back and not a copy.
test('a voucher that can still be used comes before those that are used up', () => {
  const [a, b, c] = [voucher('a', Redeemed), voucher('b', Assigned), voucher('c', Assigned)];
  expect(pickVoucher([a, b, c])).toBe(b);
  expect(pickVoucher([a, voucher('d', Redeemed)])).toBe(a);
  expect(pickVoucher([])).toBeUndefined();
});

test('the voucher used last stays in sight for a while', () => {
  // redeemedAt stands after the spread, or the null from the builder would win.
  const used = (id: string, time: string) => ({ ...voucher(id, Redeemed), redeemedAt: `2026-03-10T${time}Z` });
  const vouchers = [used('a', '08:58:00'), used('b', '09:00:00'), voucher('c', Assigned)];
  const at = (time: string) => findJustUsed(vouchers, Date.parse(`2026-03-10T${time}Z`))?.id;
  // Voucher b was redeemed at 09:00:00. It is still found after 9 minutes and 59 seconds and gone
  // at exactly 10 minutes, so the end of the span is excluded. At 09:01:00 voucher a is only 3
  // minutes old, yet the later b is chosen.
  expect([at('09:01:00'), at('09:09:59'), at('09:10:00')]).toEqual(['b', 'b', undefined]);
});

// The columns after the name are the plan type, whether a voucher is held, whether the voucher
// flag is on, and the rows expected. The third case shows that a held voucher keeps its row with
// the flag off.
test.each([
  ['whoever has left the plan with a voucher', null, true, true, ['coffee']],
  ['whoever has left without one', null, false, true, []],
  ['a member who holds a voucher after the last was given', KivPlusPlanType.KivPlus, true, false, ['coffee', 'others']],
  ['a member who holds none by then', KivPlusPlanType.KivPlus, false, false, ['others']],
])('%s reaches what is theirs', async (_case, planType, holdsVoucher, givesVouchers, reached) => {
  // A new store for each case keeps one case's flag from reaching the next.
  const store = createTestStore();
  store.dispatch(setCustomerFeatureFlags({ kiv_plus_voucher: { enabled: givesVouchers } }));
  await renderWithApp(<LifestyleBenefitModule planType={planType} holdsVoucher={holdsVoucher} />, { store });
  const rows = { coffee: /Coffee on us/, others: /Better deposit rates/ };
  // queryByRole gives null for a missing row where getByRole would throw, so absence can be part
  // of the result. The order of the entries in rows is also the order expected in the last column.
  const buttons = Object.entries(rows).filter(([, name]) => screen.queryByRole('button', { name }));
  expect(buttons.map(([row]) => row)).toEqual(reached);
});

// Miles of 1,500 give 3,000 with the plan and 18,000 more in a year, and the cashback of 12 must
// not appear. In the last case the miles fall back to 0, so no figures are expected.
test.each([
  ['cashback', { cashBackEarned: 1234.1, zephyrEarned: 0 }, ['1,234.1 HKD', '2,468.2 HKD', ' 14,809.2 HKD']],
  [
    'miles',
    { rewardType: CVP3RewardType.Zephyr, cashBackEarned: 12, zephyrEarned: 1500 },
    ['1,500', '3,000', '18,000'],
  ],
  ['miles that were never earned', { rewardType: CVP3RewardType.Zephyr, cashBackEarned: 12 }, []],
])('last month beside the plan, for %s', async (_case, earned, figures) => {
  await renderWithApp(
    <RewardBenefitModule title="Twice as much" isLoading={false} hasError={false} refetch={jest.fn()} {...earned} />,
  );
  for (const figure of figures) expect(screen.getByText(figure)).toBeOnTheScreen();
  // The loop above checks nothing when the list is empty, so this line carries the last case:
  // without figures there must be no badge.
  expect(screen.queryAllByText('2X')).toHaveLength(figures.length ? 1 : 0);
});

test('a friend is told where to find the bank', async () => {
  // Both platform calls are replaced, so the test needs no installed app and opens no share sheet.
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(false);
  const share = jest.spyOn(Share, 'share').mockResolvedValue({ action: 'sharedAction', activityType: undefined });
  await renderWithApp(<ShareKivScreen />);
  await fireEvent.press(screen.getByRole('button', { name: 'Share Kiv' }));
  // Sharing may start some time after the press, hence the wait. The pattern wants a space and
  // then an https address with a bare host at the very end of the message.
  await waitFor(() => expect(share).toHaveBeenCalledWith({ message: expect.stringMatching(/ https:\/\/[\w.-]+$/) }));
});
