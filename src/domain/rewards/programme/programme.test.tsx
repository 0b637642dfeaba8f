/*
 * Checks the programme hooks, the way rates are spoken of, and two components of the selection
 * flow. The hook tests bind a store as ada to a local bank and steer that bank through the
 * practice client; the others feed values to a function or a component.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { getHKTNow } from '#/components/dates/hongKongTime';
import { CvpProgramType } from '#/core/graphql/schema.generated';
import { CVPSwitchingFee } from '#/screens/rewards/programme/selection/CVPSwitchingFee';
import { SelectionSuccessModal } from '#/screens/rewards/programme/selection/SelectionSuccessModal';
import { bindAs } from '#testing/bindAs';
import { withLocalBank } from '#testing/localBank';
import { renderHookWithApp, renderWithApp } from '#testing/renderWithApp';
import { createPracticeClient } from '../../../../bank/practice/client.ts';
import { facadeRewardRate } from './rewardRates';
import { useCvpProgramData } from './useCvpProgramData';
import { useEarnedThisMonth } from './useEarnedThisMonth';
import { useUnlimitedCashbackInfo } from './useUnlimitedCashbackInfo';

const bank = withLocalBank();

test('what the bank refused to tell is there after a second try, and stays when a third fails', async () => {
  const store = await bindAs(bank, 'ada');
  // Cvp3Status is enough to hold back the programme, whose own query is skipped until the status
  // is known. A fault is used up by the reading it spoils, so the next one gets through without a
  // clean-up.
  const refuse = async () => {
    for (const operation of ['Cvp3Status', 'UnlimitedCashbackInfo']) {
      await createPracticeClient(bank.url).addFault({ kind: 'code', code: 'UNKNOWN_ERROR', operation });
    }
  };
  await refuse();
  const { result } = await renderHookWithApp(
    () => ({ programme: useCvpProgramData(), unlimited: useUnlimitedCashbackInfo() }),
    { store },
  );
  await waitFor(() => expect(result.current.programme.error).toBeDefined());
  await waitFor(() => expect(result.current.unlimited.hasError).toBe(true));

  const readAgain = () =>
    act(async () => {
      // A refetch that meets a fault may reject; allSettled lets the test go on to the state it
      // leaves.
      await Promise.allSettled([result.current.programme.refetch(), result.current.unlimited.refetch()]);
    });
  await readAgain();
  await waitFor(() => expect(result.current.programme.data?.customerCvpProgramType).toBe(CvpProgramType.Cashback));
  expect(result.current.unlimited.thresholdBalance.toNumber()).toBe(600_000);

  // The same faults now meet hooks that hold data, and both report an error only while they have
  // none.
  await refuse();
  await readAgain();
  expect(result.current.programme).toMatchObject({ error: undefined, data: { customerCvpProgramType: 'CASHBACK' } });
  expect(result.current.unlimited.hasError).toBe(false);
  expect(result.current.unlimited.thresholdBalance.toNumber()).toBe(600_000);
});

test('what was earned until midnight of the last day is not this month’s', async () => {
  const store = await bindAs(bank, 'ada');
  await createPracticeClient(bank.url).spend('ada', { kind: 'purchase', amount: '500', merchant: 'Lantern Books' });
  const { result, rerender } = await renderHookWithApp(() => useEarnedThisMonth('Cashback'), { store });
  await waitFor(() => expect(result.current.amount).toBeGreaterThan(0));

  // The month ends at 23:59:59.999, so one millisecond more is the first instant of the next month
  // in Hong Kong. The loaded summaries have no entry for it, which gives 0 and not undefined, as
  // the answer itself is known.
  jest.useFakeTimers({ now: getHKTNow().endOf('month').valueOf() + 1 });
  try {
    await rerender(undefined);
    expect(result.current.amount).toBe(0);
  } finally {
    // In finally, so that a failed check doesn't leave the fake clock to later tests.
    jest.useRealTimers();
  }
});

// For miles, 1 / 0.25 is 4 dollars, and 1 / 0.3 is 3.33, floored to 3. Zero has to be caught
// before the division. For cashback, 0.02 is 2 percent.
test.each([
  [0.25, CvpProgramType.Zephyr, 4],
  [0.3, CvpProgramType.Zephyr, 3],
  [0, CvpProgramType.Zephyr, 0],
  [0.02, CvpProgramType.Cashback, 2],
  [undefined, CvpProgramType.Cashback, 0],
])('a rate of %s is spoken of as %s %s', (rate, programme, expected) => {
  expect(facadeRewardRate(rate, programme)).toBe(expected);
});

// The former fee is struck only if the charged one differs: 0 and 0 shows "Free" with nothing
// struck.
test.each([
  [100, 100, ['100.00 HKD'], false],
  [100, 50, ['100.00 HKD', '50.00 HKD'], true],
  [100, 0, ['100.00 HKD', 'Free'], true],
  [0, 0, ['0.00 HKD', 'Free'], false],
])('a fee of %s of which %s is charged', async (originalFee, chargingFee, texts, isStruck) => {
  await renderWithApp(<CVPSwitchingFee originalFee={originalFee} chargingFee={chargingFee} />);
  // The former fee is for the eye only.
  const shown = screen.getAllByText(/./, { includeHiddenElements: true });
  // Non-breaking spaces become plain ones, so the table can be typed normally.
  expect(shown.map(({ children }) => children.join('').replaceAll('\u00a0', ' '))).toEqual(texts);
  expect(shown[0]).toHaveStyle({ textDecorationLine: isStruck ? 'line-through' : undefined });
});

test('a finished choice closes first and then ends the flow, once', async () => {
  const calls: string[] = [];
  await renderWithApp(
    <SelectionSuccessModal
      isVisible
      cvpType={CvpProgramType.Zephyr}
      onClose={() => calls.push('close')}
      onDismiss={() => calls.push('dismiss')}
    />,
  );
  const done = screen.getByRole('button', { name: 'Done' });
  await fireEvent.press(done);
  // The second press must add no call.
  await fireEvent.press(done);
  expect(calls).toEqual(['close', 'dismiss']);
});
