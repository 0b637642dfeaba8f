import { permissions } from '#/platform/permissions/permissions';
import { AllowedPermission } from '#/platform/permissions/types';
import { chooseModule } from '#/platform/standIns/chooseModule';
import { outboxOf } from '#/platform/standIns/outbox';

export const AdjustEnvironment = { EnvironmentProduction: 'production' } as const;

export type AdjustConfig = {
  appToken: string;
  environment: (typeof AdjustEnvironment)[keyof typeof AdjustEnvironment];
  appSecret?: { secretId: string; info1: string; info2: string; info3: string; info4: string };
  logLevel: 'debug' | 'warn';
  shouldLaunchDeeplink: boolean;
  /** Hears of the link that led to the app's installation. */
  onDeferredDeeplink(uri: string): void;
};

type AdjustSdk = {
  create(config: AdjustConfig): void;
  teardown(): void;
  getAttribution(): Promise<Readonly<Record<string, unknown>>>;
  trackEvent(event: { eventToken: string; partnerParameters: object }): void;
  addSessionPartnerParameter(key: string, value: string): void;
  removeSessionPartnerParameter(key: string): void;
  checkForNewAttStatus(): void;
  requestTrackingAuthorization(): Promise<string>;
  /** The link that an attribution link stands for. */
  resolveLink(url: string): Promise<string>;
  appWillOpenUrl(url: string): void;
};

declare module '#/platform/standIns/chooseModule' {
  interface VendorModules {
    adjust: AdjustSdk;
  }
}

/** The stand-in's attribution links carry their target in the parameter `deep_link`. */
export const adjustSdk = chooseModule('adjust', () => {
  const send = outboxOf('adjust');
  let openedBy: string | undefined;
  return {
    create: ({ environment }) => send('create', { environment }),
    teardown: () => send('teardown'),
    getAttribution: async () => ({ network: openedBy ?? 'Organic' }),
    trackEvent: (event) => send('event', event),
    addSessionPartnerParameter: (key, value) => send('addSessionPartnerParameter', { [key]: value }),
    removeSessionPartnerParameter: (key) => send('removeSessionPartnerParameter', key),
    checkForNewAttStatus: () => send('checkForNewAttStatus'),
    requestTrackingAuthorization: () => permissions.request(AllowedPermission.AdTracking),
    async resolveLink(url) {
      const { hostname, searchParams } = new URL(url);
      openedBy = hostname;
      return searchParams.get('deep_link') ?? url;
    },
    appWillOpenUrl: (url) => send('appWillOpenUrl', url.split('?')[0]),
  };
});
