import { waitFor } from '@testing-library/react-native';
import { setCustomerFeatureFlags } from '#/core/state/appSlice';
import { bindAs } from '#testing/bindAs';
import { withLocalBank } from '#testing/localBank';
import { renderHookWithApp } from '#testing/renderWithApp';
import { usePromotionBanner } from './usePromotionBanner';

const bank = withLocalBank();

const operationsOf = (fetch: jest.SpyInstance) =>
  fetch.mock.calls.flatMap(([, request]) => /"operationName":"(\w+)"/.exec(String(request?.body))?.[1] ?? []);

test.each([
  [[], ['GetCustomerRecommendationSegment', 'GetPromotionBannerWithSegment']],
  [['splash_and_hero_banner_use_personalized_api'], ['GetCustomerExperience', 'GetPromotionBannerWithSlugs']],
  [['unify_cross_sell_banners', 'splash_and_hero_banner_use_personalized_api'], ['CrossSellBanners']],
])(
  'with the flags %j only one source is asked, and the next visit brings another banner',
  async (names, operations) => {
    const store = await bindAs(bank, 'ada');
    store.dispatch(setCustomerFeatureFlags(Object.fromEntries(names.map((name) => [name, { enabled: true }]))));
    const fetch = jest.spyOn(globalThis, 'fetch').mockClear();

    const visit = async () => {
      const { result, unmount } = await renderHookWithApp(() => usePromotionBanner(), { store });
      await waitFor(() => expect(result.current.banner?.id).toBeTruthy());
      await unmount();
      return result.current.banner?.id;
    };
    const first = await visit();

    expect(operationsOf(fetch)).toEqual(operations);
    expect(await visit()).not.toBe(first);
  },
);
