/*
 * Checks what a refusal does to the prices in the Apollo cache: a changed price drops them,
 * another refusal leaves them alone.
 */
import { act } from '@testing-library/react-native';
import { GQLError } from '#/core/errors/GQLError';
import { apolloClient } from '#/core/graphql/apolloClient';
import { renderHookWithApp } from '#testing/renderWithApp';
import * as applications from '../common/application/useApplyForLoan';
import { LoanOnCardErrorCodes } from '../common/errors/loanErrorCodes';
import { useCashLocApplication } from './useCashLocApplication';

test.each([
  [LoanOnCardErrorCodes.PriceChanged, false],
  [LoanOnCardErrorCodes.DPD21, true],
])('after the refusal %s the prices read before are kept: %s', async (errorCode, areKept) => {
  // The spy lets the real hook run and merely records its arguments, so the test can call
  // onRefused itself.
  const apply = jest.spyOn(applications, 'useApplyForLoan');
  const setup = {
    ...{ loanType: 'CASH_LOC', creditAccountId: 'credit', range: {}, loanAmounts: [], topUp: null, boost: undefined },
    ...{ needsDebts: false, needsEmployment: false },
  };
  await renderHookWithApp(() => useCashLocApplication(setup as never, undefined, () => {}));
  const prices = { 'cashLocPricingV2({})': { apr: 0.05 }, 'cashLocRangedBatchPricingV2({})': { pricings: [] } };
  // The fields carry arguments in their keys, as real cached queries do, so dropping them by bare
  // field name is tested too.
  apolloClient.cache.restore({ ROOT_QUERY: { __typename: 'Query', ...prices } });

  // The last call holds the callbacks of the latest render.
  await act(async () => apply.mock.lastCall?.[1].onRefused(new GQLError(errorCode), {} as never));
  expect(apolloClient.cache.extract()).toEqual(
    areKept ? { ROOT_QUERY: expect.objectContaining(prices) } : { ROOT_QUERY: { __typename: 'Query' } },
  );
});
