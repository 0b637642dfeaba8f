import { apolloClient } from '#/core/graphql/apolloClient';
import { Logger } from '#/core/log/Logger';
import { NavigationService } from '#/core/navigation/NavigationService';
import { createTestStore } from '#testing/createTestStore';
import { initiateActionVerificationHandler } from '../alerts/verification/announcements';
import { cardPushes } from './cardPushes';
import { rdxVerificationPushHandler } from './pushHandlers';

const navigate = jest.spyOn(NavigationService, 'push').mockImplementation(() => {});
jest.spyOn(NavigationService, 'canOpen').mockReturnValue(true);
const navigation = { open: jest.fn(), navigateToDashboard: jest.fn() };

test('an event opens a verification once, and its push message every time', () => {
  const { dispatch, getState } = createTestStore();
  const data = { stepUpRequestId: 'r1', parsedTransactionAmount: '12.50' };
  const event = { payloadType: 'InitiateActionVerificationEvent', payload: data } as const;

  dispatch(initiateActionVerificationHandler(event));
  dispatch(initiateActionVerificationHandler(event));
  expect(navigate).toHaveBeenCalledTimes(1);

  const opening = rdxVerificationPushHandler({ data }, navigation);
  if (opening) dispatch(opening);
  expect(navigation.open).toHaveBeenCalledWith('RdxOobVerification', {
    stepUpRequestId: 'r1',
    transactionAmount: 12.5,
  });
  expect(getState().cards.rdxTransactions).toEqual(['r1']);
});

const waiting = {
  id: 'new',
  canUnblock: true,
  createdAt: '2000-01-03T02:00:00Z',
  preparationDays: 1,
  minDeliveryDays: 2,
  maxDeliveryDays: 4,
};
const review = (riskLevel: number) => ['TransactionReviewStack', { params: { caseId: 'c', riskLevel } }];

test.each([
  ['AUTHORIZED_CARD_TRANSACTION', { transactionId: 't' }, null, [['ActivityDetailByOriginalId', { id: 't' }]]],
  ['AUTHORIZED_CARD_TRANSACTION', {}, null, []],
  ['FRAUD_TRANSACTION_REVIEW_MR', { caseId: 'c' }, null, [review(0)]],
  ['FRAUD_TRANSACTION_REVIEW_VHR', { caseId: 'c' }, null, [review(2)]],
  ['CARD_ACTIVATION', {}, waiting, [['CardActivation', { cardId: 'new', sourceScreen: 'Dashboard' }]]],
  ['CARD_ACTIVATION', {}, { ...waiting, activatedAt: waiting.createdAt }, []],
  ['CARD_DELIVERY', {}, waiting, [['CardDeliveryStatus', { cardId: 'new' }]]],
  ['CARD_DELIVERY', {}, null, []],
])('%s with %j and the latest card %j opens %j', async (messageCode, data, latestCard, opened) => {
  jest.spyOn(Logger, 'error').mockImplementation(() => {});
  jest.spyOn(Logger, 'warn').mockImplementation(() => {});
  jest.spyOn(apolloClient, 'query').mockResolvedValue({ data: { latestCard } });
  const open = jest.fn();
  const handler = await cardPushes?.[messageCode]?.();
  const opening = handler?.({ messageCode, data }, { ...navigation, open });
  if (opening) await createTestStore().dispatch(opening);
  expect(open.mock.calls).toMatchObject(opened);
});
