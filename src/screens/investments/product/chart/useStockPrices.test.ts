/*
 * Lets the first reading of a one day chart fail, then checks that the hook's own refetch brings
 * points.
 */
import { act, waitFor } from '@testing-library/react-native';
import { bindAs } from '#testing/bindAs';
import { withLocalBank } from '#testing/localBank';
import { renderHookWithApp } from '#testing/renderWithApp';
import { createPracticeClient } from '../../../../../bank/practice/client.ts';
import { ChartType } from './ChartType';
import { useStockPrices } from './useStockPrices';

const bank = withLocalBank();

test('a chart that failed can be read again after the market has closed', async () => {
  const store = await bindAs(bank, 'ada');
  await createPracticeClient(bank.url).addFault({ kind: 'drop', operation: 'IntradayChart' });
  // A Saturday, 04:00 in UTC. For such a day getChartDataTimeRange goes back to Friday's whole
  // session, whose end is the same at each reading.
  jest.spyOn(Date, 'now').mockReturnValue(Date.parse('2026-03-14T12:00:00+08:00'));
  const { result } = await renderHookWithApp(() => useStockPrices('BRMB.O', ChartType.OneDay), { store });
  await waitFor(() => expect(result.current.hasError).toBe(true));
  await act(() => result.current.refetch());
  await waitFor(() => expect(result.current.points).toBeTruthy());
});
