/*
 * Checks that the label of the recipient's amount follows the status: money that came back or
 * never arrived is described as what they were to get.
 */
import { renderHookWithApp } from '#testing/renderWithApp';
import { useRemittanceRows } from './useRemittance';

test.each([
  ['COMPLETED', 'They get'],
  ['REFUNDED', 'They were to get'],
  ['CANCELLED', 'They were to get'],
  ['FAILED', 'They were to get'],
])('of a remittance that is %s, the recipient’s amount is labelled "%s"', async (status, label) => {
  const remittance = {
    ...{ status, sourceCurrency: 'HKD', targetCurrency: 'GBP', sourceAmount: 1000, feeAmount: 10, targetAmount: 99 },
    ...{ rate: 0.1, recipientName: 'Lena', accountSummary: '', fields: [], values: [] },
  };
  const { result } = await renderHookWithApp(() => useRemittanceRows(remittance as never));
  // The amount is found by its place, as the last row of the first group.
  expect(result.current[0]?.at(-1)?.label).toBe(label);
});
