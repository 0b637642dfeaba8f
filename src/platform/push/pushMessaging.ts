import { uuid } from '#/platform/crypto/random';
import { chooseModule } from '#/platform/standIns/chooseModule';
import { createFastStore } from '#/platform/storage/fastStore';
import type { PushMessaging } from './types';
import { watchOpenedPushes } from './watchOpenedPushes';

declare module '#/platform/standIns/chooseModule' {
  interface VendorModules {
    pushMessaging: PushMessaging;
  }
}

export const pushMessaging = chooseModule('pushMessaging', () => {
  const store = createFastStore('push');
  return {
    async getToken() {
      const token = store.get('token') ?? uuid();
      store.set('token', token);
      return token;
    },
    onOpened: watchOpenedPushes,
  };
});
