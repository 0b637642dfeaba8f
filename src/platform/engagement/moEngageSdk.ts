import { chooseModule } from '#/platform/standIns/chooseModule';
import { outboxOf } from '#/platform/standIns/outbox';

export type MoEngageSdk = {
  initialize(): void;
  enableAdIdTracking(): void;
  setUserUniqueId(customerId: string): void;
  storePushPayload(customerId: string): void;
  trackEvent(name: string, parameters: object): void;
  logout(): void;
};

declare module '#/platform/standIns/chooseModule' {
  interface VendorModules {
    moEngage: MoEngageSdk;
  }
}

export const moEngageSdk = chooseModule('moEngage', () => {
  const send = outboxOf('moEngage');
  return {
    initialize: () => send('initialize'),
    enableAdIdTracking: () => send('enableAdIdTracking'),
    setUserUniqueId: (customerId) => send('setUserUniqueId', customerId),
    storePushPayload: (customerId) => send('storePushPayload', customerId),
    trackEvent: (name, parameters) => send('event', { name, parameters }),
    logout: () => send('logout'),
  };
});
