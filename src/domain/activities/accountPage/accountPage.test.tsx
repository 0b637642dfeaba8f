/*
 * Checks the parts of an account's screen: where a progress label is placed, which action buttons
 * show and in what order, and how the header leads to the rate and hides its figures. The placing
 * is tested on the hook's result alone, the others on rendered components.
 */
import { renderHook, screen, userEvent } from '@testing-library/react-native';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { renderWithApp } from '#testing/renderWithApp';
import { AccountHeader } from './AccountHeader';
import { AccountActionsModule } from './actionsModules';
import { useDaysToGoOffset } from './useDaysToGoOffset';

// The width of 348 less the padding on both sides leaves a track of 300. At 0.9 the point is 270,
// so a centred label of 80 would start at 230; it is held at 220, with the pointer 50 along. At
// the end the pointer would come to 80, but stops at 62, which is 80 less the triangle's 10 and
// the corner's 8.
test.each([
  ['at the start', 0, 80, { container: 0, pointer: 8 }],
  ['near the start', 0.1, 80, { container: 0, pointer: 30 }],
  ['half way', 0.5, 80, { container: 110 }],
  ['near the end', 0.9, 80, { container: 220, pointer: 50 }],
  ['at the end', 1, 80, { container: 220, pointer: 62 }],
  ['wider than the track', 0, 320, { container: -20, pointer: 8 }],
])('a progress label %s', async (_, progressRatio, containerWidth, place) => {
  const { result } = await renderHook(() => useDaysToGoOffset({ width: 348, progressRatio, containerWidth }));
  expect(result.current).toEqual(place);
});

test('buttons named by place leave no gap, and give way to a list', async () => {
  const button = (label: string) => ({ label, icon: 'add', onPress: jest.fn() }) as const;
  // Right is given before left, to show that the order on screen does not come from the order of
  // the props.
  const places = { rightButton: button('Right'), leftButton: button('Left') };
  const labels = () => screen.queryAllByText(/Left|Right/).map(({ props }) => props.children);

  const { rerender } = await renderWithApp(<AccountActionsModule {...places} />);
  expect(labels()).toEqual(['Left', 'Right']);
  // An empty list is still a list, so the named buttons must not come back.
  await rerender(<AccountActionsModule {...places} buttons={[]} />);
  expect(labels()).toEqual([]);
});

test('a foreign balance leads to the rate for buying it, and hides with its worth', async () => {
  const navigate = jest.spyOn(NavigationService, 'navigateWithParams');
  await renderWithApp(
    <AccountHeader isLoading={false} balance={8000} currencyCode={CurrencyCode.CNY} hkdEquivalent={8691.2} />,
  );
  expect(screen.getByText(/About 8,691\.20\sHKD/)).toBeOnTheScreen();

  await userEvent.press(screen.getByRole('button', { name: /more info/i }));
  // `getLatestRate` goes along as undefined, which this matcher treats like a missing property.
  expect(navigate).toHaveBeenCalledWith('ForeignExchangeRateDetail', {
    initSellCurrency: 'HKD',
    initBuyCurrency: 'CNY',
    showExchangeButton: true,
  });

  await userEvent.press(screen.getByRole('button', { name: 'Hide balances' }));
  expect(screen.queryAllByText(/\d/)).toEqual([]);
});
