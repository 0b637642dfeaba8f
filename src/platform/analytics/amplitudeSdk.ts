import { uuid } from '#/platform/crypto/random';
import { chooseModule } from '#/platform/standIns/chooseModule';
import { outboxOf } from '#/platform/standIns/outbox';

/** Where the client keeps what must survive a restart. */
type AmplitudeStore = {
  get(key: string): Promise<unknown>;
  set(key: string, value: unknown): Promise<void>;
};

type AmplitudeSdk = {
  init(storage: AmplitudeStore): Promise<void>;
  getDeviceId(): string | undefined;
  getSessionId(): number | undefined;
  setUserId(userId: string | undefined): void;
  setUserProperties(properties: Readonly<Record<string, string>>): void;
  clearUserProperties(): void;
};

declare module '#/platform/standIns/chooseModule' {
  interface VendorModules {
    amplitude: AmplitudeSdk;
  }
}

export const amplitudeSdk = chooseModule('amplitude', () => {
  const send = outboxOf('amplitude');
  let session: { deviceId: string; sessionId: number } | undefined;
  return {
    async init(storage) {
      const stored = await storage.get('deviceId');
      session = { deviceId: typeof stored === 'string' ? stored : uuid(), sessionId: Date.now() };
      if (session.deviceId !== stored) await storage.set('deviceId', session.deviceId);
    },
    getDeviceId: () => session?.deviceId,
    getSessionId: () => session?.sessionId,
    setUserId: (userId) => send('setUserId', userId),
    setUserProperties: (properties) => send('setUserProperties', properties),
    clearUserProperties: () => send('clearUserProperties'),
  };
});
