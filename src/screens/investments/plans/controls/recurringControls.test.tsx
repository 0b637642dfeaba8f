/*
 * Covers the choice of run days from three sides: how days are worded, how the picker hook keeps
 * or drops a choice, and what the drawer lets through on confirming. The hooks and the drawer are
 * rendered inside the app's test wrapper, and the expected labels are in English.
 */
import { act, screen, userEvent } from '@testing-library/react-native';
import { renderHookWithApp, renderWithApp } from '#testing/renderWithApp';
import { Frequency } from './Frequency';
import { FrequencyPickerDrawer } from './FrequencyPickerDrawer';
import { getRecurringOrderRunDayLocalisedLabel } from './getRecurringOrderRunDayLocalisedLabel';
import { useInvestmentFrequencyPicker } from './useInvestmentFrequencyPicker';
import { useRunDaysText } from './useRunDaysText';

test('run days read the same in a short month', () => {
  // The clock stands in February, which has no 31st. A label built from the current month would
  // roll over to 3 March and read "3rd"; the fixed January date keeps "31st".
  jest.useFakeTimers({ now: new Date('2026-02-10T04:00:00Z') });
  expect(getRecurringOrderRunDayLocalisedLabel([1, 15, 31])).toBe('1st, 15th, 31st');
  jest.useRealTimers();
});

// 28 and 29 are the two sides of the limit: 28 occurs in every month, while 29 is missing from
// most Februaries and brings the added ending.
test.each([
  [[1, 28], 'Buys on the 1st, 28th'],
  [[1, 29], 'Buys on the 1st, 29th, or the last day of a shorter month'],
])('a plan for days %j says what it does in a month without them', async (days, text) => {
  const { result } = await renderHookWithApp(useRunDaysText);
  expect(result.current(days, (label) => `Buys on the ${label}`)).toBe(text);
});

test('the customer’s days outlast a new drawing, until the plan behind them changes', async () => {
  // The spread makes a new array on each render, so the hook has to compare the days and not the
  // array's identity.
  const { result, rerender } = await renderHookWithApp(
    ({ plan }: { plan: number[] }) => useInvestmentFrequencyPicker({ defaultDays: [...plan] }),
    { initialProps: { plan: [5, 20] } },
  );
  expect(result.current).toMatchObject({ recurringOrderRunDayLabel: '5th, 20th', hasDaysUpdated: false });

  await act(async () => result.current.onDateSelectionIconPress());
  expect(result.current.drawer.isVisible).toBe(true);
  await act(async () => result.current.onConfirmDays([10]));
  // Joined, the days are "5,20" as before, so the confirmed 10 stays.
  await rerender({ plan: [5, 20] });
  expect(result.current).toMatchObject({ days: [10], hasDaysUpdated: true, drawer: { isVisible: false } });

  // "7" differs from "5,20", so the plan's new day replaces the customer's 10.
  await rerender({ plan: [7] });
  expect(result.current.days).toEqual([7]);
});

test('a plan that runs twice a month takes exactly two days', async () => {
  const onConfirmDays = jest.fn();
  await renderWithApp(
    <FrequencyPickerDrawer
      title="When"
      days={[1]}
      frequencyKey={Frequency.SEMIMONTHLY}
      hasDaysUpdated={false}
      drawer={{ isVisible: true, show() {}, hide() {}, toggle() {}, setIsVisible() {} }}
      onConfirmDays={onConfirmDays}
    />,
  );
  const confirm = () => userEvent.press(screen.getByRole('button', { name: 'Confirm' }));
  const press = (day: number) => userEvent.press(screen.getByRole('checkbox', { name: `Day ${day}` }));

  // Just day 1 is chosen at this point, one short of two, so confirming must not report anything.
  await confirm();
  expect(onConfirmDays).not.toHaveBeenCalled();
  // With day 1 chosen from the start, 20 and 10 make three. The last two are expected to remain,
  // in ascending order and not in the order of pressing.
  await press(20);
  await press(10);
  await confirm();
  expect(onConfirmDays).toHaveBeenCalledWith([10, 20]);
});
