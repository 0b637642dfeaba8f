/*
 * Checks in which logins the referral pill is due, by running the real hook against a test store.
 * A helper sets the pattern and flag, steps the login count from 0 to 20 and collects the counts
 * for which the hook says yes.
 */
import { act } from '@testing-library/react-native';
import { setAppStrings, setCustomerFeatureFlags } from '#/core/state/appSlice';
import { setLoginCounts, setMgmPillAnimationShown } from '#/domain/content/marketing/marketingSlice';
import { createTestStore } from '#testing/createTestStore';
import { renderHookWithApp } from '#testing/renderWithApp';
import { useShouldShowMGMAnimation } from './useShouldShowMGMAnimation';

const KEY = 'dashboard.referral.pill.logins';
const LOGINS = Array.from({ length: 21 }, (_, count) => count);

async function loginsWithAnimation(pattern: string, { isOn = true, wasShown = false } = {}) {
  const store = createTestStore();
  // Both languages get the same pattern, so the result does not depend on the language in use.
  store.dispatch(setAppStrings({ [KEY]: { 'en-US': pattern, 'zh-Hant': pattern } }));
  store.dispatch(setCustomerFeatureFlags({ mgm_dashboard_pill: { enabled: isOn } }));
  if (wasShown) store.dispatch(setMgmPillAnimationShown());
  const { result } = await renderHookWithApp(() => useShouldShowMGMAnimation(KEY, 'mgm_dashboard_pill'), { store });
  const shown: number[] = [];
  for (const mgmAnimatedPill of LOGINS) {
    // Awaiting act lets the hook render with the new count before its result is read.
    await act(() => store.dispatch(setLoginCounts({ mgmAnimatedPill })));
    if (result.current) shown.push(mgmAnimatedPill);
  }
  return shown;
}

// With "3/5", login 8 counts because 8 - 3 is a multiple of 5. With "0/5", login 5 is left out
// because the count must exceed 5. A missing or unreadable number becomes NaN, which fails each
// comparison.
it.each([
  ['3/5', [1, 2, 3, 8, 13, 18]],
  [' 0/5 ', [10, 15, 20]],
  ['3', []],
  ['3/0', []],
  ['some/5', []],
  ['', []],
])('with the pattern "%s" the referral pill moves in logins %j', async (pattern, logins) => {
  expect(await loginsWithAnimation(pattern)).toEqual(logins);
});

it('never moves with its flag off, or twice in one login', async () => {
  expect(await loginsWithAnimation('3/5', { isOn: false })).toEqual([]);
  expect(await loginsWithAnimation('3/5', { wasShown: true })).toEqual([]);
});
