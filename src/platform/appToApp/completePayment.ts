import { NativeModules } from 'react-native';
import { IS_ANDROID } from '#/platform/device/operatingSystem';

type AppToAppModule = { completePayment(isSuccessful: boolean): void };

/** Only Android keeps a way back to the app that asked for a payment. */
export const CAN_RETURN_TO_CALLING_APP = IS_ANDROID;

export function completePayment(isSuccessful: boolean): void {
  const module: AppToAppModule | undefined = CAN_RETURN_TO_CALLING_APP ? NativeModules.HkIclAppToApp : undefined;
  module?.completePayment(isSuccessful);
}
