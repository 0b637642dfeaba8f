/*
 * Runs the hook against a local bank and checks which GraphQL operations a set of flags sends, and
 * that a second visit shows a different banner. Each test binds its own store and sets the flags
 * before the hook mounts.
 */
import { waitFor } from '@testing-library/react-native';
import { setCustomerFeatureFlags } from '#/core/state/appSlice';
import { bindAs } from '#testing/bindAs';
import { withLocalBank } from '#testing/localBank';
import { renderHookWithApp } from '#testing/renderWithApp';
import { usePromotionBanner } from './usePromotionBanner';

const bank = withLocalBank();

/**
 * Unmounts as soon as a banner has an id, so that a second call with the same store is a fresh
 * mount.
 */
async function visitHome(store: Awaited<ReturnType<typeof bindAs>>) {
  const { result, unmount } = await renderHookWithApp(() => usePromotionBanner(), { store });
  await waitFor(() => expect(result.current.banner?.id).toBeTruthy());
  await unmount();
  return result.current.banner?.id;
}

test.each([
  [[], ['GetCustomerRecommendationSegment', 'GetPromotionBannerWithSegment']],
  [['splash_and_hero_banner_use_personalized_api'], ['GetCustomerExperience', 'GetPromotionBannerWithSlugs']],
  [['unify_cross_sell_banners', 'splash_and_hero_banner_use_personalized_api'], ['CrossSellBanners']],
])('with the flags %j, only one source is asked', async (names, operations) => {
  const store = await bindAs(bank, 'ada');
  store.dispatch(setCustomerFeatureFlags(Object.fromEntries(names.map((name) => [name, { enabled: true }]))));
  // Spied on and cleared after the binding, so that only the requests of the visit are counted.
  const fetch = jest.spyOn(globalThis, 'fetch').mockClear();
  await visitHome(store);

  // A request without an operation name yields undefined, which `flatMap` keeps, so it would fail
  // the comparison too.
  const sent = fetch.mock.calls.flatMap(([, request]) => /"operationName":"(\w+)"/.exec(String(request?.body))?.[1]);
  expect(sent).toEqual(operations);
});

test('the next visit brings another banner', async () => {
  const store = await bindAs(bank, 'ada');
  store.dispatch(setCustomerFeatureFlags({}));
  // The left visit has finished and unmounted before the right one starts.
  expect(await visitHome(store)).not.toBe(await visitHome(store));
});
