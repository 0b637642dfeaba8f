import { uuid } from '#/platform/crypto/random';
import { chooseModule } from '#/platform/standIns/chooseModule';
import { createFastStore } from '#/platform/storage/fastStore';
import { pushEvents } from './pushEvents';
import type { PushMessaging } from './types';

declare module '#/platform/standIns/chooseModule' {
  interface VendorModules {
    pushMessaging: PushMessaging;
  }
}

export const pushMessaging = chooseModule('pushMessaging', () => {
  const store = createFastStore('push');
  return {
    isSupported: () => store.get('isUnsupported') !== 'true',
    async getToken() {
      const token = store.get('token') ?? uuid();
      store.set('token', token);
      return token;
    },
    deleteToken: async () => store.remove('token'),
    // Only a push service can wake the app.
    setBackgroundMessageHandler() {},
    ...pushEvents,
  };
});
