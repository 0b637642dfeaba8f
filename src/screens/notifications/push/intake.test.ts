import { isPushNotificationEnabled } from '#/core/device/permissions';
import { notificationDisplay } from '#/platform/localNotifications/notificationDisplay';
import { pushMessaging } from '#/platform/push/pushMessaging';
import type { PushMessage } from '#/platform/push/types';
import { createTestStore } from '#testing/createTestStore';
import { listenToPushes } from './listenToPushes';
import { onReceiveNotification } from './receiveNotification';

let mockSystem = 'android';
jest.mock('#/platform/device/operatingSystem', () => ({
  get IS_IOS() {
    return mockSystem === 'ios';
  },
}));
jest.mock('#/core/device/permissions');

const asDelivered = (payload: object, title: string): PushMessage =>
  mockSystem === 'ios'
    ? { notification: { title, body: 'Text' }, data: { data: { jsonBody: payload } } }
    : {
        data: {
          'pinpoint.notification.title': title,
          'pinpoint.notification.body': 'Text',
          'pinpoint.jsonBody': JSON.stringify(payload),
        },
      };

describe.each(['android', 'ios'])('on %s', (system) => {
  test.each([
    ['an ordinary message', { shown: true }],
    ['an urgent one', { messageCode: 'RDX_VERIFICATION', opened: true }],
    ['an urgent one in the background', { messageCode: 'RDX_VERIFICATION', isForeground: false, shown: true }],
    ['an urgent one without a title', { messageCode: 'RDX_VERIFICATION', title: '' }],
    ['an urgent one without the permission', { messageCode: 'RDX_VERIFICATION', isAllowed: false }],
  ])('%s', async (_name, row) => {
    const defaults = {
      messageCode: 'TD_ACCOUNT_OPEN',
      title: 'Kiv',
      isForeground: true,
      isAllowed: true,
      shown: false,
      opened: false,
    };
    const { messageCode, title, isForeground, isAllowed, shown, opened } = { ...defaults, ...row };
    mockSystem = system;
    jest.mocked(isPushNotificationEnabled).mockResolvedValue(isAllowed);
    const show = jest.spyOn(notificationDisplay, 'show').mockReset().mockResolvedValue('');
    const handler = jest.fn();
    const data = { messageCode, notificationId: 'n1', id: 'd1' };

    await onReceiveNotification(asDelivered(data, title), isForeground, handler);
    expect(show.mock.calls.flat()).toMatchObject(shown ? [{ id: 'n1', title, body: 'Text', data }] : []);
    expect(handler.mock.calls.flat()).toEqual(opened ? [{ messageCode, notificationId: 'n1', data }] : []);
  });
});

test.each([
  ['one service', { _sid: 'SFMC', _od: 'kivbank://insurance-hub' }],
  ['the other', { moengage: {}, app_extra: { moe_deeplink: 'kivbank://insurance-hub' } }],
])('on ios, a pressed message of %s opens its link, once', async (_name, data) => {
  mockSystem = 'ios';
  const onOpened = jest.spyOn(pushMessaging, 'onOpened');
  const open = jest.fn();
  const stop = listenToPushes(createTestStore().dispatch, open);
  const press = onOpened.mock.lastCall?.[0];
  await Promise.all([press?.({ data }), press?.({ data })]);
  expect(open.mock.calls).toEqual([[{ messageCode: 'SFMC_kivbank://insurance-hub', data: {} }]]);
  stop();
});
