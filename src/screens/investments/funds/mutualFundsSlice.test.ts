/*
 * Tests the blockage reducer alone, then the thunk against a real test store with the Apollo
 * client's query mocked. The second test is one story in three steps on the same store: a full
 * answer, a failed query, an answer without data. Their order matters, since the last two only
 * prove something once the first has stored a status and a blockage.
 */
import { apolloClient } from '#/core/graphql/apolloClient';
import { createTestStore } from '#testing/createTestStore';
import { getMutualFundTradingStatus, mutualFundInitialState, reduceOrderBlockageMap } from './mutualFundsSlice';

const { orderBlockages: FREE } = mutualFundInitialState;
/**
 * Serves one query only, so each dispatch needs its own call beforehand.
 */
const answer = (data: object) => jest.spyOn(apolloClient, 'query').mockResolvedValueOnce({ data } as never);

test('reasons gather by side, in the order in which the bank lists them', () => {
  const blockages = [
    { orderSides: ['BUY', 'SELL'], reasonCode: 'MAINTENANCE' },
    { orderSides: ['BUY'], reasonCode: 'ACCOUNT_UNDER_REVIEW' },
    { orderSides: ['BUY'], reasonCode: 'MAINTENANCE' },
  ] as const;
  expect(reduceOrderBlockageMap(FREE, blockages as never)).toEqual({
    BUY: { orderSide: 'BUY', reasonCodes: ['MAINTENANCE', 'ACCOUNT_UNDER_REVIEW', 'MAINTENANCE'] },
    SELL: { orderSide: 'SELL', reasonCodes: ['MAINTENANCE'] },
  });
  // The start map is the shared initial state, so a write into it would carry blockages over into
  // later refreshes.
  expect(FREE).toEqual({ BUY: null, SELL: null });
});

test('a refresh keeps the service status that the bank left out, and drops blockages that it no longer lists', async () => {
  const store = createTestStore();
  const serviceStatus = { tradingAllowed: false, bcpTriggered: true };
  const blockageList = [{ orderSides: ['SELL'], reasonCode: 'MAINTENANCE' }];
  answer({ mutualFundTradingStatus: { serviceStatus, orderBlockages: { blockageList } } });
  await store.dispatch(getMutualFundTradingStatus());
  expect(store.getState().mutualFunds.orderBlockages.SELL?.reasonCodes).toEqual(['MAINTENANCE']);

  // The query fails before the first dispatch, so the SELL blockage from the previous step must
  // still stand.
  jest.spyOn(apolloClient, 'query').mockRejectedValueOnce(new Error('offline'));
  await expect(store.dispatch(getMutualFundTradingStatus())).rejects.toThrow('offline');
  expect(store.getState().mutualFunds.orderBlockages.SELL).not.toBeNull();

  answer({});
  await expect(store.dispatch(getMutualFundTradingStatus())).resolves.toEqual({ serviceStatus, orderBlockages: FREE });
  expect(store.getState().mutualFunds).toEqual({ serviceStatus, orderBlockages: FREE });
});
