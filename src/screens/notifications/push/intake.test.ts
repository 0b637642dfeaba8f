import { Linking } from 'react-native';
import { isPushNotificationEnabled } from '#/core/device/permissions';
import { setInitialDeeplink } from '#/core/state/appSlice';
import { notificationDisplay } from '#/platform/localNotifications/notificationDisplay';
import { pushMessaging } from '#/platform/push/pushMessaging';
import type { PushMessage } from '#/platform/push/types';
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
  ['one service', 'kivbank://insurance-hub', (link: string) => ({ _sid: 'SFMC', _od: link })],
  [
    'the other',
    'https://kivbank.example/offer',
    (link: string) => ({ moengage: {}, app_extra: { moe_deeplink: link } }),
  ],
])(
  'on ios, a message of %s opens its link once, also when the app has shown it itself',
  async (_name, link, toData) => {
    mockSystem = 'ios';
    jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(true);
    jest.mocked(isPushNotificationEnabled).mockResolvedValue(true);
    const show = jest.spyOn(notificationDisplay, 'show').mockReset().mockResolvedValue('');
    await onReceiveNotification({ notification: { title: 'Kiv', body: 'Text' }, data: toData(link) }, true);
    const data = show.mock.lastCall?.[0].data;

    const onOpened = jest.spyOn(pushMessaging, 'onOpened');
    const dispatch = jest.fn();
    const stop = listenToPushes(dispatch, jest.fn());
    const press = onOpened.mock.lastCall?.[0];
    await Promise.all([press?.({ data }), press?.({ data })]);
    expect(dispatch.mock.calls).toEqual([[setInitialDeeplink(link)]]);
    stop();
  },
);
