import { features } from '#/app/features';
import { startFeatures } from '#/app/startFeatures';
import { registerFeatures } from '#/core/features/registry';
import { apolloClient } from '#/core/graphql/apolloClient';
import { NavigationService } from '#/core/navigation/NavigationService';
import { resetStateAfterLogout } from '#/core/state/actionHelpers';
import { setForcePhoneNumberUpdate } from '#/domain/customer/customerSlice';
import type { PushPayload } from '#/platform/push/types';
import { outbox } from '#/platform/standIns/outbox';
import { createTestStore } from '#testing/createTestStore';
import { hasPushNavigationHandler } from './getNotificationHandler';
import { openNotificationFromNotificationList } from './openNotificationFromNotificationList';
import { toNotificationRecord } from './toNotificationRecord';
import { openWaitingNotification, registerNotificationHandler } from './waitingNotification';

let store: ReturnType<typeof createTestStore>;
const navigate = jest.spyOn(NavigationService, 'navigateAtOnce');

beforeEach(() => {
  store = createTestStore();
  navigate.mockReset();
});

const press = (payload: PushPayload) => store.dispatch(registerNotificationHandler(toNotificationRecord(payload)));
const reachHome = () => store.dispatch(openWaitingNotification());

const depositPush = (id: string) => ({ messageCode: 'TD_ACCOUNT_OPEN', id });
const deposit = (id: string, screen = 'TimeDepositDetail') => ['TimeDepositDetailStack', { screen, params: { id } }];

test.each([
  [depositPush('d1'), [deposit('d1')]],
  [{ messageCode: 'TD_AUTO_RENEW_OPEN', id: 7 }, [deposit('7', 'TimeDepositDetailAutoRenew')]],
  [{ messageCode: 'TD_ACCOUNT_OPEN' }, []],
  [{ messageCode: 'TD_ACCOUNT_OPEN', id: { forged: true } }, []],
  [{ messageCode: 'SFMC_kivbank://zephyr/details/c1' }, [['ZephyrCashbackCampaignDetailScreen', { campaignId: 'c1' }]]],
  [{ messageCode: 'MOENGAGE_kivbank://insurance-hub?slug=x' }, [['InsuranceHub']]],
  [{ messageCode: 'SFMC_other://insurance-hub' }, []],
  [{ messageCode: 'constructor' }, []],
  [{}, []],
])('%j opens %j', async (payload, moves) => {
  press(payload);
  expect(navigate).not.toHaveBeenCalled();

  await Promise.all([reachHome(), reachHome()]);
  expect(navigate.mock.calls).toEqual(moves);
});

test.each([
  ['TD_ACCOUNT_OPEN', true],
  ['SFMC_kivbank://nowhere', true],
  ['UNHEARD_OF', false],
  ['constructor', false],
])('whether %s can be opened: %s', (code, expected) => {
  expect(hasPushNavigationHandler(code)).toBe(expected);
});

test('a push that is pressed before its feature has arrived opens after the login', async () => {
  registerFeatures(startFeatures, async () => features);
  press(depositPush('early'));

  await reachHome();
  expect(navigate).toHaveBeenCalledTimes(1);
});

test('the last push that can be opened wins, with its own data', async () => {
  press(depositPush('first'));
  press(depositPush('second'));
  press({ messageCode: 'UNKNOWN', id: 'third' });

  await reachHome();
  expect(navigate.mock.calls).toEqual([deposit('second')]);
});

test.each([
  ['a logout', resetStateAfterLogout()],
  ['a mandatory task', setForcePhoneNumberUpdate(true)],
])('no push gets past %s', async (_name, action) => {
  for (const payload of [depositPush('d1'), { messageCode: 'SFMC_kivbank://insurance-hub' }]) {
    press(payload);
    store.dispatch(action);
    await reachHome();
  }
  expect(navigate).not.toHaveBeenCalled();
});

test('a handler that fails is logged, and not run again', async () => {
  navigate.mockImplementation(() => {
    throw new Error('broken screen');
  });
  press(depositPush('d1'));

  await reachHome();
  await reachHome();
  expect(navigate).toHaveBeenCalledTimes(1);
  expect(JSON.stringify(outbox)).toContain('broken screen');
});

test.each([
  ['NotificationCentre', 1],
  ['TransferActionScreen', 0],
])('a notification of the list, marked as read when %s is in front, opens %d pages', async (front, count) => {
  jest.spyOn(apolloClient, 'mutate').mockResolvedValueOnce({ data: {} });
  const route = jest.spyOn(NavigationService, 'getCurrentRouteName').mockReturnValueOnce('NotificationCentre');
  route.mockReturnValue(front);
  const record = { ...toNotificationRecord({ ...depositPush('d1'), notificationId: 'n1' }), isRead: false };

  await store.dispatch(openNotificationFromNotificationList(record));
  expect(navigate).toHaveBeenCalledTimes(count);
  route.mockRestore();
});
