/*
 * Checks which route a payment push opens, and what happens when its id is missing. The cases
 * share one fake navigation, whose `open` calls are compared as a whole.
 */
import { Logger } from '#/core/log/Logger';
import * as handlers from './pushHandlers';

const navigation = { open: jest.fn(), navigateToDashboard: jest.fn() };
// The mock outlives a single case, so calls left from an earlier one would break the exact
// comparison.
beforeEach(() => navigation.open.mockClear());

test.each([
  [handlers.billPaymentTransactionPushHandler, { paymentId: '7' }, ['ActivityDetailByOriginalId', { id: '7' }]],
  [handlers.remitTransactionPushHandler, { transactionId: '7' }, ['ActivityDetailByOriginalId', { id: '7' }]],
  [
    handlers.outgoingPaymentRequestPushHandler,
    { paymentRequestItemDbId: '7' },
    ['ActivityDetailByOriginalId', { id: '7' }],
  ],
  [
    handlers.remitRulePushHandler,
    { instructionId: '7' },
    ['RemitStack', { screen: 'RemitInstructionDetail', params: { instructionId: '7' } }],
  ],
] as const)('%p opens by its id, and fails without it', (handler, data, opened) => {
  const log = jest.spyOn(Logger, 'error').mockImplementation(() => {});
  // The id is evaluated before `open` is called, so this failing push adds no call. The comparison
  // below therefore expects the second push alone.
  expect(() => handler({ messageCode: 'CODE', data: {} }, navigation)).toThrow();
  expect(log).toHaveBeenCalled();
  handler({ data }, navigation);
  expect(navigation.open.mock.calls).toEqual([opened]);
});

test('a direct debit without its account opens nothing', () => {
  // Without `data` the handler returns quietly instead of throwing.
  handlers.fundsPullEddaPushHandler({}, navigation);
  expect(navigation.open).not.toHaveBeenCalled();
});
