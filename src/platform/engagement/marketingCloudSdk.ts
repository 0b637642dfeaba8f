import { chooseModule } from '#/platform/standIns/chooseModule';
import { outboxOf } from '#/platform/standIns/outbox';

type MarketingCloudSdk = {
  setContactKey(contactKey: string): Promise<void>;
  setPushEnabled(isEnabled: boolean): void;
};

declare module '#/platform/standIns/chooseModule' {
  interface VendorModules {
    marketingCloud: MarketingCloudSdk;
  }
}

export const marketingCloudSdk = chooseModule('marketingCloud', () => {
  const send = outboxOf('marketingCloud');
  return {
    setContactKey: async (contactKey) => send('setContactKey', contactKey),
    setPushEnabled: (isEnabled) => send('setPushEnabled', isEnabled),
  };
});
