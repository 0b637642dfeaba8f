import { type MoEngageSdk, moEngageSdk } from '#/platform/engagement/moEngageSdk';
import { createFastStore } from '#/platform/storage/fastStore';
import type { EventParameters } from '../EventDefinition';

const store = createFastStore('moEngage');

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
    if (store.get('isLogoutDue')) this.logout();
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

  /** The SDK remembers its user between runs, and the phone can be unbound before it has started. */
  logout(): void {
    this.sdk?.logout();
    if (this.sdk) store.remove('isLogoutDue');
    else store.set('isLogoutDue', 'true');
  }
}
