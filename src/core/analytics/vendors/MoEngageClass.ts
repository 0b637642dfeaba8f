import { type MoEngageSdk, moEngageSdk } from '#/platform/engagement/moEngageSdk';
import type { EventParameters } from '../EventDefinition';

/** Does nothing until it has been enabled, so that callers need not know whether it is switched on. */
export class MoEngageClass {
  private static readonly instance = new MoEngageClass();

  private sdk?: MoEngageSdk;

  static getInstance(): MoEngageClass {
    return MoEngageClass.instance;
  }

  static setMoEEnabled(): void {
    MoEngageClass.instance.sdk = moEngageSdk;
  }

  initializeSDK(): void {
    this.sdk?.initialize();
  }

  enableAdIdTracking(): void {
    this.sdk?.enableAdIdTracking();
  }

  setUserUniqueId(customerId: string): void {
    this.sdk?.setUserUniqueId(customerId);
  }

  storePushPayload(customerId: string): void {
    this.sdk?.storePushPayload(customerId);
  }

  trackEvent(eventName: string, parameters: EventParameters): void {
    this.sdk?.trackEvent(eventName, parameters);
  }

  logout(): void {
    this.sdk?.logout();
  }
}
