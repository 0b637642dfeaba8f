import { Journey, Logger, Squad } from '#/core/log/Logger';
import { type AdjustConfig, adjustSdk } from '#/platform/attribution/adjustSdk';
import type { EventParameters } from '../EventDefinition';

class AdjustClass {
  createAdjustInstance(adjustConfig: AdjustConfig): void {
    adjustSdk.create(adjustConfig);
    this.checkForNewAttStatus();
  }

  destroyAdjustInstance(): void {
    adjustSdk.teardown();
  }

  getAttribution() {
    return adjustSdk.getAttribution();
  }

  trackEvent(eventToken: string, partnerParameters: EventParameters = {}): void {
    adjustSdk.trackEvent({ eventToken, partnerParameters });
  }

  addSessionPartnerParameter(key: string, value: string): void {
    adjustSdk.addSessionPartnerParameter(key, value);
  }

  removeSessionPartnerParameter(key: string): void {
    adjustSdk.removeSessionPartnerParameter(key);
  }

  checkForNewAttStatus(): void {
    adjustSdk.checkForNewAttStatus();
  }

  async requestATT(): Promise<void> {
    const attResult = await adjustSdk.requestTrackingAuthorization();
    Logger.info('Adjsut Request ATT', { attResult }, { squad: Squad.MARKETING_TECH, journey: Journey.SHARED });
  }

  async processDeeplink(url: string): Promise<string> {
    const resolved = await adjustSdk.resolveLink(url);
    adjustSdk.appWillOpenUrl(resolved);
    return resolved;
  }
}

export const AdjustInstance = new AdjustClass();
