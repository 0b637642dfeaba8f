import { IS_ANDROID } from '#/platform/device/operatingSystem';
import { chooseModule } from '#/platform/standIns/chooseModule';

interface AppToAppModule {
  completePayment(isSuccessful: boolean): void;
}

declare module '#/platform/standIns/chooseModule' {
  interface VendorModules {
    HkIclAppToApp: AppToAppModule;
  }
}

/** Only Android keeps a way back to the app that asked for a payment. */
export const CAN_RETURN_TO_CALLING_APP = IS_ANDROID;

export function completePayment(isSuccessful: boolean): void {
  if (CAN_RETURN_TO_CALLING_APP)
    chooseModule('HkIclAppToApp', () => ({ completePayment() {} })).completePayment(isSuccessful);
}
