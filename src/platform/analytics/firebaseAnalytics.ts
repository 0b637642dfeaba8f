import { chooseModule } from '#/platform/standIns/chooseModule';
import { outboxOf } from '#/platform/standIns/outbox';

type FirebaseAnalytics = {
  setAnalyticsCollectionEnabled(isEnabled: boolean): void;
  logEvent(name: string, parameters: object): void;
};

declare module '#/platform/standIns/chooseModule' {
  interface VendorModules {
    firebaseAnalytics: FirebaseAnalytics;
  }
}

export const firebaseAnalytics = chooseModule('firebaseAnalytics', () => {
  const send = outboxOf('firebase');
  let isCollecting = false;
  return {
    setAnalyticsCollectionEnabled(isEnabled) {
      isCollecting = isEnabled;
    },
    logEvent(name, parameters) {
      if (isCollecting) send('event', { name, parameters });
    },
  };
});
