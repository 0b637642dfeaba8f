import { toHongKongDay } from '#/components/dates/hongKongTime';
import { renderHookWithApp } from '#testing/renderWithApp';
import { pullFundsInitialState } from './pullFundsSlice';
import { usePullFundsKeyValues } from './usePullFundsKeyValues';

test('a pull that was planned for today names the day, since it still waits for its hour', async () => {
  const { data } = pullFundsInitialState;
  const pull = {
    ...data,
    toAccount: { __typename: 'MainAccount' as const },
    dateToTransfer: toHongKongDay(),
    banks: [],
  };
  const { result } = await renderHookWithApp(() => usePullFundsKeyValues(pull));
  expect(result.current.at(-1)).toMatchObject({ keyTitle: 'When', value: expect.stringMatching(/\d{4}, Today$/) });
});
