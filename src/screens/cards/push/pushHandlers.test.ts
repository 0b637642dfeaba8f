import { NavigationService } from '#/core/navigation/NavigationService';
import { createTestStore } from '#testing/createTestStore';
import { initiateActionVerificationHandler } from '../alerts/verification/announcements';
import { rdxVerificationPushHandler } from './pushHandlers';

const navigate = jest.spyOn(NavigationService, 'navigateWithParams').mockImplementation(() => {});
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
