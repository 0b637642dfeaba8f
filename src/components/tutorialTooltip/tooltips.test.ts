/*
 * Runs the tooltip hooks against a test store and the storage module, to check who may show, what
 * is remembered and who may deregister. Most cases first write a list of shown keys and load it
 * into the store, because the hooks treat a list that has not loaded differently from an empty
 * one. Dismissals are then checked in the hook's result, in storage or in both.
 */
import { act, waitFor } from '@testing-library/react-native';
import { getAlreadyShownTooltips } from '#/core/state/appActions';
import { TooltipKey } from '#/core/state/TooltipKey';
import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { getItem, setItem } from '#/core/storage/storage';
import { createTestStore } from '#testing/createTestStore';
import { renderHookWithApp } from '#testing/renderWithApp';
import { useTooltip } from './useTooltip';
import { type Tour, useTooltipV2 } from './useTooltipV2';

const TOUR = TooltipKey.APP_V2_TUTORIAL;
const BELL = TooltipKey.CUSTOMER_TOP_NAV_BAR_NOTIFICATION_BUTTON;

const readShown = () => getItem(AsyncStorageKeys.TOOLTIPS_SHOWN);

/**
 * Storage must be filled before the dispatch, which copies the list into the store. An empty array
 * therefore means "loaded, nothing shown yet".
 */
async function storeWithShown(keys: string[]) {
  await setItem(AsyncStorageKeys.TOOLTIPS_SHOWN, keys);
  const store = createTestStore();
  await store.dispatch(getAlreadyShownTooltips());
  return store;
}

/**
 * The bell depends on two keys, but only the tour registers, so the second key must not hold the
 * bell back.
 */
function useTourAndBell() {
  return {
    tour: useTooltip({ tooltipType: TOUR, shouldRegisterTooltip: true }),
    bell: useTooltip({ tooltipType: BELL, dependentTooltips: [TOUR, TooltipKey.KIV_PLUS_TOTAL_ASSET_TITLE] }),
  };
}

it('waits for a registered tooltip, and not for one that nobody registered', async () => {
  const { result } = await renderHookWithApp(useTourAndBell, { store: await storeWithShown([]) });
  expect([result.current.tour.showTooltip, result.current.bell.showTooltip]).toEqual([true, false]);
  await act(() => result.current.tour.setTooltipWasShown());
  expect([result.current.tour.showTooltip, result.current.bell.showTooltip]).toEqual([false, true]);
});

it('remembers two dismissals in one moment, and forgets keys that are out of use', async () => {
  // Neither stored key is a known one. The second merely begins with the tour's key, so it would
  // survive a check that compared by prefix instead of whole keys.
  const { result } = await renderHookWithApp(useTourAndBell, { store: await storeWithShown(['RETIRED', `${TOUR}2`]) });
  // Both calls start before either write ends, so a lost update would leave one key in storage.
  await act(() => Promise.all([result.current.tour.setTooltipWasShown(), result.current.bell.setTooltipWasShown()]));
  expect(await readShown()).toEqual([TOUR, BELL]);
});

it('lets a caller take back its own registration only', async () => {
  // The first caller never asks for registration, yet sees the key registered by the second. Its
  // effect must leave that alone.
  const { store, rerender } = await renderHookWithApp(
    (shouldRegisterTooltip: boolean) => [
      useTooltip({ tooltipType: BELL }),
      useTooltip({ tooltipType: BELL, shouldRegisterTooltip }),
    ],
    { initialProps: true },
  );
  expect(store.getState().app.registeredTooltips).toEqual([BELL]);
  await rerender(false);
  expect(store.getState().app.registeredTooltips).toEqual([]);
});

it.each<[string, (tour: Tour) => unknown]>([
  ['skipped', (tour) => tour.closeTooltip()],
  ['closed', (tour) => tour.setHasClosed(true)],
])('starts a tour once its screen is ready, and remembers it when %s', async (_, end) => {
  const { result } = await renderHookWithApp(() => useTooltipV2({ tooltipType: TOUR }), {
    store: await storeWithShown([]),
  });
  expect(result.current.showTooltip).toBe(false);
  await act(() => result.current.setIsTooltipReady(true));
  expect(result.current.showTooltip).toBe(true);

  await act(() => end(result.current));
  expect(result.current.showTooltip).toBe(false);
  // setHasClosed returns no promise, so act cannot wait for the write to storage and the check has
  // to poll.
  await waitFor(async () => expect(await readShown()).toEqual([TOUR]));
});

it('shows no tour before it is known whether the customer has seen it', async () => {
  // No list is loaded into this store, so being ready is not enough to show the tour.
  const { result } = await renderHookWithApp(() => useTooltipV2({ tooltipType: TOUR }));
  await act(() => result.current.setIsTooltipReady(true));
  expect(result.current.showTooltip).toBe(false);
});
