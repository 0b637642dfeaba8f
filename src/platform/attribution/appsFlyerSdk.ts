import { uuid } from '#/platform/crypto/random';
import { chooseModule } from '#/platform/standIns/chooseModule';
import { outboxOf } from '#/platform/standIns/outbox';
import { createFastStore } from '#/platform/storage/fastStore';

export type DeepLinkValue = { deeplink: string; deeplinkSub?: string };

export type AppsFlyerSdk = {
  initSdk(listeners: { onDeepLink(value: DeepLinkValue | undefined): void }): Promise<void>;
  getAppsFlyerId(): Promise<string>;
  getConversionData(): Promise<Readonly<Record<string, unknown>>>;
  /** Replaces what was set before. */
  setAdditionalData(data: object): void;
  setCustomerUserId(customerId: string): void;
  logEvent(name: string, parameters: object): void;
  /** Shows the SDK a link that opened the app. It tells `onDeepLink` later what the link stands for: nothing if not its own. */
  performOnDeepLinking(url: string): void;
};

declare module '#/platform/standIns/chooseModule' {
  interface VendorModules {
    appsFlyer: AppsFlyerSdk;
  }
}

/** The stand-in's links carry their target in the parameters `deep_link_value` and `deep_link_sub1`. */
export const appsFlyerSdk = chooseModule('appsFlyer', () => {
  const send = outboxOf('appsFlyer');
  let onDeepLink: ((value: DeepLinkValue | undefined) => void) | undefined;
  return {
    async initSdk(listeners) {
      onDeepLink = listeners.onDeepLink;
    },
    async getAppsFlyerId() {
      const store = createFastStore('attribution');
      const id = store.get('deviceId') ?? uuid();
      store.set('deviceId', id);
      return id;
    },
    getConversionData: async () => ({ status: 'Organic' }),
    setAdditionalData: (data) => send('setAdditionalData', data),
    setCustomerUserId: (customerId) => send('setCustomerUserId', customerId),
    logEvent: (name, parameters) => send('event', { name, parameters }),
    performOnDeepLinking(url) {
      const { searchParams } = new URL(url);
      const deeplink = searchParams.get('deep_link_value');
      const deeplinkSub = searchParams.get('deep_link_sub1') ?? undefined;
      queueMicrotask(() => onDeepLink?.(deeplink ? { deeplink, deeplinkSub } : undefined));
    },
  };
});
