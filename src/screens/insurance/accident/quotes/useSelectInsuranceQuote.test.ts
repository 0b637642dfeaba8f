/*
 * Checks how the quote list behaves when some or all of its requests fail, with the Apollo
 * client's `query` replaced by a mock.
 */
import { act, waitFor } from '@testing-library/react-native';
import { apolloClient } from '#/core/graphql/apolloClient';
import { ORDERED_PLAN_TIERS } from '#/domain/insurance/insuranceConstants';
import { renderHookWithApp } from '#testing/renderWithApp';
import { getQuoteInput } from './accidentQuote';
import { planOfEntry, useSelectInsuranceQuote } from './useSelectInsuranceQuote';

/**
 * Made once outside the render, because the hook starts over whenever it gets a different list.
 */
const plans = ORDERED_PLAN_TIERS.map(getQuoteInput);

test('a plan whose quote failed cannot be chosen, and the others stay usable', async () => {
  // Only the first call succeeds; the rejection stays in force, so the refetch fails for all
  // plans.
  jest
    .spyOn(apolloClient, 'query')
    .mockResolvedValueOnce({ data: { bancassuranceQuote: { planId: 'B1', quote: 20 } } })
    .mockRejectedValue(new Error('No answer'));
  const { result } = await renderHookWithApp(() => useSelectInsuranceQuote({ plans }));
  await waitFor(() => expect(result.current.quoteList).toHaveLength(3));

  await act(() => result.current.setSelectedQuote('B1'));
  // B2 has no entry with data, so B1 remains chosen.
  await act(() => result.current.setSelectedQuote('B2'));
  expect(planOfEntry(result.current.selectedQuote)).toBe('B1');
  expect(result.current.quoteListHasErrors).toBe(false);

  await act(() => result.current.refetch());
  await waitFor(() => expect(result.current.quoteListHasErrors).toBe(true));
});
